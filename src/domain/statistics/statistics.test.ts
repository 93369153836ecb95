import { stackoryRateHistory } from '../money/index.ts';
import { anExpense } from '../session/aSession.ts';
import type { Session, SessionEvent } from '../session/types.ts';
import { sources } from '../sources.ts';
import type { StakingPackage } from '../staking/types.ts';
import {
  applySessionFilters,
  getCashgameStats,
  getGeneralReportDataPerCategory,
  getGeneralReportDataPerMonth,
  getGeneralReportDataPerWeek,
  getGeneralStats,
  getMinMaxForTimeframeAndBoundaries,
  getTournamentStats,
  type SessionFilter,
  type StatsInput,
  toExtendedSession,
} from './index.ts';

/** Device time, so that the answers are the same in every zone. */
const at = (text: string) => new Date(text);
const iso = (text: string) => at(text).toISOString();

interface Played extends Partial<Session> {
  from: string;
  to?: string;
  buyins?: number[];
  addon?: number;
  food?: number;
  cashout?: number;
  breakMinutes?: number;
}
function aSession({
  from,
  to,
  buyins = [100],
  addon,
  food,
  cashout,
  breakMinutes,
  ...fields
}: Played): Session {
  const { type = 'Cashgame' } = fields;
  const timestamp = iso(from);
  const expense = (category: 'rebuy' | 'addon' | 'food', amount = 0) => ({
    id: '',
    category,
    amount,
    timestamp,
  });
  const events: SessionEvent[] = [{ id: '', type: 'BREAK', minutes: breakMinutes, timestamp }];
  if (type === 'Tournament') events.push({ id: '', type: 'BUSTED', amountCashed: cashout, timestamp });
  else events.push({ id: '', type: 'CASHOUT', amount: cashout, timestamp });
  return {
    ...{ version: 3, id: from, type, game: "No Limit Hold'em", stake: '1/2', currency: 'USD' },
    ...{ start: timestamp, end: to && iso(to), hands: [], players: [], events },
    expenses: [
      ...buyins.map((amount) => expense('rebuy', amount)),
      expense('addon', addon),
      expense('food', food),
    ],
    ...fields,
  };
}

const known = {
  packages: [] as StakingPackage[],
  latestRates: undefined,
  onError: (error: unknown) => {
    throw error;
  },
};
const input = (sessions: Session[], changes: Partial<StatsInput> = {}): StatsInput => ({
  ...{ sessions, rates: stackoryRateHistory, currency: 'USD', handsPerHour: 27 },
  ...{ weeksStartOnMonday: true, includeExpenses: true, enableMultiTable: true, ...changes },
});

beforeEach(() => {
  sources.now = () => at('2025-01-08T12:00').getTime(); // a Wednesday
});

const small = aSession({
  from: '2024-06-10T18:00',
  to: '2024-06-10T22:00',
  buyins: [200],
  food: 20,
  cashout: 500,
});
const big = aSession({
  ...{ from: '2024-06-10T20:00', to: '2024-06-10T23:00', breakMinutes: 60 },
  ...{ stake: '5/10', buyins: [1000], cashout: 700 },
});
const tournament = aSession({
  ...{ type: 'Tournament', from: '2024-06-11T12:00', to: '2024-06-11T16:00' },
  ...{ buyins: [100, 100], addon: 50, cashout: 600 },
});

describe('statistics', () => {
  test('add up what was won, in the order it was played', () => {
    const { charts, ...stats } = getGeneralStats(input([tournament, big, small]), known);
    expect(stats).toEqual({
      ...{ sessions: 3, hours: 8, hands: 270, expenses: 20, cashouts: 1800, buyins: 1400 },
      ...{ profit: 330, profitPerHour: 41.25, profitPerSession: 110, profitableSessionPercentage: 2 / 3 },
    });
    expect(charts.all.data.map(({ value, valueInBB }) => [value, valueInBB])).toEqual([
      [0, 0],
      [280, 140],
      [-20, 110],
      [330, 110],
    ]);
    expect(charts.all.data[0]?.date).toEqual(new Date(at('2024-06-10T18:00').getTime() - 86_400_000));
    expect(charts.tournament.data.map(({ value }) => value)).toEqual([0, 350]);
  });

  test('of cash games tell rates and how they scatter', () => {
    const stats = getCashgameStats(input([small, big], { enableMultiTable: false }), known);
    expect(stats).toMatchObject({ hours: 6, hands: 162, profit: -20, bbPerSession: 55 });
    // 70 and -150 an hour, 35 and -15 big blinds
    expect(stats.profitPerHourStdDev).toBeCloseTo(155.563, 3);
    expect(stats.bbPerHourStdDev).toBeCloseTo(35.355, 3);
  });

  test('of tournaments count every bullet', () => {
    expect(getTournamentStats(input([tournament]), known)).toMatchObject({
      ...{ bullets: 2, profit: 350, profitPerBullet: 175, totalRoi: 1.75 },
      ...{ roiPerBullet: 2, itmPercentage: 0.5, buyinPerBullet: 100 },
    });
  });

  test('leave costs out when asked', () => {
    expect(getGeneralStats(input([small], { includeExpenses: false }), known).profit).toBe(300);
  });

  test('of results that even out are 0, also after a conversion', () => {
    const won = [10, 170, -180].map((profit, day) =>
      aSession({
        from: `2024-06-1${day}T18:00`,
        to: `2024-06-1${day}T20:00`,
        cashout: 200 + profit,
        buyins: [200],
      }),
    );
    const { charts, ...stats } = getGeneralStats(input(won, { currency: 'EUR' }), known);
    expect([stats.profit, stats.profitPerHour, charts.all.data.at(-1)?.value]).toEqual([0, 0, 0]);
  });

  test('of nothing are 0', () => {
    expect(getGeneralStats(input([]), known)).toMatchObject({
      profitPerHour: 0,
      profitableSessionPercentage: 1,
    });
    expect(getCashgameStats(input([]), known)).toMatchObject({ bbPerHour: 0, chart: { data: [] } });
    expect(getTournamentStats(input([]), known)).toMatchObject({ roiPerBullet: 0, itmPercentage: 0 });
  });

  test('leave out a session that cannot be read, and say so once', () => {
    const onError = jest.fn();
    const broken = { ...small, expenses: undefined } as unknown as Session;
    expect(getGeneralStats(input([broken, big]), { ...known, onError }).profit).toBe(-300);
    expect(getGeneralStats(input([broken]), { ...known, onError }).sessions).toBe(0);
    expect(onError).toHaveBeenCalledTimes(1);
  });
});

