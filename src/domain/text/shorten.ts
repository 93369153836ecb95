/** Ends behind a whole word, where there is one: half a link or mention would lead elsewhere. */
export function shorten(text: string, length: number): string {
  const characters = [...text];
  if (characters.length <= length) return text;
  const start = characters.slice(0, length - 1).join('');
  const words = /^(.*\S)\s/s.exec(start)?.[1];
  return words ? `${words} …` : `${start}…`;
}
