import { sum } from '../lists.ts';
import { computeOnce } from './computeOnce.ts';
import { forSeat, perStreet, perStreetForSeat, rank } from './records.ts';
import type {
  EngineAction,
  EngineActionType,
  HandMeta,
  Range,
  Seat,
  SeatView,
  WinnerShare,
} from './types.ts';
import { getPotForStack, shareOutPot } from './winners.ts';

/** The amount of a bet or raise, the cards of a deal. */
export type StepValue = number | string[];

/** In the order in which they are offered. */
const CHOICES = [
  ['POST_ANTE', 'canPostAnte'],
  ['POST_BB', 'canPostBb'],
  ['POST_SB', 'canPostSb'],
  ['RAISE', 'canRaise'],
  ['CHECK', 'canCheck'],
  ['FOLD', 'canFold'],
  ['CALL', 'canCall'],
  ['SKIP', 'canSkip'],
  ['BET', 'canBet'],
] as const satisfies readonly [EngineActionType, keyof Actions][];

const pay = (actions: readonly EngineAction[]) => sum(actions, ({ payment }) => payment);

const isType =
  (...types: EngineActionType[]) =>
  ({ type }: EngineAction): boolean =>
    types.includes(type);

const endsWithWaitingStraddle = (own: readonly EngineAction[]) =>
  own.at(-2)?.type === 'STRADDLE' && own.at(-1)?.type === 'SKIP';

/** A hand after some steps, with all that the rules say about it. The next step gives a new one. */
export class Actions {
  readonly meta: HandMeta;
  readonly actions: readonly EngineAction[];

  constructor(meta: HandMeta, actions: readonly EngineAction[] = []) {
    this.meta = meta;
    this.actions = actions;
  }

  // Streets and turns

  private get nbOfSeats(): number {
    return this.meta.players.length;
  }
  private get hasAntes(): boolean {
    return this.meta.ante > 0;
  }
  private get isBeforeFlop(): boolean {
    return !this.actions.some(isType('DEAL'));
  }
  get didStart(): boolean {
    return this.actions.length > 0;
  }
  get movesWithoutAntes(): EngineAction[] {
    return this.actions.filter(({ type }) => type !== 'POST_ANTE');
  }
  get perStreetMoves(): EngineAction[][] {
    return perStreet(this.movesWithoutAntes);
  }
  get currentStreetMoves(): EngineAction[] {
    return this.perStreetMoves.at(-1) ?? [];
  }
  get board(): string[] {
    return this.actions.flatMap(({ type, cards }) => (type === 'DEAL' && cards) || []);
  }
  get currentPlayerIndex(): Seat {
    return (perStreet(this.actions).at(-1)?.length ?? 0) % (this.nbOfSeats || 1);
  }
  get currentPlayer(): SeatView {
    return this.players[this.currentPlayerIndex]!;
  }
  /** What the player whose turn it is did on this street. */
  private get ownMoves(): EngineAction[] {
    return this.currentPlayer.actions.at(-1) ?? [];
  }
  get players(): SeatView[] {
    return this.meta.players.map((player, seat) => {
      const actions = perStreetForSeat(this.actions, seat, this.nbOfSeats);
      const all = actions.flat();
      const involved = !all.some(isType('FOLD'));
      const invested = pay(all);
      const isAntePaid = this.isBeforeFlop && this.actions.length > this.nbOfSeats;
      return {
        actions,
        allin: all.some(({ allin }) => allin),
        involved,
        active: involved && invested < player.startStack,
        invested,
        currentStack: player.startStack - invested,
        currentInvestment: pay(actions.at(-1) ?? []) - (isAntePaid ? this.getAnte(seat) : 0),
        handName: player.cards ? rank([player.cards], this.board)[0]!.description : '',
        ...player,
      };
    });
  }
  private getAnte(seat: Seat): number {
    const { ante, bbAnte, btnAnte } = this.meta;
    if (!this.hasAntes) return 0;
    if (!bbAnte && !btnAnte) return ante;
    const payer = bbAnte ? 1 : this.nbOfSeats - 1;
    return seat === payer ? this.nbOfSeats * ante : 0;
  }

