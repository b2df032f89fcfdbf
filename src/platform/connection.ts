import NetInfo from '@react-native-community/netinfo';

/** Reports whether the device is online, now and at every change. Returns a function that stops. */
export function watchConnection(report: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => report(isConnected === true));
}
