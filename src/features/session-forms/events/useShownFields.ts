import { useState } from 'react';
import type { KeyboardUtilityOption } from '@/ui/inputs';

type FieldName = KeyboardUtilityOption['type'];

/** Which optional fields a form shows, with the toggles that show and hide them. */
export function useShownFields<Name extends FieldName>(initial: Record<Name, boolean>) {
  const [shown, setShown] = useState(initial);
  const toggle = (type: Name): KeyboardUtilityOption => ({
    type,
    enabled: shown[type],
    onPress: () => setShown((last) => ({ ...last, [type]: !last[type] })),
  });
  return { shown, toggle };
}
