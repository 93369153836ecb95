/*
 * Draws a row from one set of props, with `type` choosing what stands at its right end and whether
 * the row is pressed as a whole. `SettingsItem` lays out icon, label, details and error, and hands
 * its props on to the parts, which pick what they need. Both kinds of field get their text, names
 * and handlers from `useFieldProps`, so a change there reaches plain and password fields alike.
 * Values and errors come from the caller and edits go back through callbacks; the only state kept
 * here is whether a password is shown.
 */
import type { ImageProps } from 'expo-image';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import {
  CaretRightIcon,
  CheckIcon,
  EyeIcon,
  EyeSlashIcon,
  type IconName,
  Image,
  Icon as NamedIcon,
  type Picture,
} from '../icons';
import { useFault } from '../inputs/faults';
import { selectOnFocus } from '../inputs/selectOnFocus';
import { ErrorText, Text } from '../text';
import { makeStyles, useTheme } from '../theme';
import { Switch } from './Switch';

type SettingsItemType = 'regular' | 'input' | 'password' | 'switch' | 'selectable' | 'button' | 'counter';

export interface SettingsItemProps {
  type?: SettingsItemType;
  /** Colours the label of a `button` row. */
  subType?: 'primary' | 'danger';
  label?: string;
  /**
   * 1 where it is left out, so a long label is cut unless the caller allows more lines.
   */
  labelNumberOfLines?: number;
  /**
   * Also names things for screen readers: a field without a label, and the buttons of a `counter`
   * row, where it goes before the label.
   */
  details?: string;
  /**
   * Shown under the label, read out as the field's hint, and turned into a flag for `useFault`.
   */
  errorMessage?: string;
  /** The field's text, or whether the switch is on or the row is checked. */
  value?: string | number | boolean | null;
  /**
   * Called by the two field types. A switch reports through `onPress` instead.
   */
  onValueChange?: (text: string) => void;
  /** On a `switch` row it takes the switch's new position. */
  onPress?(isOn?: boolean): void;
  onLongPress?: () => void;
  /** What a long press does, for screen readers. */
  longPressLabel?: string;
  onCountMin?: () => void;
  onCountPlus?: () => void;
  /**
   * Gives way to `iconUri` and `iconSrc`, while `iconName` is drawn whatever else is given.
   */
  Icon?: Picture;
  iconName?: IconName;
  iconUri?: string;
  iconSrc?: ImageProps['source'];
  /**
   * Fills the badge behind the icon. The icon itself stays white, and pictures ignore this.
   */
  iconColor?: string;
  ChevronIcon?: Picture;
  compact?: boolean;
  /** The line below the row; 0 on the last of a section. */
  borderSize?: number;
  /** Fields can't be written in, a `regular` row has no chevron. Presses still count. */
  disabled?: boolean;
  /** The field stands where the label would, on a line of its own. */
  labelInput?: boolean;
  /**
   * Lets the label's column share the free space with the field instead of keeping to its own
   * width.
   */
  wideInput?: boolean;
  alignLeft?: boolean;
  /**
   * Stands before the text and joins the field's spoken name: label "Stake" with prefix "$" gives
   * "Stake ($)".
   */
  prefix?: string;
  placeholder?: string;
  /**
   * The three number keyboards, `numeric`, `number-pad` and `decimal-pad`, also bring in the
   * `selectOnFocus` props.
   */
  keyboardType?: TextInputProps['keyboardType'];
  customInputMode?: TextInputProps['inputMode'];
  /**
   * Plain fields fall back to `words`. Password fields ignore it and use `none`.
   */
  autoCapitalize?: TextInputProps['autoCapitalize'];
  returnKeyType?: TextInputProps['returnKeyType'];
  autoFocus?: boolean;
  /**
   * For a plain field; anything above 1 makes it multiline, with its text starting at the top.
   */
  numberOfLines?: number;
  onBlur?: TextInputProps['onBlur'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  onChange?: TextInputProps['onChange'];
  children?: ReactNode;
  testID?: string;
}

/** One row of a form or a settings screen. Its values live with the caller. */
export function SettingsItem(props: SettingsItemProps) {
  const { type = 'regular', label, value, compact, onPress } = props;
  const styles = useStyles();
  const theme = useTheme();
  // `Field` ties this to its input, so that `useFault` and a press on a `labelInput` row can reach
  // it from here.
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useFault(field, Boolean(props.errorMessage));

  // On the other types the row is no control itself. It leaves presses and screen readers to the
  // field, switch or buttons inside it.
  const isPressable = type === 'regular' || type === 'button' || type === 'selectable';
  // One of a few; in a picker that closes at a press nothing is chosen.
  const isChoice = type === 'selectable' && value !== undefined;
  // A field gets a row that may wrap, unless it is written in the label's place.
  const isField = type === 'input' || type === 'password';
  const writesInLabel = type === 'input' && props.labelInput;
  // The wrapper calls `onPress` without arguments, so a press event can't be taken for `isOn`.
  // Without a handler it stays undefined, and the row is then neither focusable nor given the
  // button role. A `labelInput` row puts the cursor in its field instead.
  const press = isPressable
    ? onPress && (() => onPress())
    : writesInLabel
      ? () => field.current?.focus()
      : undefined;

  // `subType` counts on `button` rows alone, and anything but `danger` gets the usual action
  // colour.
  const labelColor =
    type !== 'button'
      ? 'settings.itemTextColor'
      : props.subType === 'danger'
        ? 'general.errorColor'
        : 'settings.actionButtonTextColor';
  // `borderSize` is read with `??` so that a 0 removes the line instead of falling back to 1. A
  // `selectable` row compares with `value === true`: a text or a number such as 1 shows no check,
  // yet the 20 wide slot stays, so labels line up across checked and unchecked rows. Field rows
  // render `ErrorText` with or without a message, the others only with one.
  return (
    <Touchable
      // A control inside the row speaks for itself.
      accessible={isPressable}
      focusable={isPressable && Boolean(onPress)}
      accessibilityRole={isChoice ? 'radio' : isPressable && onPress ? 'button' : undefined}
      aria-checked={isChoice ? value === true : undefined}
      activeOpacity={isPressable && onPress ? 0.7 : 1}
      onPress={press}
      onLongPress={props.onLongPress}
      longPressLabel={props.longPressLabel}
      testID={props.testID}
      style={[
        styles.row,
        isField && !writesInLabel && styles.wrapping,
        compact && styles.compactRow,
        { borderBottomWidth: props.borderSize ?? 1 },
      ]}
    >
      <RowIcon {...props} />
      <View style={[styles.labels, isField && !props.wideInput && !writesInLabel && styles.beforeField]}>
        {writesInLabel && <Field {...props} fieldRef={field} />}
        {label && (
          <Text medium numberOfLines={props.labelNumberOfLines ?? 1} color={labelColor}>
            {label}
          </Text>
        )}
        {props.details && (
          <Text mini color="settings.itemDetailsTextColor">
            {props.details}
          </Text>
        )}
        {(isField || props.errorMessage) && <ErrorText>{props.errorMessage}</ErrorText>}
      </View>
      {props.children}
      {type === 'input' && !writesInLabel && <Field {...props} fieldRef={field} />}
      {type === 'password' && <PasswordField {...props} />}
      {type === 'switch' && (
        <Switch
          accessibilityLabel={label}
          disabled={props.disabled}
          value={Boolean(value)}
          onValueChange={onPress}
        />
      )}
      {type === 'regular' && !props.disabled && <Chevron Own={props.ChevronIcon} />}
      {type === 'selectable' && (
        <View style={styles.check}>
          {value === true && <CheckIcon size={20} weight="bold" color={theme.general.successColor} />}
        </View>
      )}
      {type === 'counter' && (
        <View style={styles.counter}>
          <CountButton
            sign="-"
            name={`${say('Less')}: ${props.details ?? label}`}
            onPress={props.onCountMin}
          />
          <CountButton
            sign="+"
            name={`${t('SessionScreen.more')}: ${props.details ?? label}`}
            onPress={props.onCountPlus}
          />
        </View>
      )}
    </Touchable>
  );
}

/**
 * Draws what stands at the row's left end, or nothing when no icon prop is set.
 */
function RowIcon({ Icon, iconName, iconUri, iconSrc, iconColor, compact }: SettingsItemProps) {
  const styles = useStyles();
  const size = compact ? 14 : 18;
  // The size and rounding that icons and pictures share. Pictures take this without `iconColor`
  // and add a transparent background, as the badge's orange would show through their clear parts.
  const shape = [styles.badge, compact && styles.compactBadge];
  const badge = [shape, iconColor && { backgroundColor: iconColor }];
  return (
    <>
      {Icon && !iconUri && !iconSrc && (
        <View style={badge}>
          <Icon size={size} color="#fff" />
        </View>
      )}
      {iconName && (
        <View style={badge}>
          <NamedIcon name={iconName} size={size} color="#fff" />
        </View>
      )}
      {iconUri && <Image source={{ uri: iconUri }} style={[shape, styles.picture]} />}
      {iconSrc && <Image source={iconSrc} style={[shape, styles.picture]} />}
    </>
  );
}

/**
 * The caller's own icon replaces the caret but keeps the same size and colour.
 */
function Chevron({ Own }: { Own?: Picture }) {
  const color = useTheme().settings.itemChevronColor;
  return Own ? <Own size={16} color={color} /> : <CaretRightIcon size={16} weight="bold" color={color} />;
}

/**
 * The bare sign says little when read aloud, so the caller passes a full name, made of the action
 * and what is counted. The hit area reaches 6 beyond the 32 wide circle on each side.
 */
function CountButton({ sign, name, onPress }: { sign: string; name: string; onPress?: () => void }) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={6}
      onPress={onPress}
      style={styles.count}
    >
      <Text XL medium color="general.textColorLight" maxFontSizeMultiplier={1.2}>
        {sign}
      </Text>
    </Touchable>
  );
}

