/*
 * The shared building blocks of sections: a rounded box, a spaced column, a dividing line, an
 * arrow and a pressable card. Each takes its colours or measures from the theme-aware styles below
 * and passes the remaining props on. The caller's style is placed after the own one, so it can
 * override single values.
 */
import { View, type ViewProps } from 'react-native';
import { SafeTouchable, type SafeTouchableProps } from '../buttons';
import { CaretRightIcon, type PictureProps } from '../icons';
import { makeStyles, useTheme } from '../theme';

export function SectionContainer({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.container, style]} />;
}

/** Its children stand one under another. */
export function SectionListContainer({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.list, style]} />;
}

export function Seperator({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.seperator, style]} />;
}

/**
 * Props are spread last, so a caller can replace both size and colour.
 */
export function Chevron(props: PictureProps) {
  const { chevron } = useTheme().home.section;
  return <CaretRightIcon size={20} color={chevron} {...props} />;
}

/** The pressable surface of one record in a section. */
export function PressCard({ style, ...props }: SafeTouchableProps) {
  const styles = useStyles();
  return <SafeTouchable activeOpacity={0.8} {...props} style={[styles.card, style]} />;
}

/**
 * One hook serves four of the components; it has to be called while rendering, because the colours
 * come from the current theme.
 */
const useStyles = makeStyles((theme) => ({
  container: { borderRadius: 12, backgroundColor: theme.importDataCTA.background },
  list: { width: '100%', gap: 10 },
  seperator: { width: '100%', height: 1, backgroundColor: theme.home.section.seperator },
  card: { width: '100%', borderRadius: 12, backgroundColor: theme.cards.background },
}));
