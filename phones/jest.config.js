// Watch plugins are only allowed at the top level.
const { watchPlugins: _, ...preset } = require('jest-expo/ios/jest-preset');

/**
 * Tests with React Native itself, which is stricter than its browser version. As on iOS, because it has components of
 * its own.
 */
module.exports = {
  ...preset,
  rootDir: '..',
  roots: ['<rootDir>/phones'],
  setupFiles: [
    ...preset.setupFiles,
    require.resolve('react-native-gesture-handler/jestSetup.js'),
    '<rootDir>/phones/setup.js',
  ],
  transform: { '\\.(png|webp|ttf)$': '<rootDir>/phones/pictures.js', ...preset.transform },
  resolver: require.resolve('react-native-worklets/jest/resolver.js'),
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    // Compiled from source, as for phones: otherwise its gestures are no worklets.
    '^react-native-gesture-handler$': '<rootDir>/node_modules/react-native-gesture-handler/src',
    '^react-native-gesture-handler/ReanimatedSwipeable$':
      '<rootDir>/node_modules/react-native-gesture-handler/src/components/ReanimatedSwipeable',
    // Sends requests with Node, as there is no phone.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(@?react-native|@?expo|@react-navigation|@gorhom|@shopify|react-redux|@reduxjs|immer|standard-navigation))',
    '/node_modules/(react-native-worklets/plugin|@react-native/babel-preset)/',
  ],
};
