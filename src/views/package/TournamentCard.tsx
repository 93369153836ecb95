import { View } from 'react-native';
import { formatCurrency, formatMarkup, formatMoney, formatShare, getSymbolForCurrency } from '@/domain/money';
import { getMaxSoldInCents } from '@/domain/staking';
import type { PackageTournament } from '@/domain/staking/types';
import { t } from '@/i18n';
import { Button, ButtonRow, Touchable } from '@/ui/buttons';
import { SmallError } from '@/ui/cards';
import { ArrowRightIcon, Image, TrashIcon } from '@/ui/icons';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface Action {
  text: string;
  onPress: () => void;
}

interface TournamentCardProps {
  tournament: PackageTournament;
  /** Without any, the card tells the price. */
  cta?: Action | Action[];
  whiteBackground?: boolean;
  onDelete?: () => void;
  showBanner?: boolean;
  showBuyinAmountError?: boolean;
}

/** A tournament of the player's own package: what is sold of it, and for how much. */
export function TournamentCard({ tournament, cta, onDelete, ...props }: TournamentCardProps) {
  const styles = useStyles();
  const { errorColor } = useTheme().general;
  const { markup, maxPercentageSold = 1, bannerUrl } = tournament;
  return (
    <View style={styles.whole}>
      <View style={[styles.card, props.whiteBackground && styles.white]}>
        {props.showBanner && bannerUrl && (
          <Image source={{ uri: bannerUrl }} contentFit="cover" style={styles.banner} />
        )}
        <View style={styles.content}>
          <View style={onDelete && styles.besideDelete}>
            <Text medium>{tournament.name}</Text>
            <PartialBoldText small content={writeBullets(tournament)} />
            <PartialBoldText small content={`**${formatMarkup(markup)}** markup`} />
            {maxPercentageSold !== 1 && (
              <PartialBoldText small content={`Selling **${formatShare(maxPercentageSold)}**`} />
            )}
          </View>
          {!cta && (
            <Text small color="general.textColorLight" style={styles.total}>
              {writeTotal(tournament)}
            </Text>
          )}
          {cta && <Actions actions={[cta].flat()} />}
        </View>
        {onDelete && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={`${t('Common.delete')}: ${tournament.name}`}
            hitSlop={8}
            onPress={onDelete}
            style={styles.delete}
          >
            <TrashIcon size={18} color={errorColor} />
          </Touchable>
        )}
      </View>
      {props.showBuyinAmountError && <SmallError text="Buyin amount does not match." />}
    </View>
  );
}

interface Bullets {
  bullets: readonly { buyinInCents?: number | null }[];
  currency?: string | null;
}

/** "**2** bullets of **$1,100**" */
export function writeBullets({ bullets, currency }: Bullets): string {
  const price = formatCurrency((bullets[0]?.buyinInCents ?? 0) / 100, getSymbolForCurrency(currency));
  const unit = t('Staking.bullet', { count: bullets.length }).toLowerCase();
  return `**${bullets.length}** ${unit} of **${price}**`;
}

/** "3 × $1,100 × 1.20 × 50% = $1,980" */
function writeTotal(tournament: PackageTournament): string {
  const { bullets, currency, markup, maxPercentageSold = 1 } = tournament;
  const write = (cents: number) =>
    formatMoney({ currency: currency || 'USD', amount: cents / 100, optionalMantissa: true });
  const factors = [bullets.length, write(bullets[0]?.buyinInCents ?? 0), formatMarkup(markup)];
  if (maxPercentageSold !== 1) factors.push(formatShare(maxPercentageSold));
  return `${factors.join(' × ')} = ${write(getMaxSoldInCents({ tournaments: [tournament] }))}`;
}

const Actions = ({ actions }: { actions: Action[] }) => (
  <ButtonRow>
    {actions.map((action) => (
      <Button
        key={action.text}
        type="secondary"
        {...action}
        {...(actions.length === 1 && { Icon: ArrowRightIcon, iconRight: true, flexText: true })}
      />
    ))}
  </ButtonRow>
);

const useStyles = makeStyles((theme) => ({
  whole: { width: '100%', gap: 8 },
  card: {
    width: '100%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: theme.staking.reportSection.background,
  },
  white: { backgroundColor: theme.card.background },
  banner: { width: '100%', height: 75 },
  content: { gap: 12, padding: 12 },
  besideDelete: { paddingRight: 40 },
  total: { textAlign: 'right' },
  delete: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 8,
    borderRadius: 17,
    backgroundColor: theme.button.danger.background,
  },
}));
