/*
 * Assembles the whole seed of one company from the modules beside it. Short data such as the
 * palette, levels and trophies stands here directly, while long lists come in as imports and are
 * passed on unchanged. Most imports are used as shorthand properties, so their export names must
 * equal the field names of `CompanySeed`; `top` and `news` are the exception and are wrapped
 * together as `banners`.
 */
import { shop } from '../../../pictures/addresses.ts';
import type { CompanySeed } from '../seeds.ts';
import { news, top } from './banners.ts';
import { brands, catalogue } from './catalogue.ts';
import { collections } from './collections.ts';
import { contests } from './contests.ts';
import { faq, rules } from './documents.ts';
import { forms } from './forms.ts';
import { links } from './links.ts';
import { people, shops } from './people.ts';
import { promos } from './promos.ts';
import { questions } from './questions.ts';
import { reviews, topics } from './reviews.ts';
import { sheets } from './sheets.ts';

/**
 * The code 'VOLTANE' is also typed by hand as the argument of `shop`, below and in `links.ts`, so
 * changing `code` alone leaves those calls behind. The same holds for `mail`, which the links
 * repeat inside an HTML text. Palette colours have no leading `#`, and `onMain` and `onAccent` go
 * on top of `main` and `accent`: change them in pairs to keep text readable. Switches are the
 * string 'yes', not a boolean. A trophy is read by position: emoji, name, how to win it, the
 * message once it is won, and a short form.
 */
export const voltane: CompanySeed = {
  first: 0,
  code: 'VOLTANE',
  name: 'Voltane',
  mail: 'academy@voltane.example',
  phone: '+33 1 70 00 14 14',
  palette: {
    main: '5B3DF5',
    onMain: 'FFFFFF',
    deep: '1F1554',
    accent: 'FFC53D',
    onAccent: '1B1640',
    soft: 'E4DEFF',
    paper: 'F7F6FC',
    ink: '1B1640',
    quiet: '6B6787',
  },
  switches: {
    auth_phone_switch: 'yes',
    auth_language_switch: 'yes',
    ens_newsletter_switch: 'yes',
    // This company uses all tools.
    bao_chatbot_switch: 'yes',
    bao_app_switch: 'yes',
    bao_app_url: shop('VOLTANE'),
  },
  shops,
  people,
  jobs: [
    'Sales adviser',
    'Department lead',
    'Shop manager',
    'Repair technician',
    'Cashier',
    'Trainer',
  ],
  brands,
  catalogue,
  sheets,
  levels: [
    'Spark',
    'Glow',
    'Pulse',
    'Surge',
    'Flash',
    'Arc',
    'Lightning',
    'Thunder',
    'Storm',
    'Supernova',
  ],
  trophies: [
    [
      '🏆',
      'First gold',
      'Win your first gold medal',
      'You have won your first gold medal',
      'first gold',
    ],
    [
      '🔥',
      'On fire',
      'Learn on five days in a row',
      'Five days in a row. Keep going!',
      'five days',
    ],
    [
      '⚡',
      'Lightning round',
      'Win a battle in under a minute',
      'Won in under a minute',
      'quick win',
    ],
    [
      '🎯',
      'Bull’s eye',
      'Answer a whole quiz without a mistake',
      'A whole quiz without a mistake',
      'perfect quiz',
    ],
    ['🚀', 'Lift-off', 'Finish ten lessons', 'Ten lessons finished', 'ten lessons'],
    ['🤝', 'Good company', 'Sponsor a colleague', 'Somebody joined because of you', 'sponsor'],
    [
      '🎧',
      'Golden ears',
      'Win gold in all lessons on headphones and speakers',
      'Nobody hears more than you',
      'headphones',
    ],
    [
      '🌱',
      'Green thumb',
      'Finish the greener choices',
      'You know how things live longer',
      'greener choices',
    ],
    [
      '👑',
      'Shop champion',
      'Lead your shop for a week',
      'A week at the top of your shop',
      'leads the shop',
    ],
    ['🧠', 'Know-it-all', 'Collect thirty gold medals', 'Thirty gold medals', 'thirty golds'],
  ],
  labels: [
    'Easy to explain',
    'Customers love it',
    'Good value',
    'Beautiful',
    'Needs a demo',
    'Solid',
  ],
  rules,
  faq,
  links,
  forms,
  banners: { top, news },
  contests,
  collections,
  reviews,
  topics,
  promos,
  questions,
};
