const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // SQLite and the barcode reader in the browser

const browserSvg = { type: 'sourceFile', filePath: join(__dirname, 'src/platform/svg.web.ts') };

/** What libraries would bring into the first download of browsers, where nothing uses it. */
function spared(name, importer) {
  // Icons do with the browser's tags.
  if (name === 'react-native-svg' && importer.includes('lucide-react-native')) return browserSvg;
  // Navigation draws plain views in browsers, with or without it.
  if (name === 'react-native-screens') return { type: 'empty' };
  // Lists that only `Animated.FlatList` and `Animated.SectionList` would need.
  if (/\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
  return undefined;
}

config.resolver.resolveRequest = (context, name, platform) =>
  (platform === 'web' && spared(name, context.originModulePath)) ||
  context.resolveRequest(context, name, platform);

module.exports = config;
