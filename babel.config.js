module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Metro splits the bundle at `import()`; Jest has no such thing and would refuse it.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
