import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useProfile } from '@/api/profile';
import { now } from '@/domain/time';
import { t } from '@/i18n';
import { deleteCasinoBalance, updateVenueCurrency } from '@/state/casino-balances';
import { dateToHumanReadable } from '@/state/figures';
import { useAppDispatch } from '@/state/store';
import { Avatar } from '@/ui/avatar';
import { hapticSuccess, Touchable } from '@/ui/buttons';
import { DotsThreeIcon } from '@/ui/icons';
import { deleteOrCancel, useActionSheet, useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { useCurrencyPicker } from '@/views/pickers';
import { writePlain } from '../amounts';

export const CC_ASPECT_RATIO = 1.586;

interface CreditCardProps {
  id: string;
  venue: string;
  currency: string;
  balance: number;
  onDelete: () => void;
}

/** What the player keeps at a venue, as the card that the venue gave them. */
export function CreditCard({ id, venue, currency, balance, onDelete }: CreditCardProps) {
  const profile = useProfile().data?.profile;
  const openMenu = useCardMenu({ id, venue, onDelete });
  return (
    <LinearGradient
      colors={['#5b2fe0', '#2b1a78', '#161033']}
      start={corner}
      end={opposite}
      style={styles.card}
    >
      <Svg viewBox="0 0 317 200" style={StyleSheet.absoluteFill}>
        <Circle cx={270} cy={205} r={130} fill="#fff" fillOpacity={0.05} />
        <Circle cx={330} cy={120} r={110} fill="#fff" fillOpacity={0.05} />
      </Svg>
      <View style={styles.row}>
        <Avatar withBorder withoutMargin size={32} />
        <Text medium large white numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.venue}>
          {venue}
        </Text>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`${venue}: ${t('SessionScreen.options')}`}
          hitSlop={12}
          onPress={openMenu}
        >
          <DotsThreeIcon size={28} weight="bold" color="#fff" />
        </Touchable>
      </View>
      <Text
        bold
        white
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.3}
        style={styles.balance}
      >
        {writePlain(balance, currency)}
      </Text>
      <View style={styles.row}>
        <Text small medium white numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.owner}>
          {profile?.name || profile?.handle}
        </Text>
        <Text small white maxFontSizeMultiplier={1.3}>
          {dateToHumanReadable(now())}
        </Text>
      </View>
    </LinearGradient>
  );
}

const corner = { x: 0, y: 0 };
const opposite = { x: 1, y: 1 };

function useCardMenu({ id, venue, onDelete }: Pick<CreditCardProps, 'id' | 'venue' | 'onDelete'>) {
  const dispatch = useAppDispatch();
  const currencyPicker = useCurrencyPicker();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();

  const changeCurrency = () =>
    currencyPicker.show({
      title: t('HomeScreen.selectCurrency'),
      onSelect: (currency) => {
        dispatch(updateVenueCurrency(id, currency));
        hapticSuccess();
      },
    });
  const remove = () => {
    onDelete();
    hapticSuccess();
    dispatch(deleteCasinoBalance(id));
  };
  const ask = () =>
    showConfirm({
      title: t('ToolsScreen.confirmDeleteBalanceTitle'),
      text: t('ToolsScreen.confirmDeleteBalanceDescription'),
      buttons: deleteOrCancel(() => remove),
    });
  return () =>
    showActionSheet({
      title: venue,
      options: [
        { text: t('ToolsScreen.changeCurrency'), iconName: 'Cashes', onPress: () => changeCurrency },
        {
          text: t('ToolsScreen.deleteBalance'),
          type: 'destructive',
          iconName: 'Trash',
          onPress: () => ask,
        },
        { text: t('Common.cancel') },
      ],
    });
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.15)',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  venue: { flex: 1 },
  balance: { fontSize: 36, lineHeight: 44 },
  owner: { flex: 1 },
});
