const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const constants = path.join(__dirname, 'app', 'src', 'core', 'constants');
const flavour = process.env.BUILD_BUNDLE_TYPE || 'PLAYSTORE';
// Metro's own imports: Expo's cost each exported name a getter, which is a tenth of the script.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';
// These settings are written into the bundle, so other ones mean another transform cache.
const inlined = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const escaped = (text) => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
const outside = ['service', 'phone', 'journeys', 'dist', '.cache', 'test-results'];

const config = getDefaultConfig(__dirname);
config.cacheVersion = JSON.stringify(inlined.sort());
config.resolver.blockList = outside.map(
  (name) => new RegExp(`^${escaped(path.join(__dirname, name))}${escaped(path.sep)}`),
);
// One file tells the flavour: all others are transformed once for all of them.
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return found.filePath === path.join(constants, 'buildFlavour.ts')
    ? { ...found, filePath: path.join(constants, 'flavours', `${flavour}.ts`) }
    : found;
};
// Modules run when they are first used, so the first screen doesn't wait for those of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
