import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createPackageFromQuickFormInput, createStaker } from '@/domain/staking';
import { getPackageById, savePackage } from '@/state/packages';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../../test/render';
import { StakersTab } from './StakersTab';

test('stakers copied from another package have yet to pay for this one', async () => {
  const pkg = createPackageFromQuickFormInput({
    name: 'Sunday',
    currency: 'USD',
    buyinInCents: 10_000,
    nbOfBullets: 1,
    markup: 1,
    maxPercentageSold: 1,
  });
  store.dispatch(savePackage(pkg));
  renderInApp(<StakersTab pkg={pkg} query={{} as never} />);
  await userEvent.click(screen.getByRole('button', { name: 'Copy stakers from another package' }));
  const [, { onSelect }] = navigation.navigate.mock.lastCall!;
  act(() => onSelect([createStaker({ name: 'Joe', percentageBought: 0.1, hasPaid: 1, beenPaid: 2 })]));
  const stakers = () => getPackageById(store.getState(), pkg.id)!.stakers;
  await waitFor(() => expect(stakers()).toHaveLength(1));
  const [joe] = stakers();
  expect([joe?.percentageBought, joe?.hasPaid, joe?.beenPaid]).toEqual([0.1, undefined, undefined]);
});
