/*
 * Draws the developer's part of the settings, and nothing while developer mode is off. Tools shows
 * the rows that useDeveloperRows builds, and FeatureFlags adds a switch for each known flag,
 * reading and writing the overrides in the store.
 */
import { startCase } from '@/domain/text';
import { getAllFeatureFlagKeys } from '@/state/remote-config';
import { getFeatureOverrides, isDevModeEnabled, setFeatureOverride } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Rows } from '@/ui/settings';
import { useDeveloperRows } from './useDeveloperRows';

/** What helps to build and to test the app. Players find it only by chance. */
export function DeveloperSection() {
  const isOn = useAppSelector(isDevModeEnabled);
  return (
    isOn && (
      <>
        <Tools />
        <FeatureFlags />
      </>
    )
  );
}

/**
 * Being a component of its own, it runs the hooks behind the rows only while developer mode is on.
 */
const Tools = () => (
  <Rows
    rows={useDeveloperRows()}
    hint="Enabling developer mode might activate functionalities that are still under development and not fully prepared for public use. Please be aware that when utilizing the app in developer mode, there is a possibility of data loss due to unforeseen bugs."
  />
);

function FeatureFlags() {
  const dispatch = useAppDispatch();
  const overrides = useAppSelector(getFeatureOverrides);
  const rows = getAllFeatureFlagKeys().map((key) => ({
    type: 'switch' as const,
    label: startCase(key.replaceAll('_', ' ')),
    value: Boolean(overrides[key]),
    // A flag without an override counts as off, so its first press stores true and the next one
    // false.
    onPress: () => void dispatch(setFeatureOverride(key, !overrides[key])),
  }));
  if (!rows.length) return null;
  return (
    <Rows
      rows={rows}
      hint="Enabling non-default features poses a potential risk of data loss, as these have not yet undergone testing."
    />
  );
}
