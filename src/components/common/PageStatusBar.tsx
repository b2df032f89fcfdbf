import { StatusBar } from 'react-native';
import { isColorLight } from '@/utils/isColorLight';

/** Makes the status bar readable on the colour `on`. The last one mounted wins. */
export const PageStatusBar = ({ on }: { on: string }) => (
  <StatusBar animated barStyle={isColorLight(on) ? 'dark-content' : 'light-content'} />
);
