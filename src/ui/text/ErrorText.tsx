import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from './Text';

/** What is wrong. It stands in its place also while nothing is: readers tell what changes there. */
export const ErrorText = ({ children, ...props }: TextProps) => (
  <View role={children ? 'alert' : undefined} aria-live="assertive" style={!children && styles.silent}>
    {children && (
      <Text mini={!props.small && !props.regular} color="general.errorColor" {...props}>
        {children}
      </Text>
    )}
  </View>
);

// It leaves no gap.
const styles = StyleSheet.create({ silent: { position: 'absolute' } });
