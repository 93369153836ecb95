import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {
  addStakerToPkg,
  createPackageFromQuickFormInput,
  createStaker,
  type Staker,
  type StakingPackage,
  updateStakerInPkg,
} from '@/domain/staking';
import { changePackage, getPackageById, savePackage } from '@/state/packages';
import { store } from '@/state/store';
import { renderScreen } from '../../../../test/render';
import { EditStakerScreen } from './EditStakerScreen';
import { OfferStakeScreen } from './OfferStakeScreen';

/** Three bullets of $100 at a markup of 1.2 */
function sell(maxPercentageSold: number, ...stakers: (Partial<Staker> & { percentageBought: number })[]) {
  const pkg: StakingPackage = {
    ...createPackageFromQuickFormInput({
      name: 'Sunday',
      currency: 'USD',
      buyinInCents: 10_000,
      nbOfBullets: 3,
      markup: 1.2,
      maxPercentageSold,
    }),
    stakers: stakers.map((staker, place) => createStaker({ id: `s${place}`, name: `S${place}`, ...staker })),
  };
  store.dispatch(savePackage(pkg));
  return pkg.id;
}
const stakersOf = (pkgId: string) => getPackageById(store.getState(), pkgId)!.stakers;
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', { name }));

test.each([
  ['20', undefined],
  ['20.01', /existing stakers \(30\.00%\) must not exceed 50\.00%/],
  ['0', /higher than 0\.00%/],
  ['', 'Please enter a valid number.'],
])('beside 30 %% of a package that sells half, somebody may have "%s" %%', async (percentage, error) => {
  const pkgId = sell(0.5, { percentageBought: 0.3 });
  renderScreen(EditStakerScreen, { pkgId });
  await userEvent.type(field('Staker Name'), 'Joe');
  if (percentage) await userEvent.type(field('Stake Percentage'), percentage);
  await press('Save');
  expect(stakersOf(pkgId).slice(1)).toMatchObject(error ? [] : [{ name: 'Joe', percentageBought: 0.2 }]);
  if (error) expect(screen.getByText(error)).toBeTruthy();
});

test.each([
  ['40', 0.4],
  ['51', 0.5],
])(
  'of a package that sells half, and 80 %% of it, a share of 50 %% may become "%s" %%',
  async (typed, held) => {
    const pkgId = sell(0.5, { percentageBought: 0.3 }, { percentageBought: 0.5 });
    renderScreen(EditStakerScreen, { pkgId, stakerId: 's1' });
    await userEvent.clear(field('Stake Percentage'));
    await userEvent.type(field('Stake Percentage'), typed);
    await press('Save');
    expect(stakersOf(pkgId)[1]!.percentageBought).toBe(held);
  },
);

test('a payment is marked without a change of the share, however odd it is, or of a free stake', async () => {
  const pkgId = sell(1, { percentageBought: 2 / 3, markup: 0 }, { percentageBought: 1 / 3 });
  renderScreen(EditStakerScreen, { pkgId, stakerId: 's0' });
  expect([field('Stake Percentage').value, field('Markup override (optional)').value]).toEqual([
    '66.67',
    '0',
  ]);
  for (const name of ['Funds received', /^Results settled/])
    await userEvent.click(screen.getByRole('switch', { name }));
  await press('Save');
  expect(stakersOf(pkgId)[0]).toMatchObject({
    percentageBought: 2 / 3,
    markup: 0,
    hasPaid: expect.any(Number),
    beenPaid: expect.any(Number),
  });
});

test('who paid has not paid for an event that another phone adds while the form is open', async () => {
  const pkgId = sell(1, { percentageBought: 0.5 });
  const [event] = getPackageById(store.getState(), pkgId)!.tournaments;
  renderScreen(EditStakerScreen, { pkgId, stakerId: 's0' });
  await userEvent.click(screen.getByRole('switch', { name: 'Funds received' }));
  const add = (pkg: StakingPackage) => ({ ...pkg, tournaments: [event!, { ...event!, id: 'added' }] });
  act(() => store.dispatch(changePackage(pkgId, add)));
  await press('Save');
  expect(stakersOf(pkgId)[0]!.hasPaid).toBeUndefined();
});

