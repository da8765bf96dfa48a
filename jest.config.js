const unitTests = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Packages that come compiled ask for the phones' toolkit.
    '^react-native$': 'react-native-web/dist/index',
    // Style sheets say nothing here: any module that loads does.
    '\\.css$': '<rootDir>/package.json',
  },
};

module.exports = { projects: [unitTests, '<rootDir>/phones/jest.config.js'] };
