/*
 * Shows the tournament card with no action, with one and with two, from two tournaments built by
 * the same function that handles form input.
 */
import { createPackageTournamentFromFormInput } from '@/domain/staking';
import { TournamentCard } from '@/views/package';
import { Specimen } from '../Specimen';

/**
 * The buy-in is in cents: 110_000 is 1100 dollars, so three bullets cost 3300.
 */
const main = createPackageTournamentFromFormInput({
  name: 'Main Event',
  nbOfBullets: 3,
  buyinInCents: 110_000,
  currency: 'USD',
  markup: 1.2,
  maxPercentageSold: 0.5,
});
/**
 * The other extreme: a buy-in of zero, a very long name, and no markup or share to sell given.
 */
const freeroll = createPackageTournamentFromFormInput({
  name: 'A charity freeroll whose long name tells who it is for, and when',
  nbOfBullets: 1,
  buyinInCents: 0,
  currency: 'EUR',
});
const ignore = () => undefined;

export const PackagesPage = () => (
  <Specimen title="TournamentCard">
    <TournamentCard tournament={main} />
    <TournamentCard tournament={freeroll} onDelete={ignore} whiteBackground />
    <TournamentCard tournament={main} cta={{ text: 'Start Session', onPress: ignore }} showBuyinAmountError />
    <TournamentCard
      tournament={main}
      cta={[
        { text: 'Unlink Package', onPress: ignore },
        { text: 'Go to Package', onPress: ignore },
      ]}
    />
  </Specimen>
);
