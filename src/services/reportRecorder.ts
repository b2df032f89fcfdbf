import type { MeasurementService, Report } from './measurementService';

/** The latest reports, oldest first, for tests and the browser's console. */
export const recordedReports: Report[] = [];

Object.assign(globalThis, { quorvelReports: recordedReports });

export const reportRecorder: MeasurementService = {
  async enable() {},
  async send(report) {
    recordedReports.push(report);
    if (recordedReports.length > 200) recordedReports.shift();
  },
};
