// The plugins for its watch mode belong to whole runs.
const { watchPlugins: _, ...preset } = require('jest-expo/ios/jest-preset');

/** Draws the screens with the phones' own toolkit, which is stricter than the browser's. iOS has the layers of its own. */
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
    // Its gestures become worklets only where they are compiled from the source, as for a phone.
    '^react-native-gesture-handler$': '<rootDir>/node_modules/react-native-gesture-handler/src',
    '^react-native-gesture-handler/ReanimatedSwipeable$':
      '<rootDir>/node_modules/react-native-gesture-handler/src/components/ReanimatedSwipeable',
    // There is no phone to send the requests.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(@?react-native|@?expo|@react-navigation|@gorhom|@shopify|react-redux|@reduxjs|immer|standard-navigation))',
    '/node_modules/(react-native-worklets/plugin|@react-native/babel-preset)/',
  ],
};
