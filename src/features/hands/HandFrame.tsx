/*
 * Stacks a coloured status bar strip, a bar of buttons and the children, which get no wrapper and
 * so must bring their own layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';

interface HandFrameProps {
  /** One at each end of the bar above. */
  buttons: ReactNode;
  children: ReactNode;
  testID: string;
}

/** A screen that a table fills. */
export const HandFrame = ({ buttons, children, testID }: HandFrameProps) => (
  <PlainScreenContainer testID={testID}>
    <StatusBarPusher backgroundColor="#6138EA" />
    <View style={styles.bar}>{buttons}</View>
    {children}
  </PlainScreenContainer>
);

/**
 * With space-between two buttons sit at opposite ends, while a single one would stay at the start.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
});
