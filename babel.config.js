module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  const test = api.env('test');
  const plugins = [];
  // Browsers run worklets as plain functions: without the data that only phones need, the
  // first download is some 40 kB smaller.
  if (web) {
    plugins.push([
      'react-native-worklets/plugin',
      { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
    ]);
  }
  // Jest runs CommonJS, which has no import().
  if (test) plugins.unshift('@babel/plugin-transform-dynamic-import');
  return { presets: [['babel-preset-expo', { reanimated: !web, worklets: !web }]], plugins };
};
