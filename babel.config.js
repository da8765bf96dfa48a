module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [
      // The preset would add this plugin too, but with a copy of each worklet's source that only phones need.
      // The plugin writes into its options, which would invalidate Jest's cache, so tests pass none.
      isForBrowser && !api.env('test')
        ? ['react-native-worklets/plugin', { omitNativeOnlyData: true }]
        : 'react-native-worklets/plugin',
    ],
    // Jest does not support `import()`.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
