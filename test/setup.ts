/** Mocks for what needs a phone or a browser: the library's own where it has one. */

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...require('react-native-reanimated/mock'),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Forms sort their fields with `compareDocumentPosition`. In tests they mount in order.
Object.assign(jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default, {
  compareDocumentPosition: () => 0,
});
// Expo's key-value store imports expo-sqlite by this internal path.
jest.mock('../node_modules/expo-sqlite/build/index', () => require('./sqlite'));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
// Tests run with reduced motion. Those about animations undo this.
jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => true }));

// No preloading: each test would compile all screens that may come next.
jest.mock('@/navigation/usePreloadScreens', () => ({ usePreloadScreens: () => undefined }));

// Calls `onDismiss` as iOS does: the app waits for it before it opens the next modal.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createElement, useEffect } = jest.requireActual('react');
  function Modal(props: { visible: boolean; onDismiss?: () => void }) {
    const { visible, onDismiss } = props;
    useEffect(() => {
      if (!visible) onDismiss?.();
    }, [visible, onDismiss]);
    return visible ? createElement('Modal', props) : null;
  }
  return { __esModule: true, default: Modal };
});

// On a machine's first run, a test waits while a screen's code is compiled.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});
// Importing the real module logs warnings, because there is no phone.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false }),
  setBadgeCountAsync: jest.fn(async () => true),
}));
