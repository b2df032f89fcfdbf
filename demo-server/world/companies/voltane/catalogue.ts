/*
 * Defines the brands and the three top groups of what can be learnt, and pulls the categories of
 * each group in from a module of its own.
 */
import type { BrandSeed, ParentSeed } from '../seeds.ts';
import { homeCategories } from './homeCategories.ts';
import { mediaCategories } from './mediaCategories.ts';
import { skillCategories } from './skillCategories.ts';

/**
 * Each pair is a name and a colour of six hex digits, written without a leading `#`. Other data
 * refers to a brand by its exact name, as the banner about 'Domivia' does, so a rename has to be
 * made there too.
 */
export const brands: BrandSeed[] = [
  ['Aurevia', '1D3B8B'],
  ['Sonelle', 'C2410C'],
  ['Pixaro', '7C3AED'],
  ['Oktiv', '0F766E'],
  ['Joyra', 'BE123C'],
  ['Kelvane', '0369A1'],
  ['Cafelia', '78350F'],
  ['Brizea', '0E7490'],
  ['Domivia', '4D7C0F'],
  ['Glissa', 'BE185D'],
  ['Ridelo', '1F2937'],
  ['Voltane Academy', '5B3DF5'],
];

/**
 * `kind` separates the two groups of products from the one of skills. The names serve as
 * references as well: the banner of type `category_parent` points to 'Home & everyday' by this
 * very text.
 */
export const catalogue: ParentSeed[] = [
  {
    name: 'Image & sound',
    emoji: '🎬',
    color: '5B3DF5',
    kind: 'product',
    categories: mediaCategories,
  },
  {
    name: 'Home & everyday',
    emoji: '🏠',
    color: 'F5A524',
    kind: 'product',
    categories: homeCategories,
  },
  {
    name: 'Selling skills',
    emoji: '🎓',
    color: '12A594',
    kind: 'skill',
    categories: skillCategories,
  },
];
