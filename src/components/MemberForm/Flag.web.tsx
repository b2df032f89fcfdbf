/// <reference types="expo/types/metro-require" />
import { Image } from '@/components/common/Image';
import type { Flag as Native } from './Flag';

/** Each picture is loaded only when it is shown. */
const pictures = require.context(
  '../../../node_modules/@lobehub/fluent-emoji-3d/assets',
  false,
  /1f1[ef]\w-1f1[ef]\w\.webp$/,
);

/**
 * Countries whose flag has no picture of its own, each with a country whose flag looks the same.
 */
const sameAs: Record<string, string> = {
  BL: 'FR',
  BQ: 'NL',
  MF: 'FR',
  RE: 'FR',
  SJ: 'NO',
  TD: 'RO',
};

const letter = (character: string) => (0x1f1a5 + character.charCodeAt(0)).toString(16);

/** Flags are pictures here: many browsers show letters or nothing instead of flag emoji. */
export const Flag: typeof Native = ({ country }) => {
  const file = `./${[...(sameAs[country] ?? country)].map(letter).join('-')}.webp`;
  const picture = pictures.keys().includes(file) ? pictures(file) : null;
  return <Image source={picture} style={{ height: 26, width: 26 }} />;
};
