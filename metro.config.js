const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Vector files become components; everything else stays an asset.
config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = [...config.resolver.assetExts.filter((ext) => ext !== 'svg'), 'webm'];
config.resolver.sourceExts = [...config.resolver.sourceExts, 'svg'];
// What the services write while running must not wake the watcher.
const unwatched = ['.cache', '.state', 'dist', 'services', 'e2e', 'bench'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w]/g, '\\$&')}/${folder.replace('.', '\\.')}/`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], unwatched].flat();

// The validator brings its messages in fifty languages, and nobody reads one of them.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && context.originModulePath.includes('/zod/')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
