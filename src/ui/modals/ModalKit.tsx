import {
  Pressable,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  type TextInputProps,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { t } from '@/i18n';
import { Button as KitButton, longPress } from '../buttons';
import { Row, type RowProps } from '../layout';
import { Text, type TextProps } from '../text';
import { useTheme } from '../theme';
import { SheetPanel } from './SheetPanel';
import { SheetTitle } from './SheetTitle';

interface ContainerProps extends ViewProps {
  /** Takes more of the height. */
  landscape?: boolean;
  noCenter?: boolean;
}

function Container({ landscape, noCenter, style, ...props }: ContainerProps) {
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const size = {
    maxHeight: height * (landscape ? 0.9 : 0.8),
    alignItems: noCenter ? undefined : 'center',
  } as const;
  return <SheetPanel {...props} color={theme.modal.background} style={[size, style]} />;
}

const Content = ({ style, ...props }: ScrollViewProps) => (
  <ScrollView
    bounces={false}
    keyboardShouldPersistTaps="handled"
    {...props}
    style={[styles.content, style]}
  />
);

/** A block with a line below it. */
function Borders({ no, style, ...props }: ViewProps & { no?: boolean }) {
  const { card } = useTheme();
  return (
    <View
      {...props}
      style={[styles.block, !no && { borderBottomWidth: 1, borderColor: card.border }, style]}
    />
  );
}

const Title = (props: TextProps) => <SheetTitle bold {...props} style={[styles.centred, props.style]} />;

const Description = (props: TextProps) => (
  <Text light small color="general.textColorLight" {...props} style={[styles.centred, props.style]} />
);

interface OptionProps {
  text?: string;
  danger?: boolean;
  /** The main choice. */
  special?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

function Option({ text, danger, special, onPress, onLongPress }: OptionProps) {
  const theme = useTheme();
  const backgroundColor = danger ? theme.errorColor : special ? theme.button.primary.background : undefined;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      {...longPress(onLongPress, t('Common.delete'))}
      style={({ pressed }) => [
        styles.option,
        { backgroundColor: backgroundColor ?? (pressed ? theme.card.highlight : undefined) },
        pressed && backgroundColor !== undefined && styles.pressed,
      ]}
    >
      <Text
        bold={special}
        color={danger || special ? 'general.invertedTextColor' : 'general.textColor'}
        style={styles.centred}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const Footer = ({ style, ...props }: RowProps) => <Row {...props} style={[styles.footer, style]} />;

const Button = (props: { text: string; onPress?: () => void }) => <KitButton type="secondary" {...props} />;

function Inputbox({ style, ...props }: TextInputProps) {
  const theme = useTheme();
  const colors = { color: theme.input.text, backgroundColor: theme.input.background };
  return (
    <TextInput
      placeholderTextColor={theme.general.textColorLight}
      {...props}
      style={[styles.input, colors, { fontFamily: theme.font.family.medium }, style]}
    />
  );
}

/** The parts of the modals that a screen draws and shows itself. */
export const ModalKit = {
  Container,
  Content,
  Borders,
  Title,
  Description,
  Option,
  Footer,
  Button,
  Inputbox,
};

const styles = StyleSheet.create({
  content: { width: '100%', flexGrow: 0 },
  block: { width: '100%', alignItems: 'center', gap: 4, paddingBottom: 16 },
  centred: { textAlign: 'center' },
  option: { width: '100%', paddingVertical: 14, paddingHorizontal: 16, borderRadius: 10 },
  pressed: { opacity: 0.8 },
  footer: { marginTop: 12 },
  input: {
    width: '100%',
    height: 44,
    borderRadius: 8,
    fontSize: 15,
    textAlign: 'center',
    outlineWidth: 0,
    marginVertical: 16,
  },
});
