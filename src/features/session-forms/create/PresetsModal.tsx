/*
 * Lists the saved presets in a dialog that can turn into a name field for a new one. Choosing and
 * saving both end in `onSelectPreset`, while the owner decides on `visible`. Deleting is a round
 * trip: a long press notes the preset and closes the dialog, the question comes once the dialog is
 * hidden, and both of its answers lead back through `onReturn`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { formatBlindsWithCurrencySymbol, type SessionKind, shortenGameString } from '@/domain/session';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { deletePreset, getPresets, savePreset } from '@/state/presets';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { Preset } from '@/state/types';
import { Button } from '@/ui/buttons';
import { BankIcon, TrophyIcon } from '@/ui/icons';
import { Dialog, SheetTitle, useConfirm } from '@/ui/modals';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

type PresetValues = Omit<Preset, 'id' | 'presetName'>;

interface Props {
  visible: boolean;
  onSelectPreset: (preset: Preset) => void;
  onCancel: () => void;
  /** It comes back after a question of its own. */
  onReturn: () => void;
  currentPresetValues: PresetValues;
}

/** Lists the templates of both create forms, and makes a new one of what the form holds. */
export function PresetsModal({ visible, onSelectPreset, onCancel, onReturn, currentPresetValues }: Props) {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  // Carries the preset from the long press to the moment the dialog is hidden. A ref will do, as
  // nothing on screen depends on it.
  const toDelete = useRef<Preset>(undefined);
  const [isNew, setNew] = useState(false);
  const [name, setName] = useState('');

  // Switches between list and name field. The name is emptied both ways, so a discarded one
  // doesn't come back.
  const start = (withNew: boolean) => {
    setNew(withNew);
    setName('');
  };
  const save = () => {
    if (!name) return;
    // The id comes after the spread and is always new: saving adds a preset and doesn't aim at an
    // existing one, even under the same name.
    const preset = { ...currentPresetValues, id: sources.newId(), presetName: name };
    dispatch(savePreset(preset));
    // The form gets back the values it already holds; the point is that the owner closes the
    // dialog.
    onSelectPreset(preset);
  };
  // Asks nothing yet. The question would otherwise open over a dialog that is still there.
  const startToDelete = (preset: Preset) => {
    toDelete.current = preset;
    onCancel();
  };
  const askToDelete = ({ id, presetName }: Preset) => {
    // The handler returns `onReturn` without calling it, as the cancel button does. When it runs
    // is left to `showConfirm`.
    const remove = () => {
      dispatch(deletePreset(id));
      return onReturn;
    };
    showConfirm({
      title: t('CreateSession.deletePresetTitle'),
      text: t('CreateSession.deletePresetText', { name: presetName }),
      buttons: [
        { type: 'destructive', text: t('Common.delete'), onPress: remove },
        { type: 'cancel', text: t('Common.cancel'), onPress: () => onReturn },
      ],
    });
  };
  // Runs after every closing, whatever the reason, so the dialog opens with the list next time.
  const hidden = () => {
    start(false);
    if (toDelete.current) askToDelete(toDelete.current);
    // Without this, the next ordinary closing would ask about the same preset again.
    toDelete.current = undefined;
  };
  return (
    <Dialog visible={visible} onDialogClose={onCancel} onModalHide={hidden}>
      <Dialog.Header style={styles.header}>
        <SheetTitle>{t(`CreateSession.${isNew ? 'createNewPreset' : 'presets'}`)}</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.content}>
        {isNew ? (
          <SettingsSection compact backwardsCompatible hint={t('CreateSession.presetCreateHint')}>
            <SettingsItem
              type="input"
              labelInput
              autoFocus
              Icon={pictures[currentPresetValues.type]}
              details={formatDetailsForPreset(currentPresetValues)}
              placeholder={t('CreateSession.newPresetNamePlaceholder')}
              value={name}
              onValueChange={setName}
              borderSize={0}
            />
          </SettingsSection>
        ) : (
          <PresetList onPress={onSelectPreset} onLongPress={startToDelete} />
        )}
      </Dialog.Content>
      <Dialog.Footer style={styles.footer}>
        {isNew ? (
          <Button text={t('CreateSession.savePreset')} disabled={!name} onPress={save} />
        ) : (
          <Button type="secondary" text={t('CreateSession.createNewPreset')} onPress={() => start(true)} />
        )}
      </Dialog.Footer>
    </Dialog>
  );
}

interface ListProps {
  onPress: (preset: Preset) => void;
  onLongPress: (preset: Preset) => void;
}

function PresetList({ onPress, onLongPress }: ListProps) {
  const presets = useAppSelector(getPresets);
  const { errorState } = useTheme();
  // Without presets the hint about removing them would make no sense, so a notice takes the place
  // of the list.
  if (!presets.length) {
    return (
      <View style={[styles.empty, { backgroundColor: errorState.background }]}>
        <Text small>{t('CreateSession.emptyPresets')}</Text>
      </View>
    );
  }
  return (
    <SettingsSection compact backwardsCompatible hint={t('CreateSession.presetRemoveHint')}>
      {presets.map((preset, place) => (
        <SettingsItem
          key={preset.id}
          Icon={pictures[preset.type]}
          label={preset.presetName}
          details={formatDetailsForPreset(preset)}
          borderSize={place === presets.length - 1 ? 0 : 1}
          onPress={() => onPress(preset)}
          longPressLabel={t('Common.delete')}
          onLongPress={() => onLongPress(preset)}
        />
      ))}
    </SettingsSection>
  );
}

/** "$5 / $10 - NLHE - Aria", "€1100 - Main Event - NLHE - Aria" */
export function formatDetailsForPreset(preset: PresetValues): string {
  // Takes unsaved values as well as stored presets, since it needs neither id nor name.
  const { type, stake, buyin, mttName, location } = preset;
  const symbol = getSymbolForCurrency(preset.currency);
  const game = shortenGameString(preset.game);
  // Both lists are built before one is picked by type. A tournament preset therefore needs a stake
  // too, or `toUpperCase` would throw.
  const parts = {
    Cashgame: [formatBlindsWithCurrencySymbol(stake.toUpperCase(), symbol), game, location],
    Tournament: [buyin && `${symbol}${buyin}`, mttName, game, location],
  }[type];
  // Empty parts drop out together with their separator: a tournament without a name at Aria reads
  // "€1100 - NLHE - Aria". The lone dash is for a type that has no list.
  return parts?.filter(Boolean).join(' - ') ?? '-';
}

/**
 * `satisfies` makes the compiler complain when a kind of session has no icon.
 */
const pictures = { Cashgame: BankIcon, Tournament: TrophyIcon } satisfies Record<SessionKind, unknown>;

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 16 },
  content: { paddingHorizontal: 16 },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
  empty: { padding: 16, borderRadius: 12, marginBottom: 12 },
});
