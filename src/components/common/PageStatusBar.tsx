import { StatusBar } from 'react-native';
import { isColorLight } from '@/utils/isColorLight';

/** Lets the phone write its clock so that it can be read on this colour. The last one drawn counts. */
export const PageStatusBar = ({ on }: { on: string }) => (
  <StatusBar animated barStyle={isColorLight(on) ? 'dark-content' : 'light-content'} />
);
