import { useEffect } from 'react';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { saveCreateHandForm } from '@/state/forms';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { DateRow, FieldRow, FormBar, FormScreen, SwitchRow } from '@/ui/forms';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import {
  BlindsItem,
  CurrencyItem,
  tableSizeToNumber,
  useHandGamePicker,
  useHandTablePicker,
  VenueItem,
} from '@/views/pickers';
import { type HandForm, useHandForm } from './useHandForm';
import { useStartHand } from './useStartHand';

/** What is to be known of a hand before its first action. */
export function CreateHandScreen({ route }: ScreenProps<'CreateHand'>) {
  const params = route.params ?? {};
  const form = useHandForm(params);
  const { fields, change, bind, effectiveStack } = form;
  const gamePicker = useHandGamePicker();
  const tablePicker = useHandTablePicker();
  const startHand = useStartHand(form, params);
  useRememberedForm(form);

  return (
    <FormScreen
      name="CreateHandScreen"
      title={t('HomeScreen.newHand')}
      bar={
        <FormBar>
          <Button text={t('HomeScreen.startRecordingHand')} onPress={startHand} />
        </FormBar>
      }
    >
      <SettingsSection compact title={t('HomeScreen.handInfo')}>
        <BlindsItem {...bind('stake')} currency={fields.currency} />
        <SettingsItem
          label={fields.game}
          details={t('Common.game')}
          onPress={() =>
            gamePicker.show({ title: t('HomeScreen.selectAGame'), onSelect: (game) => change({ game }) })
          }
        />
        <SettingsItem
          label={`${fields.tableSize}-handed table`}
          details={t('HomeScreen.maxNbOfPlayersAtTheTable')}
          borderSize={0}
          onPress={() =>
            tablePicker.show({
              title: t('HomeScreen.selectNbOfPlayersAtTheTable'),
              onSelect: (size) => change({ tableSize: tableSizeToNumber(size) }),
            })
          }
        />
      </SettingsSection>
      <SettingsSection compact title="Ante">
        <SwitchRow label="Big Blind Ante" {...bind('hasAnte')} isLast />
      </SettingsSection>
      <SettingsSection compact title={t('HomeScreen.other')}>
        <SettingsItem
          type="input"
          label="Effective Stack"
          keyboardType="number-pad"
          placeholder={String(effectiveStack)}
          value={form.stackText}
          onValueChange={form.setStackText}
        />
        <SwitchRow label="Allow Straddles" {...bind('hasStraddles')} />
        <DateRow
          caption={t('HomeScreen.whenTheHandWasPlayed')}
          title={t('HomeScreen.setStartingTimeOfTheHand')}
          {...bind('time')}
        />
        {fields.currency !== '' && <CurrencyItem {...bind('currency')} />}
        <VenueItem {...bind('location')} />
        <FieldRow
          caption="Tournament Name"
          placeholder={'ie. "WSOP Main Event"'}
          {...bind('mttName')}
          isLast
        />
      </SettingsSection>
    </FormScreen>
  );
}

/** The next hand begins as this one was described, whether it was started or not. */
function useRememberedForm({ fields }: HandForm) {
  const dispatch = useAppDispatch();
  const { location, currency, stake, tableSize, game } = fields;
  useEffect(() => {
    dispatch(saveCreateHandForm({ location, currency, stake, tableSize, game }));
  }, [dispatch, location, currency, stake, tableSize, game]);
}