  // Posting antes and blinds

  /** The records before the blinds. */
  private get anteTurns(): number {
    return this.hasAntes ? this.nbOfSeats : 0;
  }
  get canPostAnte(): boolean {
    const turn = this.actions.length;
    if (!this.hasAntes) return false;
    if (this.meta.bbAnte) return turn === 1;
    if (this.meta.btnAnte) return turn === this.nbOfSeats - 1;
    return turn < this.nbOfSeats;
  }
  get canPostSb(): boolean {
    return this.actions.length === this.anteTurns;
  }
  get canPostBb(): boolean {
    return this.actions.length === this.anteTurns + 1;
  }
  get canPost(): boolean {
    return this.canPostAnte || this.canPostSb || this.canPostBb;
  }

  // Straddles

  get myStraddleSize(): number {
    return this.meta.straddles.find(([seat]) => seat === this.currentPlayerIndex)?.[1] ?? 0;
  }
  /** By seat. */
  private get sortedStraddles(): HandMeta['straddles'] {
    return [...this.meta.straddles].sort(([a], [b]) => a - b);
  }
  get myStraddleIncrease(): number {
    const before = this.sortedStraddles.findLast(([seat]) => seat < this.currentPlayerIndex);
    return this.myStraddleSize - (before?.[1] ?? this.meta.bb);
  }
  /** One of those who straddle in an unbroken row from the seat after the big blind. */
  get isAnInitialStraddler(): boolean {
    return this.sortedStraddles.some(([seat], at) => seat === at + 2 && seat === this.currentPlayerIndex);
  }
  get isLastStraddler(): boolean {
    return this.myStraddleSize > 0 && this.sortedStraddles.at(-1)![0] === this.currentPlayerIndex;
  }
  /** The one round after the blinds. */
  get isStraddleRound(): boolean {
    const turn = this.actions.length - this.anteTurns - 2;
    return this.meta.straddles.length > 0 && turn >= 0 && turn < this.nbOfSeats;
  }
  get canStraddle(): boolean {
    return this.isStraddleRound && this.myStraddleSize > 0;
  }
  /** A straddler who let the others act first. */
  get isTheSkippedStraddler(): boolean {
    return endsWithWaitingStraddle(this.ownMoves);
  }
  get canSkipForMississippi(): boolean {
    const { mississippi, straddles } = this.meta;
    const first = (mississippi + 1) % this.nbOfSeats;
    return (
      mississippi >= 0 &&
      this.isBeforeFlop &&
      this.actions.filter(isType('STRADDLE')).length >= straddles.length &&
      this.currentPlayerIndex !== first &&
      !forSeat(this.actions, first, this.nbOfSeats).some(isType('FOLD', 'CHECK', 'CALL', 'RAISE'))
    );
  }
  private get isOptionOfStraddler(): boolean {
    return this.isBeforeFlop && this.allBetsCompleted && this.isTheSkippedStraddler;
  }

  // Decisions

