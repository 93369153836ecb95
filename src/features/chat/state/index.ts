export { type EnrichedChat, useEnrichedChat } from './useEnrichedChat';
export { useMarkSeen } from './useMarkSeen';
export { useSendMessage } from './useSendMessage';
export { useTypingReporter } from './useTyping';