type FieldProps = SettingsItemProps & { fieldRef: React.RefObject<ComponentRef<typeof TextInput> | null> };

/**
 * An input with its prefix, inside a pressable that focuses the input when the prefix or the blank
 * space beside it is pressed. That pressable is kept out of the tab order and away from screen
 * readers, so the field is met once.
 */
function Field({ fieldRef, value, prefix, labelInput, numberOfLines = 1, ...props }: FieldProps) {
  const styles = useStyles();
  const multiline = numberOfLines > 1;
  // Text goes to the right edge by default. A field in the label's place, or one with `alignLeft`,
  // starts at the left.
  const isRight = !labelInput && !props.alignLeft;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => fieldRef.current?.focus()}
      style={[styles.field, labelInput && styles.fieldInLabel, isRight && styles.atRight]}
    >
      {prefix && (
        <Text
          aria-hidden
          medium
          withoutLineHeight
          maxFontSizeMultiplier={value ? 2 : 1.15}
          color={value ? 'general.textColor' : 'general.placeholderColorLight'}
        >
          {prefix}
        </Text>
      )}
      <TextInput
        ref={fieldRef}
        {...useFieldProps({ ...props, value, prefix })}
        autoCapitalize={props.autoCapitalize ?? 'words'}
        autoFocus={props.autoFocus}
        keyboardType={props.keyboardType}
        inputMode={props.customInputMode}
        returnKeyType={props.returnKeyType ?? 'done'}
        numberOfLines={numberOfLines}
        multiline={multiline}
        style={[
          useTextStyle(props.disabled),
          isRight && styles.right,
          isRight && prefix && styles.asWideAsText,
          multiline && styles.lines,
        ]}
      />
    </Pressable>
  );
}

