/*
 * Offers a fixed palette in a bottom sheet and reports the color that is pressed. It does not
 * close itself: the caller sets `visible`, after a choice as well as after a cancel.
 */
import { StyleSheet, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { BottomSheet, ModalKit } from '@/ui/modals';

/**
 * Rows need the same length, as the spoken number of a color is counted from it: the second in the
 * third row is 2 * 4 + 1 + 1 = 10. Keep the form #rrggbb, which the chart reads to choose its text
 * color.
 */
const rows = [
  ['#c0392b', '#f39c12', '#f1c40f', '#2ecc71'],
  ['#27ae60', '#3498db', '#2980b9', '#9b59b6'],
  ['#34495e', '#ecf0f1', '#bdc3c7', '#95a5a6'],
];

interface SelectColorModalProps {
  visible: boolean;
  onSelect: (color: string) => void;
  onCancel: () => void;
}

export const SelectColorModal = ({ visible, onSelect, onCancel }: SelectColorModalProps) => (
  <BottomSheet visible={visible} label={say('Color')} onClose={onCancel} backdropOpacity={0.5}>
    <ModalKit.Container style={styles.panel}>
      {rows.map((row, line) => (
        <View key={row[0]} style={styles.row}>
          {row.map((color, place) => (
            <Touchable
              key={color}
              accessibilityRole="button"
              accessibilityLabel={`${say('Color')} ${line * row.length + place + 1}`}
              onPress={() => onSelect(color)}
              style={[styles.swatch, { backgroundColor: color }]}
            />
          ))}
        </View>
      ))}
    </ModalKit.Container>
  </BottomSheet>
);

const styles = StyleSheet.create({
  panel: { width: '80%', alignSelf: 'center', gap: 16 },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-around' },
  swatch: { width: 48, height: 48, borderRadius: 24, borderWidth: 1, borderColor: '#00000022' },
});
