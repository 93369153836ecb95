import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View, type ViewProps } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Reach } from '../buttons';
import { Icon, type IconName, type Picture, XIcon } from '../icons';
import { Text, type TextProps } from '../text';
import { useTheme } from '../theme';
import { Dialog } from './Dialog';
import { SheetTitle } from './SheetTitle';
import { createModalService, type HostProps } from './service';

export interface ActionSheetOption {
  /** Also tells the options of one group apart. */
  text: string;
  /** "destructive" draws it in the error colour; others change nothing. */
  type?: string;
  disabled?: boolean;
  IconComponent?: Picture;
  iconName?: IconName;
  /** A function that it answers, or promises while the sheet hides, runs once the sheet has gone. */
  onPress?: () => unknown;
}

type Empty = false | null | undefined | '';
type Entry = ActionSheetOption | Empty;

export interface ActionSheetOptions {
  title?: string;
  text?: string;
  titleTextProps?: TextProps;
  /** Without the close button; backdrop and back action still close the sheet. */
  withoutCancel?: boolean;
  /** An inner list is drawn as one box. Empty entries are left out. */
  options: readonly (Entry | readonly Entry[])[];
}

function ActionSheet({ options: sheet, showing, later, visible, hide }: HostProps<ActionSheetOptions>) {
  const press = async (option: ActionSheetOption) => {
    if (!hide()) return;
    const answer = await option.onPress?.();
    if (typeof answer === 'function') later.current = answer as () => void;
  };
  return (
    <Dialog
      visible={visible}
      label={sheet.text ?? say('Options')}
      showing={showing}
      withoutClose
      onDialogClose={hide}
      onModalHide={() => later.current?.()}
    >
      <Dialog.Content style={styles.content}>
        <View style={styles.header}>
          <View style={styles.texts}>
            {sheet.title && (
              <SheetTitle bold {...sheet.titleTextProps}>
                {sheet.title}
              </SheetTitle>
            )}
            {sheet.text && (
              <Text small color="general.textColorLight">
                {sheet.text}
              </Text>
            )}
          </View>
          {!sheet.withoutCancel && <CloseIconWrapper accessibilityLabel={t('Common.close')} onPress={hide} />}
        </View>
        <ButtonContainer>
          {sheet.options.map((entry, place) => {
            if (!entry) return null;
            const group = Array.isArray(entry) ? entry.filter(Boolean) : [entry];
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a group is known by its place alone.
              <OptionsGroup key={place}>
                {group.map((option: ActionSheetOption, member) => (
                  <Option
                    key={option.text}
                    {...option}
                    withDivider={member > 0}
                    onPress={() => void press(option)}
                  />
                ))}
              </OptionsGroup>
            );
          })}
        </ButtonContainer>
      </Dialog.Content>
    </Dialog>
  );
}

export const [ActionSheetProvider, useActionSheet] = createModalService('showActionSheet', ActionSheet);

/** The list of groups, below a sheet's header. */
export const ButtonContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.groups, style]} />
);

export function OptionsGroup({ style, ...props }: ViewProps) {
  const theme = useTheme();
  return (
    <View
      {...props}
      style={[styles.group, { backgroundColor: theme.actionSheet.button.background }, style]}
    />
  );
}

export interface OptionProps extends ActionSheetOption {
  withDivider?: boolean;
  children?: ReactNode;
}

export function Option({ text, type, disabled, IconComponent, iconName, onPress, ...look }: OptionProps) {
  const theme = useTheme();
  const { highlight, borderColor } = theme.actionSheet.button;
  const color = type === 'destructive' ? theme.general.errorColor : theme.general.textColor;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        look.withDivider && { borderTopWidth: 1, borderTopColor: borderColor },
        pressed && { backgroundColor: highlight },
        disabled && styles.disabled,
      ]}
    >
      <Text medium style={[styles.label, { color }]}>
        {text}
      </Text>
      {IconComponent && <IconComponent size={18} color={color} />}
      {iconName && <Icon name={iconName} size={18} color={color} />}
      {look.children}
    </Pressable>
  );
}

/** The round close button of a sheet; it holds a cross unless it is given something else. */
export function CloseIconWrapper({
  children,
  style,
  ...props
}: Omit<PressableProps, 'children'> & Pick<ViewProps, 'children' | 'style'>) {
  const { background, highlight, icon } = useTheme().actionSheet.closeIcon;
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={12}
      {...props}
      style={({ pressed }) => [styles.close, { backgroundColor: pressed ? highlight : background }, style]}
    >
      <Reach by={12} />
      {children ?? <XIcon size={16} weight="bold" color={icon} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // As tall as the cross, so that a lone title stands level with it.
  texts: { flex: 1, minHeight: 32, justifyContent: 'center', gap: 4 },
  groups: { width: '100%', marginTop: 24, gap: 8 },
  group: { borderRadius: 8, overflow: 'hidden' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 24,
  },
  disabled: { opacity: 0.5 },
  label: { flex: 1 },
  close: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
