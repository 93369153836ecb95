import { act, fireEvent, screen } from '@testing-library/react';
import { aSession } from '@/domain/session/aSession';
import { createPackage, createPackageTournamentFromFormInput, createStaker } from '@/domain/staking';
import { savePackage } from '@/state/packages';
import { addSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderScreen } from '../../../../test/render';
import { LinkPackageScreen } from './LinkPackageScreen';

const aTournament = () =>
  createPackageTournamentFromFormInput({ buyinInCents: 100, nbOfBullets: 1, currency: 'USD' });

const link = async (name: string, nbOfTournaments: number) => {
  const pkg = createPackage({
    ...{ name, currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 },
    tournaments: Array.from({ length: nbOfTournaments }, aTournament),
    stakers: [createStaker({ name: '@ann', userId: 'ann', percentageBought: 0.1 })],
  });
  const session = aSession({ id: name, type: 'Tournament', followerWhitelist: ['bob'] });
  store.dispatch(savePackage(pkg));
  store.dispatch(addSession(session));
  const { unmount } = renderScreen(LinkPackageScreen, { sessionId: name });
  fireEvent.click(await screen.findByText(name));
  const getLink = () => {
    const { packageId, packageTournamentId, followerWhitelist } = getSessionById(store.getState(), name)!;
    return { packageId, packageTournamentId, followerWhitelist };
  };
  return { pkg, getLink, unmount };
};
const unlinked = { packageId: undefined, packageTournamentId: undefined, followerWhitelist: ['bob'] };

test('a session is linked to a package’s only tournament, or to the one that the player chooses', async () => {
  const empty = await link('Empty', 0);
  expect(empty.getLink()).toEqual(unlinked);
  empty.unmount();

  const single = await link('Single', 1);
  const followerWhitelist = ['bob', 'ann'];
  expect(single.getLink()).toEqual({
    packageId: single.pkg.id,
    packageTournamentId: single.pkg.tournaments[0]!.id,
    followerWhitelist,
  });
  single.unmount();

  const several = await link('Several', 2);
  expect(several.getLink()).toEqual(unlinked);
  const [name, { onSelect }] = navigation.navigate.mock.lastCall!;
  expect(name).toBe('PickPackageTournament');
  const [, second] = several.pkg.tournaments;
  act(() => onSelect(second!.id));
  expect(several.getLink()).toEqual({
    packageId: several.pkg.id,
    packageTournamentId: second!.id,
    followerWhitelist,
  });
});
