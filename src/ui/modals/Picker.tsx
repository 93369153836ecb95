import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useAppSelector } from '@/state/store';
import type { RootState } from '@/state/types';
import { Button, Touchable } from '../buttons';
import { AddIcon } from '../icons';
import { AvoidKeyboard } from '../layout';
import { SettingsItem, type SettingsItemProps, SettingsSection } from '../rows';
import { ErrorText, Text } from '../text';
import { useTheme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { SheetPanel } from './SheetPanel';
import { SheetTitle } from './SheetTitle';
import { createModalService, type HostProps } from './service';

export interface PickerValue {
  /** What the callbacks receive. */
  id: string;
  label: string;
  detail?: string;
  iconUri?: string;
  iconSrc?: SettingsItemProps['iconSrc'];
}
type Value = string | PickerValue;
type ListSelector = (state: RootState) => readonly Value[];

export interface StringPickerOptions {
  title?: string;
  values?: readonly Value[];
  /** The list as the store has it; it comes before `values`. */
  selector?: ListSelector;
  recentValueSelector?: ListSelector;
  /** Keeps the selector's order. */
  withoutSorting?: boolean;
  hint?: string;
  /** Receives the text, or the record's id. */
  onSelect?: (value: string) => void;
  /** Lets the player add a value. */
  onNewValue?: (text: string) => void;
  /** What is meant by the text that was typed for a new value. */
  readNewValue?: (typed: string) => string;
  getNewValueError?: (text: string) => string | undefined;
  newValueInputLabel?: string;
  newValueInputPlaceholder?: string;
  /** Lets the player remove a value by a long press. */
  onDeleteValue?: (value: string) => void;
  getDeleteValueError?: (value: string) => string | undefined;
  /** Lets the player choose none. */
  onEmptyValueSelected?: () => void;
  emptyValueButtonLabel?: string;
}

const idOf = (value: Value) => (typeof value === 'string' ? value : value.id);
const labelOf = (value: Value) => (typeof value === 'string' ? value : value.label);

function Picker({ options, showing, visible, hide }: HostProps<StringPickerOptions>) {
  return (
    <BottomSheet visible={visible} showing={showing} onClose={hide}>
      <PickerPanel key={showing} options={options} hide={hide} />
    </BottomSheet>
  );
}

export const [PickerProvider, usePicker] = createModalService('showStringPicker', Picker);

interface PanelProps {
  options: StringPickerOptions;
  hide: () => boolean;
}

function PickerPanel({ options, hide }: PanelProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const [toRemove, setToRemove] = useState<Value>();
  return (
    <AvoidKeyboard style={styles.whole}>
      <SheetPanel color={theme.picker.background} style={{ maxHeight: window.height * 0.8 }}>
        {toRemove === undefined ? (
          <ValueList options={options} hide={hide} onLongPress={options.onDeleteValue && setToRemove} />
        ) : (
          <Removal value={toRemove} options={options} onDone={() => setToRemove(undefined)} />
        )}
      </SheetPanel>
    </AvoidKeyboard>
  );
}

function useValues({ selector, values = [], withoutSorting, recentValueSelector }: StringPickerOptions) {
  const stored = useAppSelector(selector ?? noValues);
  const recent = useAppSelector(recentValueSelector ?? noValues);
  // Records have no order of their own and stay as the selector gives them.
  const all = !selector ? values : withoutSorting ? stored : [...stored].sort();
  const ids = all.map(idOf);
  return {
    values: all.filter((value, place) => ids.indexOf(idOf(value)) === place),
    recent: selector && stored.length > 5 ? recent : [],
  };
}
const NONE: readonly Value[] = [];
const noValues = () => NONE;

function ValueList({ options, hide, onLongPress }: PanelProps & { onLongPress?: (value: Value) => void }) {
  const { newValueInputLabel = 'Value', newValueInputPlaceholder = 'enter a new value' } = options;
  const theme = useTheme();
  const { values, recent } = useValues(options);
  const [isAdding, setAdding] = useState(false);
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();

  const select = (value: Value) => {
    if (hide()) options.onSelect?.(idOf(value));
  };
  const selectNone = () => {
    if (hide()) options.onEmptyValueSelected?.();
  };
  const read = (typed: string) => options.readNewValue?.(typed) ?? typed;
  const edit = (edited: string) => {
    setText(edited);
    if (error) setError(options.getNewValueError?.(read(edited)));
  };
  const add = () => {
    const value = read(text);
    const refusal = options.getNewValueError?.(value);
    setError(refusal);
    if (refusal || !hide()) return;
    // One that looks the same is taken as it stands there.
    const ids = values.map(idOf);
    const present = ids.includes(value) ? value : ids.find((id) => read(id) === value);
    if (present === undefined) options.onNewValue?.(value);
    options.onSelect?.(present ?? value);
  };
  const rows = (shown: readonly Value[]) =>
    shown.map((value, place) => (
      <ValueRow
        key={idOf(value)}
        value={value}
        isLast={place === shown.length - 1}
        onPress={() => select(value)}
        onLongPress={onLongPress && (() => onLongPress(value))}
      />
    ));

  return (
    <>
      <View style={styles.heading}>
        <SheetTitle style={styles.title}>{options.title}</SheetTitle>
        {options.onNewValue && !isAdding && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={say('Add a value')}
            hitSlop={16}
            onPress={() => setAdding(true)}
          >
            <AddIcon color={theme.colors.purple} />
          </Touchable>
        )}
      </View>
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {recent.length > 0 && (
          <SettingsSection compact title="Recently used">
            {rows(recent)}
          </SettingsSection>
        )}
        <SettingsSection
          compact
          title={recent.length > 0 ? 'Alphabetically' : undefined}
          hint={isAdding ? undefined : options.hint}
        >
          {isAdding ? (
            <SettingsItem
              type="input"
              label={`${newValueInputLabel}:`}
              placeholder={newValueInputPlaceholder}
              value={text}
              onValueChange={edit}
              onSubmitEditing={add}
              autoFocus
              borderSize={0}
            />
          ) : values.length > 0 ? (
            rows(values)
          ) : (
            <SettingsItem
              type="selectable"
              compact
              label="No values found"
              details="Add a value to get started"
              borderSize={0}
            />
          )}
        </SettingsSection>
      </ScrollView>
      <ErrorText small>{error}</ErrorText>
      <View style={styles.buttons}>
        {isAdding && <Button text={t('PickerV2.addAndSelect')} onPress={add} />}
        {options.onEmptyValueSelected && !isAdding && (
          <Button
            type="cancel"
            text={options.emptyValueButtonLabel ?? 'Select empty value'}
            onPress={selectNone}
          />
        )}
        <Button
          type="cancel"
          text={t('Common.cancel')}
          onPress={() => (isAdding ? setAdding(false) : hide())}
        />
      </View>
    </>
  );
}

