/** The router gives a browser 100 ms to go back. Taking longer passes for a press of Back, and draws the root anew. */
const waitForBusyBrowser = () => ({
  visitor: {
    NumericLiteral({ node }) {
      if (node.value === 100) node.value = 3000;
    },
  },
});

// A function: Metro also asks for these settings without a file in mind, which Babel refuses to hold against a pattern.
const isHistory = (file) => file?.endsWith('createMemoryHistory.js');

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = [];
  // Jest runs modules that can't load others later on.
  if (api.env('test')) plugins.push('dynamic-import-node');
  // A browser has one thread: it runs worklets as they are, and needs no second copy of them as text.
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins,
    overrides: [{ test: isHistory, plugins: [waitForBusyBrowser] }],
  };
};
