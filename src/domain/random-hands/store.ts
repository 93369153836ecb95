/*
 * Plays one hand on top of Actions, which is replaced at each change: a step, an undo, a replayed
 * record or a changed seat puts another one into the only field. The getters read from it afresh,
 * so nothing else has to be kept in step. START takes the forced steps until a choice or the
 * dealer comes up; later steps go through the same method, which then passes the turns of seats
 * that can't act.
 */
import { Actions, type StepValue } from './actions.ts';
import { toText } from './text.ts';
import type {
  EngineAction,
  EngineActionType,
  HandMeta,
  Range,
  Seat,
  SeatView,
  WinnerShare,
} from './types.ts';

/** What comes next: the dealer with so many cards, or a player. */
export type TurnOptions =
  | { isDealer: true; cards: number }
  | {
      isDealer?: undefined;
      canPlay: boolean;
      /** The one step that is possible. */
      mandatory?: EngineActionType;
      /** Where there is a choice. */
      options?: EngineActionType[];
      priceToCall?: number;
      range?: Range;
    };

export interface EngineState extends Pick<HandMeta, 'sb' | 'bb' | 'ante'> {
  board: string[];
  potsize: number;
  totalPotsize: number;
  winners: WinnerShare[];
  deadCards: string[];
  players: (Omit<SeatView, 'actions'> & {
    /** The last one on this street. */
    action?: EngineAction;
    profit: number;
  })[];
  /** Whose turn it is. */
  current?: Seat;
  finished: boolean;
  didStart: boolean;
  options: TurnOptions;
}

export interface ExportedHand {
  actions: readonly EngineAction[];
  meta: Omit<HandMeta, 'btnAnte' | 'mississippi' | 'holeCards'>;
}

const DEFAULTS: HandMeta = {
  sb: 1,
  bb: 2,
  ante: 0,
  bbAnte: false,
  btnAnte: false,
  straddles: [],
  mississippi: -1,
  holeCards: 2,
  limit: 'no',
  game: '',
  players: [],
};

/** One hand being played. It refuses what the rules don't allow, and takes the forced steps by itself. */
export class Store {
  private actions: Actions;

  constructor(settings: Partial<HandMeta> = {}) {
    // A key given as undefined replaces its default too, since the spread copies it.
    this.actions = new Actions({ ...DEFAULTS, ...settings });
  }

  /** "START" first; then the steps of the players, and "DEAL" with the cards. */
  do(name: string, value?: StepValue): void {
    if (name.toUpperCase() === 'START') {
      if (this.actions.didStart) throw new Error('Game already started.');
      this.playMandatory();
    } else {
      this.actions = this.actions.do(name, value);
      // Only SKIP is taken here: any other single option stays in "mandatory" for the caller to
      // play.
      this.playMandatory('SKIP');
    }
  }

  private playMandatory(only?: EngineActionType): void {
    for (;;) {
      const { options } = this;
      const next = options.isDealer ? undefined : options.mandatory;
      // No next step means a choice, the dealer's turn or nothing left to do; each ends the loop.
      if (!next || (only && next !== only)) return;
      this.actions = this.actions.do(next);
    }
  }

  reset(): void {
    // This is the current meta, so cards and stacks set since the beginning stay.
    this.actions = new Actions(this.actions.meta);
  }

  undo(): void {
    this.actions = this.actions.undo();
  }

  /** Takes a record as it is, without a check. */
  replay(action: EngineAction): void {
    // No SKIP is added afterwards, so the records must bring their own to keep places and seats in
    // line.
    this.actions = this.actions.add(action);
  }

  setCards(seat: Seat, cards: string[] | undefined): void {
    this.changeSeat(seat, { cards });
  }

  setStack(seat: Seat, startStack: number): void {
    this.changeSeat(seat, { startStack });
  }

  private changeSeat(seat: Seat, changes: Partial<HandMeta['players'][number]>): void {
    const { meta, actions } = this.actions;
    const players = meta.players.map((player, at) => (at === seat ? { ...player, ...changes } : player));
    // The same actions are laid over the new settings, so a seat can change in mid-hand. A seat
    // number outside the list changes no player.
    this.actions = new Actions({ ...meta, players }, actions);
  }

  get options(): TurnOptions {
    const { options, board } = this.actions;
    // An empty board asks for 3 cards, one with 3 or 4 cards for 1.
    if (options[0] === 'DEAL') return { isDealer: true, cards: board.length < 3 ? 3 : 1 };
    return {
      canPlay: options.length > 0,
      mandatory: options.length === 1 ? options[0] : undefined,
      options: options.length > 1 ? options : undefined,
      priceToCall: options.includes('CALL') ? this.actions.priceToCall : undefined,
      range: this.sizings,
    };
  }

  get sizings(): Range | undefined {
    const { options } = this.actions;
    if (options.includes('BET')) return this.actions.validSizings.bet;
    return options.includes('RAISE') ? this.actions.validSizings.raise : undefined;
  }

  get state(): EngineState {
    // These options are the getter's, where the dealer's turn is told apart: "current" needs that
    // to stay undefined while cards are due.
    const { actions, options } = this;
    const { meta, board, currentPlayerIndex, wonAmounts } = actions;
    return {
      sb: meta.sb,
      bb: meta.bb,
      ante: meta.ante,
      board,
      potsize: actions.potsize,
      totalPotsize: actions.totalPotsize,
      winners: actions.winners,
      deadCards: [...new Set([...board, ...meta.players.flatMap(({ cards }) => cards ?? [])])],
      players: actions.players.map(({ actions: streets, ...player }, seat) => ({
        ...player,
        action: streets.at(-1)?.findLast(({ type }) => type !== 'SKIP'),
        profit: wonAmounts[seat]!,
      })),
      current: !options.isDealer && options.canPlay ? currentPlayerIndex : undefined,
      finished: actions.finished,
      didStart: actions.didStart,
      options,
    };
  }

  /**
   * Leaves out btnAnte, mississippi and holeCards: a Store built from this meta alone takes them
   * from DEFAULTS, such as 2 hole cards.
   */
  get exportable(): ExportedHand {
    const { sb, bb, game, ante, limit, bbAnte, players, straddles } = this.actions.meta;
    return {
      actions: this.actions.actions,
      meta: { sb, bb, game, ante, limit, bbAnte, players, straddles },
    };
  }

  get handHistory(): string {
    return toText(this);
  }
}
