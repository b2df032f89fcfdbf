import { findBrowser } from '../scripts/browser.ts';

/**
 * Address bar suggestions. Chromium loads extra pages for them, which took twice as long as the
 * test's own empty page.
 */
const SUGGESTIONS = ['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup'];

/** Chromium only uses the last list of disabled features, so this one repeats Playwright's. */
const DISABLED_FEATURES = [
  ...SUGGESTIONS,
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

export const launchOptions = (...args: string[]) => ({
  executablePath: findBrowser(),
  args: [`--disable-features=${DISABLED_FEATURES}`, ...args],
});
