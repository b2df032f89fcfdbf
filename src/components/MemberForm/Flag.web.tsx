/// <reference types="expo/types/metro-require" />
import { Image } from '@/components/common/Image';
import type { Flag as Native } from './Flag';

/** Each is loaded when it is shown. */
const pictures = require.context(
  '../../../node_modules/@lobehub/fluent-emoji-3d/assets',
  false,
  /1f1[ef]\w-1f1[ef]\w\.webp$/,
);

/** Whose flag stands for one that has no picture: their own is the same, or all but the same. */
const sameAs: Record<string, string> = {
  BL: 'FR',
  BQ: 'NL',
  MF: 'FR',
  RE: 'FR',
  SJ: 'NO',
  TD: 'RO',
};

const letter = (character: string) => (0x1f1a5 + character.charCodeAt(0)).toString(16);

/** Many browsers show letters, or nothing, where phones draw a flag. */
export const Flag: typeof Native = ({ country }) => {
  const file = `./${[...(sameAs[country] ?? country)].map(letter).join('-')}.webp`;
  const picture = pictures.keys().includes(file) ? pictures(file) : null;
  return <Image source={picture} style={{ height: 26, width: 26 }} />;
};
