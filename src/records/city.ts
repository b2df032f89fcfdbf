import type { Answer } from '@/records/answer';

export type RawCity = { city: string; zipcode: string; cc2: string };

export type CityListAnswer = Answer<RawCity[]>;
