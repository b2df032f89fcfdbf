import { Camera, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { recordError } from '@/services/crashReports';

/** Why there is no picture. `blocked`: refused for good, so that only the phone's settings allow it. */
export type CameraProblem = 'refused' | 'blocked' | 'blocked by the browser' | 'failed';

/** Phones drop the leading zero of an EAN-13, and Android then takes it for a UPC-A. */
const LONG = ['ean13', 'upc_a'];

type BarcodeCameraProps = {
  anyKind: boolean;
  /** Called again and again while a code is in the picture. */
  onRead: (code: string) => void;
  onProblem: (problem: CameraProblem) => void;
};

/** Asks for the camera, and reads barcodes in its picture as long as it is drawn. */
export function BarcodeCamera({ anyKind, onRead, onProblem }: BarcodeCameraProps) {
  const [isAllowed, setIsAllowed] = useState(false);
  const fail = useEffectEvent((error: unknown) => {
    recordError(error);
    onProblem('failed');
  });
  const refuse = useEffectEvent(onProblem);

  useEffect(() => {
    Camera.requestCameraPermissionsAsync().then(
      ({ granted, canAskAgain }) =>
        granted ? setIsAllowed(true) : refuse(canAskAgain ? 'refused' : 'blocked'),
      (error) => fail(error),
    );
  }, []);

  if (!isAllowed) return null;
  return (
    <CameraView
      {...(!anyKind && { barcodeScannerSettings: { barcodeTypes: ['ean13', 'ean8'] } })}
      onBarcodeScanned={({ type, data }) =>
        onRead(LONG.includes(type) ? data.padStart(13, '0') : data)
      }
      onMountError={({ message }) => {
        recordError(new Error(message));
        onProblem('failed');
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
