const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// It is built with the application's own libraries.
config.watchFolders = [resolve(__dirname, '../../node_modules')];
module.exports = config;
