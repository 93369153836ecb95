import type { ImageSource } from 'expo-image';
import { Children, type ComponentType, isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { t } from '@/i18n';
import { Touchable } from '../buttons';
import { Image, XIcon } from '../icons';
import { useTheme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { SheetPanel } from './SheetPanel';

interface DialogProps {
  visible: boolean;
  /** Names a dialog without a `SheetTitle` for screen readers. */
  label?: string;
  /** The close button, the backdrop and the back action; the owner hides the dialog in it. */
  onDialogClose?: () => void;
  /** As a `BottomSheet` has it. */
  onLeave?: () => void;
  onModalHide?: () => void;
  withoutClose?: boolean;
  /** For a close button that lies over a header picture. */
  invertedCloseIcon?: boolean;
  headerAsset?: ImageSource | number;
  /** How much narrower than the window the header picture is. */
  horizontalHeaderPadding?: number;
  backdropOpacity?: number;
  /** Changes when new content takes the place of the old in an open dialog. */
  showing?: number;
  style?: StyleProp<ViewStyle>;
  /** One `Dialog.Header`, `Dialog.Content` and `Dialog.Footer`; nothing else is drawn. */
  children?: ReactNode;
}

export function DialogHeader({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.roundTop, style]} />;
}
export const DialogContent = (props: ViewProps) => <View {...props} />;
export function DialogFooter({
  withoutBorderRadius,
  style,
  ...props
}: ViewProps & { withoutBorderRadius?: boolean }) {
  return <View {...props} style={[!withoutBorderRadius && styles.roundBottom, style]} />;
}

function firstOf(kind: ComponentType<ViewProps>, children: ReactNode) {
  return Children.toArray(children).find((child) => isValidElement(child) && child.type === kind);
}

export function Dialog({
  visible,
  label,
  showing,
  onDialogClose,
  onLeave,
  onModalHide,
  backdropOpacity,
  ...panel
}: DialogProps) {
  return (
    <BottomSheet
      visible={visible}
      label={label}
      showing={showing}
      onClose={onDialogClose}
      onLeave={onLeave}
      onHidden={onModalHide}
      backdropOpacity={backdropOpacity}
    >
      <DialogPanel {...panel} onDialogClose={onDialogClose} />
    </BottomSheet>
  );
}
Dialog.Header = DialogHeader;
Dialog.Content = DialogContent;
Dialog.Footer = DialogFooter;

function DialogPanel({ children, headerAsset, onDialogClose, ...look }: Omit<DialogProps, 'visible'>) {
  const theme = useTheme();
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const { closeIcon, invertedCloseIcon } = theme.dialog;
  const isInverted = look.invertedCloseIcon;
  return (
    <SheetPanel
      color={theme.dialog.background}
      onAccessibilityEscape={onDialogClose}
      style={[styles.panel, headerAsset !== undefined && styles.underPicture, look.style]}
    >
      {headerAsset !== undefined && (
        <HeaderPicture source={headerAsset} padding={look.horizontalHeaderPadding ?? 0} />
      )}
      {firstOf(DialogHeader, children)}
      <KeyboardAwareScrollView
        style={styles.content}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={contentHeight > room + 1}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
      >
        {firstOf(DialogContent, children)}
      </KeyboardAwareScrollView>
      {firstOf(DialogFooter, children)}
      {!look.withoutClose && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.close')}
          hitSlop={16}
          // A ground keeps the cross readable, whatever the picture shows there.
          style={[styles.close, isInverted && { backgroundColor: `${closeIcon}80` }]}
          onPress={onDialogClose}
        >
          <XIcon size={20} weight="bold" color={isInverted ? invertedCloseIcon : closeIcon} />
        </Touchable>
      )}
    </SheetPanel>
  );
}

/** As wide as the window allows; the picture's own proportions give the height. */
function HeaderPicture({ source, padding }: { source: ImageSource | number; padding: number }) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    <View style={{ paddingHorizontal: padding / 2 }}>
      <Image
        source={source}
        style={[styles.picture, { aspectRatio }]}
        onLoad={({ source: { width, height } }) => setAspectRatio(width / height)}
      />
    </View>
  );
}

const round = 16;
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 0 },
  underPicture: { paddingTop: 0, borderTopWidth: 0 },
  picture: { width: '100%', borderTopLeftRadius: round, borderTopRightRadius: round },
  content: { flexGrow: 0 },
  roundTop: { borderTopLeftRadius: round, borderTopRightRadius: round },
  roundBottom: { borderBottomLeftRadius: round, borderBottomRightRadius: round },
  close: { position: 'absolute', top: 19, right: 10, padding: 6, borderRadius: 16 },
});
