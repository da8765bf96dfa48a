module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [
      // What the preset adds by itself, but without the copy of each worklet's text that only phones read.
      ['react-native-worklets/plugin', { omitNativeOnlyData: isForBrowser }],
    ],
    // Metro splits the bundle at `import()`; Jest has no such thing and would refuse it.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
