import { battleGenerator } from '@/records/battle';
import { brandGenerator } from '@/records/brand';
import { commentGenerator } from '@/records/comment';
import { documentationGenerator, documentsGenerator } from '@/records/documents';
import { feedGenerator } from '@/records/feed';
import { jobsGenerator } from '@/records/job';
import { labelGenerator } from '@/records/label';
import { languageSettingsGenerator } from '@/records/language';
import { lessonGenerator } from '@/records/lesson';
import { levelGenerator } from '@/records/level';
import { notificationGenerator } from '@/records/notification';
import { othersGenerator } from '@/records/others';
import { posDetailGenerator } from '@/records/pos';
import { productGenerator } from '@/records/product';
import { profileGenerator } from '@/records/profile';
import { promotionGenerator } from '@/records/promo';
import { quizGenerator } from '@/records/quiz';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { trophyGenerator } from '@/records/trophy';
import { videoGenerator } from '@/records/video';

/** Records with all their lists and nested records, but only a few single values. */
const member = { idmember: 1, others_store_pos: [{ idstore_pos: 2, pos: 'Lyon' }] };
const pos = { idstore_pos: 2, city: 'Lyon', status: 'on', visible: 'on' };
const periods = { total: { trophies: [1] }, month: {}, week: {}, day: {} };
const question = {
  idquestion: 1,
  metadata: { lesson: 'Lesson', brand: 'Brand' },
  answers: [{ idanswer: 1 }],
  correction: { answers: [1] },
};
const promo = {
  products_groups: [
    { products: [{ url_odr: 'a', variants: [{ ean: '1' }], associate_products: [{ ean: '2' }] }] },
  ],
};

// biome-ignore lint/suspicious/noExplicitAny: what arrives here is anything but a typed record.
const mappers: [name: string, mapper: (raw: any) => unknown, complete: object][] = [
  [
    'battle',
    (raw) => battleGenerator(raw, raw?.members?.[0]),
    { members: [member], poss: [pos], podium_members: [{ idmember: 1 }], podium_pos: [pos] },
  ],
  ['brand', brandGenerator, { idbrand: 1, color: 'FF8800' }],
  ['comment', commentGenerator, { member, labels: [1], reply: { comment: 'Thanks' } }],
  ['documentation', documentationGenerator, { categories: [{ contents: [{ title: 'Rules' }] }] }],
  ['documents', (raw) => documentsGenerator(raw, raw), { cgu: 'https://quorvel.test/cgu.pdf' }],
  ['feed block', feedGenerator, { code: 'new_lesson', data: { lessons: [] } }],
  ['jobs', jobsGenerator, [{ idjob_store: 1, status: 'on', visible: 'on' }]],
  ['label', labelGenerator, { idlabel: 1 }],
  ['dictionary', languageSettingsGenerator, { ens_skills_txt: 'Talents' }],
  ['lesson', (raw) => lessonGenerator(raw, []), { idlesson: 1, status: 'on' }],
  ['level', levelGenerator, { idmember_level: 1 }],
  ['notification', notificationGenerator, { idnotification: 1, data: { idlesson: 1 } }],
  ['others', othersGenerator, [{ group: 'Guides', features: [{ type: 'link' }] }]],
  [
    'product',
    productGenerator,
    { lifestyle_picture: ['a'], idlesson: [1], stocks: [{}], prices: [{}] },
  ],
  [
    'profile',
    profileGenerator,
    {
      member_key_points: { level: { xp_minimum: 1 }, next_level: { xp_minimum: 2 } },
      response: {
        member,
        stats: periods,
        medals: { categories_stores: [{ idcategory_store: 1 }], brands: [{ idbrand: 1 }] },
      },
    },
  ],
  ['promotion', promotionGenerator, promo],
  ['question', quizGenerator, question],
  ['quiz', quizGenerator, { idquizz: 1, questions: [question] }],
  ['settings', settingsGenerator, { bt_1: 'FFC700' }],
  ["shop's page", posDetailGenerator, { response: { pos, members: [member], stats: periods } }],
  ['trophy', trophyGenerator, { idtrophy: 1 }],
  ['video', videoGenerator, { idvideo: 1, timecode: [{ title: 'Start' }] }],
];

/** Copies of the value, each with one part missing, null, empty or `[null]`, at any depth. */
function* damaged(value: unknown): Generator<unknown> {
  yield* [undefined, null, [], [null]];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, part] of Object.entries(value)) {
    for (const broken of damaged(part)) {
      yield Array.isArray(value) ? [broken] : { ...value, [key]: broken };
    }
  }
}

test.each(mappers)('%s: missing parts cause no error', (_name, mapper, complete) => {
  for (const raw of [complete, ...damaged(complete)]) {
    try {
      mapper(raw);
    } catch (error) {
      throw new Error(`Fails on ${JSON.stringify(raw)}`, { cause: error });
    }
  }
});
