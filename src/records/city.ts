import type { Answer } from '@/records/answer';
import { type Loose, list } from '@/records/values';

type RawCity = { city: string; zipcode: string; cc2: string };

export type CityListAnswer = Partial<Answer<RawCity[]>>;

/** "PARIS (75011)" for pickers: cities share names, but not their labels. */
export type City = RawCity & { label: string };

/** Each city once, in alphabetical order. */
export function citiesGenerator(raw: Loose<RawCity[]>): City[] {
  const cities = list(raw).filter(({ city }) => typeof city === 'string');
  const labelled = cities.map((city) => ({
    ...city,
    label: `${city.city.trim().toUpperCase()} (${city.zipcode})`,
  }));
  return [...new Map(labelled.map((city) => [city.label, city])).values()].sort((a, b) =>
    a.label.localeCompare(b.label),
  );
}
