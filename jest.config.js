const unitTests = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Compiled packages import the phones' toolkit.
    '^react-native$': 'react-native-web/dist/index',
    // Style sheets are replaced by any module that loads.
    '\\.css$': '<rootDir>/package.json',
  },
};

module.exports = {
  projects: [unitTests, '<rootDir>/phones/jest.config.js'],
  // On a busy computer, loading React Native alone can take longer than the usual five seconds.
  testTimeout: 60_000,
};