describe('the figures of a session', () => {
  const extend = (session: Session, currency: string, sources: Partial<typeof known> & object = {}) =>
    toExtendedSession(session, stackoryRateHistory, currency, true, true, { ...known, ...sources })!;
  const won100 = { from: '2024-06-10T18:00', to: '2024-06-10T20:00', cashout: 200 };

  test('follow its own rate, then that of today', () => {
    const latestRates = { EUR: 1, USD: 1.1, GBP: 0.88, VND: 27_500 };
    const own = { currency: 'EUR', exchangeRateOverride: '1.200', exchangeRateOverrideCurrency: 'USD' };
    expect(extend(aSession({ ...won100, ...own }), 'GBP', { latestRates } as object).profit).toBeCloseTo(
      96,
      10,
    );
    expect(extend(aSession({ ...won100, ...own }), 'EUR', { latestRates } as object).profit).toBe(100);
    // A rate of three decimals would make dong worthless.
    expect(
      extend(aSession({ ...won100, currency: 'VND' }), 'USD', { latestRates } as object).profit,
    ).toBeCloseTo(0.004, 10);
  });

  test('take off a tip from the stack once', () => {
    const session = aSession(won100);
    const tip = anExpense(10, { category: 'tip', fromStack: true });
    const tipped = { ...session, expenses: [...session.expenses, tip] };
    expect(extend(tipped, 'USD')).toMatchObject({ profit: 100, bbProfit: 50 });
  });

  test('are the same object until something they stand on changes', () => {
    const session = aSession({ ...won100, packageId: 'p', packageTournamentId: 't' });
    const pkg = {
      ...{ id: 'p', tournaments: [{ id: 't', markup: 1.1, maxPercentageSold: 0.5 }] },
      stakers: [{ percentageBought: 0.4, markup: 1.2 }, { percentageBought: 0.2 }],
    } as StakingPackage;
    const alone = extend(session, 'USD');
    expect(extend(session, 'USD')).toBe(alone);
    expect([alone.profit, alone.staking]).toEqual([100, undefined]);
    const staked = extend(session, 'USD', { packages: [pkg] });
    // Half of the shares is for sale: 30 % of 200, for 30 % of 100 and 5 on top.
    expect(staked.profit).toBeCloseTo(100 - 60 + 35, 10);
    expect(staked.staking?.soldPercentage).toBeCloseTo(0.3, 10);
    expect(staked.staking?.markupRevenue).toBeCloseTo(5, 10);
  });

  test('go on while it runs', () => {
    const running = aSession({ from: '2025-01-08T11:00' });
    const minutes = () => getGeneralStats(input([running]), known).hours * 60;
    expect(minutes()).toBe(60);
    sources.now = () => at('2025-01-08T12:30').getTime();
    expect(minutes()).toBe(90);
  });
});

