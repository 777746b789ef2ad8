const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Vector files become components; everything else stays an asset.
config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = [...config.resolver.assetExts.filter((ext) => ext !== 'svg'), 'webm'];
config.resolver.sourceExts = [...config.resolver.sourceExts, 'svg'];
// What the services write while running must not wake the watcher.
const unwatched = ['.cache', '.state', 'dist', 'services', 'e2e'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w]/g, '\\$&')}/${folder.replace('.', '\\.')}/`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], unwatched].flat();

module.exports = config;
