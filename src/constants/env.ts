/**
 * What is fixed when the app is built. `EXPO_PUBLIC_…` variables are set in the build's shell or
 * in an `.env` file; Expo replaces each by its value, so they have to be written out in full.
 */
export const ENV = {
  /** Scheme and host only. A page whose address is not set talks to the server it came from. */
  API_BASE_URL:
    process.env.EXPO_PUBLIC_API_BASE_URL ||
    (typeof location === 'undefined' ? 'https://api.quorvel.example' : location.origin),
  /** Stands before the type of every action of the store. */
  PROJECT_NAME: 'Quorvel',
  /** Where members write who have no company code. */
  CONTACT: process.env.EXPO_PUBLIC_CONTACT || 'support@quorvel.example',
  /** Names this app to the server. */
  CODE_APP: 'quorvel',
  /** The first launch request after an update of the app asks for everything, not for changes. */
  RESET_REDUX: true,
  /** Placeholders until the app is published: the stores give the final links. */
  STORE_URLS: {
    ios: process.env.EXPO_PUBLIC_IOS_STORE_URL || 'itms-apps://apps.apple.com/app/id000000000',
    android: process.env.EXPO_PUBLIC_ANDROID_STORE_URL || 'market://details?id=com.quorvel.app',
  },
} as const;
