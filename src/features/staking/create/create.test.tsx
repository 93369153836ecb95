/*
 * Renders the screens for packages and their tournaments, types and presses as a user would, and
 * checks what comes out: the calls of onCreate for a tournament, the content of the store for a
 * package. Other screens are not opened. Instead the tests take the callback from the last call of
 * the mocked navigate and call it themselves, inside act because it changes the form's state.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import {
  addStakerToPkg,
  createPackage,
  createPackageTournamentFromFormInput,
  createStaker,
  type PackageTournament,
  type StakingPackage,
  updateStakerInPkg,
} from '@/domain/staking';
import { changePackage, getPackageById, savePackage } from '@/state/packages';
import { addSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderScreen } from '../../../../test/render';
import { CreatePackageScreen } from './CreatePackageScreen';
import { CreatePackageTournamentScreen } from './CreatePackageTournamentScreen';

const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', { name }));
/**
 * Typing adds to the text that is there, so the field is cleared first. With an empty text it just
 * stays cleared, which is how missing input is tried.
 */
async function write(name: string, text: string) {
  await userEvent.clear(field(name));
  if (text) await userEvent.type(field(name), text);
}

// Where undefined is expected, the button must be disabled. The comma in "1,5" is a decimal one
// and gives 150 cents, while "1,100" is eleven hundred. An empty markup counts as 1, but "1." is
// refused. An advanced package needs a share, for which "0" is enough; a simple one offers 1,
// whatever percentage was passed in.
test.each([
  [
    'ADVANCED',
    { buyin: '1,5', markup: '1.125', sold: '33.33' },
    { cents: 150, markup: 1.125, offered: 0.3333 },
  ],
  ['ADVANCED', { buyin: '1,100', markup: '', sold: '0' }, { cents: 110_000, markup: 1, offered: 0 }],
  ['ADVANCED', { buyin: '100', markup: '', sold: '' }, undefined],
  ['ADVANCED', { buyin: '', markup: '', sold: '50' }, undefined],
  ['SIMPLE', { buyin: '100', markup: '1.' }, undefined],
  ['SIMPLE', { buyin: '100', markup: '' }, { cents: 10_000, markup: 1, offered: 1 }],
] as const)('a tournament for a package that is %s: %j', async (packageType, typed, expected) => {
  const onCreate = jest.fn<void, [PackageTournament]>();
  renderScreen(CreatePackageTournamentScreen, { packageType, onCreate, percentage: 0.07, currency: 'EUR' });
  await write('Buy-in (€)', typed.buyin);
  await write('Markup', typed.markup);
  if ('sold' in typed) {
    // In floating point 0.07 * 100 is slightly more than 7, and the field must not show that.
    expect(field('Percentage selling').value).toBe('7');
    await write('Percentage selling', typed.sold);
  }
  const add = screen.getByRole<HTMLButtonElement>('button', { name: 'Add Custom Tournament' });
  expect(add.disabled).toBe(!expected);
  // Two quick clicks must still give one tournament: the list expected below has a single entry.
  if (expected) await userEvent.dblClick(add);
  const stored = onCreate.mock.calls.map(
    ([{ name, bullets, markup, currency, maxPercentageSold: offered }]) => ({
      ...{ name, markup, offered, currency },
      cents: bullets[0]!.buyinInCents,
    }),
  );
  expect(stored).toEqual(expected ? [{ name: 'Tournament', currency: 'EUR', ...expected }] : []);
});

