import { useEffect, useState } from 'react';
import { addTranslations } from '@/i18n';
import { addPhrases } from '@/i18n/phrases';
import { log } from '@/platform/log';

type Rest = typeof import('./rest');

const RETRY_AFTER = 1000;

let rest: Rest | undefined;
let loading: Promise<Rest> | undefined;

async function load(): Promise<Rest> {
  try {
    rest = await import('./rest');
    addTranslations(rest.translations);
    addPhrases(rest.phrases);
    return rest;
  } catch (error) {
    // The network may be gone for a moment.
    log.warn('The rest of the app did not load', error);
    await new Promise((done) => setTimeout(done, RETRY_AFTER));
    return load();
  }
}

/** The app but for its first screen, as soon as it is there. */
export function useRest(): Rest | undefined {
  const [known, setKnown] = useState(rest);
  useEffect(() => {
    loading ??= load();
    void loading.then(setKnown);
  }, []);
  return known;
}
