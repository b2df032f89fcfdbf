import type { CountryCode } from 'libphonenumber-js/min';
import { Text } from '@/components/common/Text';

/** Turns each letter of a country code into its half of the flag: FR into 🇫 and 🇷. */
const letter = (character: string) => 0x1f1a5 + character.charCodeAt(0);

/** A country's flag. Phones draw flags as text. */
export function Flag({ country }: { country: CountryCode }) {
  return <Text style={{ fontSize: 22 }}>{String.fromCodePoint(...[...country].map(letter))}</Text>;
}
