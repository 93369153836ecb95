export { EmojiPicker } from './EmojiPicker';
export { useEmojiTable } from './useEmojiTable';
