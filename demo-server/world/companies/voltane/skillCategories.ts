/*
 * Holds three categories of sales training as plain data, with no logic of its own. Each category
 * has its display fields and a list of product rows. A row is an array whose meaning lies in its
 * order: brand, emoji, title, a number that is 0 in each row here, a sentence about the topic, and
 * a last title. Two texts that change places would change their meaning too.
 */
import type { CategorySeed } from '../seeds.ts';

/**
 * The name "Greener choices" is also a key: a trophy condition in `deeds.ts` finds the category by
 * this exact text, so both must change together. `clip` can be left out, as the last category
 * does.
 */
export const skillCategories: CategorySeed[] = [
  {
    name: 'Welcome & discover',
    emoji: '👋',
    color: '12A594',
    clip: 'welcome',
    products: [
      [
        'Voltane Academy',
        '👋',
        'The first ten seconds',
        0,
        'A look, a smile, a word: how a visit begins.',
        'Welcome without "Can I help you?"',
      ],
      [
        'Voltane Academy',
        '❓',
        'Questions that open',
        0,
        'Understand the need before naming a product.',
        'Five open questions to know by heart',
      ],
      [
        'Voltane Academy',
        '👂',
        'The art of listening',
        0,
        'Say less, hear more, and sell what is wanted.',
        'Listen, rephrase, agree',
      ],
    ],
  },
  {
    name: 'Advise & conclude',
    emoji: '🤝',
    color: '5B3DF5',
    clip: 'talk',
    products: [
      [
        'Voltane Academy',
        '💬',
        'Answer an objection',
        0,
        '"Too expensive" is a question.',
        'Four steps from "no" to "maybe"',
      ],
      [
        'Voltane Academy',
        '🛡️',
        'Offer the guarantee',
        0,
        'When care and repair are worth it, and how to say so.',
        'The guarantee in plain words',
      ],
      [
        'Voltane Academy',
        '🤝',
        'Conclude well',
        0,
        'Help the customer decide, and stand by the choice.',
        'Signs that a customer is ready',
      ],
    ],
  },
  {
    name: 'Greener choices',
    emoji: '🌱',
    color: '30A46C',
    products: [
      [
        'Voltane Academy',
        '♻️',
        'Second life',
        0,
        'Trade-in, repair, recycling: who takes what.',
        'Trade-in: from old phone to new sale',
      ],
      [
        'Voltane Academy',
        '🔧',
        'Repair first',
        0,
        'The repairability score and what it tells.',
        'Read the repairability score',
      ],
    ],
  },
];
