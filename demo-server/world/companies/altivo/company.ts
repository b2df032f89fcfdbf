/*
 * Describes one demo company as plain data, from colours and shops to catalogue, reviews and
 * promos; nothing is computed here. The builders turn it into records, and they connect its parts
 * by name. A product's name in the catalogue therefore has to be the same, letter for letter, in
 * the head of its table in `sheets`, in the `about` of banners and promos, and as a key of the
 * imported questions. Renaming a product means changing all of these together. The labels in
 * `reviews` must likewise appear in `labels`, or they are left out.
 */
import { shop } from '../../../pictures/addresses.ts';
import type { CompanySeed } from '../seeds.ts';
import { questions } from './questions.ts';

/**
 * Ids count up from `first`: the promo "Kick-off" becomes 400001. Its offer takes 15 percent off
 * the 29 of Fluvio Match, which gives 24.65. In `sheets`, the empty line separates two tables, so
 * products are compared within mountain or water sports only. A line without a bar opens a group,
 * and cells belong to products by their position, so a cell that doesn't apply needs a dash. As
 * `topics` is empty, all reviews come from the four in `reviews`, which limits a product to four;
 * the one with null has stars only.
 */
export const altivo: CompanySeed = {
  first: 400_000,
  code: 'ALTIVO',
  name: 'Altivo Sport',
  mail: 'team@altivo.example',
  phone: '+33 4 50 00 18 18',
  singleSignOn: true,
  palette: {
    main: 'C8401D',
    onMain: 'FFFFFF',
    deep: '10243E',
    accent: '37C6C0',
    onAccent: '06201F',
    soft: 'FFE4DB',
    paper: 'F6F8FA',
    ink: '10243E',
    quiet: '5B6B82',
  },
  switches: {
    auth_language_switch: 'yes',
    bao_live_switch: 'yes',
    // The company's main colour is too similar to the red of wrong answers.
    qz_select: '10243E',
  },
  shops: [
    ['Altivo Annecy', '74000', 'Annecy', '1 avenue du Lac'],
    ['Altivo Grenoble', '38000', 'Grenoble', '22 cours Jean-Jaurès'],
  ],
  people: [
    ['Marius', 'Bellecombe', '👨🏼'],
    ['Tess', 'Arvet', '👩🏽‍🦱'],
    ['Ismaël', 'Ba', '👨🏿'],
    ['Léonie', 'Cretin', '👱🏻‍♀️'],
  ],
  jobs: ['Coach', 'Workshop', 'Shop manager'],
  brands: [
    ['Kolm', '0F766E'],
    ['Fluvio', '1D4ED8'],
  ],
  catalogue: [
    {
      name: 'Sports',
      emoji: '🏅',
      color: 'C8401D',
      kind: 'product',
      categories: [
        {
          name: 'Mountain',
          emoji: '⛰️',
          color: '10243E',
          clip: 'mountain',
          products: [
            [
              'Kolm',
              '🥾',
              'Kolm Ridge',
              149,
              'Boots that need no breaking in.',
              'Boots: find the right fit',
            ],
            [
              'Kolm',
              '🎿',
              'Kolm Carve 78',
              399,
              'Skis for groomed mornings.',
              'How long should a ski be?',
            ],
            [
              'Kolm',
              '⛺',
              'Kolm Hut 3',
              279,
              'Stands in four minutes, even in the rain.',
              'Tents: pitch one in the shop',
            ],
          ],
        },
        {
          name: 'Water & ball',
          emoji: '⚽',
          color: '1D4ED8',
          products: [
            [
              'Fluvio',
              '🏄',
              'Fluvio Board',
              459,
              'Inflates in six minutes.',
              'Paddle boards: safety on the lake',
            ],
            [
              'Fluvio',
              '⚽',
              'Fluvio Match',
              29,
              'Round, and it stays so.',
              'Match ball or training ball?',
            ],
          ],
        },
      ],
    },
  ],
  sheets: `
                    | Kolm Ridge          | Kolm Carve 78       | Kolm Hut 3
Use
  Made for          | Long days on rock   | Groomed slopes      | Three people
  Weight            | 560 g each          | 2.9 kg              | 2.4 kg
Care
  Rain              | Keeps it out        | –                   | Keeps it out
  Repairs           | New soles           | Edges and wax       | Patches, poles

                    | Fluvio Board        | Fluvio Match
Use
  Made for          | Calm lakes          | Matches and training
  Weight            | 8.6 kg              | 430 g
`,
  levels: ['Rookie', 'Runner', 'Climber', 'Champion'],
  trophies: [['🏅', 'First medal', 'Win a medal', 'The first of many', 'first gold']],
  labels: ['Comfortable', 'Light', 'Sturdy'],
  rules: [{ name: 'Fair play', contents: [['How do I score?', '<p>Learn, play, repeat.</p>']] }],
  links: [{ group: 'Altivo Sport', entries: [['link', 'Online shop', shop('ALTIVO')]] }],
  faq: [
    {
      name: 'Help',
      contents: [
        ['I forgot my password', '<p>There is none: you sign in with your Altivo account.</p>'],
      ],
    },
  ],
  banners: {
    top: [
      {
        type: 'category_child',
        about: 'Mountain',
        emoji: '🏔️',
        tone: 2,
        kicker: 'New season',
        title: 'Higher,|together',
        more: '🥾⛺🎿',
      },
    ],
    news: [
      {
        type: 'lesson',
        about: 'Fluvio Board',
        emoji: '🏄',
        tone: 2,
        kicker: 'Lesson',
        title: 'Ready for|the lake',
      },
    ],
  },
  collections: [],
  contests: [],
  reviews: [
    [5, 'Tested on Sunday, sold on Monday.', 'Comfortable'],
    [4, 'Light, and it stays light after a whole day.', 'Light'],
    [4, null],
    [3, 'Runs small: bring the next size as well.', 'Sturdy'],
  ],
  topics: [],
  promos: [
    {
      title: 'Kick-off',
      days: [-2, 12],
      groups: [
        {
          title: 'For teams',
          offers: [{ about: 'Fluvio Match', percent: 15, text: 'From ten balls on, with a net.' }],
        },
      ],
    },
  ],
  questions,
};
