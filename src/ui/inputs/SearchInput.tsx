import { type ComponentRef, useRef } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { MagnifyingGlassIcon, Spinner, XIcon } from '../icons';
import { makeStyles, useTheme } from '../theme';

interface SearchInputProps extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> {
  query: string;
  onQueryChange: (query: string) => void;
  /** What was asked for is on its way. */
  loading?: boolean;
  iconColor?: string;
  /** Among other controls, where there is little room. */
  small?: boolean;
  /** Of the box around the field. */
  style?: StyleProp<ViewStyle>;
}

/** A field that narrows down what stands below it. */
export function SearchInput({
  query,
  onQueryChange,
  loading,
  iconColor,
  small,
  style,
  ...field
}: SearchInputProps) {
  const styles = useStyles();
  const { placeholder: placeholderColor } = useTheme().calendar.search.input;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const { placeholder = t('Calendar.searchForTournaments') } = field;
  const clear = () => {
    onQueryChange('');
    input.current?.focus();
  };
  return (
    <View style={[styles.box, small && styles.smallBox, style]}>
      <MagnifyingGlassIcon size={18} color={iconColor ?? placeholderColor} />
      <TextInput
        autoCorrect={false}
        returnKeyType="done"
        // It says whole what is searched here; what is typed grows.
        maxFontSizeMultiplier={query === '' ? 1 : 2}
        accessibilityLabel={placeholder}
        placeholderTextColor={placeholderColor}
        {...field}
        ref={input}
        placeholder={placeholder}
        value={query}
        onChangeText={onQueryChange}
        style={[styles.field, small && styles.small]}
      />
      {loading && <Spinner size="small" />}
      {query !== '' && (
        <Touchable accessibilityRole="button" accessibilityLabel={say('Clear')} hitSlop={12} onPress={clear}>
          <XIcon size={16} weight="bold" color={placeholderColor} />
        </Touchable>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: theme.calendar.search.input.background,
  },
  smallBox: { gap: 5, paddingHorizontal: 7 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.general.textColor,
    outlineWidth: 0,
    ...{ textOverflow: 'ellipsis' },
  },
  small: { fontSize: theme.font.size.small.fontSize },
}));
