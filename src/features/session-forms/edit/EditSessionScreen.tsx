import { useState } from 'react';
import { formatRate } from '@/domain/money';
import { belongsToTotalBuyin, getExchangeRateForSession, type Session } from '@/domain/session';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { useTrackingEvent } from '@/platform/analytics';
import { getBankrollOfSession } from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import { getSessionById } from '@/state/sessions';
import { getHandsPerHour } from '@/state/settings';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { Button, ButtonRow } from '@/ui/buttons';
import { FieldRow, FormBar, FormScreen, useSaveOnce } from '@/ui/forms';
import { Below } from '@/ui/misc';
import { SettingsSection } from '@/ui/rows';
import {
  BankrollRow,
  BlindsRow,
  BuyinRow,
  CurrencyRows,
  EndRow,
  FinishRows,
  GameRow,
  NameRow,
  PayFromBalanceRow,
  StartingStackRow,
  StartRow,
  TableSizeRow,
  TournamentSwitches,
  useSessionForm,
  VenueRow,
} from '../fields';
import { findBuyinBooking, readSession, saveEdit } from './edit';

type Props = ScreenProps<'EditSession'>;

const frame = { name: 'EditSessionScreen', title: 'Edit Session' };

export function EditSessionScreen({ route, navigation }: Props) {
  // What is corrected is the session as it was found: nothing changes under the player's fingers.
  const [session] = useState(() => getSessionById(store.getState(), route.params.sessionId));
  const isStored = useAppSelector((state) => getSessionById(state, route.params.sessionId) !== undefined);
  useTrackingEvent('OPEN_EDIT_SESSION');
  if (!session || !isStored) return <FormScreen {...frame} />;
  return <Editor session={session} onCancel={navigation.goBack} />;
}

function Editor({ session, onCancel }: { session: Session; onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const usualHandsPerHour = useAppSelector(getHandsPerHour);
  const [countsIn] = useState(() => getBankrollOfSession(store.getState(), session).currency);
  const { getCurrentExchangeRateToCurrency } = useFigures();
  const form = useSessionForm(
    () => readSession(session, store.getState()),
    (currency, bankrollCurrency) => {
      if (currency !== session.currency) return getCurrentExchangeRateToCurrency(currency, bankrollCurrency);
      const rate = getExchangeRateForSession(session, bankrollCurrency);
      // Only what the session counts with already keeps every digit.
      return bankrollCurrency === countsIn ? rate : Number(formatRate(rate));
    },
  );
  const { fields, errors, change } = form;
  const isTournament = session.type === 'Tournament';
  // Chips added later are no part of what is edited here.
  const isTotal = session.end && session.expenses.filter(belongsToTotalBuyin).length < 2;

  const save = useSaveOnce(() => {
    dispatch(saveEdit(session, form));
  });

  const bar = (
    <FormBar>
      <ButtonRow>
        <Button type="cancel" text={t('Common.cancel')} onPress={onCancel} />
        <Button text={t('Common.save')} disabled={!form.isValid} onPress={save} />
      </ButtonRow>
    </FormBar>
  );
  return (
    <FormScreen {...frame} bar={bar}>
      {isTournament ? (
        <SettingsSection title={t('HomeScreen.tournamentInfo')}>
          <NameRow form={form} placeholder={t('HomeScreen.namePlaceholder')} />
          <BuyinRow form={form} caption={t('HomeScreen.initialBuyin')} />
          <StartingStackRow form={form} />
          <GameRow form={form} />
          <VenueRow form={form} isLast />
        </SettingsSection>
      ) : (
        <SettingsSection title={t('HomeScreen.cashgameInfo')}>
          <BuyinRow form={form} caption={t(`HomeScreen.${isTotal ? 'totalBuyin' : 'initialBuyin'}`)} />
          {form.balance?.currency === fields.currency && (
            <PayFromBalanceRow form={form} alreadyPaid={findBuyinBooking([form.balance], session)?.amount} />
          )}
          <BlindsRow form={form} />
          <GameRow form={form} />
          <VenueRow form={form} isLast />
        </SettingsSection>
      )}
      <SettingsSection title={t('HomeScreen.timeAndDuration')} error={errors.dates}>
        <StartRow form={form} isLast={!session.end} />
        {session.end && <EndRow form={form} />}
      </SettingsSection>
      <Below>
        <SettingsSection title={t('HomeScreen.other')}>
          {isTournament && (
            <>
              <TournamentSwitches form={form} />
              <FinishRows form={form} />
            </>
          )}
          <FieldRow
            caption={t('Settings.handsPerHourLabel')}
            placeholder={String(usualHandsPerHour)}
            keyboardType="number-pad"
            {...form.bind('handsPerHour')}
          />
          <TableSizeRow form={form} />
          <BankrollRow form={form} onSelect={({ id }) => change({ bankrollId: id })} />
          <CurrencyRows form={form} />
        </SettingsSection>
      </Below>
    </FormScreen>
  );
}
