const resolveForWorklets = require('react-native-worklets/jest/resolver');
const { findSharedComponent } = require('./shared-components');

/** @type {import('jest-resolve').SyncResolver} */
module.exports = (request, options) => resolveForWorklets(findSharedComponent(request) ?? request, options);