describe('a filter', () => {
  const home = aSession({
    ...{ from: '2024-06-10T00:00', location: 'Home', keywords: 'deep run, friends', bankrollId: 'b1' },
    ...{ game: 'Pot Limit Omaha', tableSize: 6, cashout: 150 },
  });
  const aria = aSession({
    from: '2024-06-15T20:00',
    location: 'Aria',
    stake: '5/10',
    buyins: [100, 400],
    cashout: 0,
  });
  const main = aSession({ type: 'Tournament', from: '2025-01-01T00:00', mttName: 'Main Event', cashout: 0 });
  const planned = aSession({ from: '2025-02-01T12:00', location: 'Aria' });
  const all = [home, aria, main, planned];
  const day = (text: string) => at(`${text}T00:00`).getTime();

  test.each<[string, SessionFilter[], Session[]]>([
    ['finds each word somewhere', [{ type: 'text', query: ' PLO friends' }], [home]],
    ['finds a tournament by name', [{ type: 'text', query: 'main' }], [main]],
    ['shows all without words', [{ type: 'text', query: '  ' }], all],
    ['includes its bounds', [{ type: 'buyin', min: 100, max: 499 }], [home, main, planned]],
    ['reads no bound as open', [{ type: 'profit', min: -100 }], [home, main, planned]],
    ['begins with the first moment of its day', [{ type: 'afterDate', date: day('2024-06-10') }], all],
    ['ends before its day', [{ type: 'beforeDate', date: day('2024-06-15') }], [home]],
    [
      'of a timeframe replaces dates, and leaves the future out',
      [
        { type: 'timeframe', timeframe: 'YTD' },
        { type: 'beforeDate', date: 0 },
      ],
      [main],
    ],
    ['of stakes takes cash games alone', [{ type: 'stake', stakes: ['1/2'] }], [home, planned]],
    ['of bankrolls needs one', [{ type: 'bankroll', selectedBankrolls: ['b1'] }], [home]],
    ['of tags knows them in capitals', [{ type: 'tags', tags: ['DEEP RUN', 'friends'] }], [home]],
    [
      'of weekdays goes by the device',
      [{ type: 'weekday', days: ['Monday', 'Saturday'] }],
      [home, aria, planned],
    ],
    [
      'joins others',
      [
        { type: 'location', locations: ['Aria', 'Home'] },
        { type: 'tableSize', tableSizes: [6] },
      ],
      [home],
    ],
    ['that is not known shows nothing', [{ type: 'mood' } as never], []],
    ['that lacks its field shows all', [{ type: 'game' } as never], all],
  ])('%s', (_, filters, shown) => {
    expect(applySessionFilters(filters, all, known)).toEqual(shown);
  });

  test('of a timeframe does not reach back before the first session', () => {
    expect(getMinMaxForTimeframeAndBoundaries('MAX', 1000, 2000)).toEqual({ min: 1000, max: sources.now() });
  });
});

describe('a report', () => {
  const newYear = aSession({ from: '2024-12-31T20:00', to: '2024-12-31T23:00', cashout: 130 });
  const sunday = aSession({ from: '2023-12-31T20:00', to: '2023-12-31T23:00', cashout: 110 });
  const later = aSession({ from: '2025-03-01T20:00', to: '2025-03-01T23:00', cashout: 900 });
  const sessions = [later, newYear, sunday];

  test.each([
    [
      true,
      [
        ['2025', 2],
        ['2024', 52],
        ['2023', 53],
      ],
      'Dec 25 - Dec 31',
    ],
    [
      false,
      [
        ['2025', 2],
        ['2024', 52],
      ],
      'Dec 31 - Jan 06',
    ],
  ])('lists every week, with weeks from Monday: %s', (weeksStartOnMonday, expected, first) => {
    const { years } = getGeneralReportDataPerWeek(input(sessions, { weeksStartOnMonday }), known);
    expect(years.map(({ label, weeks }) => [label, weeks.length])).toEqual(expected);
    // New Year's Eve shares its week with 1 January.
    expect(years[0]?.weeks.map(({ weekNumber, stats }) => [weekNumber, stats?.profit])).toEqual([
      [2, undefined],
      [1, 30],
    ]);
    expect(years[0]?.weeks[1]?.label).toBe(weeksStartOnMonday ? 'Dec 30 - Jan 05' : 'Dec 29 - Jan 04');
    const played = years.flatMap(({ weeks }) => weeks.filter(({ stats }) => stats));
    expect(played.at(-1)).toMatchObject({ label: first, stats: { profit: 10 } });
  });

  test('lists every month up to now and sums up its year', () => {
    const { years } = getGeneralReportDataPerMonth(input(sessions), known);
    expect(
      years.map(({ label, isEmpty, months, stats }) => [label, isEmpty, months.length, stats.profit]),
    ).toEqual([
      ['2025', true, 1, 0],
      ['2024', false, 12, 30],
      ['2023', false, 12, 10],
    ]);
    expect(years[1]?.months[0]).toMatchObject({ label: 'December', stats: { profit: 30 } });
    const nextYear = aSession({ from: '2026-01-01T20:00', to: '2026-01-01T23:00' });
    expect(getGeneralReportDataPerMonth(input([nextYear]), known).years).toEqual([]);
  });

  test('puts categories that are numbers first', () => {
    const sessions = ['Casino', '10', '9', 'Casino'].map((note) => ({ ...newYear, note }));
    const rows = getGeneralReportDataPerCategory(
      { ...input(sessions), categoryExtractor: ({ note = '' }) => note },
      known,
    );
    expect(rows.map(({ category, stats }) => [category, stats.profit])).toEqual([
      ['9', 30],
      ['10', 30],
      ['Casino', 60],
    ]);
  });
});
