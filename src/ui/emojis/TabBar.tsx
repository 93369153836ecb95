import { View } from 'react-native';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { Text } from '../text';
import { makeStyles } from '../theme';
import type { EmojiCategory } from './categories';

interface TabBarProps {
  categories: readonly EmojiCategory[];
  activeCategory: EmojiCategory;
  onPress: (category: EmojiCategory) => void;
  width: number;
}

export function TabBar({ categories, activeCategory, onPress, width }: TabBarProps) {
  const styles = useStyles();
  const height = width / categories.length;
  const fontSize = height - 12;
  return (
    <View role="tablist" style={styles.bar}>
      {categories.map((category) => (
        <Touchable
          key={category.key}
          role="tab"
          accessibilityLabel={say(category.name)}
          aria-selected={category === activeCategory}
          hitSlop={{ top: 8, bottom: 8 }}
          style={[styles.tab, { height }]}
          onPress={() => onPress(category)}
        >
          <Text allowFontScaling={false} style={[styles.sign, { fontSize, lineHeight: fontSize + 4 }]}>
            {category.emoji}
          </Text>
          <View style={[styles.line, { width: fontSize }, category === activeCategory && styles.active]} />
        </Touchable>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ emojiPicker }) => ({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  sign: { marginBottom: 4 },
  line: { height: 1 },
  active: { backgroundColor: emojiPicker.categoryUnderline },
}));
