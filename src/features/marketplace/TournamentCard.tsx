/*
 * Shows one tournament with its bullets, markup and sold share, and closes with a formula that
 * ends in the price. Given a bought percentage, it also tells what the buyer has of the package
 * and of this tournament. The factors are worked out here while the total comes from
 * calculatePackageCost, so both must use the same defaults or the formula stops adding up.
 */
import { View } from 'react-native';
import { formatMarkup, formatMoney, formatShare } from '@/domain/money';
import { calculatePackageCost, type PricedPackage } from '@/domain/staking';
import { HandshakeIcon, PercentIcon, type Picture, PokerChipIcon, TicketIcon, TrophyIcon } from '@/ui/icons';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { writeBullets } from '@/views/package';

interface TournamentCardProps {
  tournament: PricedPackage['tournaments'][number] & {
    name?: string | null;
    currency?: string | null;
  };
  /** The buyer's own markup, and share of the package. */
  markupOverride?: number | null;
  /**
   * A fraction: 0.1 is 10%. Missing or 0 hides the buyer's facts, but in the formula a missing one
   * counts as the whole offered share and 0 as nothing.
   */
  percentageBought?: number;
}

/** A tournament of somebody's package: what it costs, and how much of it a buyer has. */
export function TournamentCard({ tournament, markupOverride, percentageBought }: TournamentCardProps) {
  const styles = useStyles();
  const { name, currency, bullets } = tournament;
  // The buyer's markup goes before the tournament's, and with neither the factor is 1, which
  // leaves the price as it is.
  const markup = markupOverride ?? tournament.markup ?? 1;
  const offered = tournament.maxPercentageSold ?? 1;
  // Half of the tournament in the package and 10% of the package bought make 0.5 × 0.1 = 0.05,
  // written as 5%.
  const share = offered * (percentageBought ?? 1);
  // This gets the bought percentage and not share, because the tournament brings its own
  // maxPercentageSold and the offered part would count twice: 2 × $50 × 1.10 × 50% × 10% is $5.50.
  const total = calculatePackageCost({ tournaments: [tournament] }, percentageBought ?? 1, markupOverride);
  const write = (cents: number) =>
    formatMoney({ currency: currency || 'USD', amount: cents / 100, optionalMantissa: true });
  // A tournament without bullets is written with a buy-in of 0 instead of failing.
  const buyin = write(bullets[0]?.buyinInCents ?? 0);
  const factors = [bullets.length, buyin, formatMarkup(markup), formatShare(share)];
  return (
    <View style={styles.card}>
      <Text medium>{name}</Text>
      <Fact Icon={TicketIcon} text={writeBullets(tournament)} />
      <Fact Icon={PercentIcon} text={`**${formatMarkup(markup)}** markup`} />
      {offered !== 1 && <Fact Icon={PokerChipIcon} text={`**${formatShare(offered)}** sold in package`} />}
      {!!percentageBought && (
        <Fact Icon={HandshakeIcon} text={`You have **${formatShare(percentageBought)}** of the package`} />
      )}
      {!!percentageBought && offered !== 1 && (
        <Fact
          Icon={TrophyIcon}
          text={`Which means **${formatShare(share)}** of this tournament `}
          aside={`(${formatShare(offered)} × ${formatShare(percentageBought)})`}
        />
      )}
      <Text small color="general.textColorLight" style={styles.total}>
        {factors.join(' × ')} = {write(total)}
      </Text>
    </View>
  );
}

function Fact({ Icon, text, aside }: { Icon: Picture; text: string; aside?: string }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.fact}>
      <Icon size={16} color={textColorLight} />
      <Text small style={styles.text}>
        <PartialBoldText small content={text} />
        {aside && (
          <Text small color="general.textColorLight">
            {aside}
          </Text>
        )}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ importDataCTA }) => ({
  card: {
    width: '100%',
    gap: 4,
    padding: 12,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: importDataCTA.background,
    backgroundColor: importDataCTA.background,
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  total: { marginTop: 8, textAlign: 'right' },
}));
