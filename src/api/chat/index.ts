export { noteReading } from './actions';
export { getMessageBlurb } from './blurb';
export * from './hooks';
export { type ChatUpdate, latestChats, liveOf, refreshChats } from './live';
export { openChatWith } from './openChatWith';
export { type MessageContent, outboxOf } from './outbox';
export { getNextTime, readMessage } from './records';
export { useCreateGroup } from './useCreateGroup';
export { type Messages, useMessages } from './useMessages';
