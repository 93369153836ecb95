/** What the player would paste now, for tests to read and set. */
export const clipboard: { text?: string } = {};

export async function copyText(text: string): Promise<void> {
  clipboard.text = text;
}

export const getCopiedText = async (): Promise<string> => clipboard.text ?? '';
