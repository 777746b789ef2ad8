const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What is compiled also depends on these, and is kept between builds: a change of them must begin afresh.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

// A module runs when it is first used, not when something that might use it loads: start-up runs half as much.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Vector files become components; everything else stays an asset.
config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = [...config.resolver.assetExts.filter((ext) => ext !== 'svg'), 'webm'];
config.resolver.sourceExts = [...config.resolver.sourceExts, 'svg'];
// What the services write while running must not wake the watcher.
const unwatched = ['.cache', '.state', 'dist', 'services', 'e2e', 'bench'].map(
  (folder) => new RegExp(`^${join(__dirname, folder, '/').replace(/[^\w]/g, '\\$&')}`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], unwatched].flat();

// Parts of the validator that nothing here uses, yet every start would fetch: its messages in fifty
// languages, its dealings with other schemas and its compiler. Take a line out to use it.
const unusedOfZod = [
  '../locales/index.js',
  './from-json-schema.js',
  './json-schema-generator.js',
  '../core/json-schema-processors.js',
  './compile.js',
];
// Only development builds compare the versions of reanimated and worklets, which takes a whole library.
const unusedInRelease = ['../../platform-specific/workletsVersion.js'];
// These import each other in two ways, and would come along twice: once as modules, once as CommonJS.
const onceOnly = ['@reduxjs/toolkit', 'immer', 'redux', 'redux-thunk', 'reselect'];

config.resolver.resolveRequest = (context, name, platform) => {
  const origin = context.originModulePath.replaceAll('\\', '/');
  const isUnused = unusedOfZod.includes(name) && origin.includes('/zod/');
  if (isUnused || (!context.dev && unusedInRelease.includes(name))) return { type: 'empty' };
  const isESMImport = context.isESMImport || onceOnly.includes(name);
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};

module.exports = config;
