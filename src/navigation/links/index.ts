export { getDeeplinkForURL, getLinkPath, linkPrefixes } from './addresses';
export { followLink, isLink, leavePage, onPageLeft } from './leavePage';
export { getDeeplinkForMessage, type NotificationPayload } from './messages';
export { getAddress, readPath } from './paths';
export { readChatsLink, useOpenAppLink } from './useOpenAppLink';
