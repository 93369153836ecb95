import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { BottomSheet, ModalKit } from '@/ui/modals';

interface GridSelectProps<Item extends string> {
  visible: boolean;
  /** One item, as the instruction calls it. */
  name: string;
  grid: readonly (readonly Item[])[];
  /** How many it takes; without it just `max`. */
  min?: number;
  max: number;
  /** These can't be picked. */
  dead: readonly Item[];
  renderChild: (item: Item, isSelected: boolean) => ReactNode;
  onSelect: (items: Item[]) => void;
  onClose: () => void;
}

/** Picks some items, in the order in which they are pressed. Every opening begins with none. */
export function GridSelect<Item extends string>({
  min,
  max,
  dead,
  onClose,
  ...props
}: GridSelectProps<Item>) {
  const [selected, setSelected] = useState<Item[]>([]);
  const left = max - selected.length;
  const instruction =
    left > 0 ? `Please select ${left} ${left === 1 ? props.name : `${props.name}s`}.` : 'Done!';
  const isEnough = selected.length >= (min ?? max);

  const press = (item: Item) => {
    if (selected.includes(item)) setSelected(selected.filter((other) => other !== item));
    else if (left > 0) setSelected([...selected, item]);
  };
  const finish = () => {
    if (!isEnough) return;
    props.onSelect(selected);
    onClose();
  };
  return (
    <BottomSheet visible={props.visible} onClose={onClose} onHidden={() => setSelected([])}>
      <ModalKit.Container landscape>
        <ModalKit.Borders no>
          <ModalKit.Title>Choose some cards</ModalKit.Title>
          <ModalKit.Description accessibilityLiveRegion="polite">{instruction}</ModalKit.Description>
        </ModalKit.Borders>
        <ModalKit.Content style={styles.content}>
          <Grid {...props} selected={selected} dead={dead} onPress={press} />
        </ModalKit.Content>
        <ModalKit.Option special text={isEnough ? 'Done' : instruction} onPress={finish} />
        <ModalKit.Footer>
          <ModalKit.Button text={t('Common.cancel')} onPress={onClose} />
        </ModalKit.Footer>
      </ModalKit.Container>
    </BottomSheet>
  );
}

interface GridProps<Item extends string>
  extends Pick<GridSelectProps<Item>, 'grid' | 'dead' | 'renderChild'> {
  selected: readonly Item[];
  onPress: (item: Item) => void;
}

function Grid<Item extends string>({ grid, dead, selected, onPress, renderChild }: GridProps<Item>) {
  const { width, height } = useWindowDimensions();
  return (
    <ScrollView
      horizontal
      scrollEnabled={height > width}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.rows}
    >
      <View>
        {grid.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map((item) => (
              <Touchable
                key={item}
                accessibilityRole="checkbox"
                accessibilityLabel={item}
                aria-checked={selected.includes(item)}
                disabled={dead.includes(item)}
                onPress={() => onPress(item)}
                style={styles.item}
              >
                {renderChild(item, selected.includes(item))}
              </Touchable>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // From edge to edge of the screen, so that few of them have to be looked for.
  content: { width: 'auto', alignSelf: 'stretch', marginHorizontal: -16, marginBottom: 16 },
  rows: { paddingHorizontal: 12 },
  row: { flexDirection: 'row' },
  item: { padding: 1 },
});
