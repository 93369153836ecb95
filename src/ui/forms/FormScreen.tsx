import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { usePaddedSafeAreaInsets } from '../layout';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '../screens';

interface FormBodyProps {
  /** On the page's own ground, for fields that are cards. */
  white?: boolean;
  /** What sends the form off: a `KeyboardUtility` on top of the keyboard, or a `FormBar` at the bottom. */
  bar?: ReactNode;
  children?: ReactNode;
}

interface FormScreenProps extends FormBodyProps {
  /** The component's own, by which tests find it. */
  name: string;
  title: string;
  onMorePress?: () => void;
  topRightComponent?: ReactNode;
}

/** The frame of a form. */
export function FormScreen({ name, title, white, onMorePress, topRightComponent, ...body }: FormScreenProps) {
  const { goBack } = useHomeNavigation();
  return (
    <ScreenContainer
      white={white}
      wide
      withBackButton
      onClose={goBack}
      onMorePress={onMorePress}
      topRightComponent={topRightComponent}
      testID={name}
    >
      <ScreenTitle>{title}</ScreenTitle>
      <FormBody white={white} {...body} />
    </ScreenContainer>
  );
}

/** For a wide screen that has more than a title on top. */
export const FormBody = ({ white, bar, children }: FormBodyProps) => (
  <>
    <KeyboardAvoidingScreenBody contentContainerStyle={{ paddingHorizontal: white ? 16 : 12 }}>
      {children}
    </KeyboardAvoidingScreenBody>
    {bar}
  </>
);

/** Buttons that stay in reach at the bottom of the screen. */
export function FormBar({ children }: { children: ReactNode }) {
  const { bottom } = usePaddedSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom + 16, 24) }]}>
      {children}
      <Shield />
    </View>
  );
}

/** The button that opened the form may lie where this one confirms it: a double tap must not do both. */
function Shield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setUp, 400, false);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', gap: 8, paddingTop: 8, paddingHorizontal: 12 },
});
