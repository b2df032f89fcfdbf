import { identifyCrashes, recordError } from './crashReports';
import { measurement } from './measurement';

/** Everything the app measures passes here. Fire and forget: no call fails, none needs `await`. */
export const fanalytics = {
  initAnalyticsEnable: () => measurement.enable(),
  setUserProperties: (properties: Record<string, string>) =>
    measurement.send({ type: 'user', properties }),
  initCrashlytics: identifyCrashes,
  logEvent: (name: string, params: Record<string, unknown> = {}) =>
    measurement.send({ type: 'event', name, params }),
  logScreenView: (view: { screen_name: string; screen_class: string }) =>
    measurement.send({ type: 'screen', ...view }),
  recordError,
};
