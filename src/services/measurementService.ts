type Params = Record<string, unknown>;

/** All reports of usage and errors that the app sends. */
export type Report =
  | { type: 'event'; name: string; params: Params }
  | { type: 'screen'; screen_name: string; screen_class: string }
  | { type: 'user'; properties: Params }
  | { type: 'crash_user'; id: string; attributes: Params }
  | { type: 'error'; name: string; message: string; stack?: string };

/**
 * Where reports go. Callers don't await these two methods, so they must never fail. To use another
 * service, implement them and choose it in `measurement.ts`.
 */
export interface MeasurementService {
  /** Turns collection on. Until then only errors leave the device. */
  enable(): Promise<void>;
  send(report: Report): Promise<void>;
}

/** Posts each report as JSON to one address. */
export function httpMeasurement(url: string): MeasurementService {
  let waiting: Report[] | null = [];

  async function post(report: Report) {
    const headers = { 'Content-Type': 'application/json' };
    await fetch(url, { method: 'POST', headers, body: JSON.stringify(report) }).catch(() => {});
  }

  return {
    async enable() {
      const reports = waiting ?? [];
      waiting = null;
      await Promise.all(reports.map(post));
    },
    async send(report) {
      if (!waiting || report.type === 'error') return post(report);
      waiting = [...waiting.slice(-99), report];
    },
  };
}
