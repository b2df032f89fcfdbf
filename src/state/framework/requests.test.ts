import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';
import type { Ask } from './createAction';
import { createDomain } from './domain';
import { operations } from './operation';
import { requests } from './requests';

interface Data {
  names: string[];
}

const operation = operations<Data>();

const shop = createDomain(
  'shop',
  { data: { names: [] } as Data, message: (text) => `shop-${text}` },
  {
    getNames: operation<
      { kind: 'new' | 'old'; secret?: string },
      { response: string[] },
      'new' | 'old'
    >({
      type: 'shop/names',
      route: '/Names',
      kinds: ['new', 'old'],
      kind: ({ kind }) => kind,
      body: ({ kind }) => ({ kind }),
      apply: (_slice, { data }) => ({
        data: { names: data.response.map((name) => name.trim()) },
      }),
    }),
    leave: operation({ type: 'shop/leave', leaves: () => true }),
  },
);

function setUp(answer: unknown) {
  const { http, requests: sent } = fakeHttp({ '/Names': answer });
  const storage = fakeStorage({ userToken: 'token-1' });
  const services = { http, storage, save: async () => undefined };
  const reducer = combineReducers({ shop: shop.reducer });
  const store = legacy_createStore(reducer, applyMiddleware(requests({ shop }, services)));
  const dispatch = store.dispatch as Ask;
  const ask = (args: { kind: 'new' | 'old'; secret?: string }) =>
    dispatch(shop.actions.getNames(args));
  return { dispatch, sent, ask, state: () => store.getState().shop };
}

describe('a request', () => {
  it('goes out with the stored token and leaves its answer under its own kind', async () => {
    const { state, sent, ask } = setUp({ response: [' Ada '] });
    const ending = ask({ kind: 'new' });
    expect(state().loading.getNames).toEqual({ new: true, old: false });
    await expect(ending).resolves.toMatchObject({ status: 'answered' });
    expect(sent).toEqual([
      { route: '/Names', body: { authentification_token: 'token-1', kind: 'new' } },
    ]);
    expect(state()).toMatchObject({
      loading: { getNames: { new: false } },
      available: { getNames: { new: true, old: null } },
      data: { names: ['Ada'] },
    });
  });

  it('keeps a refusal as an outcome, with the words of the server', async () => {
    const { state, ask } = setUp(refusal('KO-COUNT'));
    await expect(ask({ kind: 'old' })).resolves.toEqual({
      status: 'refused',
      message_app: 'KO-COUNT',
    });
    const { available, errors, message } = state();
    expect([available.getNames.old, errors.getNames.old]).toEqual([false, null]);
    expect(message.getNames.old).toBe('shop-KO-COUNT');
  });

  it.each([
    ['a failure that is no refusal', refusal('KO-AUTH', 'KO-AUTH'), 'KO-AUTH'],
    ['an answer that the reducer chokes on', { response: [42] }, undefined],
  ])('ends on %s, and holds nothing of its body', async (_name, answer, code) => {
    const { state, ask } = setUp(answer);
    await expect(ask({ kind: 'new', secret: 'hunter2' })).resolves.toMatchObject({
      status: 'failed',
    });
    const held = state();
    expect(held.loading.getNames.new).toBe(false);
    expect(held.errors.getNames.new?.code).toBe(code);
    expect(JSON.stringify(held)).not.toContain('hunter2');
  });

  it('joins the same one that is still under way', async () => {
    const { sent, ask } = setUp({ response: [] });
    await Promise.all([ask({ kind: 'new' }), ask({ kind: 'new' }), ask({ kind: 'old' })]);
    expect(sent.map(({ body }) => body.kind)).toEqual(['new', 'old']);
    await ask({ kind: 'new' });
    expect(sent).toHaveLength(3);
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
    await expect(ending).resolves.toEqual({ status: 'left' });
    const { loading, available, data } = state();
    expect([loading.getNames.new, available.getNames.new, data.names]).toEqual([false, null, []]);
  });
});
