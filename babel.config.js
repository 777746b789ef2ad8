module.exports = (api) => {
  // Jest runs modules that can't load others later on.
  const plugins = api.env('test') ? ['dynamic-import-node'] : [];
  return { presets: ['babel-preset-expo'], plugins };
};
