import type { Answer } from '@/records/answer';
import type { RawPos } from '@/records/pos';
import { type Loose, list } from '@/records/values';

export type RawCity = { city: string; zipcode: string; cc2: string };

export type CityListAnswer = Answer<RawCity[]>;

/** An entry of the city picker. */
export type City = { label: string; value: string };

/** The cities that have a shop, each once, in the order of the alphabet. */
export function citiesGenerator(poss: Loose<RawPos[]>): City[] {
  const cities = new Set(list(poss).map(({ city }) => city));
  return [...cities]
    .filter((city) => typeof city === 'string')
    .map((city) => ({ label: city.trim().toUpperCase(), value: city }))
    .sort((a, b) => a.label.localeCompare(b.label));
}
