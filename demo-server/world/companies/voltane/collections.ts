/*
 * Groups products and lessons into small sets with a sales idea for each. The entries carry names
 * instead of ids, so a set holds together only as long as these names match those used elsewhere,
 * such as 'Sonelle Calm 2' in the banners and contests.
 */
import type { CollectionSeed } from '../seeds.ts';

/**
 * Descriptions are Markdown: the `\n\n` closes the opening paragraph so that the list after it
 * starts as a list, and single `\n` separate its items. `products` also takes lessons, as the last
 * set does with its three, listed in the order in which its text tells people to take them.
 * `category` is optional; the two sets that have it share 'Gift ideas', and the spelling must stay
 * the same in both for them to stay together.
 */
export const collections: CollectionSeed[] = [
  {
    title: 'The quiet home',
    description:
      'Four things that make a flat **calmer**, and how to present them together.\n\n1. Start with the headphones: everybody can hear the difference.\n2. Let them guess how loud the washing machine is.\n3. Finish with the fan, on its lowest speed.',
    products: ['Sonelle Calm 2', 'Brizea Wash 9', 'Brizea Breeze', 'Glissa Air'],
  },
  {
    title: 'First flat',
    description:
      'What somebody needs who moves out of home, and in which order.\n\n- **First day:** toast and light.\n- **First week:** the vacuum cleaner.\n- **First guests:** the blender.',
    products: ['Cafelia Toast', 'Kelvane Blend', 'Brizea Stick V8', 'Domivia Glow'],
  },
  {
    title: 'The home office',
    description: 'A desk that is a pleasure on **Monday morning**. Sell it as one set.',
    products: ['Oktiv Air 14', 'Oktiv Type', 'Oktiv Glide', 'Sonelle Studio One'],
  },
  {
    title: 'For people who have everything',
    description: 'They have not seen these. Put them beside the till *from November on*.',
    products: ['Pixaro Insta', 'Joyra Arcade', 'Sonelle Party Mic', 'Gift card'],
    category: 'Gift ideas',
  },
  {
    title: 'Under 100 €',
    description: 'Small boxes, large smiles.',
    products: ['Domivia Glow', 'Cafelia Waffle', 'Glissa Smile', 'Ridelo Halo'],
    category: 'Gift ideas',
  },
  {
    title: 'From hello to goodbye',
    description:
      'One visit, three lessons: **welcome**, **listen**, **conclude**. Take them in this order, and try each on the same day.',
    products: ['The first ten seconds', 'The art of listening', 'Conclude well'],
  },
];
