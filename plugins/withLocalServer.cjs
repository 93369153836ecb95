const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android lets a release build speak only to servers with a certificate. The local one has none. */
module.exports = (config) =>
  withAndroidManifest(config, (build) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(build.modResults);
    if (process.env.EXPO_PUBLIC_API_URL?.startsWith('http:'))
      attributes['android:usesCleartextTraffic'] = 'true';
    return build;
  });
