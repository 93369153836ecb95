import { FlashList } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBalanceFromTransactions } from '@/domain/money';
import type { CasinoBalance, CasinoBalanceTransaction } from '@/domain/money/types';
import { t } from '@/i18n';
import { afterTransition, useHomeNavigation } from '@/navigation';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { createCasinoBalanceForVenue, getCasinoBalances } from '@/state/casino-balances';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, ButtonRow, hapticSuccess, Touchable } from '@/ui/buttons';
import { ArrowDownIcon, ArrowUpIcon, PlusIcon, ReceiptIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { Carousel, type CarouselHandle } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { HomeSectionEmptyState } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { useVenuePicker } from '@/views/pickers';
import { CC_ASPECT_RATIO, CreditCard } from './CreditCard';
import { Transaction } from './Transaction';

/** What the player keeps at each venue: a card for each, and what happened on the one in view. */
export function CasinoBalancesScreen() {
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const balances = useAppSelector(getCasinoBalances);
  const [index, setIndex] = useState(0);
  const carousel = useRef<CarouselHandle>(null);
  const add = useAddBalance(balances, (added) => carousel.current?.show(added));

  const shown = balances[index];
  const showFirst = () => {
    setIndex(0);
    carousel.current?.show(0);
  };
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('ToolsScreen.selectVenue')}
          hitSlop={12}
          onPress={add}
        >
          <PlusIcon size={24} color={theme.settings.textColor} />
        </Touchable>
      }
      testID="CasinoBalancesScreen"
    >
      <ScreenTitle style={styles.title}>{t('ToolsScreen.casinoBalances')}</ScreenTitle>
      {balances.length === 0 ? (
        <BalancesEmptyState onAdd={add} />
      ) : (
        <FlashList
          style={styles.list}
          contentContainerStyle={{ paddingBottom }}
          showsVerticalScrollIndicator={false}
          data={shown?.transactions}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) =>
            shown ? (
              <Transaction
                transaction={item}
                balanceId={shown.id}
                venue={shown.venue}
                currency={shown.currency}
              />
            ) : null
          }
          ListHeaderComponent={
            <>
              <Carousel
                ref={carousel}
                items={balances}
                aspectRatio={CC_ASPECT_RATIO}
                onIndex={setIndex}
                renderItem={({ id, venue, currency, transactions }) => (
                  <CreditCard
                    {...{ id, venue, currency }}
                    balance={getBalanceFromTransactions(transactions)}
                    onDelete={showFirst}
                  />
                )}
              />
              <Actions balance={shown} />
            </>
          }
          ListEmptyComponent={shown && <NoTransactions venue={shown.venue} />}
        />
      )}
    </ScreenContainer>
  );
}

/** Lets the player pick a venue, and tells the place of its balance, be it new or not. */
function useAddBalance(balances: CasinoBalance[], onAdded: (index: number) => void) {
  const dispatch = useAppDispatch();
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const picker = useVenuePicker();

  const add = (picked: string) => {
    const existing = balances.findIndex(({ venue }) => venue === picked);
    if (existing < 0) {
      dispatch(createCasinoBalanceForVenue(picked, currency));
      hapticSuccess();
    }
    afterTransition(() => onAdded(existing < 0 ? balances.length : existing));
  };
  return () => picker.show({ title: 'Select a venue', onSelect: add });
}

function Actions({ balance }: { balance?: CasinoBalance }) {
  const navigation = useHomeNavigation();
  const open = (transactionType: CasinoBalanceTransaction['type']) => () => {
    if (!balance) return;
    const { id: balanceId, venue } = balance;
    navigation.navigate('CreateCasinoBalanceTransaction', { venue, balanceId, transactionType });
  };
  return (
    <View style={styles.actions}>
      <ButtonRow>
        <Button
          type="secondary"
          Icon={ArrowDownIcon}
          text={t('ToolsScreen.deposit')}
          onPress={open('DEPOSIT')}
        />
        <Button
          type="secondary"
          Icon={ArrowUpIcon}
          text={t('ToolsScreen.withdraw')}
          onPress={open('WITHDRAWAL')}
        />
      </ButtonRow>
      <Button type="secondary" text={t('ToolsScreen.changeBalance')} onPress={open('SET_BALANCE')} />
    </View>
  );
}

function NoTransactions({ venue }: { venue: string }) {
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.empty}>
      <ReceiptIcon size={40} color={textColorLight} />
      <Text color="general.textColorLight" style={styles.centred}>
        {`${t('ToolsScreen.noTransactionsSoFarFor')}\n${venue}`}
      </Text>
    </View>
  );
}

const BalancesEmptyState = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.section}>
    <HomeSectionEmptyState
      iconName="BankDuotone"
      description={t('ToolsScreen.casinoBalancesEmptyStateDescription')}
      buttons={[{ text: t('ToolsScreen.selectVenue'), onPress: onAdd }]}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  list: { flex: 1, width: '100%' },
  actions: { gap: 8, padding: 16 },
  section: { width: '100%', paddingHorizontal: 16 },
  empty: { alignItems: 'center', gap: 16, paddingVertical: 40, paddingHorizontal: 32 },
  centred: { textAlign: 'center' },
});
