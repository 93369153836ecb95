import {
  type ComponentRef,
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useRef,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface Step {
  name: string;
  order: number;
  text: string;
  view: RefObject<ComponentRef<typeof View> | null>;
}

export interface Walkthrough {
  steps: readonly Step[];
  currentStep?: Step;
  isLastStep: boolean;
  register: (step: Step) => () => void;
  start: () => void;
  goToNext: () => void;
  stop: () => void;
}

const outside: Walkthrough = {
  steps: [],
  isLastStep: false,
  register: () => () => undefined,
  start: () => undefined,
  goToNext: () => undefined,
  stop: () => undefined,
};
export const WalkthroughContext = createContext(outside);
export const useWalkthrough = () => use(WalkthroughContext);

interface CopilotStepProps {
  /** Unique within its screen. */
  name: string;
  /** Steps run in rising order. */
  order: number;
  text: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of the screen that the walkthrough explains. */
export function CopilotStep({ name, order, text, style, children }: CopilotStepProps) {
  const { register } = useWalkthrough();
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => register({ name, order, text, view }), [register, name, order, text]);
  return (
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
}
