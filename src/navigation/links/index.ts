export { getDeeplinkForURL, getLinkPath, linkPrefixes } from './addresses';
export { getDeeplinkForMessage, type NotificationPayload } from './messages';
export { getAddress, leadsToScreen, readPath } from './paths';
export { isLink, readChatsLink, useOpenAppLink } from './useOpenAppLink';
