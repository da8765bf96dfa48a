module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [
      // What the preset adds by itself, but without the copy of each worklet's text that only phones read. The plugin
      // writes into options that it is given, which would void Jest's cache.
      isForBrowser && !api.env('test')
        ? ['react-native-worklets/plugin', { omitNativeOnlyData: true }]
        : 'react-native-worklets/plugin',
    ],
    // Metro splits the bundle at `import()`; Jest has no such thing and would refuse it.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
