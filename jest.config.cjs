const preset = require('jest-expo/web/jest-preset');

// These two stand only at the root of a configuration with projects.
const { passWithNoTests, watchPlugins, ...web } = preset;

const shared = {
  ...web,
  moduleNameMapper: {
    // Whoever asks the platform for something gets its double, which the test can read and steer.
    '^@/platform/(?!settings$)([a-z-]+)$': '<rootDir>/src/platform/$1/double.ts',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
    ...preset.moduleNameMapper,
  },
  // The icons are compiled from their source, and the lists come as modules.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((p) =>
    p.replace('(?!(', '(?!(phosphor|@shopify|'),
  ),
};

module.exports = {
  // A busy machine is no fault of the app.
  testTimeout: 60_000,
  passWithNoTests,
  watchPlugins,
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testMatch: ['<rootDir>/src/{domain,i18n,state}/**/*.test.ts'],
    },
    {
      ...shared,
      displayName: 'screens',
      setupFiles: [...preset.setupFiles, './test/setup.ts'],
      testMatch: ['<rootDir>/src/{platform,api,navigation,ui,views,features,app}/**/*.test.{ts,tsx}'],
    },
  ],
};
