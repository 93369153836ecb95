import { renderHook } from '@testing-library/react';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { remoteValues } from '@/platform/remote-config/double';
import {
  type FeatureFlag,
  getAutomaticBackupIntervalInDays,
  getRemoteConfigApolloUrl,
  useFeatureFlag,
} from './remote-config';
import { setDeveloperMode, setFeatureOverride } from './settings';
import { store } from './store';

const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
function isOn(flag: FeatureFlag) {
  const { result, unmount } = renderHook(() => useFeatureFlag(flag), { wrapper });
  unmount();
  return result.current;
}

test('in developer mode a feature is on by the developer’s own switch alone', () => {
  expect([isOn('gtowizard_export'), isOn('ai_exploit_analysis')]).toEqual([true, false]);
  remoteValues.gtowizard_export = 'false';
  store.dispatch(setFeatureOverride('ai_exploit_analysis', true));
  expect([isOn('gtowizard_export'), isOn('ai_exploit_analysis')]).toEqual([false, false]);
  store.dispatch(setDeveloperMode(true));
  expect([isOn('clear_chat_dev'), isOn('ai_exploit_analysis')]).toEqual([false, true]);
});

test.each([
  ['3', 3],
  ['0', 7],
  ['often', 7],
])('an interval of "%s" reads as %d days', (value, days) => {
  remoteValues.auto_backup_interval_in_days = value;
  expect(getAutomaticBackupIntervalInDays()).toBe(days);
});

test('an empty address is none', () => {
  remoteValues.apollo_url = '';
  expect(getRemoteConfigApolloUrl()).toBeUndefined();
});
