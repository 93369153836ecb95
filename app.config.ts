import type { ConfigContext, ExpoConfig } from 'expo/config';

/** Adds to app.json what depends on the release and on who builds it. */
export default function getConfig({ config }: ConfigContext): ExpoConfig {
  const [major = 0, minor = 0, patch = 0] = config.version!.split('.').map(Number);
  return {
    ...(config as ExpoConfig),
    android: {
      ...config.android,
      // A store takes a release only when this has grown.
      versionCode: major * 10_000 + minor * 100 + patch,
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    },
  };
}
