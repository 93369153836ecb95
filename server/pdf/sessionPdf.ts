import { settle } from '../../src/domain/lists.ts';
import { formatInteger, formatMoney } from '../../src/domain/money/index.ts';
import {
  getCashout,
  getProfit,
  getRunningDurationLabel,
  getSumOfExpensesWithoutRebuys,
  getTimelineElements,
  getTitleForSession,
  getTotalBuyInWithRebuys,
  type TimelineElement,
} from '../../src/domain/session/index.ts';
import type { Session } from '../../src/domain/session/types.ts';
import type { StakingPackage } from '../../src/domain/staking/types.ts';
import { formatDate } from '../../src/domain/time/index.ts';
import { createPdf } from './document.ts';

/** "Door fee" of "door_fee" */
const toWords = (code: string) => code[0]!.toUpperCase() + code.slice(1).toLowerCase().replaceAll('_', ' ');

function describe({ type, item }: TimelineElement, money: (amount: number) => string): [string, string] {
  if (type === 'EXPENSE')
    return [toWords(item.category === 'rebuy' ? 'buy_in' : item.category), money(-item.amount)];
  if (type === 'BOUNTY') return ['Bounty', money(item.amount)];
  if (type === 'HAND') return ['Hand', ''];
  if (item.type === 'CASHOUT') return ['Cash-out', money(item.amount ?? 0)];
  if (item.type === 'BUSTED')
    return [
      item.finishedPlace ? `Finished in place ${item.finishedPlace}` : 'Busted',
      money(item.amountCashed ?? 0),
    ];
  if (item.type === 'BAGGED')
    return ['Bagged', item.chipsBagged ? `${formatInteger(item.chipsBagged)} chips` : ''];
  if (item.type === 'BREAK') return ['Break', `${item.minutes ?? 0} min`];
  return ['Update', item.chipStack ? `${formatInteger(item.chipStack)} chips` : ''];
}

/** The player's own account of a session, with its result after their stakers' share. */
export async function sessionPdf(
  session: Session,
  packages: StakingPackage[],
  timezone: string | undefined,
): Promise<Buffer> {
  const money = (amount: number) => formatMoney({ currency: session.currency, amount });
  const moment = (time: string | number) => formatDate(time, 'MMM d, yyyy, HH:mm', timezone);
  const pdf = await createPdf(getTitleForSession(session));
  pdf.note(
    [moment(session.start), session.location, getRunningDurationLabel(session)].filter(Boolean).join('  ·  '),
  );

  pdf.heading('Result');
  const profit = getProfit(session, false, { packages });
  const buyins = getTotalBuyInWithRebuys(session);
  const costs = getSumOfExpensesWithoutRebuys(session);
  // These are missing in the cash-out already.
  const withChips = settle(costs + profit - getProfit(session, true, { packages }));
  const cashout = getCashout(session);
  pdf.row('Buy-ins', money(-buyins));
  pdf.row('Costs', money(-costs));
  if (withChips) pdf.row('Paid with chips', money(withChips));
  pdf.row('Cash-out', money(cashout));
  const stakersPart = settle(profit - (cashout - buyins - costs + withChips));
  if (stakersPart) pdf.row('Stakers', money(stakersPart));
  pdf.row('Profit', money(profit));

  pdf.heading('Session');
  const facts = {
    Game: session.game,
    Stake: session.type === 'Cashgame' && session.stake,
    Players: session.nrOfTournamentPlayers && formatInteger(session.nrOfTournamentPlayers),
    Rank: session.tournamentRank && formatInteger(session.tournamentRank),
    Tags: session.keywords,
    End: session.end && moment(session.end),
  };
  for (const [label, value] of Object.entries(facts)) if (value) pdf.row(label, value);

  pdf.heading('Timeline');
  for (const element of getTimelineElements(session).reverse()) {
    const [label, value] = describe(element, money);
    const text = 'text' in element.item ? element.item.text : '';
    pdf.row(label, value, [moment(element.epoch), text].filter(Boolean).join('  ·  '));
  }
  if (session.note) {
    pdf.heading('Notes');
    pdf.text(session.note);
  }
  return pdf.finish();
}
