const LONGEST = 13;

export const shortenName = (name: string | undefined = ''): string =>
  name.length > LONGEST ? `${name.slice(0, LONGEST - 2)}...` : name;
