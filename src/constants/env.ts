/**
 * Settings fixed when the app is built. Expo replaces each `process.env.EXPO_PUBLIC_…` by its value
 * from the shell or `.env`, so write them out in full.
 */
export const ENV = {
  /** Scheme and host only. Default in browsers: the server that the page came from. */
  API_BASE_URL:
    process.env.EXPO_PUBLIC_API_BASE_URL ||
    (typeof location === 'undefined' ? 'https://api.quorvel.example' : location.origin),
  /** Prefix of all Redux action types. */
  PROJECT_NAME: 'Quorvel',
  /** E-mail address for members without a company code. */
  CONTACT: process.env.EXPO_PUBLIC_CONTACT || 'support@quorvel.example',
  /** The app's name in requests. */
  CODE_APP: 'quorvel',
  /** The first launch request after an update of the app asks for everything, not for changes. */
  RESET_REDUX: true,
  /** Placeholders until the app is published: the stores give the final links. */
  STORE_URLS: {
    ios: process.env.EXPO_PUBLIC_IOS_STORE_URL || 'itms-apps://apps.apple.com/app/id000000000',
    android: process.env.EXPO_PUBLIC_ANDROID_STORE_URL || 'market://details?id=com.quorvel.app',
  },
} as const;
