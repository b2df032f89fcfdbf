import type { RawRankingItem } from '@/records/ranking';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';

const filters = {
  idcategory_store: [{ idcategory_store: 23 }, { idcategory_store: 24 }],
  idbrand: [],
  idjob_store: [{ idjob_store: 2 }],
  idsegment: [],
  idlesson: [],
  idquizz: [],
  min_quizz: 2,
};
const contest = { ranking_start_date: '2026-12-01', ranking_end_date: '2027-01-31', filters };
const running = { ...contest, idranking: 5 };
const archived = { ...running, idranking_archive: 9 };

/** Dates and filters of a contest without an id, which every page must send. */
const counted = {
  type: 'pos',
  month: null,
  date_start: '2026-12-01',
  date_end: '2027-01-31',
  idcategory_store: [23, 24],
  idjob_store: [2],
  min_quizz: 2,
};

const [LIVE, ARCHIVE] = ['/Rankings/getV2', '/Rankings/getArchiveV2'];

it.each([
  ['over', archived, {}, ARCHIVE, { idranking_archive: 9 }],
  ['over, further on', archived, { offset: 10 }, ARCHIVE, { idranking_archive: 9, offset: 10 }],
  ['running', running, {}, LIVE, { type: 'pos', month: null, idranking: 5, min_quizz: 2 }],
  ['running, further on', running, { offset: 10 }, LIVE, { idranking: 5, offset: 10 }],
  ['without an id', contest, {}, LIVE, counted],
  ['without an id, further on', contest, { offset: 10 }, LIVE, { ...counted, offset: 10 }],
])('asks for a contest that is %s', async (_case, item, page, route, body) => {
  const { http, requests } = fakeHttp({ [LIVE]: {}, [ARCHIVE]: {} });
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  const args = { type: 'pos', item: item as unknown as RawRankingItem, ...page } as const;
  await store.dispatch(actions.ranking.getRankingDetail(args));
  const [sent] = requests;
  const isSent = ([, value]: [string, unknown]) => !(Array.isArray(value) && !value.length);
  expect(sent?.route).toBe(route);
  expect(Object.fromEntries(Object.entries(sent?.body ?? {}).filter(isSent))).toEqual({
    authentification_token: 'token-1',
    ...body,
  });
});
