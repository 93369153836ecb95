/*
 * Shows content on a black sheet that fills the screen, with a close button above it. The black
 * view measures itself first, and only then is `children` called with the size; a later layout, as
 * after a turn of the phone, calls it with the new one.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { XIcon } from '../icons';
import { usePaddedSafeAreaInsets } from '../layout';
import { BottomSheet, CloseIconWrapper } from '../modals';

interface FullScreenProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  /**
   * Called during render, so it has to return elements that hold their own state rather than use
   * hooks itself.
   */
  children: (size: { width: number; height: number }) => ReactNode;
}

/** A picture or a film on black, as large as the screen. */
export function FullScreen({ visible, label, onClose, children }: FullScreenProps) {
  // Undefined until the first layout: nobody has to cope with a width of 0 before that.
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { top } = usePaddedSafeAreaInsets();
  return (
    <BottomSheet fullScreen visible={visible} label={label} onClose={onClose}>
      <View style={styles.black} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {size && children(size)}
        <CloseIconWrapper
          accessibilityLabel={t('Common.close')}
          style={[styles.close, { top: top + 12 }]}
          onPress={onClose}
        >
          <XIcon size={18} weight="bold" color="#fff" />
        </CloseIconWrapper>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  black: { flex: 1, backgroundColor: '#000', overflow: 'hidden' },
  close: { position: 'absolute', right: 16, backgroundColor: 'rgba(60, 60, 60, 0.75)' },
});
