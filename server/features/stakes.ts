import { formatPercentage } from '../../src/domain/money/index.ts';
import { getPercentageAvailable, isShareAvailable } from '../../src/domain/staking/index.ts';
import { refuse } from '../context.ts';
import type { Stored } from './records.ts';

/** A request of a buyer or an offer of a seller; both are answered once. */
export interface Proposal {
  id: string;
  package_id: string;
  /** Who has to answer is the other one: the seller of a request, the receiver of an offer. */
  user_id: string;
  percentage: number;
  markup: number | null;
  message: string | null;
  sent_at: number;
  status: 'SENT' | 'ACCEPTED' | 'REJECTED';
}

export const toTerms = ({ id, percentage, markup, message, sent_at, status }: Proposal) => ({
  id,
  percentage,
  markup,
  message,
  status,
  sentAt: sent_at,
});

export function checkTerms(pkg: Stored<'packages'>, percentage: number, markup: number | null | undefined) {
  // A multiplier: none is 1, or the package's own where it is left out.
  if (typeof markup === 'number' && !(markup > 0)) refuse('The markup must be above 0.');
  checkAvailable(pkg, percentage);
}

export function checkAvailable({ record }: Stored<'packages'>, percentage: number) {
  if (!(percentage > 0)) refuse('Please choose a share.');
  if (isShareAvailable(record, percentage)) return;
  const available = getPercentageAvailable(record);
  refuse(
    available > 0
      ? `Only ${formatPercentage(available, 2, true)} of this package is left.`
      : 'This package is sold out.',
  );
}

export function checkAnswer(answer: string): asserts answer is 'ACCEPTED' | 'REJECTED' {
  if (answer !== 'ACCEPTED' && answer !== 'REJECTED') refuse('The answer is ACCEPTED or REJECTED.');
}
