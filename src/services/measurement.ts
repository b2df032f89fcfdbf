import { httpMeasurement, type MeasurementService } from './measurementService';
import { reportRecorder } from './reportRecorder';

const url = process.env.EXPO_PUBLIC_MEASUREMENT_URL;

/** Without an address nothing leaves the device. */
export const measurement: MeasurementService = url ? httpMeasurement(url) : reportRecorder;
