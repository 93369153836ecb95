import { View } from 'react-native';
import type { ExpenseCategory } from '@/domain/session/types';
import { Touchable } from '@/ui/buttons';
import { isIPhone5 } from '@/ui/device';
import { IconBubble } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getIconForCategory } from '@/views/post';

const categories: [ExpenseCategory, name: string][] = [
  ['travel', 'Travel'],
  ['food', 'Food & Drinks'],
  ['massage', 'Massage'],
  ['door_fee', 'Door Fee'],
  ['tip', 'Tips'],
  ['other', 'Other'],
];

interface CategoriesProps {
  selected: ExpenseCategory;
  onSelect: (category: ExpenseCategory) => void;
}

/** What the money was spent on. An expense may have none of these categories. */
export function Categories({ selected, onSelect }: CategoriesProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="radiogroup" style={styles.grid}>
      {categories.map(([category, name]) => (
        <Category
          key={category}
          name={name}
          selected={category === selected}
          onClick={() => onSelect(category)}
        />
      ))}
    </View>
  );
}

function Category({ name, selected, onClick }: { name: string; selected: boolean; onClick: () => void }) {
  const styles = useStyles();
  const { icon } = useTheme().expenses;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={selected}
      activeOpacity={1}
      onPress={onClick}
      style={styles.category}
    >
      <IconBubble
        color={selected ? icon.selected : icon.default}
        Icon={getIconForCategory(name)}
        style={styles.bubble}
      />
      <Text
        medium={selected}
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.5}
        color={selected ? 'expenses.text.selected' : 'expenses.text.default'}
        style={styles.name}
      >
        {name}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles(({ expenses }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  category: {
    flexBasis: '45%',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 12,
    backgroundColor: expenses.background,
  },
  bubble: { marginRight: 8 },
  name: { flex: 1, fontSize: isIPhone5() ? 12 : 16 },
}));
