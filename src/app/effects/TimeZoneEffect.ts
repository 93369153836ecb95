import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getApolloClient } from '@/api/apollo';
import { outboxOf } from '@/api/chat/outbox';
import { sources } from '@/domain/sources';
import { useChatsSheet } from '@/navigation';
import { onAppStateChange } from '@/platform/app-state';
import { keepsTimeZone, restartApp } from '@/platform/host';
import { log } from '@/platform/log';
import { setTimeZone } from '@/state/device';
import { persistor, useAppDispatch } from '@/state/store';

const OFTEN = 10_000;

type State = NavigationState | PartialState<NavigationState> | undefined;

/** Whether no stack has a screen open above its first: nothing can have been typed. */
const isAtRest = (state: State): boolean =>
  !state || ((state.type === 'tab' || !state.index) && state.routes.every((route) => isAtRest(route.state)));

/**
 * A flight takes the phone to another time zone: what was drawn and worked out before follows it there. Where the
 * engine doesn't, the app starts anew when the player comes back to it, as long as nothing is lost by that.
 */
export function TimeZoneEffect() {
  const dispatch = useAppDispatch();
  const { mainNavigationRef, chatNavigationRef } = useChatsSheet();
  const [start] = useState(sources.timeZone);
  useEffect(() => {
    const look = () => {
      const timeZone = sources.timeZone();
      dispatch(setTimeZone(timeZone === start ? undefined : timeZone));
      return timeZone !== start;
    };
    const canRestart = () =>
      [mainNavigationRef, chatNavigationRef].every(
        ({ current }) => current?.isReady() && isAtRest(current.getRootState()),
      ) && !outboxOf(getApolloClient()).getPending().length;
    const restart = async () => {
      await persistor.flush();
      restartApp();
    };
    const timer = setInterval(look, OFTEN);
    const stop = onAppStateChange((state) => {
      if (look() && keepsTimeZone && state === 'active' && canRestart()) {
        restart().catch((error) => log.error('The app stays in its old time zone', error));
      }
    });
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [dispatch, start, mainNavigationRef, chatNavigationRef]);
  return null;
}
