import { useEffect } from 'react';
import { useTrackingEvent } from '@/platform/analytics';
import { hideSplash } from '@/platform/host';
import { StartupProblem } from './StartupProblem';

/** Takes the app's place when drawing it has failed. */
export function StartupErrorScreen() {
  useTrackingEvent('STARTUP_ERROR_SCREEN');
  useEffect(hideSplash, []);
  return (
    <StartupProblem
      testID="StartupErrorScreen"
      title="Uh Oh"
      paragraphs={[
        'Oops! Our app hit a bump. Our bad!',
        "This could be a one-time glitch or some sneaky data misbehaving. But fear not, we're on the case!",
        "Please go ahead and try to restart Stackory. If this screen won't quit, chat with us. We'll conjure a fix like magic! 🧙♂️✨",
      ]}
    />
  );
}
