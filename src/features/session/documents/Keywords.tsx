/*
 * Shows the tags of a session and lets the player add or remove them one at a time. The parent
 * owns them as one string with commas; Keywords splits it at each render and sends back a whole
 * new string for every change. TagInput holds just the text being typed and is mounted while tags
 * are being added. A new tag appears once the parent passes the new value.
 */
import { useState } from 'react';
import { type StyleProp, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { Button, hapticSoft, Touchable } from '@/ui/buttons';
import { XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface KeywordsProps {
  /** Separated by commas. */
  value: string;
  /**
   * Gets the complete new list, not the tag that changed, each time one is added or removed.
   */
  onEndEditing: (text: string) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/**
 * Turns "ROCK, EPT,,ROCK" into ROCK and EPT: spaces are trimmed, empty parts dropped and repeats
 * removed, keeping the first place of each. Tags have to be unique, as they serve as React keys
 * and are removed by their text.
 */
const readTags = (text: string) => [
  ...new Set(
    text
      .split(',')
      .map((tag) => tag.trim())
      .filter(Boolean),
  ),
];

/** The tags by which a session is found again. */
export function Keywords({ value, onEndEditing, style, ...input }: KeywordsProps) {
  const styles = useStyles();
  const theme = useTheme();
  const [isAdding, setIsAdding] = useState(false);
  const tags = readTags(value);

  const remove = (tag: string) => {
    // Joined without the space that adding puts in; readTags trims, so both forms read the same.
    // Removing the last tag sends an empty string.
    onEndEditing(tags.filter((other) => other !== tag).join(','));
    hapticSoft();
  };
  const add = (tag: string) => {
    // Relies on TagInput to pass a trimmed tag that has no comma and is not in the list yet.
    onEndEditing([...tags, tag].join(', '));
    hapticSoft();
  };
  return (
    <View style={[styles.section, style]}>
      <Text medium>{t('SessionScreen.sessionTags')}</Text>
      {tags.length === 0 && (
        <Text small color="general.textColorLight">
          {t('SessionScreen.noTagsAddedYet')}
        </Text>
      )}
      <View style={styles.tags}>
        {tags.map((tag) => (
          <View key={tag} style={styles.tag}>
            <Text small style={styles.text}>
              {tag}
            </Text>
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={`${t('Common.remove')} ${tag}`}
              hitSlop={8}
              onPress={() => remove(tag)}
            >
              <XIcon size={14} weight="bold" color={theme.general.textColorLight} />
            </Touchable>
          </View>
        ))}
      </View>
      {isAdding ? (
        <TagInput {...input} tags={tags} onAdd={add} onLeave={() => setIsAdding(false)} />
      ) : (
        <Button type="secondary" text={t('SessionScreen.addTags')} onPress={() => setIsAdding(true)} />
      )}
    </View>
  );
}

interface TagInputProps extends Pick<KeywordsProps, 'placeholder' | 'inputStyle'> {
  tags: readonly string[];
  onAdd: (tag: string) => void;
  onLeave: () => void;
}

/** Takes one tag after the other, until the player leaves it. */
function TagInput({
  tags,
  onAdd,
  onLeave,
  placeholder = 'ie. ROCK, EPT, MISSISIPI',
  inputStyle,
}: TagInputProps) {
  const styles = useStyles();
  const theme = useTheme();
  const [text, setText] = useState('');
  // An empty tag or one already in the list is ignored, and the typed text stays. The comparison
  // minds case, so "rock" and "ROCK" are two tags.
  const submit = () => {
    const tag = text.trim();
    if (!tag || tags.includes(tag)) return;
    onAdd(tag);
    // Clearing the field makes room for the next tag.
    setText('');
  };
  // Submitting must not blur the field, because a blur calls onLeave, which unmounts it. Text not
  // submitted by then is dropped. Commas are taken out while typing, as they would split the tag
  // in two: a pasted "A,B" becomes "AB".
  return (
    <TextInput
      autoFocus
      autoCapitalize="characters"
      autoCorrect={false}
      blurOnSubmit={false}
      returnKeyType="go"
      accessibilityLabel={t('SessionScreen.addTags')}
      placeholder={placeholder}
      placeholderTextColor={theme.input.placeholder}
      value={text}
      onChangeText={(typed) => setText(typed.replaceAll(',', ''))}
      onSubmitEditing={submit}
      onBlur={onLeave}
      style={[styles.input, inputStyle]}
    />
  );
}

/**
 * A long tag is held to the width of the row and its text shrinks, which keeps the button for
 * removing it in view.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: 8, marginTop: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 8,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: theme.badge.background,
  },
  text: { flexShrink: 1 },
  input: {
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 8,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.input.text,
    backgroundColor: theme.stats.card.background,
    outlineWidth: 0,
  },
}));
