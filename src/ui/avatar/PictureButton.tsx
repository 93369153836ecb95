import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeTouchable } from '../buttons';
import { CameraIcon } from '../icons';
import { makeStyles } from '../theme';

interface PictureButtonProps {
  accessibilityLabel: string;
  disabled?: boolean;
  /** For a picture that fills half a screen's width, not a row's height. */
  large?: boolean;
  onPress: () => void;
  /** The picture that a press replaces. */
  children: ReactNode;
}

export function PictureButton({ large, children, ...press }: PictureButtonProps) {
  const styles = useStyles();
  return (
    <SafeTouchable {...press}>
      {children}
      <View style={[styles.badge, large && styles.large]}>
        <CameraIcon size={large ? 18 : 12} weight="fill" color="#fff" />
      </View>
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.settings.sectionBackgroundColor,
    backgroundColor: '#262626',
  },
  large: { right: 0, bottom: 0, width: 32, height: 32, borderRadius: 16 },
}));
