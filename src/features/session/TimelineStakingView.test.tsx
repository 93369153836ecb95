/*
 * Checks which staking view a session gets and how the balance with the stakers is worded.
 */
import { screen } from '@testing-library/react';
import { aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { renderInApp } from '../../../test/render';
import { TimelineStakingView } from './TimelineStakingView';

/**
 * An amount left out stays undefined, which lets the cases cover the default of zero as well.
 */
const sold = (stakeIn?: number, stakeOut?: number) => ({
  PBT: { stakeMode: 'sold' as const, stakeIn, stakeOut },
});
// The first case owes 1534.5 - 300 = 1234.5. The second has nothing going out, so 0 - 500 = -500
// is shown as $500 without its sign, since the sentence tells the direction.
test.each<[string, Partial<Session>, string]>([
  ['more goes out than came in', sold(300, 1534.5), 'You owe your stakers $1,234.50'],
  ['less goes out than came in', sold(500), 'You get $500 from your stakers'],
  ['a cash game', { type: 'Cashgame' }, "You haven't sold any shares in this session"],
  ['a tournament', { type: 'Tournament' }, 'Add to a Staking Package'],
  // What was entered by hand would else be out of reach.
  ['a tournament of both kinds', { type: 'Tournament', packageId: 'summer', ...sold(500) }, 'Manage staking'],
])('the stakes of a session: %s', (_, fields, text) => {
  renderInApp(<TimelineStakingView session={aSession(fields)} />);
  expect(screen.getByText(text)).toBeTruthy();
});
