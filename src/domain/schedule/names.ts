/** In this order: each works on what those before it left. */
const SHORTER = [
  ['NLHE', 'NLH'],
  ["No Limit Hold'em", 'NLH'],
  ['Pot Limit Omaha', 'PLO'],
  ['High Roller', 'HR'],
  ['PokerStars Open', 'PSO'],
  ['NLH - ', ''],
  ['Mixed Games: ', ''],
  ['Eight Game Mix', '8-Game'],
  ['Eight Game', '8-Game'],
  ['Rozvadov ', ''],
  ['Event #', '#'],
  ['Satellite', 'Sat.'],
  ['- Day', '-'],
  ['  ', ' '],
  ['single day', 'Single Day'],
] as const;

/** A tournament's name as it fits on a card. */
export const shortenTournamentName = (name: string | null | undefined): string =>
  SHORTER.reduce((short, [long, shorter]) => short.replaceAll(long, shorter), name ?? '');
