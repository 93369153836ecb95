import { type ReactNode, useRef, useState } from 'react';
import { useHomeNavigation } from '@/navigation';
import { hapticSuccess } from '@/ui/buttons';
import { KeyboardUtility } from '@/ui/inputs';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';

interface MoneyFormProps {
  name: string;
  title: string;
  /** What its button says. */
  action: string;
  /** Answers whether it saved. */
  save: () => boolean;
  /** On the page's own ground, for fields that are cards. */
  white?: boolean;
  children: ReactNode;
}

/** A form that saves once, however often its button is pressed, and closes. */
export function MoneyForm({ name, title, action, save, white, children }: MoneyFormProps) {
  const navigation = useHomeNavigation();
  const isSaved = useRef(false);
  const press = () => {
    if (isSaved.current) return;
    isSaved.current = save();
    if (!isSaved.current) return;
    hapticSuccess();
    navigation.goBack();
  };
  return (
    <ScreenContainer white={white} wide withBackButton onClose={navigation.goBack} testID={name}>
      <ScreenTitle>{title}</ScreenTitle>
      <KeyboardAvoidingScreenBody contentContainerStyle={{ paddingHorizontal: white ? 16 : 12 }}>
        {children}
      </KeyboardAvoidingScreenBody>
      <KeyboardUtility options={[]} button={{ text: action, onPress: press }} />
    </ScreenContainer>
  );
}

/** A form's fields: what the record says, until the player has changed it. */
export function useFields<Fields extends object>(stored: Fields) {
  const [changed, setChanged] = useState<Partial<Fields>>({});
  const change = (changes: Partial<Fields>) => setChanged((last) => ({ ...last, ...changes }));
  return [{ ...stored, ...changed }, change] as const;
}
