module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = [];
  // Jest runs modules that can't load others later on.
  if (api.env('test')) plugins.push('dynamic-import-node');
  // A browser has one thread: it runs worklets as they are, and needs no second copy of them as text.
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  return { presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]], plugins };
};
