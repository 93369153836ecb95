import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeTouchable } from '../buttons';
import { CameraIcon } from '../icons';
import { makeStyles } from '../theme';

interface PictureButtonProps {
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
  /** The picture that a press replaces. */
  children: ReactNode;
}

export function PictureButton({ children, ...press }: PictureButtonProps) {
  const styles = useStyles();
  return (
    <SafeTouchable {...press}>
      {children}
      <View style={styles.badge}>
        <CameraIcon size={12} weight="fill" color="#fff" />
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
}));
