import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { recordedReports } from '@/services/reportRecorder';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';
import type { Ask } from './createAction';
import { createDomain } from './domain';
import { operations } from './operation';
import { requests } from './requests';

interface Data {
  names: string[];
}

type Asked = { kind: 'new' | 'old'; secret?: string };

const operation = operations<Data>();

/** Answers passed to `after`, in order. */
const kept: string[][] = [];

const shop = createDomain(
  { data: { names: [] } as Data, message: (text) => `shop-${text}` },
  {
    getNames: operation<Asked, { response: string[] }>({
      type: 'shop/names',
      route: '/Names',
      weight: ({ response }) => response.length,
      body: ({ kind }) => ({ kind }),
      apply: (_slice, { data }) => ({
        data: { names: data.response.map((name) => name.trim()) },
      }),
      after: ({ data }) => void kept.push(data.response),
    }),
    getAll: operation<void, { response: string[] }>({
      type: 'shop/all',
      route: '/All',
      isLarge: true,
    }),
    getName: operation<{ id: number }, { response: string }>({
      type: 'shop/name',
      route: '/Name',
      latestOnly: true,
      apply: (_slice, { data }) => ({ data: { names: [data.response] } }),
    }),
    addName: operation<{ name: string }>({
      type: 'shop/add',
      route: '/Add',
      changes: true,
      mayBeEmpty: true,
    }),
    clear: operation({ type: 'shop/clear', route: '/Clear', changes: true, mayBeEmpty: true }),
    leave: operation({
      type: 'shop/leave',
      leaves: 'app',
      async after(_left, { storage }) {
        await new Promise((resolve) => setTimeout(resolve));
        await storage.remove('userToken');
      },
    }),
  },
);

function setUp(answer: unknown, added: unknown = {}) {
  const { http, requests: sent } = fakeHttp({
    '/Names': answer,
    '/All': answer,
    '/Name': answer,
    '/Add': added,
    '/Clear': {},
  });
  const storage = fakeStorage({ userToken: 'token-1' });
  const services = { http, storage, save: async () => undefined, member: () => null };
  const reducer = combineReducers({ shop: shop.reducer });
  const store = legacy_createStore(reducer, applyMiddleware(requests({ shop }, services)));
  const dispatch = store.dispatch as Ask;
  const ask = (args: Asked) => dispatch(shop.actions.getNames(args));
  return { dispatch, sent, ask, state: () => store.getState().shop };
}

