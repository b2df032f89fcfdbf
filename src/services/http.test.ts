import { createHttp } from './http';

function answerWith(body: string, status = 200) {
  const fetch = jest.fn(
    async (_address: string, _options: RequestInit) => new Response(body, { status }),
  );
  global.fetch = fetch as unknown as typeof global.fetch;
  return fetch;
}

const http = createHttp('https://api.example/');

it('posts the body to the route, form-encoded as the server expects', async () => {
  const fetch = answerWith('{}');
  await http.request({
    route: '/Members/getList',
    body: {
      token: null,
      search: 'a b',
      note: '(é)',
      left: undefined,
      ids: [4, 5],
      answers: { 12: [3] },
    },
  });
  const [address, options] = fetch.mock.calls[0] ?? [];
  expect(address).toBe('https://api.example/Members/getList');
  expect(options?.body).toBe(
    'token=&search=a%20b&note=%28%C3%A9%29&ids%5B0%5D=4&ids%5B1%5D=5&answers%5B12%5D%5B0%5D=3',
  );
});

it('decodes HTML references in texts at every depth, but leaves URLs alone', async () => {
  answerWith(
    JSON.stringify({
      response: [{ title: 'Caf&eacute;', picture: 'https://x.example/?a=1&copy=2', n: 3 }],
    }),
  );
  await expect(http.request({ route: 'AppsVersions' })).resolves.toEqual({
    response: [{ title: 'Café', picture: 'https://x.example/?a=1&copy=2', n: 3 }],
  });
});

it('converts ids and figures to numbers, and nothing else', async () => {
  const written = { idlesson: '7', idbrands: ['4', 5], rank_xp: '900', battle: '0' };
  const texts = {
    zipcode: '75011',
    idsession: 's1',
    ean: '376',
    score: '7.0',
    battle_ready: 'yes',
  };
  answerWith(JSON.stringify({ ...written, ...texts }));
  await expect(http.request({ route: 'x' })).resolves.toEqual({
    ...{ idlesson: 7, idbrands: [4, 5], rank_xp: 900, battle: 0 },
    ...texts,
  });
});

it.each([
  ['"0"', false],
  ['"no"', false],
  ['""', false],
  ['"yes"', true],
  ['true', true],
])('reads the flag %s as %j', async (written, flag) => {
  answerWith(`{"update_required":${written}}`);
  await expect(http.request({ route: 'x' })).resolves.toEqual({ update_required: flag });
});

it('converts names of digits back to texts', async () => {
  answerWith('{"username":4711,"registration_num":10245,"idmember":7}');
  await expect(http.request({ route: 'x' })).resolves.toEqual({
    username: '4711',
    registration_num: '10245',
    idmember: 7,
  });
});

it('converts a record with numbered keys back to a list', async () => {
  answerWith(
    JSON.stringify({
      response: { 1: { idlesson: 7, idbrands: { 0: '4', 2: '5' } }, 3: { promo: {}, brand: [] } },
      correction: { answers: { 1: '12', 2: '11' } },
    }),
  );
  await expect(http.request({ route: 'x' })).resolves.toEqual({
    response: [
      { idlesson: 7, idbrands: [4, 5] },
      { promo: [], brand: null },
    ],
    correction: { answers: { 1: '12', 2: '11' } },
  });
});

it.each([
  ['"0000-00-00 00:00:00"', null],
  ['"-0001-11-30 00:00:00"', null],
  ['"1970-01-01 01:00:00"', null],
  ['0', null],
  ['false', null],
  ['1798000000', '2026-12-23T04:26:40.000Z'],
  ['"1798000000000"', '2026-12-23T04:26:40.000Z'],
  ['"20261223"', '20261223'],
])('reads the date %s as %j', async (written, date) => {
  answerWith(`{"read_date":${written}}`);
  await expect(http.request({ route: 'x' })).resolves.toEqual({ read_date: date });
});

it.each([
  [
    'a refusal',
    '{"code":"KO","message":"KO-COUNT"}',
    400,
    { code: 'KO', message_app: 'KO-COUNT', status: 400 },
  ],
  ['a server error', '', 500, { code: undefined, status: 500 }],
  [
    'the log-in page of a Wi-Fi',
    '<!doctype html><h1>Wi-Fi</h1>',
    200,
    { code: undefined, status: 200 },
  ],
])('fails on %s, without the body in the error', async (_what, answer, status, expected) => {
  answerWith(answer, status);
  const failure = await http
    .request({ route: '/x', body: { password: 'hunter2' } })
    .catch((error: Error) => error);
  expect(failure).toMatchObject(expected);
  expect(JSON.stringify(failure) + (failure as Error).stack).not.toContain('hunter2');
});

it('times out when no answer comes', async () => {
  global.fetch = ((_address: string, { signal }: RequestInit) =>
    new Promise((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
    })) as typeof global.fetch;
  jest.useFakeTimers();
  const ending = expect(http.request({ route: '/x' })).rejects.toThrow('in time');
  await jest.advanceTimersByTimeAsync(60_000);
  await ending;
  jest.useRealTimers();
});

it.each([
  [true, 'arrives'],
  [false, 'No answer in time'],
])('waits longer for the rest of a large answer: %j', async (isLarge, ending) => {
  global.fetch = (async (_address: string, { signal }: RequestInit) => ({
    ok: true,
    text: () =>
      new Promise((resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('aborted')));
        setTimeout(() => resolve('{"response":"arrives"}'), 100_000);
      }),
  })) as unknown as typeof global.fetch;
  jest.useFakeTimers();
  const asked = http.request({ route: '/x', isLarge }).then(
    (answer) => (answer as { response: string }).response,
    (error: Error) => error.message,
  );
  await jest.advanceTimersByTimeAsync(100_000);
  await expect(asked).resolves.toBe(ending);
  jest.useRealTimers();
});
