/*
 * Describes the sales offers, nested as promotion, group, offer and associated product. The
 * promotion alone carries the period, and it applies to all groups and offers inside it. An offer
 * names its product in `about` and adds the advantages it has: a percentage, or refund, bonus and
 * insurance as Markdown text.
 */
import type { PromoSeed } from '../seeds.ts';

export const promos: PromoSeed[] = [
  {
    title: 'Back to work',
    days: [-3, 11],
    groups: [
      {
        title: 'Work anywhere',
        offers: [
          {
            about: 'Oktiv Air 14',
            percent: 15,
            refund: 'Oktiv pays **100\u00a0€** back to everybody who studies or teaches.',
            form: true,
            bonus: 'Up to **200\u00a0€** for the old laptop, if it still starts',
            insurance: 'Two years against falls and coffee, for **6\u00a0€ a month**',
            text: 'Ask what they carry every day, and put the Air on top of it.',
            associates: [
              {
                about: 'Oktiv Glide',
                percent: 40,
                text: '**Together:** the mouse for 29.40\u00a0€',
              },
              {
                about: 'Oktiv Type',
                percent: 20,
                text: '**Together:** 20\u00a0% off the keyboard',
              },
            ],
          },
          { about: 'Oktiv Type', percent: 15, text: 'Let them type a whole sentence.' },
          { about: 'Oktiv Glide', percent: 15, text: 'For the right hand, and for the left one.' },
          {
            about: 'Pixaro One',
            percent: 10,
            text: 'The price holds with and without a contract.',
          },
        ],
      },
      {
        title: 'Old for new',
        offers: [
          {
            about: 'Pixaro One',
            percent: 10,
            bonus: '**80\u00a0€** on top of what the old phone is worth',
            insurance: 'A new screen within a day, for **5\u00a0€ a month**',
            text: 'Save the pictures first, then look up the value *together*.',
            associates: [{ about: 'Pixaro PowerCard', percent: 50, text: 'Half price beside it' }],
          },
          {
            about: 'Cafelia Barista',
            refund: 'Cafelia pays **80\u00a0€** back for any old coffee machine.',
            form: true,
            text: 'Three kilos of beans are in the box.',
            associates: [
              { about: 'Cafelia Milk Jug', percent: 30, text: 'Keeps the milk cold beside it' },
            ],
          },
        ],
      },
    ],
  },
  {
    title: 'All year round',
    days: [-140, null],
    groups: [
      {
        title: 'We take the old one along',
        offers: [
          {
            about: 'Brizea Wash 9',
            bonus: 'Delivery, connection and collection of the old one: **free**',
            text: 'Ask about the floor, the stairs and the door.',
          },
          {
            about: 'Domivia Degree',
            refund: 'The state pays back **a fifth** of thermostats that save energy.',
            form: true,
            text: 'The form takes five minutes. Help to fill it in.',
          },
        ],
      },
    ],
  },
  {
    title: 'The kitchen week',
    days: [-24, -10],
    groups: [
      {
        title: 'Cooked in the shop',
        offers: [
          { about: 'Kelvane Flow Hob', percent: 20, text: 'With a pan that fits.' },
          { about: 'Kelvane Slow Pot', percent: 20, text: 'With a book of forty recipes.' },
        ],
      },
    ],
  },
];