describe('a request', () => {
  it('sends the stored token and puts its answer into the slice', async () => {
    const { state, sent, ask } = setUp({ response: [' Ada '] });
    const ending = ask({ kind: 'new' });
    await expect(ending).resolves.toMatchObject({ status: 'answered' });
    expect(sent).toEqual([
      { route: '/Names', body: { authentification_token: 'token-1', kind: 'new' } },
    ]);
    expect(state().data.names).toEqual(['Ada']);
  });

  it('ends as refused with the server’s reason, and reports it', async () => {
    recordedReports.length = 0;
    const { state, ask } = setUp(refusal('KO-COUNT'));
    await expect(ask({ kind: 'old' })).resolves.toEqual({
      status: 'refused',
      message: 'shop-KO-COUNT',
    });
    expect(state().errors.getNames).toBeNull();
    expect(recordedReports).toMatchObject([{ type: 'error', message: 'KO-COUNT' }]);
  });

  it.each([
    ['a failure that is no refusal', refusal('KO-AUTH', 'KO-AUTH'), { code: 'KO-AUTH' }],
    ['an answer without a response', {}, { status: 502 }],
    ['an answer that breaks the reducer', { response: [42] }, { status: 502 }],
  ])('fails on %s, and stores nothing of its body', async (_name, answer, failure) => {
    const { state, ask } = setUp(answer);
    await expect(ask({ kind: 'new', secret: 'hunter2' })).resolves.toMatchObject({
      status: 'failed',
    });
    const held = state();
    expect(held.errors.getNames).toMatchObject(failure);
    expect(JSON.stringify(held)).not.toContain('hunter2');
  });

  it('joins an identical pending one', async () => {
    const { sent, ask } = setUp({ response: [] });
    await Promise.all([ask({ kind: 'new' }), ask({ kind: 'new' }), ask({ kind: 'old' })]);
    expect(sent.map(({ body }) => body.kind)).toEqual(['new', 'old']);
    await ask({ kind: 'new' });
    expect(sent).toHaveLength(3);
  });

  it.each([
    ['is sent again', shop.actions.getNames({ kind: 'new' }), 2],
    ['is still waited for if it may take long', shop.actions.getAll(), 1],
    ['isn’t sent twice if it changes something', shop.actions.addName({ name: 'Eve' }), 1],
  ])('without an answer for some seconds %s', async (_what, request, times) => {
    jest.useFakeTimers();
    const silence = new Promise(() => {});
    const { dispatch, sent } = setUp(silence, silence);
    void dispatch(request);
    await jest.advanceTimersByTimeAsync(6000);
    void dispatch(request);
    await jest.advanceTimersByTimeAsync(0);
    jest.useRealTimers();
    expect(sent).toHaveLength(times);
  });

  describe('sent before a change', () => {
    async function cross(...answers: string[][]) {
      const arrivals = answers.map(() => Promise.withResolvers<unknown>());
      let asked = 0;
      const all = setUp(() => arrivals[asked++]?.promise);
      const first = all.ask({ kind: 'new' });
      await all.dispatch(shop.actions.addName({ name: 'Eve' }));
      const second = all.ask({ kind: 'new' });
      arrivals[1]?.resolve({ response: answers[1] });
      await second;
      arrivals[0]?.resolve({ response: answers[0] });
      await first;
      return all;
    }

    it('isn’t joined afterwards, and doesn’t overwrite the newer answer', async () => {
      kept.length = 0;
      const { sent, state } = await cross(['Ada'], ['Ada', 'Eve']);
      expect(sent.map(({ route }) => route)).toEqual(['/Names', '/Add', '/Names']);
      expect(state().data.names).toEqual(['Ada', 'Eve']);
      expect(kept).toEqual([['Ada', 'Eve']]);
    });

    it('still counts if it weighs more than the newer answer', async () => {
      const { state } = await cross(['Ada', 'Bob', 'Cleo'], ['Eve']);
      expect(state().data.names).toEqual(['Ada', 'Bob', 'Cleo']);
    });
  });

  it('that changes something isn’t sent twice after another change', async () => {
    const { dispatch, sent } = setUp({}, new Promise(() => {}));
    const add = () => void dispatch(shop.actions.addName({ name: 'Eve' }));
    add();
    await dispatch(shop.actions.clear());
    add();
    expect(sent.filter(({ route }) => route === '/Add')).toHaveLength(1);
  });

  it('with `latestOnly` replaces earlier ones', async () => {
    const arrivals = [1, 2, 3].map(() => Promise.withResolvers<unknown>());
    let asked = 0;
    const { dispatch, state } = setUp(() => arrivals[asked++]?.promise);
    const endings = [1, 2, 1].map((id) => dispatch(shop.actions.getName({ id })));
    for (const index of [2, 0, 1]) arrivals[index]?.resolve({ response: `Answer ${index}` });
    expect((await Promise.all(endings)).map(({ status }) => status)).toEqual([
      'ignored',
      'ignored',
      'answered',
    ]);
    expect(state().data.names).toEqual(['Answer 2']);
  });

  it('that changes no data keeps the same slice, to avoid re-rendering', async () => {
    const { dispatch, state } = setUp({});
    const before = state();
    await dispatch(shop.actions.addName({ name: 'Eve' }));
    expect(state()).toBe(before);
  });

  it('isn’t sent with the token of a member who has just left', async () => {
    const { dispatch, sent, ask } = setUp({ response: [] });
    void dispatch(shop.actions.leave());
    await expect(ask({ kind: 'new' })).resolves.toEqual({ status: 'ignored' });
    expect(sent).toEqual([]);
  });

  it('writes nothing for a member who has left meanwhile', async () => {
    let arrive: (answer: unknown) => void = () => undefined;
    const { state, dispatch, ask } = setUp(
      () =>
        new Promise((resolve) => {
          arrive = resolve;
        }),
    );
    const ending = ask({ kind: 'new' });
    await new Promise((resolve) => setTimeout(resolve));
    void dispatch(shop.actions.leave());
    arrive({ response: ['Ada'] });
    await expect(ending).resolves.toEqual({ status: 'ignored' });
    expect(state().data.names).toEqual([]);
  });
});
