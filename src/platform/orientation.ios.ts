import * as ScreenOrientation from 'expo-screen-orientation';
import type { orientation as other } from './orientation';

const { OrientationLock } = ScreenOrientation;

const turn = (lock: ScreenOrientation.OrientationLock) =>
  void ScreenOrientation.lockAsync(lock).catch(() => undefined);

export const orientation: typeof other = {
  free: () => turn(OrientationLock.DEFAULT),
  hold: () => turn(OrientationLock.PORTRAIT_UP),
};