test('a tournament is what, where and when the seller says', async () => {
  const onCreate = jest.fn<void, [PackageTournament]>();
  const choose = async (row: RegExp, choice: RegExp) => {
    await press(row);
    await userEvent.click(await screen.findByRole('button', { name: choice }));
    // The next press waits until the dialog is gone, so that it meets the form alone.
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  renderScreen(CreatePackageTournamentScreen, { packageType: 'SIMPLE', onCreate });
  await choose(/Game/, /^Pot Limit Omaha/);
  await choose(/Venue/, /^Aria/);
  await press('Add Custom Tournament');
  const expected = { game: 'Pot Limit Omaha', location: 'Aria', start: expect.any(Number) };
  // The second argument is the festival's id, which addTournament of usePackageForm takes as
  // stopId. A custom tournament has none.
  expect(onCreate.mock.calls).toMatchObject([[expected, undefined]]);
});

const tournament = (name: string) =>
  createPackageTournamentFromFormInput({ name, buyinInCents: 10_000, nbOfBullets: 1, currency: 'EUR' });

/** Opens the form of a package that sells all of two tournaments. */
function edit(fields: Partial<StakingPackage>, ...shares: number[]) {
  // The given fields come last and can replace any default, the tournaments included. Each share
  // makes one staker.
  const pkg = createPackage({
    ...{ name: 'Summer', currency: 'EUR', type: 'SIMPLE', maxPercentageSold: 1 },
    tournaments: [tournament('One'), tournament('Two')],
    stakers: shares.map((percentageBought) => createStaker({ name: 'Joe', percentageBought })),
    ...fields,
  });
  // The screen gets only an id, so the package has to be in the store before it is rendered.
  store.dispatch(savePackage(pkg));
  renderScreen(CreatePackageScreen, { pkgId: pkg.id });
  return { pkg, getStored: () => getPackageById(store.getState(), pkg.id)! };
}

// The sum 0.1 + 0.2 is 0.30000000000000004, yet 30 has to pass while 29.99 must not. Where
// undefined is expected the save is refused and the earlier 0.5 stays. An empty text offers
// everything.
test.each([
  ['30', [0.1, 0.2], 0.3], // whose sum is a hair more
  ['29.99', [0.1, 0.2], undefined],
  ['0', [0.25], undefined],
  ['', [0.25], 1],
])('"%s" %% for sale of a package whose stakers hold %j', async (typed, shares, stored) => {
  const { getStored } = edit({ maxPercentageSold: 0.5 }, ...shares);
  await write('Percentage of action for sale', typed);
  await press('Save Package');
  expect(getStored().maxPercentageSold).toBe(stored ?? 0.5);
  expect(Boolean(screen.queryByText(/already sold more/))).toBe(stored === undefined);
});

test('what changed elsewhere while the form was open stays, and removed tournaments let go of their sessions', async () => {
  // Two thirds cannot be written out in decimals. As the test leaves that field alone, the exact
  // fraction has to survive the save.
  const { pkg, getStored } = edit({ maxPercentageSold: 2 / 3 }, 0.1);
  const [one, two] = pkg.tournaments;
  const link = (id: string, { id: packageTournamentId }: PackageTournament) =>
    store.dispatch(addSession(aSession({ id, packageId: pkg.id, packageTournamentId })));
  const other = tournament('Elsewhere');
  // The form is already open here, so it meets these as changes to the stored package. The save at
  // the end has to keep the new staker, tournament and description.
  act(() => {
    link('first', one!);
    link('second', two!);
    store.dispatch(
      changePackage(pkg.id, (now) => ({
        ...addStakerToPkg(now, createStaker({ name: 'New', percentageBought: 0.2 })),
        tournaments: [...now.tournaments, other],
        description: 'From the other phone',
      })),
    );
  });
  await write('Name for this package', 'Autumn');
  await press('Add Tournament');
  const added = tournament('Added');
  act(() => navigation.navigate.mock.lastCall![1].onCreate(added));
  await press('Delete: One');
  await press('Save Package');
  // The first press has only asked. The dialog brings a second button of the same name, last in
  // the document, and that one saves.
  expect(getStored().name).toBe('Summer');
  await userEvent.click(screen.getAllByRole('button', { name: 'Save Package' }).at(-1)!);

  expect(getStored()).toMatchObject({
    name: 'Autumn',
    description: 'From the other phone',
    maxPercentageSold: 2 / 3,
    tournaments: [two, other, added],
    stakers: [{ name: 'Joe' }, { name: 'New' }],
  });
  const linkOf = (id: string) => getSessionById(store.getState(), id)?.packageTournamentId;
  // The first session belonged to the deleted tournament and loses its link; the second keeps its
  // own.
  expect([linkOf('first'), linkOf('second')]).toEqual([undefined, two!.id]);
});

test('what stakers read about a package is kept', async () => {
  const { getStored } = edit({ description: 'Six events' });
  // The button is found by the end of its label, which is the title, a colon and the description.
  await press(/: Six events$/);
  act(() => navigation.navigate.mock.lastCall![1].onChange('Seven events'));
  await press('Save Package');
  expect(getStored().description).toBe('Seven events');
});

test('other prices for stakers are saved once the seller agrees, and who owes more has not paid', async () => {
  const { pkg, getStored } = edit({}, 0.5, 0.2);
  const [kept] = pkg.tournaments;
  // Both are named Joe in the package, and the variables tell them apart. The second gets a markup
  // of 0, so the share costs nothing before or after an edit.
  const [joe, kim] = pkg.stakers;
  const pay = (markup?: number) => ({ hasPaid: 1, markup });
  act(() => {
    store.dispatch(changePackage(pkg.id, (now) => updateStakerInPkg(now, { id: joe!.id, ...pay() })));
    store.dispatch(changePackage(pkg.id, (now) => updateStakerInPkg(now, { id: kim!.id, ...pay(0) })));
  });
  await press('Delete: Two');
  await press('Save Package');
  // Half of two tournaments at €100 is €100, and half of the one left is €50. The pattern ends
  // with this line, so no line for the other staker may follow.
  expect(screen.getByText(/Joe: €100\.00 → €50\.00, give back €50\.00$/)).toBeTruthy();
  await press('Cancel');
  expect(getStored().tournaments).toHaveLength(2);

  await press('Add Tournament');
  const added = createPackageTournamentFromFormInput({
    buyinInCents: 90_000,
    nbOfBullets: 1,
    currency: 'EUR',
  });
  act(() => navigation.navigate.mock.lastCall![1].onCreate(added));
  // The form's button comes first in the document and the dialog's last, hence the two different
  // indexes.
  await userEvent.click(screen.getAllByRole('button', { name: 'Save Package' })[0]!);
  // The package is now worth €100 + €900, half of which is €500. With €100 paid, €400 is missing.
  expect(await screen.findByText(/Joe: €100\.00 → €500\.00, €400\.00 still to be paid$/)).toBeTruthy();
  await userEvent.click(screen.getAllByRole('button', { name: 'Save Package' }).at(-1)!);
  expect(getStored().tournaments).toEqual([kept, added]);
  // The first staker owes more and no longer counts as paid, while the one whose price stayed at
  // nothing does.
  expect(getStored().stakers.map(({ hasPaid }) => hasPaid)).toEqual([undefined, 1]);
});

test('tournaments in two currencies make no package', async () => {
  edit({ tournaments: [tournament('Here'), { ...tournament('There'), currency: 'USD' }] });
  const isDisabled = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name }).disabled;
  expect(screen.getByText('All tournaments need to use the same currency.')).toBeTruthy();
  expect([isDisabled('Add Tournament'), isDisabled('Save Package')]).toEqual([true, true]);
  await press('Delete: There');
  expect([isDisabled('Add Tournament'), isDisabled('Save Package')]).toEqual([false, false]);
});
