/** The place of a private note, of a session or of a player. Nothing is drawn yet. */
export const Note = (_: { value?: string; title?: string; onChangeText: (text: string) => void }) => null;
