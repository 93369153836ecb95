import { useEffect } from 'react';
import { hideSplash } from '@/platform/host';
import { StartupProblem } from './StartupProblem';

/** The app never starts over records that it can't read: it would write over the player's history. */
export function UnreadableRecordsScreen() {
  useEffect(hideSplash, []);
  return (
    <StartupProblem
      testID="UnreadableRecordsScreen"
      title="Your records can't be read"
      paragraphs={[
        'They are still on this device, and Stackory has changed nothing in them.',
        "Get the latest version of Stackory and restart it: an older one can't read what a newer one has saved.",
        "If this screen stays, don't delete the app, or its records go with it. Ask us on Discord first, and we'll help you to get them back.",
      ]}
    />
  );
}
