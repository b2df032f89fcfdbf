/** The part of React Native's private interface that we use. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: see useFitting
declare module 'react-native/react-private-interface' {
  export const ReactNativeViewConfigRegistry: {
    get(name: unknown): { validAttributes: Record<string, unknown> };
  };
}
