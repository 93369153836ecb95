const { withAndroidManifest } = require('expo/config-plugins');

/** Android hides from an app which others are there, unless it names them. */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { manifest } = config.modResults;
    const apps = ['com.instagram.android', 'com.facebook.katana'];
    manifest.queries = [
      ...(manifest.queries ?? []),
      { package: apps.map((name) => ({ $: { 'android:name': name } })) },
    ];
    return config;
  });
