const LONGEST_LINE = 30;

/** A long name takes two lines; the first holds as many words as fit into half of the name. */
export function splitLocation(location = ''): string[] {
  if (location.length <= LONGEST_LINE || !location.includes(' ')) return location ? [location] : [];
  const [first = '', ...words] = location.split(' ');
  let line = first;
  while (words.length && `${line} ${words[0]}`.length <= location.length / 2) line += ` ${words.shift()}`;
  return [line, words.join(' ')].filter(Boolean);
}