/**
 * Has its own input instead of using `Field`: there is no prefix, and the text keeps 28 free at
 * the right so that it doesn't run under the toggle, which lies over the field.
 */
function PasswordField(props: SettingsItemProps) {
  // Starts hidden each time the row is mounted.
  const [isShown, setIsShown] = useState(false);
  const styles = useStyles();
  const theme = useTheme();
  // The icon shows how things stand now, while the button's label names what a press will do.
  const Sign = isShown ? EyeIcon : EyeSlashIcon;
  return (
    <View style={styles.field}>
      <TextInput
        {...useFieldProps(props)}
        autoCapitalize="none"
        autoComplete="one-time-code"
        autoFocus={props.autoFocus}
        secureTextEntry={!isShown}
        style={[useTextStyle(props.disabled), styles.right, styles.besideToggle]}
      />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={say(isShown ? 'Hide password' : 'Show password')}
        hitSlop={10}
        onPress={() => setIsShown(!isShown)}
        style={styles.toggle}
      >
        <Sign size={20} color={theme.general.textColor} />
      </Touchable>
    </View>
  );
}

/**
 * Builds the props that both kinds of field spread into their `TextInput`. What a caller of this
 * hook writes after the spread wins over what comes from here.
 */
function useFieldProps({
  value,
  label,
  details,
  placeholder = 'optional',
  prefix,
  ...props
}: SettingsItemProps) {
  // The first that isn't null or undefined, so a field with neither label nor details is called by
  // its placeholder, which is "optional" unless given.
  const name = label ?? details ?? placeholder;
  const theme = useTheme();
  // `value` decides who owns the text. A string, even an empty one, makes the input follow the
  // caller, which must then store each change from `onValueChange`. With undefined the input holds
  // its own text, so a number passed as `value` isn't shown, though it does count as filled for
  // the font scaling.
  return {
    accessibilityLabel: prefix ? `${name} (${prefix})` : name,
    accessibilityHint: props.errorMessage,
    ...{ 'aria-invalid': props.errorMessage ? true : undefined },
    editable: !props.disabled,
    // An example in an empty field stays whole.
    maxFontSizeMultiplier: value ? 2 : 1.15,
    onBlur: props.onBlur,
    onSubmitEditing: props.onSubmitEditing,
    onChange: props.onChange,
    onChangeText: props.onValueChange,
    placeholder,
    placeholderTextColor: theme.general.placeholderColorLight,
    ...(/^(numeric|(number|decimal)-pad)$/.test(props.keyboardType ?? '') && selectOnFocus),
    // A field whose value is no text keeps what was typed.
    value: typeof value === 'string' ? value : undefined,
  } satisfies TextInputProps;
}

