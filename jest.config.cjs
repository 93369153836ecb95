// These two stand only at the root of a configuration with projects.
const { passWithNoTests, watchPlugins, ...web } = require('jest-expo/web/jest-preset');
const { passWithNoTests: _, watchPlugins: __, ...android } = require('jest-expo/android/jest-preset');

/** These packages come as modules, which tests can't load as they are. */
const compiling = ({ transformIgnorePatterns }, packages) =>
  transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${packages}|`));

const shared = {
  ...web,
  moduleNameMapper: {
    // Whoever asks the platform for something gets its double, which the test can read and steer.
    '^@/platform/(?!settings$)([a-z-]+)$': '<rootDir>/src/platform/$1/double.ts',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
    ...web.moduleNameMapper,
  },
  setupFiles: [...web.setupFiles, './test/fair-sort.ts', './test/phone-intl.ts'],
  transform: { ...web.transform, '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js' },
  transformIgnorePatterns: compiling(web, 'phosphor|@shopify|marked'),
};

/** The app as a phone gets it: Android's modules, and doubles only for what is native code. */
const phone = {
  ...android,
  displayName: 'phone',
  testMatch: ['<rootDir>/test/phone/*.test.tsx'],
  // Outside a phone animations run their JavaScript half.
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: [...android.setupFiles, 'react-native-gesture-handler/jestSetup.js', './test/phone/natives.ts'],
  transformIgnorePatterns: compiling(android, 'phosphor|@shopify|react-redux|@reduxjs|immer|marked'),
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
      setupFiles: [...shared.setupFiles, './test/setup.ts'],
      testMatch: ['<rootDir>/src/{platform,api,navigation,ui,views,features,app}/**/*.test.{ts,tsx}'],
    },
    phone,
  ],
};
