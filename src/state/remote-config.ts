import { useEffect } from 'react';
import { log } from '@/platform/log';
import { remoteConfig } from '@/platform/remote-config';
import { getFeatureOverrides, isDevModeEnabled } from './settings';
import { useAppSelector } from './store';

/** What the maker can switch without a release. Developer mode lists a switch for each. */
export const featureFlags = [
  { key: 'stackory_wrapped', defaultValue: true },
  { key: 'ai_exploit_analysis', defaultValue: false },
  { key: 'gtowizard_export', defaultValue: true },
  { key: 'clear_chat_dev', defaultValue: true },
] as const;

export type FeatureFlag = (typeof featureFlags)[number]['key'];

export const getAllFeatureFlagKeys = (): FeatureFlag[] => featureFlags.map(({ key }) => key);

export const getDefaultConfigForFeatureFlags = (): Record<string, boolean> =>
  Object.fromEntries(featureFlags.map(({ key, defaultValue }) => [key, defaultValue]));

// Flags are read while the first screen is drawn.
remoteConfig.setDefaults(getDefaultConfigForFeatureFlags());

/** Brings the maker's newest values into force, once. Nobody waits for them. */
export function useAndActivateRemoteConfig(): void {
  useEffect(() => void activate(), []);
}

async function activate() {
  try {
    if (await remoteConfig.fetchAndActivate()) {
      log.info('Configs were retrieved from the backend and activated.', getValues());
    } else {
      log.info('No configs were fetched from the backend, and the local configs were already activated');
    }
  } catch (error) {
    log.warn('The remote configuration could not be fetched', error);
  }
}

/** In developer mode only the developer's own switches count. */
export function useFeatureFlag(key: FeatureFlag): boolean {
  const isDeveloper = useAppSelector(isDevModeEnabled);
  const overrides = useAppSelector(getFeatureOverrides);
  return isDeveloper ? overrides[key] === true : remoteConfig.get(key).value === 'true';
}

const getText = (key: string): string | undefined => remoteConfig.get(key).value || undefined;

export const getRemoteConfigApolloUrl = () => getText('apollo_url');
export const getLastSupportedVersion = () => getText('last_supported_version');
export const getLatestActiveVersion = () => getText('last_active_version');
export const getAutomaticBackupIntervalInDays = () => Number(getText('auto_backup_interval_in_days')) || 7;
export const getChangelogUrl = () => getText('changelog_url') ?? null;
export const getFaqUrl = () => getText('faq_url') ?? null;

const getValues = () =>
  Object.fromEntries(remoteConfig.keys().map((key) => [key, remoteConfig.get(key).value]));

export function logRemoteConfig(): void {
  for (const key of remoteConfig.keys()) {
    const { value, source } = remoteConfig.get(key);
    log.info('Key: ', key);
    log.info('Source: ', source);
    log.info('Value: ', value);
  }
}
