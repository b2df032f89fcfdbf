/*
 * Collects the useful links of the company in named groups. Each entry starts with a word for its
 * kind, and that word decides what its third part has to be.
 */
import { paper, shop } from '../../../pictures/addresses.ts';
import type { LinkSeed } from '../seeds.ts';

/**
 * A 'link' takes an address from `shop`, a 'file' takes one from `paper`, and a 'text' carries its
 * HTML right here and leads nowhere else. Swapping the kind without the third part would show
 * markup as an address, or an address as text. The names given to `paper` are keys and not titles,
 * so look at that function before adding one.
 */
export const links: LinkSeed[] = [
  {
    group: 'With the customer',
    entries: [
      ['link', 'Our online shop', shop('VOLTANE')],
      ['file', 'Returns, step by step', paper('returns')],
      ['file', 'The sales talk in four sentences', paper('memo')],
      [
        'text',
        'When a product is out of stock',
        '<p>Look into the <strong>online shop</strong>: what is there today is in your shop tomorrow. Offer to have it sent home, and write down the number of the order.</p>',
      ],
    ],
  },
  {
    group: 'Test reports that we trust',
    entries: [
      ['link', 'Headphones: the buyers’ choice', shop('VOLTANE')],
      ['link', 'Which washing machine lasts longest?', shop('VOLTANE')],
      ['file', 'How to read an energy label', paper('guide')],
    ],
  },
  {
    group: 'For you',
    entries: [
      [
        'text',
        'Numbers to call',
        '<ul><li>Repairs: <strong>14 21</strong></li><li>Deliveries: <strong>14 35</strong></li><li>Academy: <a href="mailto:academy@voltane.example">academy@voltane.example</a></li></ul>',
      ],
      ['file', 'Charter', paper('charter')],
    ],
  },
];
