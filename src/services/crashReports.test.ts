import { recordError } from './crashReports';
import { httpMeasurement } from './measurementService';
import { recordedReports } from './reportRecorder';

test.each([
  [
    new Error('refused: authentification_token=abc123&idmember=4'),
    'authentification_token=…&idmember=4',
  ],
  [
    new Error('bad body {"password":"pa55","email":"lea@shop.fr"}'),
    '{"password":"…","email":"…@…"}',
  ],
  [{ code: 'KO-AUTH', status: 403, config: { data: 'password=pa55' } }, 'KO-AUTH 403'],
  ['offline', 'offline'],
  [null, 'null'],
])('reports %j without secrets', (error, message) => {
  recordError(error);
  const report = recordedReports.at(-1);
  expect(report).toMatchObject({ type: 'error', message: expect.stringContaining(message) });
  expect(JSON.stringify(report)).not.toMatch(/abc123|pa55|lea@/);
});

test('only errors are sent before collection is enabled, and a failing service breaks nothing', async () => {
  const posted: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, init) => {
    posted.push(JSON.parse(String(init?.body)).type);
    throw new TypeError('Failed to fetch');
  });
  const service = httpMeasurement('https://collector.example');
  await service.send({ type: 'event', name: 'menu_event', params: {} });
  await service.send({ type: 'error', name: 'Error', message: 'x' });
  expect(posted).toEqual(['error']);
  await service.enable();
  await service.send({ type: 'screen', screen_name: 'home_view', screen_class: 'home_view' });
  expect(posted).toEqual(['error', 'event', 'screen']);
});
