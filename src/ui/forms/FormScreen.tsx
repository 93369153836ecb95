import type { ReactNode } from 'react';
import { useHomeNavigation } from '@/navigation';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '../screens';

interface FormScreenProps {
  /** The component's own, by which tests find it. */
  name: string;
  title: string;
  /** On the page's own ground, for fields that are cards. */
  white?: boolean;
  /** Stays on top of the keyboard: a `KeyboardUtility` with what sends the form off. */
  bar?: ReactNode;
  children: ReactNode;
}

/** The frame of a form. */
export function FormScreen({ name, title, white, bar, children }: FormScreenProps) {
  const { goBack } = useHomeNavigation();
  return (
    <ScreenContainer white={white} wide withBackButton onClose={goBack} testID={name}>
      <ScreenTitle>{title}</ScreenTitle>
      <KeyboardAvoidingScreenBody contentContainerStyle={{ paddingHorizontal: white ? 16 : 12 }}>
        {children}
      </KeyboardAvoidingScreenBody>
      {bar}
    </ScreenContainer>
  );
}
