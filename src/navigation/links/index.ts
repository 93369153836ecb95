export { getDeeplinkForURL, getLinkPath, linkPrefixes } from './addresses';
export { getDeeplinkForMessage, type NotificationPayload } from './messages';
export { getAddress, readPath } from './paths';
export { readChatsLink, useOpenAppLink } from './useOpenAppLink';
