/** The conversation with each person whom the player has opened one with. */
const chatIds = new Map<string, string>();
/** From now on a link to the conversation leads to the screen that was opened with the person, and back. */
export const noteChatWith = (personId: string, chatId: string) => void chatIds.set(personId, chatId);

/** What a conversation's screen is known by, whether it was opened with the conversation or the person. */
export const getChatKey = (id: string): string => chatIds.get(id) ?? id;
