/** Highest first. */
const RANKS = [...'AKQJT98765432'];
const RANK = `[${RANKS.join('')}]`;

/** All starting hands as a chart: pairs from corner to corner, suited hands above them, offsuit hands below. */
export const RangeWithSuited: readonly (readonly string[])[] = RANKS.map((row, r) =>
  RANKS.map((column, c) => {
    if (r === c) return row + column;
    return r < c ? `${row + column}s` : `${column + row}o`;
  }),
);

/** A pair has one form, and so has a hand with a marker; others are meant offsuit and suited. */
function getForms(high: string, low: string, marker?: string): string[] {
  if (high === low) return [high + low];
  return (marker ? [marker] : ['o', 's']).map((form) => high + low + form);
}

/**
 * The hand and the better ones of its kind, nearest first and up to the end hand where one is given. Pairs and
 * neighbours climb with both cards (T9, JT, QJ), others with the lower one (J8, J9, JT).
 */
export function getAllMatchingCards(
  high: string,
  low: string,
  marker?: string,
  endHigh?: string,
  endLow?: string,
): string[] {
  const highAt = RANKS.indexOf(high);
  const lowAt = RANKS.indexOf(low);
  const isKicker = high === 'A' || lowAt - highAt > 1;
  const count = isKicker ? lowAt - highAt - 1 : highAt;
  const matching = getForms(high, low, marker);
  for (let step = 1; step <= count; step++) {
    const stepHigh = isKicker ? high : RANKS[highAt - step]!;
    const stepLow = RANKS[lowAt - step]!;
    matching.push(...getForms(stepHigh, stepLow, marker));
    if (stepHigh === endHigh && stepLow === endLow) break;
  }
  return matching;
}

const PIECE = new RegExp(`(${RANK})(${RANK})([SO])?(\\+)?(-)?(${RANK})?(${RANK})?`);

/** Reads "22-99 AJs+ KQ"; what makes no sense adds nothing. */
export function getHandsFromRange(text: string): string[] {
  const hands = text.split(' ').flatMap((piece) => {
    const [, high, low, form, plus, dash, endHigh, endLow] = piece.toUpperCase().match(PIECE) ?? [];
    if (!high || !low || RANKS.indexOf(low) < RANKS.indexOf(high)) return [];
    const marker = form?.toLowerCase();
    if (plus) return getAllMatchingCards(high, low, marker);
    if (dash && endHigh && endLow) return getAllMatchingCards(high, low, marker, endHigh, endLow);
    return getForms(high, low, marker);
  });
  return [...new Set(hands)];
}

/** The same by the hand's name. */
export const getMatchingHands = (hand: string): string[] => getAllMatchingCards(hand[0]!, hand[1]!, hand[2]);

/** Writes hands as "TT+ A9s+ 22-55", the strongest first. */
export function getRangeFromHands(hands: readonly string[]): string {
  const strength = (hand: string) => -13 * RANKS.indexOf(hand[0]!) - RANKS.indexOf(hand[1]!);
  const held = new Set(hands);
  const written = new Set<string>();
  const entries: string[] = [];
  for (const hand of [...hands].sort((a, b) => strength(a) - strength(b))) {
    if (written.has(hand)) continue;
    const matching = getMatchingHands(hand);
    const gap = matching.findIndex((match) => !held.has(match));
    const run = gap < 0 ? matching : matching.slice(0, gap);
    for (const match of run) written.add(match);
    if (run.length === 1) entries.push(hand);
    else entries.push(gap < 0 ? `${hand}+` : `${hand}-${run.at(-1)}`);
  }
  // The offsuit and the suited form of the same hands stand side by side, and are written as one.
  const offsuit = entries.map((entry) => entry.replaceAll('s', 'o'));
  return entries
    .map((entry, at) => (offsuit[at] === entries[at - 1] ? entry.replace(/[so]/g, '') : entry))
    .filter((_, at) => offsuit[at + 1] !== entries[at])
    .reverse()
    .join(' ');
}