  get canSkip(): boolean {
    if (this.canPost) return false;
    if (this.isStraddleRound && !this.canStraddle) return true;
    if (this.isBeforeFlop) {
      const waits =
        this.ownMoves.at(-1)?.type === 'STRADDLE' &&
        !this.actions.some(isType('RAISE')) &&
        (this.isAnInitialStraddler || this.isLastStraddler);
      if (waits || this.canSkipForMississippi) return true;
      if (this.allBetsCompleted && !this.isTheSkippedStraddler) return true;
      if (this.actions.length < this.anteTurns) return true;
    }
    const isAlone = this.players.filter(({ active }) => active).length === 1;
    return !this.currentPlayer.active || (isAlone && this.currentStreetMoves.every(isType('SKIP')));
  }
  get canFold(): boolean {
    return !this.canPost && !this.canSkip;
  }
  get canBet(): boolean {
    return this.canFold && this.currentPlayer.active && !this.didSomeoneBet;
  }
  get canCheckInBlind(): boolean {
    const blind = this.ownMoves.at(-1)?.type;
    return (
      this.isBeforeFlop &&
      this.actions.length >= this.anteTurns + 2 &&
      this.ownMoves.length === (this.hasAntes ? 2 : 1) &&
      !this.currentStreetMoves.some(isType('RAISE')) &&
      (blind === 'POST_BB' || (blind === 'POST_SB' && this.meta.sb === this.meta.bb))
    );
  }
  get canCheck(): boolean {
    if (this.isOptionOfStraddler) return true;
    return this.canFold && ((this.currentPlayer.active && !this.didSomeoneBet) || this.canCheckInBlind);
  }
  get canCall(): boolean {
    return (
      this.canFold &&
      !this.canCheck &&
      !this.canCheckInBlind &&
      this.currentPlayer.active &&
      this.didSomeoneBet
    );
  }
  get canRaise(): boolean {
    if (!this.canFold) return false;
    const { currentStack, currentInvestment } = this.currentPlayer;
    if (this.canCheckInBlind && currentStack > 0) return true;
    if (this.isOptionOfStraddler) return true;
    if (!this.canCall || this.players.filter(({ active }) => active).length < 2) return false;
    const { min, max } = this.validSizings.raise;
    return this.previousBetSize! < max && min <= currentStack + currentInvestment;
  }

  // Bet levels

  get previousBetSize(): number | undefined {
    return this.currentStreetMoves.findLast(({ total }) => total)?.total;
  }
  get didSomeoneBet(): boolean {
    return this.previousBetSize !== undefined;
  }
  get priceToCall(): number | undefined {
    if (!this.canCall) return undefined;
    const { currentStack, currentInvestment } = this.currentPlayer;
    return Math.min(this.previousBetSize! - currentInvestment, currentStack);
  }
  /** A bet is told by its amount, a raise by the new level. */
  get validSizings(): { bet: Range; raise: Range } {
    const { currentStack, currentInvestment } = this.currentPlayer;
    const { bb, limit } = this.meta;
    const isPotLimit = limit === 'pot';
    const last = this.currentStreetMoves.findLast(({ increase = 0 }) => increase > 0);
    const pot = this.totalPotsize;
    const everything = currentStack + currentInvestment;
    const potRaise = last ? pot + (this.priceToCall ?? 0) + last.total! : pot;
    const fullRaise = last ? last.total! + last.increase! : 0;
    const max = isPotLimit ? Math.min(everything, potRaise) : everything;
    return {
      bet: { min: Math.min(currentStack, bb), max: isPotLimit ? Math.min(currentStack, pot) : currentStack },
      raise: { min: Math.min(max, fullRaise), max },
    };
  }

  // Ends of streets and of the hand

  get allBetsCompleted(): boolean {
    const active = this.players.filter((player) => player.active);
    if (!active.length) return true;
    const involved = this.players.filter((player) => player.involved);
    const highest = Math.max(...involved.map(({ currentInvestment }) => currentInvestment));
    // In the round of the antes most may have passed, while one paid for all.
    const street = this.isBeforeFlop ? this.actions.slice(this.anteTurns) : this.currentStreetMoves;
    const turns = street.filter(({ type }) => type !== 'POST_SB' && type !== 'POST_BB').length;
    return turns >= this.nbOfSeats && active.every(({ currentInvestment }) => currentInvestment >= highest);
  }
  get streetFinished(): boolean {
    return (
      this.allBetsCompleted &&
      !this.players.some(({ actions }) => endsWithWaitingStraddle(actions.at(-1) ?? []))
    );
  }
  get finished(): boolean {
    const involved = this.players.filter((player) => player.involved).length;
    return involved < 2 || (this.board.length >= 5 && this.streetFinished);
  }
  get options(): EngineActionType[] {
    if (this.finished) return [];
    if (this.streetFinished) return ['DEAL'];
    if (this.canStraddle) return ['STRADDLE'];
    return CHOICES.filter(([, isPossible]) => this[isPossible]).map(([name]) => name);
  }

