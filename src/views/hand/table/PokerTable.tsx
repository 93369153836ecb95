import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { fitTable } from './layout';
import { type PokerTableProps, StaticSizePokerTable } from './StaticSizePokerTable';

/** The screen that opens with the table comes first: the table is drawn when it stands, and shown when it is whole. */
const DRAWN_AFTER = 1000;
const SHOWN_AFTER = 1500;

/** A table at one moment of a hand, as large as its place allows. */
export function PokerTable(props: PokerTableProps) {
  const { backgroundColor } = useTheme();
  const [size, setSize] = useState({ width: 100, height: 100 });
  const [isDrawn, setIsDrawn] = useState(false);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timers = [setTimeout(setIsDrawn, DRAWN_AFTER, true), setTimeout(setIsShown, SHOWN_AFTER, true)];
    return () => timers.forEach(clearTimeout);
  }, []);
  return (
    <View
      style={styles.container}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width !== size.width || layout.height !== size.height) setSize(layout);
      }}
    >
      {isDrawn && <StaticSizePokerTable {...props} {...fitTable(size)} />}
      {!isShown && (
        <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
          <Spinner size="small" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  cover: { alignItems: 'center', justifyContent: 'center' },
});
