import { identifyCrashes } from './crashReports';
import { measurement } from './measurement';

/** An id or a figure as a report parameter; null if there is none. */
export const toParam = (value: number | readonly number[] | null | undefined) =>
  value ? String(value) : null;

/**
 * Reports how the app is used; errors go through `recordError`. Calls never fail, and need no
 * `await`.
 */
export const fanalytics = {
  initAnalyticsEnable: () => measurement.enable(),
  setUserProperties: (properties: Record<string, string>) =>
    measurement.send({ type: 'user', properties }),
  initCrashlytics: identifyCrashes,
  logEvent: (name: string, params: Record<string, unknown> = {}) =>
    measurement.send({ type: 'event', name, params }),
  logScreenView: (view: string) =>
    measurement.send({ type: 'screen', screen_name: view, screen_class: view }),
};
