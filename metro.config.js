const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The build flavour is inlined into the bundle, so each flavour keeps a transform cache of its own.
const flavour = process.env.BUILD_BUNDLE_TYPE || 'PLAYSTORE';
process.env.EXPO_PUBLIC_BUILD_BUNDLE_TYPE = flavour;

const escaped = (text) => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
const outside = ['service', 'journeys', 'dist', '.cache', 'test-results'];

const config = getDefaultConfig(__dirname);
config.cacheVersion = flavour;
config.resolver.blockList = outside.map(
  (name) => new RegExp(`^${escaped(path.join(__dirname, name))}${escaped(path.sep)}`),
);
// Modules run when they are first used, so the first screen doesn't wait for those of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