/** 10 % of $300 at a markup of 1.2 */
test.each([
  ['Stake Percentage', '25', '$36.00 → $90.00, $54.00 still to be paid', false],
  ['Markup override (optional)', '1.5', '$36.00 → $45.00, $9.00 still to be paid', false],
  ['Stake Percentage', '4', '$36.00 → $14.40, give back $21.60', true],
])('who paid $36 has paid for "%s" %s as well: %s', async (name, typed, told, hasPaid) => {
  const pkgId = sell(1, { percentageBought: 0.1, hasPaid: 1 });
  renderScreen(EditStakerScreen, { pkgId, stakerId: 's0' });
  await userEvent.clear(field(name));
  await userEvent.type(field(name), typed);
  expect(screen.getByText(told)).toBeTruthy();
  await press('Save');
  expect(Boolean(stakersOf(pkgId)[0]!.hasPaid)).toBe(hasPaid);
});

test('a larger share is paid once the player says so, for the price that they know', async () => {
  const pkgId = sell(1, { percentageBought: 0.1, hasPaid: 1 });
  renderScreen(EditStakerScreen, { pkgId, stakerId: 's0' });
  const paid = screen.getByRole('switch', { name: 'Funds received' });
  const enlarge = (percentageBought: number) =>
    act(() =>
      store.dispatch(
        changePackage(pkgId, (pkg) =>
          updateStakerInPkg(pkg, { id: 's0', percentageBought, hasPaid: undefined }),
        ),
      ),
    );
  await userEvent.type(field('Markup override (optional)'), '1.5');
  await userEvent.click(paid);
  expect(paid.getAttribute('aria-checked')).toBe('true');
  // With another phone
  enlarge(0.2);
  expect(paid.getAttribute('aria-checked')).toBe('false');
  await userEvent.click(paid);
  await press('Save');
  expect(stakersOf(pkgId)).toMatchObject([
    { percentageBought: 0.2, markup: 1.5, hasPaid: expect.any(Number) },
  ]);
});

test('a share is sold at a markup above 0, beside whoever joined meanwhile', async () => {
  const pkgId = sell(1, { percentageBought: 0.5 });
  const user = { id: 'cleo', name: 'Cleo', handle: null } as never;
  renderScreen(OfferStakeScreen, { pkgId, user });
  const sold = () => screen.getByRole<HTMLButtonElement>('button', { name: /^Sell/ });
  const look = () => [sold().textContent, sold().disabled || sold().getAttribute('aria-disabled') === 'true'];

  const joe = createStaker({ name: 'Joe', percentageBought: 0.1 });
  await userEvent.type(field('Percentage (%)'), '41');
  act(() => store.dispatch(changePackage(pkgId, (pkg) => addStakerToPkg(pkg, joe))));
  expect(await screen.findByText(/less than 40\.00%/)).toBeTruthy();
  await userEvent.clear(field('Percentage (%)'));
  await userEvent.type(field('Percentage (%)'), '40');
  expect(look()).toEqual(['Sell 40.00% of package for $144.00', false]);

  await userEvent.click(screen.getByRole('switch', { name: /^Use package markup \(1\.20\)/ }));
  expect(look()).toEqual(['Sell 40.00% of package for $0.00', true]);
  await userEvent.type(field('Custom markup'), '-1');
  expect(look()[1]).toBe(true);
  await userEvent.clear(field('Custom markup'));
  await userEvent.type(field('Custom markup'), '1.05');
  await userEvent.dblClick(sold());
  expect(
    stakersOf(pkgId).map(({ name, percentageBought, markup }) => [name, percentageBought, markup]),
  ).toEqual([
    ['S0', 0.5, undefined],
    ['Joe', 0.1, undefined],
    ['Cleo', 0.4, 1.05],
  ]);
});
