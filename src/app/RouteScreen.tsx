import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import type { ScreenName } from '@/navigation';
import { log } from '@/platform/log';
import { useI18n } from '@/state/useI18n';
import { LaterScreen } from './LaterScreen';
import { PatientLoader } from './PatientLoader';

type All = typeof import('./screens');

const RETRY_AFTER = 1000;

let all: All | undefined;
let loading: Promise<All> | undefined;

/** In the browser the screens come in a piece of their own, so that the first one needn't wait for all others. */
async function load(): Promise<All> {
  try {
    all = await import('./screens');
    return all;
  } catch (error) {
    // The network may be gone for a moment.
    log.warn('The screens did not load', error);
    await new Promise((done) => setTimeout(done, RETRY_AFTER));
    return load();
  }
}

/** The screen of its route. */
export function RouteScreen(props: StackScreenProps<ParamListBase>) {
  const [known, setKnown] = useState(all);
  useI18n();
  useEffect(() => {
    loading ??= load();
    void loading.then(setKnown);
  }, []);

  if (!known) return <PatientLoader />;
  const { name } = props.route;
  const Screen = known.screens[name as ScreenName]?.();
  return Screen ? <Screen {...props} /> : <LaterScreen area={known.areaOf(name)} />;
}
