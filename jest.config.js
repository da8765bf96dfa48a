module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
