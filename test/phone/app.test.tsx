import '../../index';
import { readFileSync } from 'node:fs';
import type { NavigationContainerRef } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app';
import { screens } from '@/app/screens';
import { aHand } from '@/domain/hand/aHand';
import { createPackageFromQuickFormInput, createStaker } from '@/domain/staking';
import { getScreensIn, getStacksIn, type StackName } from '@/navigation';
import { getBankrolls } from '@/state/bankrolls';
import { savePackage } from '@/state/packages';
import { getSessions } from '@/state/sessions';
import { store } from '@/state/store';
import { dependencies } from '../../package.json';
import { findLostStyles } from './styles';

type Navigation = NavigationContainerRef<Record<string, object | undefined>>;
const mockContainers: Navigation[] = [];
jest.mock('@react-navigation/native', () => {
  const actual = jest.requireActual('@react-navigation/native');
  const useNavigationContainerRef = () => {
    const ref = actual.useNavigationContainerRef();
    if (!mockContainers.includes(ref)) mockContainers.push(ref);
    return ref;
  };
  return { ...actual, useNavigationContainerRef };
});

/** What a phone's log would hold, but for what the stand-ins say, and for functions handed over on purpose. */
const known = /remote configuration|analyzing exploit|animatedRef is not|Non-serializable values/s;
const complaints: string[] = [];
for (const kind of ['error', 'warn'] as const)
  jest.spyOn(console, kind).mockImplementation((...parts) => {
    const complaint = parts.join(' ');
    // What a broken screen throws holds the whole app.
    if (!known.test(complaint)) complaints.push(complaint.slice(0, 1000));
  });
jest.spyOn(console, 'info').mockImplementation(() => undefined);

const rest = (time = 20) => act(() => new Promise<void>((done) => setTimeout(done, time)));
const press = async (name: string) => {
  await fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
  await rest();
};
const enter = async (field: string, text: string) =>
  fireEvent.changeText((await screen.findAllByLabelText(new RegExp(`^${field}`))).at(-1)!, text);

test('on a phone the app starts, records a cash game and opens every screen', async () => {
  await render(<App />);
  await press('Skip');

  await press('Cash game');
  await press('Start New Cash game');
  await enter('Initial buy-in', '500');
  await press('Start new session');
  await press('Cashout');
  await enter('Amount cashed', '1250');
  await press('Cashout');
  expect(await screen.findAllByText('$750.00')).not.toHaveLength(0);

  const [session] = getSessions(store.getState());
  const [bankroll] = getBankrolls(store.getState());
  const pkg = {
    ...createPackageFromQuickFormInput({
      name: 'Sunday',
      currency: 'USD',
      buyinInCents: 100,
      nbOfBullets: 2,
    }),
    stakers: [createStaker({ name: 'Ben', percentageBought: 0.1 })],
  };
  await act(async () => store.dispatch(savePackage(pkg)));
  const ids = {
    sessionId: session!.id,
    bankrollId: bankroll!.id,
    balanceId: 'none',
    pkgId: pkg.id,
    playerId: 'none',
    handRef: 'none',
    source: 'Bink',
  };
  const facts = { currency: 'USD', type: 'DEPOSIT', venue: 'Aria', note: '[As] is a card', mode: 'stats' };
  const lists = { sessions: [session], hands: [], players: [] };
  const day = {
    reference: 'none',
    descriptionLines: [],
    startDateEpoch: 0,
    dateString: '2024-01-01',
    timezoneIana: 'UTC',
  };
  const chat = {
    chat: 'none',
    target: 'none',
    chatId: 'none',
    currentMembers: [],
    adminIds: [],
    members: [],
    participants: [],
  };
  const user = { id: 'none', name: 'Cleo' };
  const sale = { user, saleOffer: { percentage: 0.1, receiver: user } };
  const offered = { ...pkg, user };
  const purchase = { pkg: offered, purchaseRequest: { percentage: 0.1, package: offered } };
  const staker = { name: 'Ben', percentageBought: 0.1 };
  const report = { id: 'none', timestamp: 0, stakers: [staker], transactions: [], tournaments: [] };
  const params = {
    ...sale,
    ...purchase,
    staker,
    report,
    day,
    session,
    hand: aHand({}),
    ...lists,
    ...ids,
    ...facts,
    ...chat,
  };
  const [app, chats] = mockContainers;
  const lost = new Set<string>();
  const open = async (navigation: Navigation, name: string, ...way: string[]) => {
    const [first, ...inner] = [...way, name];
    const given = inner.reduceRight<object>((page, screen) => ({ screen, params: page, pop: true }), params);
    await act(async () => navigation.navigate(first!, given));
    await rest();
    // A new screen may need more than `params` holds.
    expect([navigation.getCurrentRoute()?.name, complaints]).toEqual([name, []]);
    for (const style of findLostStyles(screen.toJSON())) lost.add(`${name} ${style}`);
    if (navigation.canGoBack()) await act(async () => navigation.goBack());
  };
  const waiting = new Set(Object.keys(screens));
  const openAll = async (navigation: Navigation, stack: StackName, ...way: string[]) => {
    for (const [name] of getScreensIn(stack)) if (waiting.delete(name)) await open(navigation, name, ...way);
    for (const [inner] of getStacksIn(stack)) await openAll(navigation, inner, ...way, inner);
  };
  await openAll(app!, 'Root');
  await openAll(chats!, 'ChatStack');

  expect([...lost]).toEqual([]);
  // All screens, on a busy machine.
}, 300_000);

test('the app brings the licence of every package; `npm run licences` collects them', () => {
  const licences = readFileSync('public/licences.txt', 'utf8');
  expect(Object.keys(dependencies).filter((name) => !licences.includes(name))).toEqual([]);
});