/**
 * Calls a hook, so it has to run on every render, even though it is called from within a style
 * array.
 */
function useTextStyle(disabled?: boolean) {
  const styles = useStyles();
  return [styles.text, disabled && styles.pale];
}

/**
 * `beforeField` and `field` settle together when a row wraps. In a row 360 wide the padding leaves
 * 332; a label of 230 and the gap of 12 leave 90, less than the field's basis of 100, so the field
 * moves to the next line. A label of 200 leaves 120 and the field stays beside it. `minWidth`
 * gives short labels a third of the row, so that fields below each other start at the same place.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderBottomColor: theme.settings.itemBorderColor,
  },
  // A field that a long label leaves too little room goes below it.
  wrapping: { flexWrap: 'wrap', rowGap: 2 },
  compactRow: { paddingVertical: 6, gap: 10 },
  badge: {
    width: 30,
    height: 30,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.orange,
  },
  compactBadge: { width: 24, height: 24, borderRadius: 12 },
  picture: { backgroundColor: 'transparent' },
  labels: { flex: 1, gap: 1 },
  beforeField: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minWidth: '33%', maxWidth: '100%' },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 100, flexDirection: 'row', alignItems: 'center', gap: 1 },
  fieldInLabel: { flexGrow: 0, flexBasis: 'auto', width: '100%' },
  text: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    fontFamily: theme.font.family.medium,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.general.textColor,
    outlineWidth: 0,
  },
  pale: { color: theme.general.textColorLight },
  lines: { textAlignVertical: 'top' },
  right: { textAlign: 'right' },
  atRight: { justifyContent: 'flex-end' },
  // So that the prefix stands before the text. Browsers need to be told.
  asWideAsText: { flexGrow: 0, flexBasis: 'auto', minWidth: 4, ...{ fieldSizing: 'content' } },
  besideToggle: { paddingRight: 28 },
  toggle: { position: 'absolute', right: 0, opacity: 0.5 },
  check: { width: 20 },
  counter: { flexDirection: 'row', gap: 8 },
  count: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.button.secondary.background,
  },
}));