interface ValueRowProps {
  value: Value;
  isLast: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

function ValueRow({ value, isLast, ...presses }: ValueRowProps) {
  const look =
    typeof value === 'string'
      ? { label: value }
      : {
          compact: true,
          label: value.label,
          details: value.detail,
          iconUri: value.iconUri,
          iconSrc: value.iconSrc,
        };
  return (
    <SettingsItem
      type="selectable"
      longPressLabel={t('Common.remove')}
      borderSize={isLast ? 0 : 1}
      {...look}
      {...presses}
    />
  );
}

function Removal({
  value,
  options,
  onDone,
}: {
  value: Value;
  options: StringPickerOptions;
  onDone: () => void;
}) {
  const refusal = options.getDeleteValueError?.(idOf(value));
  const remove = () => {
    options.onDeleteValue?.(idOf(value));
    onDone();
  };
  return (
    <>
      <View style={styles.heading}>
        <SheetTitle large={false} style={styles.title}>
          Are you sure you want to remove this value?
        </SheetTitle>
      </View>
      <SettingsSection compact>
        <SettingsItem type="selectable" label={labelOf(value)} borderSize={0} />
      </SettingsSection>
      {refusal ? (
        <ErrorText small>{refusal}</ErrorText>
      ) : (
        <Text small>
          This action is irreversible. If you want to add this value again, please do so manually.
        </Text>
      )}
      <View style={styles.buttons}>
        <Button
          type="destructive"
          text={`Remove ${labelOf(value)}`}
          disabled={refusal !== undefined}
          onPress={remove}
        />
        <Button type="cancel" text={t('Common.cancel')} onPress={onDone} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 24, gap: 16, marginBottom: 16 },
  title: { flex: 1 },
  list: { flexGrow: 0 },
  buttons: { width: '100%', marginTop: 16, gap: 8 },
});
