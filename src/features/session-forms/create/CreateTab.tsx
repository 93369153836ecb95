/*
 * Frames both create forms with a bar that offers presets, the start of the session and voice
 * input. Presets and spoken data leave through `onFill` to the screen above, which sends them back
 * down as the form's filling; nothing here writes to the fields directly. The parts at the end are
 * those that the cash game and the tournament tab share, all drawn from the same form object.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SessionKind } from '@/domain/session';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation, usePick } from '@/navigation';
import { Button } from '@/ui/buttons';
import { AmountRow, FormBar, FormBody, SwitchRow } from '@/ui/forms';
import { MicrophoneIcon } from '@/ui/icons';
import { SettingsSection } from '@/ui/rows';
import { BankrollRow, CurrencyRows, EndRow, StartRow, TableSizeRow } from '../fields';
import { registerVoiceDataCallback } from '../voice/callbacks';
import { PresetsModal } from './PresetsModal';
import type { CreateForm, CreateTabProps } from './useCreateForm';
import { useStartSession } from './useStartSession';

interface Props extends CreateTabProps {
  type: SessionKind;
  form: CreateForm;
  children: ReactNode;
}

/** A form's rows, over the bar that starts the session. */
export function CreateTab({ type, form, origin, onFill, children }: Props) {
  const navigation = useHomeNavigation();
  const pick = usePick();
  const [showsPresets, setShowsPresets] = useState(false);
  const startSession = useStartSession(type, form, origin);

  // The recording screen gets an id instead of the function, since navigation params should be
  // serializable. The callback is registered anew with each press.
  const speak = () =>
    navigation.navigate('VoiceRecording', {
      sessionType: type,
      callbackId: registerVoiceDataCallback(pick((voiceData) => onFill({ voiceData }))),
    });
  const bar = (
    <FormBar>
      <Button
        type="secondary"
        noFullWidth
        text={t('CreateSession.presets')}
        onPress={() => setShowsPresets(true)}
      />
      <Button
        style={styles.main}
        noFullWidth
        text={t(`HomeScreen.${form.isCompleted ? 'addNewSession' : 'startNewSession'}`)}
        disabled={!form.isValid}
        onPress={startSession}
      />
      <Button
        type="secondary"
        noFullWidth
        Icon={MicrophoneIcon}
        accessibilityLabel={say('Describe the session by voice')}
        onPress={speak}
      />
    </FormBar>
  );
  return (
    <>
      <FormBody bar={bar}>{children}</FormBody>
      <PresetsModal
        visible={showsPresets}
        onCancel={() => setShowsPresets(false)}
        onReturn={() => setShowsPresets(true)}
        onSelectPreset={(preset) => {
          // The dialog doesn't close itself. A preset that was just saved comes this way too, so
          // saving also closes the dialog and fills the form.
          setShowsPresets(false);
          onFill({ preset });
        }}
        currentPresetValues={getPresetValues(type, form)}
      />
    </>
  );
}

/**
 * Takes from the form what is worth repeating; times, cashout and result stay out. The id and the
 * name are added by `PresetsModal` when it saves. A table size that isn't set counts as 9.
 */
function getPresetValues(type: SessionKind, { fields, bankroll }: CreateForm) {
  const { location, currency, stake, tableSize = 9, game, buyin } = fields;
  // The id is that of the bankroll the form works with, not one read from the fields.
  const common = { type, location, currency, stake, tableSize, game, buyin, bankrollId: bankroll.id };
  // The rest applies to tournaments only. An empty stack or name is left undefined there, not
  // stored as empty text.
  if (type === 'Cashgame') return common;
  const { isBounty, isMultiDay, isAddon } = fields;
  return {
    ...common,
    isBounty,
    isMultiDay,
    isAddon,
    startingStack: fields.startingStack || undefined,
    mttName: fields.mttName || undefined,
  };
}

interface PartProps {
  form: CreateForm;
}

export const CompletedRow = ({ form }: PartProps) => (
  <SwitchRow
    label={t('HomeScreen.sessionCompleted')}
    details={t('HomeScreen.includeEndTime')}
    value={form.isCompleted}
    onChange={form.complete}
    isLast
  />
);

/**
 * While the session isn't completed this gives `false`, which React renders as nothing.
 */
export const CashoutSection = ({ form: { fields, bind, errors, isCompleted } }: PartProps) =>
  isCompleted && (
    <SettingsSection title={t('SessionScreen.cashout')}>
      <AmountRow
        caption={t('SessionScreen.totalCashout')}
        currency={fields.currency}
        {...bind('cashout')}
        errorMessage={errors.cashout}
        isLast
      />
    </SettingsSection>
  );

/**
 * The start is the last row only as long as no end follows it. An error about the dates belongs to
 * the section, as it may concern both rows.
 */
export const TimeSection = ({ form }: PartProps) => (
  <SettingsSection title={t('HomeScreen.timeAndDuration')} error={form.errors.dates}>
    <StartRow form={form} isLast={!form.isCompleted} />
    {form.isCompleted && <EndRow form={form} />}
  </SettingsSection>
);

/**
 * A fragment, so that the rows stand directly in the section of the caller, after rows of its own.
 */
export const TableAndMoneyRows = ({ form }: PartProps) => (
  <>
    <TableSizeRow form={form} />
    <BankrollRow form={form} onSelect={form.chooseBankroll} />
    <CurrencyRows form={form} />
  </>
);

const styles = StyleSheet.create({ main: { flex: 1 } });
