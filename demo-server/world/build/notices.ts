import { room, sticker } from '../../pictures/addresses.ts';
import { HOUR } from '../dates.ts';
import type { Company, Notice } from '../types.ts';

type Seed = Pick<Notice, 'type' | 'title' | 'body' | 'target'> & { icon: string; picture?: string };

function seeds({ lessons, products, categories, battles }: Company): Seed[] {
  const lesson = lessons[5] ?? lessons[0];
  const product = products[0];
  if (!lesson || !product) return [];
  const picture = room(product.emoji, product.tone);
  return [
    {
      type: 'new_lesson',
      icon: '📚',
      title: 'A new lesson is here',
      body: `${lesson.title}: four minutes that pay off on Saturday.`,
      target: { idlesson: lesson.idlesson },
    },
    {
      type: 'play_battle',
      icon: '⚡',
      title: 'You are challenged!',
      body: 'A colleague wants to know who knows more. Three days to answer.',
      target: { idbattle: battles[0]?.idbattle },
    },
    {
      type: 'new_product',
      icon: '🎁',
      title: `${product.name} has arrived`,
      body: 'In all shops from today. See what makes it special.',
      picture,
      target: { idproduct: product.idproduct },
    },
    {
      type: 'win_trophies',
      icon: '🏆',
      title: 'A trophy for you',
      body: 'First gold: the medal that starts a collection.',
      target: {},
    },
    {
      type: 'category',
      icon: '🎧',
      title: 'Sound week',
      body: 'All about headphones and speakers, until Sunday.',
      target: { idcategory_store: categories[1]?.idcategory_store },
    },
    {
      type: 'banner_page',
      icon: '🌱',
      title: 'Repair is the new new',
      body: 'Our workshops have repaired their 100,000th device.',
      target: { content: '<h2>Repair is the new new</h2><p>Thank you to all our workshops.</p>' },
    },
    { type: 'ranking', icon: '🥇', title: 'The month is over', body: 'See who won.', target: {} },
  ];
}

/** Newest first; the last ones have been read already. */
export function buildNotices(company: Company, firstId: number, now: number): Notice[] {
  return seeds(company).map(({ icon, picture, ...seed }, index) => {
    const at = now - (3 + index * 19) * HOUR;
    return {
      ...seed,
      idnotification: firstId + index,
      large_text: seed.body,
      at,
      readAt: index > 3 ? at + HOUR : null,
      viewed: index > 0,
      picture: picture ?? null,
      icon: sticker(icon),
    };
  });
}
