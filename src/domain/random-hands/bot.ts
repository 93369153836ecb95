import type { Store } from './store.ts';

/** Plays whoever's turn it is, at random among what is allowed. */
export class Bot {
  private readonly store: Pick<Store, 'state' | 'do'>;
  private readonly random: () => number;

  constructor(store: Pick<Store, 'state' | 'do'>, random: () => number = Math.random) {
    this.store = store;
    this.random = random;
  }

  /** Does nothing when the dealer is next or the hand is over. */
  play(): void {
    const { options: turn } = this.store.state;
    if (turn.isDealer || !turn.canPlay) return;
    const { options = [], mandatory, range } = turn;
    const step = mandatory ?? options[Math.floor(this.random() * options.length)]!;
    if ((step !== 'BET' && step !== 'RAISE') || !range) {
      this.store.do(step);
      return;
    }
    const { min, max } = range;
    this.store.do(step, Math.min(max, min + Math.round(this.random() * (max - min))));
  }
}
