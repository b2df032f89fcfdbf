/*
 * Puts together the complete seed of one demo company: identity, colours, switches, shops, people,
 * texts, advertising and reviews. The three largest parts, the catalogue, the questions and the
 * data sheets, come from neighbouring modules and are added by shorthand, so their export names
 * must equal the field names of CompanySeed. The addresses of pictures, the shop and the paper are
 * worked out by helper calls while the module loads, and the result is one object that nothing
 * here changes afterwards. Its parts refer to each other by name and not by id, so spelling is
 * what holds them together.
 */
import { newsPoster, paper, shop, topPoster } from '../../../pictures/addresses.ts';
import type { CompanySeed } from '../seeds.ts';
import { catalogue } from './catalogue.ts';
import { questions } from './questions.ts';
import { sheets } from './sheets.ts';

/**
 * The compiler checks the shape but not the names, which are plain strings. A banner's `about`, an
 * offer's `about` and a collection's products must match the catalogue, and a review's third value
 * must be one of `labels`, such as 'Lasts long'. Promotion days count from now: [-5, 16] began
 * five days ago and ends in sixteen, so it is running whenever the demo is built. Its 20 percent
 * takes the sunflower kit from 9 to 7.20. `first` is 200_000, so ids begin at 200_001. `contests`
 * and `topics` are required fields and stay as empty lists. `qz_select` repeats the palette's
 * `deep` by hand.
 */
export const fougere: CompanySeed = {
  first: 200_000,
  code: 'FOUGERE',
  name: 'Fougère & Fils',
  mail: 'jardin@fougere.example',
  phone: '+33 2 40 00 12 12',
  palette: {
    main: '1E7A4C',
    onMain: 'FFFFFF',
    deep: '0F3024',
    accent: 'D97A1E',
    onAccent: '2B1A08',
    soft: 'DDEFE3',
    paper: 'F7F8F2',
    ink: '1C2B22',
    quiet: '66756B',
  },
  switches: {
    auth_socity_switch: 'yes',
    auth_language_switch: 'yes',
    categories_parent_switch: 'yes',
    // The company's main colour is the green of right answers.
    qz_select: '0F3024',
    // Only a few tools, and an odd number.
    bao_form_switch: 'no',
    bao_challengeequipe_switch: 'no',
    bao_link_switch: 'no',
    bao_sponsor_switch: 'no',
    DBManager_switch: 'no',
    // The ranking tab shows a picture that links to the company's own page.
    is_ranking_hide: 'yes',
    is_ranking_link_extern: 'yes',
    ranking_banner_image: newsPoster('🏆', 4, {
      kicker: 'Garden cup',
      title: 'Who grows|fastest?',
    }),
    ranking_banner_url: topPoster('🌻', 4, {
      kicker: 'Garden cup, this month',
      title: '1. Rennes|2. Angers|3. Tours',
      more: '🥇🥈🥉',
    }),
  },
  shops: [
    ['Fougère Angers', '49000', 'Angers', '3 route des Jardins'],
    ['Fougère Rennes', '35000', 'Rennes', '40 rue de la Prévalaye'],
    ['Fougère Tours', '37000', 'Tours', '9 quai de la Loire'],
  ],
  people: [
    ['Camille', 'Laurent', '👩🏻‍🦰'],
    ['Basile', 'Fougère', '👨🏻‍🌾'],
    ['Yuna', 'Le Goff', '👩🏼‍🌾'],
    ['Omar', 'Sy', '👨🏿‍🌾'],
    ['Pauline', 'Haie', '👱🏻‍♀️'],
    ['Driss', 'Amrani', '🧔🏽'],
    ['Solène', 'Prat', '👩🏽'],
    ['Gaspard', 'Noyer', '👨🏼‍🦰'],
  ],
  jobs: ['Gardener', 'Florist', 'Shop manager'],
  brands: [
    ['Verdora', '2F7D32'],
    ['Racine', '8D5524'],
    ['Petalys', 'C2185B'],
  ],
  catalogue,
  sheets,
  levels: ['Seed', 'Sprout', 'Leaf', 'Bud', 'Blossom', 'Tree', 'Forest'],
  trophies: [
    [
      '🌻',
      'Sunflower',
      'Win your first gold medal',
      'Your first gold medal is in bloom',
      'first gold',
    ],
    ['🌳', 'Old oak', 'Finish five lessons', 'Five lessons, and well rooted', 'five lessons'],
  ],
  labels: ['Easy to grow', 'Smells good', 'Lasts long'],
  rules: [
    {
      name: 'The game',
      contents: [['How do I grow?', '<p>Each lesson brings points. Water daily.</p>']],
    },
  ],
  faq: [
    {
      name: 'Help',
      contents: [['Who can help me?', '<p>Ask in your shop, or write to us from the toolbox.</p>']],
    },
    {
      name: 'Plants',
      contents: [
        [
          'A customer’s plant has died',
          '<p>Ask how often it was watered, and never say “too much”. Within a <strong>year</strong> we replace trees, shrubs and roses.</p>',
        ],
      ],
    },
  ],
  links: [
    {
      group: 'For the garden',
      entries: [
        ['link', 'Our online shop', shop('FOUGERE')],
        ['file', 'To keep in your pocket', paper('memo')],
        [
          'text',
          'When to sow',
          '<p>After the <strong>Ice Saints</strong>, in the middle of May.</p>',
        ],
      ],
    },
  ],
  forms: ['Who waters on Sunday?', 'Plants that we should sell'],
  banners: {
    top: [
      {
        type: 'category_child',
        about: 'Plants',
        emoji: '🌻',
        tone: 1,
        kicker: 'Spring',
        title: 'Everything|grows',
        more: '🐝🌱🦋',
      },
      {
        type: 'product',
        about: 'Petalys Old Rose',
        emoji: '🌹',
        tone: 3,
        kicker: 'New',
        title: 'Smell the|old roses',
        more: '🌸',
      },
    ],
    news: [
      {
        type: 'lesson',
        about: 'Racine Gloves',
        emoji: '🧤',
        tone: 4,
        kicker: 'Lesson',
        title: 'A perfect fit',
      },
      {
        type: 'brand',
        about: 'Petalys',
        emoji: '🌷',
        tone: 6,
        kicker: 'Brand in focus',
        title: 'Petalys',
      },
    ],
  },
  contests: [],
  collections: [
    {
      title: 'The first balcony',
      description: 'Three square metres, and something to look at **from April to October**.',
      products: ['Petalys Sunflower Kit', 'Petalys Old Rose', 'Racine Zinc Bucket'],
    },
  ],
  reviews: [
    [5, 'Mine has survived two winters and my holidays.', 'Lasts long'],
    [4, 'Tell people when to water it, and they will come back happy.', 'Easy to grow'],
    [5, 'I would buy it for my own garden. I have.', 'Lasts long'],
    [3, 'Good, if you have the patience.'],
    [4, null],
    [5, 'Customers take two.'],
    [2, 'The last delivery was smaller than on the label.'],
  ],
  topics: [],
  promos: [
    {
      title: 'Ready for summer',
      days: [-5, 16],
      groups: [
        {
          title: 'On the balcony',
          offers: [
            { about: 'Petalys Sunflower Kit', percent: 20, text: 'It is not too late to sow.' },
            { about: 'Racine Zinc Bucket', percent: 10, text: 'It also makes a good pot.' },
          ],
        },
      ],
    },
  ],
  questions,
};
