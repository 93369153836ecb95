import { distinct } from '../lists.ts';

/** What became of the lines of a text, and what was written before each of them and after the last. */
interface Changes {
  isLeft: boolean[];
  added: string[][];
}

/** More than that many pairs of lines count as rewritten. */
const LIMIT = 16_000_000;

function compare(before: string[], after: string[]): Changes {
  const isLeft = before.map(() => false);
  const added: string[][] = [...before, ''].map(() => []);
  let [from, to, last] = [0, before.length, after.length];
  while (from < Math.min(to, last) && before[from] === after[from]) isLeft[from++] = true;
  while (from < Math.min(to, last) && before[to - 1] === after[last - 1]) {
    isLeft[--to] = true;
    last--;
  }

  // How many lines are the same from one place on in the one, and from another in the other.
  const width = last - from + 1;
  const isRewritten = (to - from) * width > LIMIT;
  const same = new Uint16Array(isRewritten ? 0 : (to - from + 1) * width);
  const placeOf = (line: number, other: number) => (line - from) * width + other - from;
  const sameFrom = (line: number, other: number) => same[placeOf(line, other)] ?? 0;
  for (let line = to - 1; line >= from && !isRewritten; line--) {
    for (let other = last - 1; other >= from; other--) {
      same[placeOf(line, other)] =
        before[line] === after[other]
          ? sameFrom(line + 1, other + 1) + 1
          : Math.max(sameFrom(line + 1, other), sameFrom(line, other + 1));
    }
  }
  for (let line = from, other = from; other < last; ) {
    if (line < to && before[line] === after[other]) {
      isLeft[line++] = true;
      other++;
    } else if (line === to || sameFrom(line, other + 1) >= sameFrom(line + 1, other)) {
      added[line]!.push(after[other++]!);
    } else line++;
  }
  return { isLeft, added };
}

interface Versions {
  /** What both began with, if anybody knows. */
  base: string | undefined;
  earlier: string;
  later: string;
}

/**
 * Joins what two devices made of one text, apart from each other. Each line that either added is there, and none that
 * either took out. Where nobody knows what they began with, it was what both have. So it is where both filled an empty
 * text with several same lines: they restored it.
 */
export function joinTexts({ base, earlier, later }: Versions): string {
  const [theirs, ours] = [linesOf(earlier), linesOf(later)];
  const common = base ? [] : findCommon(theirs, ours);
  const before = base === undefined || distinct(common.filter(Boolean)).length > 1 ? common : linesOf(base);
  const changes = [theirs, ours].map((lines) => compare(before, lines));
  const isLeft = (line: number) => line < before.length && changes.every((each) => each.isLeft[line]);
  return [...before, '']
    .flatMap((text, line) => [
      ...changes.flatMap(({ added }) => added[line]!),
      ...(isLeft(line) ? [text] : []),
    ])
    .join('\n');
}

const linesOf = (text: string) => (text ? text.split('\n') : []);

/** The lines that two texts share, in their order. */
export const findCommonText = (one: string, other: string): string =>
  findCommon(linesOf(one), linesOf(other)).join('\n');

function findCommon(one: string[], other: string[]): string[] {
  const { isLeft } = compare(one, other);
  return one.filter((_, line) => isLeft[line]);
}
