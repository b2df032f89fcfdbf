/** What needs a phone or a browser and has a stand-in of its own maker. */

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...require('react-native-reanimated/mock'),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Forms sort their fields by it, and a test's fields come in order.
Object.assign(jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default, {
  compareDocumentPosition: () => 0,
});
// Expo's key-value store asks its package by a path of its own.
jest.mock('../node_modules/expo-sqlite/build/index', () => require('./sqlite'));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
// A test sees each screen at rest. One that is about movement takes this back.
jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => true }));

// The code of the screens that may come next is loaded ahead: here each test would compile them all.
jest.mock('@/navigation/usePreloadScreens', () => ({ usePreloadScreens: () => undefined }));

// An iPhone tells when a modal is gone: only then the next one opens.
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

// The first run on a machine compiles a screen's code while the test waits for that screen.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});
// Its mere import complains about the missing phone.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false }),
  setBadgeCountAsync: jest.fn(async () => true),
}));
