/** What the player would paste now, for tests to read. */
export const clipboard: { text?: string } = {};

export async function copyText(text: string): Promise<void> {
  clipboard.text = text;
}
