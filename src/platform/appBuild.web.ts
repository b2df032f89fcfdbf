import { version } from '../../package.json';

export const versionName = version;
/** 1.2.3 becomes 10203: a number that grows with the version. */
export const buildNumber = version
  .split('.')
  .reduce((sum, part) => sum * 100 + Number.parseInt(part, 10), 0);
/** The server only accepts Android and iOS. */
export const osName = 'android';
