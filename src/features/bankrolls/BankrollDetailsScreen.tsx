import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney, getBankrollName } from '@/domain/money';
import type { Bankroll, BankrollTransaction } from '@/domain/money/types';
import { fromISO } from '@/domain/time';
import { t } from '@/i18n';
import { type ScreenProps, useBankrollStackNavigation } from '@/navigation';
import {
  deleteBankroll,
  deleteBankrollTransaction,
  getBankrolls,
  getDefaultBankroll,
  setDefaultBankroll,
} from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useBankrollBalances } from '@/state/useBankrollBalances';
import { Button, ButtonRow, hapticSuccess } from '@/ui/buttons';
import { ArrowDownIcon, ArrowUpIcon } from '@/ui/icons';
import { deleteOrCancel, useActionSheet, useConfirm } from '@/ui/modals';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { Movement, writePlain } from './amounts';

type Props = ScreenProps<'BankrollDetails'>;

export function BankrollDetailsScreen({ route }: Props) {
  const { bankrollId } = route.params;
  const navigation = useBankrollStackNavigation();
  const found = useAppSelector(getBankrolls).find(({ id }) => id === bankrollId);
  const getBalance = useBankrollBalances();
  // Once deleted it stays in sight until the screen has gone.
  const [deleted, setDeleted] = useState<{ bankroll: Bankroll; balance: number }>();
  const bankroll = deleted?.bankroll ?? found;
  const balance = deleted?.balance ?? getBalance(bankrollId);
  const openMenu = useBankrollMenu(found, () => found && setDeleted({ bankroll: found, balance }));

  if (!bankroll) {
    return (
      <ScreenContainer withBackButton onClose={navigation.goBack} testID="BankrollDetailsScreen">
        <Text style={styles.error}>{t('BankrollDetailsScreen.error')}</Text>
      </ScreenContainer>
    );
  }
  const { currency, initialAmount } = bankroll;
  const move = (type: BankrollTransaction['type']) => () =>
    navigation.navigate('CreateBankrollTransaction', { bankrollId, type });
  const edit = (focusField: 'amount' | 'currency') => () =>
    navigation.navigate('CreateBankroll', { editBankrollId: bankrollId, focusField });
  return (
    <ScreenContainer
      withBackButton
      onClose={navigation.goBack}
      onMorePress={openMenu}
      testID="BankrollDetailsScreen"
    >
      <ScreenTitle>{getBankrollName(bankroll)}</ScreenTitle>
      <View style={styles.balance}>
        <Text XXL bold numberOfLines={1} adjustsFontSizeToFit>
          {formatMoney({ currency, amount: balance })}
        </Text>
        <Text small color="general.textColorLight">
          {t('Settings.currentBalance')}
        </Text>
      </View>
      <ButtonRow style={styles.buttons}>
        <Button {...look} Icon={ArrowDownIcon} text={t('ToolsScreen.deposit')} onPress={move('DEPOSIT')} />
        <Button {...look} Icon={ArrowUpIcon} text={t('ToolsScreen.withdraw')} onPress={move('WITHDRAWAL')} />
      </ButtonRow>
      <KeyboardAvoidingScreenBody>
        <Transactions bankroll={bankroll} />
        <SettingsSection>
          <SettingsItem
            label={writePlain(initialAmount, currency)}
            details={t('Settings.startingBalance')}
            onPress={edit('amount')}
          />
          <SettingsItem
            label={currency}
            details={t('Common.currency')}
            borderSize={0}
            onPress={edit('currency')}
          />
        </SettingsSection>
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

const look = { type: 'secondary', iconRight: true, flexText: true, textAlign: 'left' } as const;

function useBankrollMenu(bankroll: Bankroll | undefined, onDelete: () => void) {
  const navigation = useBankrollStackNavigation();
  const dispatch = useAppDispatch();
  const defaultId = useAppSelector(getDefaultBankroll).id;
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  if (!bankroll) return;
  const { id, isDefaultBankroll } = bankroll;

  const edit = () => navigation.navigate('CreateBankroll', { editBankrollId: id, focusField: 'description' });
  const makeDefault = () => {
    dispatch(setDefaultBankroll(id));
    hapticSuccess();
  };
  const remove = () => {
    onDelete();
    dispatch(deleteBankroll(id, defaultId));
    hapticSuccess();
    navigation.goBack();
  };
  const refuse = () =>
    showConfirm({
      title: t('Settings.cantDeleteDefaultBankrollTitle'),
      text: t('Settings.cantDeleteDefaultBankrollDescription'),
      buttons: [{ text: t('Common.iUnderstand'), type: 'secondary' }],
    });
  const ask = () =>
    showConfirm({
      title: t('Settings.areYouSureYouWantToDeleteBankrollTitle'),
      text: t('Settings.areYouSureYouWantToDeleteBankrollDescription'),
      buttons: deleteOrCancel(remove),
    });
  return () =>
    showActionSheet({
      title: getBankrollName(bankroll),
      options: [
        { text: t('Common.Edit'), iconName: 'Edit', onPress: () => edit },
        !isDefaultBankroll && {
          text: t('Settings.setAsDefault'),
          iconName: 'StarEmpty',
          onPress: makeDefault,
        },
        {
          text: t('Common.delete'),
          type: 'destructive',
          iconName: 'Trash',
          onPress: () => (isDefaultBankroll ? refuse : ask),
        },
        { text: t('Common.cancel') },
      ],
    });
}

function Transactions({ bankroll: { id: bankrollId, currency, transactions } }: { bankroll: Bankroll }) {
  const openMenu = useTransactionMenu(bankrollId);
  const { formatCardDate } = useFigures();
  const newestFirst = sortTransactions(transactions);
  return (
    <SettingsSection title={t('Settings.transactions')}>
      {newestFirst.map((transaction) => (
        <SettingsItem
          key={transaction.id}
          // Without a chevron: the row leads nowhere.
          disabled
          label={transaction.description || t('ToolsScreen.transaction')}
          details={formatCardDate(fromISO(transaction.date))}
          borderSize={transaction === newestFirst.at(-1) ? 0 : 1}
          onPress={() => openMenu(transaction)}
        >
          <Movement {...transaction} currency={currency} />
        </SettingsItem>
      ))}
      {!newestFirst.length && (
        <Text small color="general.textColorLight" style={styles.none}>
          {t('Settings.noBankrollTransactionsYet')}
        </Text>
      )}
    </SettingsSection>
  );
}

/** By their moments: texts of summer and winter time don't compare. Of one moment, what was added first leads. */
const sortTransactions = (transactions: BankrollTransaction[]) =>
  transactions.toReversed().sort((a, b) => fromISO(b.date).getTime() - fromISO(a.date).getTime());

function useTransactionMenu(bankrollId: string) {
  const navigation = useBankrollStackNavigation();
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  return ({ id, type }: BankrollTransaction) => {
    const edit = () =>
      navigation.navigate('CreateBankrollTransaction', { bankrollId, type, editTransactionId: id });
    const remove = () => {
      dispatch(deleteBankrollTransaction(bankrollId, id));
      hapticSuccess();
    };
    const ask = () =>
      showConfirm({
        title: t('Settings.areYouSureYouWantToDeleteBankrollTxTitle'),
        text: t('Settings.areYouSureYouWantToDeleteBankrollTxDescription'),
        buttons: deleteOrCancel(remove),
      });
    showActionSheet({
      title: 'Transaction',
      options: [
        { text: t('Common.Edit'), iconName: 'Edit', onPress: () => edit },
        { text: t('Common.delete'), type: 'destructive', iconName: 'Trash', onPress: () => ask },
        { text: t('Common.cancel') },
      ],
    });
  };
}

const styles = StyleSheet.create({
  error: { marginTop: 96, textAlign: 'center' },
  balance: { width: '100%', alignItems: 'center', gap: 2, marginBottom: 20 },
  buttons: { marginBottom: 24 },
  none: { padding: 14 },
});
