const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * All languages of the app run from left to right. On a phone set to one that doesn't, Android would mirror its screens,
 * but not what moves on them: a switch that is off would look on.
 */
module.exports = (config) =>
  withAndroidManifest(config, (build) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(build.modResults);
    attributes['android:supportsRtl'] = 'false';
    // The manifest of a library says otherwise, and the build would fail.
    attributes['tools:replace'] = 'android:supportsRtl';
    return build;
  });