  // Money

  get totalPotsize(): number {
    return pay(this.actions);
  }
  /** Without the bets of this street. */
  get potsize(): number {
    if (this.isBeforeFlop) {
      return this.actions.length > this.anteTurns ? pay(this.actions.filter(isType('POST_ANTE'))) : 0;
    }
    return pay(perStreet(this.actions).slice(0, -1).flat());
  }
  potForStack(stack: number): number {
    return getPotForStack(this.players, stack);
  }
  get winners(): WinnerShare[] {
    return this.finished ? shareOutPot(this.players, this.board, this.meta.holeCards) : [];
  }
  /** By seat, what the hand has brought or cost so far. */
  get wonAmounts(): number[] {
    return this.players.map(
      ({ invested }, seat) => (this.winners.find((winner) => winner.seat === seat)?.won ?? 0) - invested,
    );
  }

  // Playing

  canDo(name: string, amount?: unknown): boolean {
    const type = name.toUpperCase();
    if (!this.options.some((option) => option === type)) return false;
    if (type !== 'BET' && type !== 'RAISE') return true;
    const { min, max } = this.validSizings[type === 'BET' ? 'bet' : 'raise'];
    return typeof amount === 'number' && amount >= min && amount <= max;
  }

  /** The hand after this step. A raise is told by the new level, a deal by its cards. */
  do(name: string, value?: StepValue): Actions {
    if (!this.canDo(name, value)) throw new Error(`Unable to ${name} now!`);
    const action = this.prepare(name, value);
    if (!action) throw new Error('Invalid action provided!');
    return this.add(action);
  }

  /** Takes back the last step, and the turns passed after it. */
  undo(): Actions {
    const last = this.actions.findLastIndex(({ type }) => type !== 'SKIP');
    return new Actions(this.meta, this.actions.slice(0, Math.max(0, last)));
  }

  add(action: EngineAction): Actions {
    return new Actions(this.meta, [...this.actions, action]);
  }

  /** The record of a step; the order of its fields shows in the hand's text. */
  prepare(name: string, value?: StepValue): EngineAction | undefined {
    const { currentStack: stack, currentInvestment } = this.currentPlayer;
    const { sb, bb, ante, bbAnte, btnAnte } = this.meta;
    const level = this.previousBetSize ?? 0;
    const amount = Number(value);
    const post = (type: EngineActionType, total: number, increase = total): EngineAction => ({
      payment: Math.min(total, stack),
      allin: stack <= total,
      increase,
      total,
      type,
    });
    switch (name) {
      case 'POST_ANTE': {
        const total = bbAnte || btnAnte ? this.nbOfSeats * ante : ante;
        return { payment: Math.min(total, stack), allin: stack <= total, total, type: name, increase: 0 };
      }
      case 'POST_SB':
        return post(name, sb);
      case 'POST_BB':
        return post(name, bb);
      case 'STRADDLE':
        return post(name, this.myStraddleSize, this.myStraddleIncrease);
      case 'CALL': {
        const owed = level - currentInvestment;
        const allin = stack <= owed;
        return {
          allin,
          allinDebt: allin ? owed - stack : 0,
          payment: Math.min(owed, stack),
          total: level,
          type: name,
          increase: 0,
        };
      }
      case 'BET':
        return { allin: stack === amount, increase: amount, payment: amount, total: amount, type: name };
      case 'RAISE': {
        const payment = amount - currentInvestment;
        return { payment, allin: stack === payment, increase: amount - level, type: name, total: amount };
      }
      case 'DEAL':
        return { type: name, cards: value as string[] };
      case 'CHECK':
      case 'FOLD':
      case 'SKIP':
        return { type: name };
      default:
        return undefined;
    }
  }
}
computeOnce(Actions);
