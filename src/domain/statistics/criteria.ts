/** The records that pass. A record or a criterion that lacks what is asked for hides nothing. */
export function keepPassing<Item>(items: readonly Item[], createTest: () => (item: Item) => boolean): Item[] {
  const test = attempt(createTest, () => true);
  return items.filter((item) => attempt(() => test(item), true));
}

function attempt<Result>(run: () => Result, otherwise: Result): Result {
  try {
    return run();
  } catch {
    return otherwise;
  }
}

/** A bound that is no number is open. */
export const isWithin = (value: number, { min, max }: { min?: number; max?: number }): boolean =>
  !(typeof min === 'number' && value < min) && !(typeof max === 'number' && value > max);

export const splitWords = (query: string): string[] => query.toLowerCase().trim().split(' ');

/** Whether each word stands somewhere in what a record says of itself. */
export function holdsWords(words: readonly string[], values: readonly unknown[]): boolean {
  const texts = values
    .filter((value) => value !== undefined && value !== null)
    .map((value) => String(value).toLowerCase());
  return words.every((word) => texts.some((text) => text.includes(word)));
}
