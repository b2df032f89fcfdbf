const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // WebAssembly: SQLite and the barcode reader need it in browsers

const browserSvg = { type: 'sourceFile', filePath: join(__dirname, 'src/platform/svg.web.ts') };

const loadScript = { type: 'sourceFile', filePath: join(__dirname, 'src/platform/loadScript.ts') };

/** React Navigation's own views, which the app doesn't use. */
const undrawn =
  /\/(Badge|Button|Header|Header(BackButton|Background|Button|Title)|Label|MissingIcon|PlatformPressable|Text)\.js$/;

/** Replaces or drops library code that browsers would download first, but never use. */
function spared(name, { originModulePath: importer, dev }) {
  // Expo's loader has no timeout, but shows build errors in development.
  if (name === './fetchThenEval' && !dev) return loadScript;
  // In browsers, icons are plain SVG.
  if (name === 'react-native-svg' && importer.includes('lucide-react-native')) return browserSvg;
  // Browsers don't need react-native-screens: without it, React Navigation draws plain views.
  if (name === 'react-native-screens') return { type: 'empty' };
  // Leave out the animated lists: the app uses neither `Animated.FlatList` nor
  // `Animated.SectionList`.
  if (/\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
  // Leave out React Navigation's own views: the app has its own headers and tabs.
  const isOfNavigation = importer.endsWith('/@react-navigation/elements/lib/module/index.js');
  if (isOfNavigation && undrawn.test(name)) return { type: 'empty' };
  return undefined;
}

config.resolver.resolveRequest = (context, name, platform) =>
  (platform === 'web' && spared(name, context)) || context.resolveRequest(context, name, platform);

/** A module and all that it imports, except by `import()`. */
function withNeeds(path, graph, found = new Set()) {
  found.add(path);
  for (const { absolutePath, data } of graph.dependencies.get(path)?.dependencies.values() ?? []) {
    const isNew = absolutePath && !data.data.asyncType && !found.has(absolutePath);
    if (isNew) withNeeds(absolutePath, graph, found);
  }
  return found;
}

const inSources = (path) => join(__dirname, 'src', path);

/** The screens of the signed-in app, which are loaded one by one. */
function lazyScreens(graph) {
  const needs = [...graph.dependencies.values()].flatMap((module) => [
    ...module.dependencies.values(),
  ]);
  const lazy = needs.filter(({ data }) => data.data.asyncType === 'async');
  return new Set(
    lazy
      .map(({ absolutePath }) => absolutePath)
      .filter((path) => path.startsWith(inSources('screens'))),
  );
}

/** Moves modules into the file of another module that always loads before they are needed. */
function bring(paths, { dependencies }) {
  for (const absolutePath of paths) {
    const data = { name: absolutePath, data: { asyncType: null, key: absolutePath, locs: [] } };
    dependencies.set(absolutePath, { absolutePath, data });
  }
}

/**
 * Metro creates one file per set of screens that share code: 34 files for Home, nine for the
 * sign-in. Instead, what Home shares and what a fifth of all screens need comes with their
 * navigator, and what the sign-in shares comes with the main file.
 */
function shareLess(graph) {
  const navigator = graph.dependencies.get(inSources('navigation/AppNavigator.tsx'));
  if (!navigator) return; // The gallery of components has no navigator.
  const home = withNeeds(inSources('screens/Home/HomeNewDashboard.tsx'), graph);
  const signIn = withNeeds(inSources('navigation/AuthNavigator.tsx'), graph);
  const screens = lazyScreens(graph);
  const uses = new Map();
  for (const screen of screens) {
    for (const path of withNeeds(screen, graph)) uses.set(path, (uses.get(path) ?? 0) + 1);
  }
  const shared = [...uses.keys()];
  const [entry] = graph.entryPoints;
  bring(
    shared.filter((path) => signIn.has(path)),
    graph.dependencies.get(entry),
  );
  const isCommon = (path) => uses.get(path) >= (home.has(path) ? 2 : screens.size / 5);
  bring(shared.filter(isCommon), navigator);
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, modules, graph, options) => {
  const isWebExport = graph.transformOptions.platform === 'web' && !options.dev;
  if (isWebExport) shareLess(graph);
  return customSerializer(entry, modules, graph, options);
};

module.exports = config;
