/** "cash game" is "Cash Game". */
export const startCase = (text: string): string =>
  text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());
