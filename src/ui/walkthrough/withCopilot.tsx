import {
  type ComponentType,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useId,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { onBackPress } from '@/platform/back-press';
import { SheetHostContext } from '../modals/SheetHost';
import { ThemeContext, useTheme } from '../theme';
import { CoveredContext } from './covered';
import { type Frame, Spotlight } from './Spotlight';
import { type Step, type Walkthrough, WalkthroughContext } from './steps';

/** Gives a screen a walkthrough of its own. */
export function withCopilot<Props extends object>(Screen: ComponentType<Props>) {
  return function WithCopilot(props: Props) {
    return (
      <WalkthroughProvider>
        <Screen {...props} />
      </WalkthroughProvider>
    );
  };
}

function WalkthroughProvider({ children }: { children: ReactNode }) {
  const [steps, setSteps] = useState<readonly Step[]>([]);
  const [currentName, setCurrentName] = useState<string>();
  const place = steps.findIndex(({ name }) => name === currentName);

  const register = useCallback((step: Step) => {
    const without = (all: readonly Step[]) => all.filter(({ name }) => name !== step.name);
    setSteps((all) => [...without(all), step].sort((a, b) => a.order - b.order));
    return () => setSteps(without);
  }, []);
  const value = useMemo(
    (): Walkthrough => ({
      steps,
      currentStep: steps[place],
      isLastStep: place === steps.length - 1,
      register,
      start: () => setCurrentName(steps[0]?.name),
      goToNext: () => setCurrentName(steps[place + 1]?.name),
      stop: () => setCurrentName(undefined),
    }),
    [steps, place, register],
  );
  return (
    <WalkthroughContext value={value}>
      {children}
      {value.currentStep && <Overlay walkthrough={value} step={value.currentStep} />}
    </WalkthroughContext>
  );
}

/** Between a step and the edge of its cut-out. */
const air = 6;

/** Lies over the whole app and takes every touch and back press. */
function Overlay({ walkthrough, step }: { walkthrough: Walkthrough; step: Step }) {
  const id = useId();
  const host = use(SheetHostContext);
  const theme = useTheme();
  const [frame, setFrame] = useState<Frame>();
  const [openedAt] = useState(() => performance.now());
  const isCovered = use(CoveredContext);

  useEffect(() => {
    step.view.current?.measureInWindow((x, y, width, height) =>
      setFrame({ x: x - air, y: y - air, width: width + 2 * air, height: height + 2 * air }),
    );
  }, [step]);
  useEffect(() => (isCovered ? undefined : onBackPress(() => true)), [isCovered]);

  const content = frame && !isCovered && (
    <ThemeContext value={theme}>
      <WalkthroughContext value={walkthrough}>
        <Spotlight frame={frame} />
      </WalkthroughContext>
    </ThemeContext>
  );
  useLayoutEffect(() => {
    if (content) host?.draw({ id, openedAt, isOpen: true, content });
  });
  useLayoutEffect(() => (isCovered ? undefined : () => host?.erase(id)), [isCovered, host, id]);
  return host ? null : content;
}
