import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons';
import { CaretDownIcon, CaretUpIcon } from '../icons';
import { InlineCard, RichText, Text, type TextProps } from '../text';
import { useTheme } from '../theme';

const mention = '@riverrat';
const look = { small: true, color: 'general.textColorLight' } satisfies TextProps;

/** Explains the mark-up of posts and notes. */
export function FormattingOptions() {
  const [isOpen, setIsOpen] = useState(false);
  const { general } = useTheme();
  const Chevron = isOpen ? CaretUpIcon : CaretDownIcon;
  return (
    <View style={styles.panel}>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text {...look}>Formatting options</Text>
        <Chevron size={12} weight="bold" color={general.textColorLight} />
      </Touchable>
      {isOpen && (
        <>
          <Text {...look}>
            [As] becomes <InlineCard small card="[As]" />
          </Text>
          <Text {...look}>
            **bold** becomes{' '}
            <Text {...look} medium>
              bold
            </Text>
          </Text>
          <Text {...look}>
            {mention} becomes <RichText small enableMentions value={mention} />
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: '100%', gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
});
