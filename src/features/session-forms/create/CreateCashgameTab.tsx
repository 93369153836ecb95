/*
 * Binds the cash game form to its rows. The form state comes from `useCreateForm` and the same
 * object goes to the rows and to `CreateTab`, which adds the bar for presets, starting and voice.
 * Marking the session as completed turns the caption into the total buy-in and makes the cashout
 * section and the end time appear.
 */
import { t } from '@/i18n';
import { SettingsSection } from '@/ui/rows';
import { BlindsRow, BuyinRow, GameRow, PayFromBalanceRow, VenueRow } from '../fields';
import { CashoutSection, CompletedRow, CreateTab, TableAndMoneyRows, TimeSection } from './CreateTab';
import { type CreateTabProps, useCreateForm } from './useCreateForm';

export function CreateCashgameTab(props: CreateTabProps) {
  const form = useCreateForm('Cashgame', props);
  return (
    <CreateTab type="Cashgame" form={form} {...props}>
      <SettingsSection title={t('HomeScreen.cashgameInfo')}>
        <BuyinRow form={form} caption={t(`HomeScreen.${form.isCompleted ? 'totalBuyin' : 'initialBuyin'}`)} />
        <BlindsRow form={form} />
        <GameRow form={form} />
        <VenueRow form={form} />
        <PayFromBalanceRow form={form} />
        <CompletedRow form={form} />
      </SettingsSection>
      <CashoutSection form={form} />
      <TimeSection form={form} />
      <SettingsSection title={t('HomeScreen.other')}>
        <TableAndMoneyRows form={form} />
      </SettingsSection>
    </CreateTab>
  );
}
