import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenName } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { PatientLoader } from './PatientLoader';
import { useRest } from './useRest';

/** The screen of its route. */
export function RouteScreen(props: StackScreenProps<ParamListBase>) {
  const rest = useRest();
  useI18n();
  if (!rest) return <PatientLoader />;
  const Screen = rest.screens[props.route.name as ScreenName]() as ComponentType<typeof props>;
  return <Screen {...props} />;
}
