import NetInfo from '@react-native-community/netinfo';

/** Reports whether the device is connected: at once, and at every change. Gives the way to stop. */
export function watchConnection(report: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => report(isConnected === true));
}
