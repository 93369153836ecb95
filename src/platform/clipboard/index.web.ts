export const copyText = (text: string): Promise<void> => navigator.clipboard.writeText(text);

export const getCopiedText = (): Promise<string> => navigator.clipboard.readText();
