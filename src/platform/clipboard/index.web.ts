/** A page that came without encryption, as from another machine, has no clipboard but what the menu's "Copy" fills. */
export async function copyText(text: string): Promise<void> {
  if (navigator.clipboard) return navigator.clipboard.writeText(text);
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill);
  const isCopied = document.execCommand('copy');
  document.removeEventListener('copy', fill);
  if (!isCopied) throw new Error('The browser copies nothing');
}

export const getCopiedText = async (): Promise<string> => navigator.clipboard.readText();
