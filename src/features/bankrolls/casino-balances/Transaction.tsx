import { StyleSheet, View } from 'react-native';
import type { CasinoBalance, CasinoBalanceTransaction } from '@/domain/money/types';
import { fromISO } from '@/domain/time';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { deleteTransactionForVenue } from '@/state/casino-balances';
import { useFigures } from '@/state/figures';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess, Touchable } from '@/ui/buttons';
import { hasLargeText } from '@/ui/device';
import { DotsThreeIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Movement } from '../amounts';

interface TransactionProps extends Pick<CasinoBalance, 'venue' | 'currency'> {
  transaction: CasinoBalanceTransaction;
  balanceId: string;
}

export function Transaction({ transaction, balanceId, venue, currency }: TransactionProps) {
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { formatCardDate } = useFigures();
  const title = t(`ToolsScreen.${transaction.type === 'SET_BALANCE' ? 'changeBalance' : 'transaction'}`);

  const edit = () =>
    navigation.navigate('CreateCasinoBalanceTransaction', {
      venue,
      balanceId,
      transactionToEdit: transaction,
    });
  const remove = () => {
    dispatch(deleteTransactionForVenue(balanceId, transaction.id));
    hapticSuccess();
  };
  const openMenu = () =>
    showActionSheet({
      title: 'Transaction',
      options: [
        { text: t('ToolsScreen.editTransaction'), iconName: 'Edit', onPress: () => edit },
        {
          text: t('ToolsScreen.deleteTransaction'),
          type: 'destructive',
          iconName: 'Trash',
          onPress: remove,
        },
        { text: t('Common.cancel') },
      ],
    });
  return (
    <View style={[styles.row, { borderBottomColor: theme.settings.itemBorderColor }]}>
      <View style={styles.texts}>
        <Text medium>{title}</Text>
        {Boolean(transaction.description) && <Text small>{transaction.description}</Text>}
        <Text small color="general.textColorLight">
          {formatCardDate(fromISO(transaction.date))}
        </Text>
      </View>
      <View style={styles.amount}>
        <Movement {...transaction} currency={currency} />
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`${title}: ${t('SessionScreen.options')}`}
          hitSlop={12}
          onPress={openMenu}
        >
          <DotsThreeIcon size={24} weight="bold" color={theme.general.textColorLight} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: hasLargeText() ? 'wrap' : 'nowrap',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, flexBasis: hasLargeText() ? '50%' : 0, gap: 2 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
});
