import type { GraphPath } from '@/domain/statistics';

/** The curve as a drawing takes it, on its way from a flat line (0) to its shape (1). */
export function writeCurve(path: GraphPath, flatAt: number, grown: number): string {
  'worklet';
  let text = '';
  for (const [command, ...numbers] of path) {
    text += command;
    for (let place = 0; place < numbers.length; place += 2) {
      text += `${numbers[place]} ${flatAt + (numbers[place + 1]! - flatAt) * grown} `;
    }
  }
  return text;
}

const mix = (from: number, one: number, two: number, to: number, t: number) => {
  'worklet';
  const s = 1 - t;
  return s * s * s * from + 3 * s * s * t * one + 3 * s * t * t * two + t * t * t * to;
};

/** How high the curve stands there; nothing beside it. */
export function getYForX(path: GraphPath, x: number): number | undefined {
  'worklet';
  let fromX = Number.NaN;
  let fromY = 0;
  for (const command of path) {
    if (command[0] === 'C') {
      const [, x1, y1, x2, y2, toX, toY] = command;
      if (x >= fromX && x <= toX) {
        let low = 0;
        let high = 1;
        for (let step = 0; step < 12; step++) {
          const t = (low + high) / 2;
          if (mix(fromX, x1, x2, toX, t) < x) low = t;
          else high = t;
        }
        return mix(fromY, y1, y2, toY, high);
      }
    }
    fromX = command.at(-2) as number;
    fromY = command.at(-1) as number;
  }
}
