/*
 * Binds the tournament form to its rows, in the same frame as the cash game and with the same
 * shared sections. It adds the name, the starting stack, the tournament switches and the finish.
 * The props go on to `CreateTab` whole, because the origin of a scheduled or package tournament is
 * needed there when the session starts.
 */
import { t } from '@/i18n';
import { SettingsSection } from '@/ui/rows';
import {
  BuyinRow,
  FinishRows,
  GameRow,
  NameRow,
  PayFromBalanceRow,
  StartingStackRow,
  TournamentSwitches,
  VenueRow,
} from '../fields';
import { CashoutSection, CompletedRow, CreateTab, TableAndMoneyRows, TimeSection } from './CreateTab';
import { type CreateTabProps, useCreateForm } from './useCreateForm';

export function CreateTournamentTab(props: CreateTabProps) {
  const form = useCreateForm('Tournament', props);
  // The finish rows also show for a session that isn't completed if entries or rank have an error;
  // hidden, the value at fault couldn't be corrected.
  const { errors, isCompleted } = form;
  return (
    <CreateTab type="Tournament" form={form} {...props}>
      <SettingsSection title={t('HomeScreen.tournamentInfo')}>
        <NameRow form={form} placeholder={'ie. "WSOP Main Event"'} />
        <BuyinRow form={form} caption={t('HomeScreen.buyIn')} />
        <StartingStackRow form={form} />
        <GameRow form={form} />
        <VenueRow form={form} />
        <PayFromBalanceRow form={form} />
        <CompletedRow form={form} />
      </SettingsSection>
      <CashoutSection form={form} />
      <TimeSection form={form} />
      <SettingsSection title={t('HomeScreen.other')}>
        <TournamentSwitches form={form} />
        {(isCompleted || errors.entries || errors.rank) && <FinishRows form={form} />}
        <TableAndMoneyRows form={form} />
      </SettingsSection>
    </CreateTab>
  );
}
