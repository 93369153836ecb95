import { View } from 'react-native';
import { getStakerIdsForPackage, type PackageTournament, type StakingPackage } from '@/domain/staking';
import { useHomeNavigation } from '@/navigation';
import { getSessionsByPackageId } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { CardColumn } from '@/ui/misc';
import { BuyinWarning, TournamentCard } from '@/views/package';
import { SessionCard } from '@/views/session';

/** Every tournament of the package with the sessions played for it. */
export function SessionsTab({ pkg }: { pkg: StakingPackage }) {
  const navigation = useHomeNavigation();
  const sessions = useAppSelector((state) => getSessionsByPackageId(state, pkg.id));
  return (
    <View style={{ width: '100%', gap: 12 }}>
      {sessions.length > 0 && (
        <Button
          type="secondaryLight"
          text="View feed"
          onPress={() => navigation.navigate('PackageFeedScreen', { pkg })}
        />
      )}
      <CardColumn>
        {pkg.tournaments.map((tournament) => (
          <View key={tournament.id} style={{ gap: 8 }}>
            <TournamentCard
              tournament={tournament}
              cta={{
                text: 'Start Session',
                onPress: () => navigation.navigate('CreateSession', toSessionParams(pkg, tournament)),
              }}
            />
            {sessions
              .filter(({ packageTournamentId }) => packageTournamentId === tournament.id)
              .map((session) => (
                <View key={session.id} style={{ gap: 8 }}>
                  <SessionCard session={session} />
                  <BuyinWarning session={session} tournament={tournament} />
                </View>
              ))}
          </View>
        ))}
      </CardColumn>
    </View>
  );
}

const toSessionParams = (pkg: StakingPackage, tournament: PackageTournament) => ({
  type: 'Tournament' as const,
  buyin: (tournament.bullets[0]?.buyinInCents ?? 110_000) / 100,
  game: tournament.game,
  location: tournament.location,
  currency: tournament.currency,
  mttName: tournament.name,
  tournamentStopReference: tournament.tournamentStopReference,
  tournamentReference: tournament.tournamentReference,
  bannerUrl: tournament.bannerUrl,
  isMultiDay: tournament.isMultiDay ?? false,
  isBounty: tournament.isBounty ?? false,
  tableSize: tournament.tableSize ?? 9,
  packageId: pkg.id,
  packageTournamentId: tournament.id,
  stakerIds: getStakerIdsForPackage(pkg),
});
