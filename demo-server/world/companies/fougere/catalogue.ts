/*
 * Holds the range of one demo company as a three-level tree: parents contain categories, and
 * categories contain products written as short tuples. It is plain data without any logic, and
 * company.ts puts it unchanged into the company's seed. The product name, third in each tuple, is
 * what ties the tree to the rest: the quiz questions, data sheets, banners, collections and
 * promotions all refer to products by that exact text. The brand, first in the tuple, is likewise
 * a name from the company's list of brands.
 */
import type { ParentSeed } from '../seeds.ts';

/**
 * The type annotation is needed: without it TypeScript would widen each product to an array of
 * strings and numbers, which no longer fits the ProductSeed tuple. Position gives each value its
 * meaning, so two swapped texts still compile. Names must stay unique and be changed everywhere at
 * once, because a renamed product silently loses its questions. Prices are repeated in prose too:
 * the gloves at 14 and the bucket at 19 are quoted in the chat questions for those products.
 * Petalys Bee Hotel has no entry in questions.ts, so it counts as a product whose questions are
 * generated.
 */
export const catalogue: ParentSeed[] = [
  {
    name: 'Garden',
    emoji: '🌳',
    color: '1E7A4C',
    kind: 'product',
    categories: [
      {
        name: 'Plants',
        emoji: '🪴',
        color: '1E7A4C',
        clip: 'plants',
        products: [
          [
            'Verdora',
            '🪴',
            'Verdora Rubber Tree',
            29,
            'Forgives everything but cold feet.',
            'Five house plants that survive beginners',
          ],
          [
            'Petalys',
            '🌻',
            'Petalys Sunflower Kit',
            9,
            'From seed to giant in ten weeks.',
            'Seeds: what to sow in which month',
          ],
          [
            'Petalys',
            '🌹',
            'Petalys Old Rose',
            24,
            'Smells the way roses used to.',
            'Roses: prune without fear',
          ],
          [
            'Verdora',
            '🌵',
            'Verdora Cactus Trio',
            15,
            'Water them on holidays.',
            'Cacti: less is more',
          ],
        ],
      },
      {
        name: 'Tools',
        emoji: '🧤',
        color: '8D5524',
        products: [
          [
            'Racine',
            '🧤',
            'Racine Gloves',
            14,
            'Thorns stay outside.',
            'Gloves: find the right size',
          ],
          [
            'Racine',
            '🪣',
            'Racine Zinc Bucket',
            19,
            'Carries water, apples and children’s treasures.',
            'Water well, water less',
          ],
          [
            'Racine',
            '🪓',
            'Racine Axe',
            49,
            'Ash handle, forged head.',
            'Safety first: sharp tools',
          ],
        ],
      },
    ],
  },
  {
    name: 'Animals',
    emoji: '🐾',
    color: 'B0632B',
    kind: 'product',
    categories: [
      {
        name: 'Birds & bees',
        emoji: '🐦',
        color: '2E7DA6',
        products: [
          [
            'Racine',
            '🏠',
            'Racine Nest Box',
            27,
            'For tits and sparrows, and easy to clean in autumn.',
            'Nest boxes: how high, which side?',
          ],
          [
            'Petalys',
            '🌾',
            'Petalys Bird Mix',
            8,
            'Sunflower seeds, nuts, and no filler.',
            'What birds eat in which month',
          ],
          ['Petalys', '🐝', 'Petalys Bee Hotel', 34, 'Forty rooms with a view.', ''],
        ],
      },
      {
        name: 'Dogs & cats',
        emoji: '🐕',
        color: 'B0632B',
        products: [
          [
            'Racine',
            '🦴',
            'Racine Chew Root',
            12,
            'Keeps a young dog busy and the table legs whole.',
            'Puppies: the first shopping list',
          ],
          [
            'Verdora',
            '🐈',
            'Verdora Cat Grass',
            4,
            'So that the other plants survive.',
            'Which plants cats should not eat',
          ],
        ],
      },
    ],
  },
  {
    name: 'Know-how',
    emoji: '🎓',
    color: 'F2A65A',
    kind: 'skill',
    categories: [
      {
        name: 'Advice',
        emoji: '🌱',
        color: 'F2A65A',
        products: [
          [
            'Verdora',
            '🐝',
            'Gardens for bees',
            0,
            'What to plant so that they come back.',
            'Ten plants that bees love',
          ],
        ],
      },
    ],
  },
];
