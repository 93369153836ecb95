/*
 * Keeps the picked features and the list of onboarding pages, and gives the same flow object to
 * the context and to the render function.
 */
import { type ReactNode, useState } from 'react';
import { useAuthContext } from '@/api/auth';
import { FeatureListPage } from './FeatureListPage';
import { FlowContext, type useOnboardingFlowLogic } from './flow';
import { IntroPage } from './IntroPage';
import { LoginPage } from './LoginPage';
import { TestimonialsPage } from './TestimonialsPage';

interface OnboardingFlowProviderProps {
  /** Who has been here before needs no greeting. */
  isReplay?: boolean;
  children: (flow: ReturnType<typeof useOnboardingFlowLogic>) => ReactNode;
}

export function OnboardingFlowProvider({ isReplay, children }: OnboardingFlowProviderProps) {
  const { user } = useAuthContext();
  // A new player who isn't signed in gets four pages; a signed-in one on a replay gets two.
  const start = (selectedFeatures: readonly string[]) => ({
    selectedFeatures,
    carouselPages: [
      ...(isReplay ? [] : [IntroPage]),
      FeatureListPage,
      TestimonialsPage,
      ...(user ? [] : [LoginPage]),
    ],
  });
  // Signing in on the last page doesn't take that page away.
  const [choice, setChoice] = useState(() => start([]));
  const flow = {
    ...choice,
    // Replaces the pages along with the picks, so a change in user takes effect on the list at the
    // next pick.
    setSelectedFeatures: (features: readonly string[]) => setChoice(start(features)),
  };
  return <FlowContext value={flow}>{children(flow)}</FlowContext>;
}
