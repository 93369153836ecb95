export { NotificationToast } from './NotificationToast';
export { Notifier } from './Notifier';
export { showInAppNotification, showToast, type ToastOptions } from './showToast';
