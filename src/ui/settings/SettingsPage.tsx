import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useHomeNavigation } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { RootState } from '@/state/types';
import { SettingsItem, type SettingsItemProps, SettingsSection } from '@/ui/rows';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useTheme } from '@/ui/theme';

interface SettingsPageProps {
  title: string;
  /** In place of going back. */
  onClose?: () => void;
  testID: string;
  /** Of the scrolled part. */
  bodyRef?: ComponentProps<typeof KeyboardAvoidingScreenBody>['ref'];
  children: ReactNode;
}

/** The frame of a page of settings. */
export function SettingsPage({ title, onClose, testID, bodyRef, children }: SettingsPageProps) {
  const navigation = useHomeNavigation();
  const { settings } = useTheme();
  const offset = useSharedValue(0);
  // Rows slip under the title: a line tells so as soon as they do.
  const lineStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, 40], [0, 1], 'clamp'),
  }));
  return (
    <ScreenContainer withBackButton onClose={onClose ?? navigation.goBack} testID={testID}>
      <ScreenTitle style={styles.title}>{title}</ScreenTitle>
      <Animated.View style={[styles.line, { backgroundColor: settings.itemBorderColor }, lineStyle]} />
      <KeyboardAvoidingScreenBody
        ref={bodyRef}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
        style={styles.body}
      >
        {children}
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

export type Row = SettingsItemProps & { label: string };

interface RowsProps {
  rows: readonly Row[];
  title?: string;
  hint?: string;
  error?: string;
}

/** A box of rows, with a line between each and the next. */
export function Rows({ rows, ...section }: RowsProps) {
  return (
    <SettingsSection compact {...section}>
      {rows.map((row, place) => (
        <SettingsItem
          key={`${row.label} ${row.details}`}
          compact
          labelNumberOfLines={2}
          borderSize={place < rows.length - 1 ? 1 : 0}
          {...row}
        />
      ))}
    </SettingsSection>
  );
}

/** A box of one row and what it is good for. */
export function Choice({ hint, ...row }: Row & { hint?: string }) {
  return (
    <SettingsSection hint={hint}>
      <SettingsItem labelNumberOfLines={2} borderSize={0} {...row} />
    </SettingsSection>
  );
}

type Action = Parameters<ReturnType<typeof useAppDispatch>>[0];

interface ToggleProps {
  label: string;
  hint?: string;
  read: (state: RootState) => boolean;
  change: (isOn: boolean) => Action;
  /** The setting tells what to leave out; the switch, what to show. */
  hides?: boolean;
}

/** A box with the switch of one setting. */
export function Toggle({ label, hint, read, change, hides = false }: ToggleProps) {
  const dispatch = useAppDispatch();
  const isSet = useAppSelector(read);
  return (
    <Choice
      type="switch"
      label={label}
      hint={hint}
      value={isSet !== hides}
      onPress={() => dispatch(change(!isSet))}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  line: { alignSelf: 'stretch', height: 1, marginHorizontal: -12 },
  body: { paddingTop: 8 },
});
