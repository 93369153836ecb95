export { NotificationToast } from './NotificationToast';
export { Notifier } from './Notifier';
export { shareMessage } from './shareMessage';
export { showInAppNotification, showToast, type ToastOptions } from './showToast';
