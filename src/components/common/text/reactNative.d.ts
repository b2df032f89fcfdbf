/** Only what we need of what React Native keeps to itself. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: see useFitting
declare module 'react-native/react-private-interface' {
  export const ReactNativeViewConfigRegistry: {
    get(name: unknown): { validAttributes: Record<string, unknown> };
  };
}
