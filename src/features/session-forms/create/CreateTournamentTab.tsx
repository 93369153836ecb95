import { t } from '@/i18n';
import { SettingsSection } from '@/ui/settings';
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
  return (
    <CreateTab type="Tournament" form={form} {...props}>
      <SettingsSection title={t('HomeScreen.tournamentInfo')} error={form.errors.buyin}>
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
      <SettingsSection title={t('HomeScreen.other')} error={form.errors.other}>
        <TournamentSwitches form={form} />
        {form.isCompleted && <FinishRows form={form} />}
        <TableAndMoneyRows form={form} />
      </SettingsSection>
    </CreateTab>
  );
}
