import type { ReactNode } from 'react';
import { Dimensions, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { hasLargeText } from '../device';
import { Text } from '../text';
import { makeStyles } from '../theme';

interface InputCardProps {
  label: string;
  sublabel?: string;
  style?: StyleProp<ViewStyle>;
  /** The control. */
  children: ReactNode;
}

/** Names a control and holds it. */
export function InputCard({ label, sublabel, style, children }: InputCardProps) {
  const styles = useStyles();
  return (
    <Box style={style}>
      <View style={styles.labels}>
        <Text small medium numberOfLines={2} adjustsFontSizeToFit color="inputCard.label">
          {label}
        </Text>
        {sublabel && (
          <Text mini numberOfLines={2} adjustsFontSizeToFit color="inputCard.label">
            {sublabel}
          </Text>
        )}
      </View>
      <View style={styles.control}>{children}</View>
    </Box>
  );
}

export function Box({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.box, style]} />;
}

/** A label of two lines still fits beside its field on a phone of 360 points. */
const isTight = () => hasLargeText() || Dimensions.get('window').width < 360;

const useStyles = makeStyles((theme) => ({
  box: {
    width: '100%',
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    // A control that leaves its label too little room goes below it.
    flexWrap: isTight() ? 'wrap' : 'nowrap',
    alignContent: 'center',
    columnGap: 8,
    rowGap: 4,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: theme.inputCard.background,
  },
  labels: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', gap: 2 },
  control: {
    flexShrink: 1,
    minWidth: 48,
    // Held to a part of the row, two large fields would lie over their label instead of going below it.
    maxWidth: isTight() ? '100%' : '60%',
    marginLeft: 'auto',
    alignItems: 'flex-end',
  },
}));
