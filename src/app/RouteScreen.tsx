import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenName } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { LaterScreen } from './LaterScreen';
import { PatientLoader } from './PatientLoader';
import { useRest } from './useRest';

/** The screen of its route. */
export function RouteScreen(props: StackScreenProps<ParamListBase>) {
  const rest = useRest();
  useI18n();
  if (!rest) return <PatientLoader />;
  const { name } = props.route;
  const Screen = rest.screens[name as ScreenName]() as ComponentType<typeof props> | undefined;
  return Screen ? <Screen {...props} /> : <LaterScreen area={rest.areaOf(name)} />;
}
