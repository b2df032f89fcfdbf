import { findBrowser } from '../scripts/browser.ts';

/**
 * Chromium draws the suggestions of its address bar by pages of its own. Loading them for each test
 * took twice as much as the test's own empty page.
 */
const SUGGESTIONS = ['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup'];

/** Only the last list of a command line counts, so this one repeats Playwright's. */
const LEFT_OUT = [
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

/** The browser as the tests need it. */
export const launchOptions = (...args: string[]) => ({
  executablePath: findBrowser(),
  args: [`--disable-features=${LEFT_OUT}`, ...args],
});
