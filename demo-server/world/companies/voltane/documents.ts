/*
 * Holds the help texts of the company as two documents of the same form: sections with a name,
 * each with pairs of a heading and an HTML answer. They are plain strings, so changing a number
 * here changes what people read and not how points or battles are counted. Some facts stand in
 * both documents and have to be kept equal by hand.
 */
import type { DocumentSeed } from '../seeds.ts';

/**
 * The amounts are told as prose: by this text, a gold medal and a battle won make 100 + 20 = 120
 * points. The three days for an invitation come back in the answer to 'My colleague never answers'
 * in `faq`, so edit both together.
 */
export const rules: DocumentSeed = [
  {
    name: 'Points and levels',
    contents: [
      [
        'How do I earn points?',
        '<p>Every lesson ends with a quiz. <strong>Gold</strong> brings 100 points, silver 60 and bronze 30. Battles won bring 20 more.</p>',
      ],
      [
        'What are coins for?',
        '<p>Coins show how active you are. They are never taken away, and they cannot be exchanged for money.</p>',
      ],
    ],
  },
  {
    name: 'Battles',
    contents: [
      [
        'How does a battle work?',
        '<p>You and a colleague answer the same questions. The most right answers win. With equal scores, the faster player wins.</p>',
      ],
      ['How long do I have?', '<p>An invitation stays open for <em>three days</em>.</p>'],
    ],
  },
];

/**
 * Answers hold complete HTML blocks, a paragraph or a list, so a new one needs its own closed
 * `<p>`, `<ul>` or `<ol>` and not bare text. Some answers quote labels of the app, such as 'Forgot
 * your password?' and 'Notifications'; they lead people astray once those labels are renamed.
 */
export const faq: DocumentSeed = [
  {
    name: 'My account',
    contents: [
      [
        'I have moved to another shop',
        '<p>Open your profile, then your details, and choose the new shop. Your points move with you.</p>',
      ],
      [
        'Can I hide my name in the ranking?',
        '<ul><li>Public: everybody sees your name and picture.</li><li>Private: your shop does.</li><li>Anonymous: nobody does.</li></ul>',
      ],
      [
        'I have forgotten my password',
        '<p>Tap <em>Forgot your password?</em> where you log in: a mail brings you a new one. If none comes, your department lead can ask for it.</p>',
      ],
    ],
  },
  {
    name: 'Lessons',
    contents: [
      ['Can I take a quiz again?', '<p>Yes, as often as you like. Your best medal counts.</p>'],
      [
        'A product is missing',
        '<p>Write to us from the toolbox. New products usually arrive on Monday.</p>',
      ],
      [
        'Does learning at home count as work?',
        '<p>You have <strong>an hour a week</strong> in the shop for it. Whoever learns at home does so because they like to.</p>',
      ],
    ],
  },
  {
    name: 'Battles and challenges',
    contents: [
      [
        'My colleague never answers',
        '<p>After three days the battle ends, and nobody loses points.</p>',
      ],
      [
        'Why can’t I start a battle?',
        '<ol><li>You need three medals first.</li><li>There are so many battles a day, and tomorrow there are new ones.</li></ol>',
      ],
    ],
  },
  {
    name: 'The app',
    contents: [
      [
        'The Wi-Fi in my shop is bad',
        '<p>What you have opened once stays on your phone: lessons, rankings, products. Answers that could not be sent wait until you send them again.</p>',
      ],
      [
        'How do I get fewer messages?',
        '<p>In your profile, under <em>Notifications</em>, each kind has a switch of its own.</p>',
      ],
    ],
  },
];
