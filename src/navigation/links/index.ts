export { getDeeplinkForURL, getLinkPath, linkPrefixes } from './addresses';
export { getDeeplinkForMessage, type NotificationPayload } from './messages';
export { getAddress, readPath } from './paths';
export { isLink, readChatsLink, useOpenAppLink } from './useOpenAppLink';
