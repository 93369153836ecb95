/*
 * Groups rows in a rounded box and sets the texts that belong to them around it. The rows are
 * whatever children the caller passes, and nothing here looks into them, so the last one has to
 * drop its own bottom line. The title is a component of its own and can also head content that has
 * no such box.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ErrorText, Text } from '../text';
import { makeStyles } from '../theme';

interface SettingsSectionProps {
  title?: string;
  hint?: string;
  /**
   * Handed to `ErrorText` even when undefined, whereas title and hint are left out when empty.
   */
  error?: string;
  /**
   * Narrows the gap below the section from 24 to 12 and the one below the title from 8 to 5.
   */
  compact?: boolean;
  /** The border and shadow of the older cards. */
  backwardsCompatible?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A rounded box of rows, with its title above, its error and its hint below. */
export function SettingsSection({ title, hint, error, compact, children, ...look }: SettingsSectionProps) {
  const styles = useStyles();
  return (
    <View style={[styles.section, compact && styles.compactSection, look.style]}>
      {title && <SettingsGroupTitle compact={compact}>{title}</SettingsGroupTitle>}
      <View style={look.backwardsCompatible && styles.shadow}>
        <View style={[styles.box, look.backwardsCompatible && styles.border]}>{children}</View>
      </View>
      <ErrorText style={styles.below}>{error}</ErrorText>
      {hint && (
        <Text mini color="settings.sectionTitleColor" style={styles.below}>
          {hint}
        </Text>
      )}
    </View>
  );
}

/**
 * Has the header role, by which screen readers can jump from group to group.
 */
export function SettingsGroupTitle({ children, compact }: { children: ReactNode; compact?: boolean }) {
  const styles = useStyles();
  return (
    <Text
      small
      medium
      color="settings.sectionTitleColor"
      accessibilityRole="header"
      style={[styles.title, compact && styles.compactTitle]}
    >
      {children}
    </Text>
  );
}

/**
 * `below` and `title` share an inset of 14, the same as a row's side padding, so the texts line up
 * with the rows' content.
 */
const useStyles = makeStyles((theme) => ({
  section: { width: '100%', marginBottom: 24 },
  compactSection: { marginBottom: 12 },
  title: { marginLeft: 14, marginBottom: 8 },
  compactTitle: { marginBottom: 5 },
  box: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.settings.sectionBackgroundColor },
  border: { borderWidth: 1, borderColor: theme.settings.sectionBackwardsCompatibleBorderColor },
  // The box clips its rows and would clip its own shadow.
  shadow: { borderRadius: 12, boxShadow: '0 1px 6px rgba(0, 0, 0, 0.08)' },
  below: { marginTop: 6, marginHorizontal: 14 },
}));
