import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { navigationRef } from '@/navigation/navigate';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import { LoadingLang } from './LoadingLang';
import { START_TIMEOUT } from './startUp';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['when all data are in', true],
  ['after the timeout', false],
])('calls back %s, and only once', async (_when, isAnswered) => {
  const launch = Promise.withResolvers<unknown>();
  const arrive = () =>
    launch.resolve(twoCompanies['/Home/launchV2']({ authentification_token: 'token-1' }));
  const answers = { ...twoCompanies, '/Home/launchV2': () => launch.promise };
  const { requests } = await renderScreen(ROUTES.APP.LOADING_LANG, LoadingLang, answers);
  const callback = jest.fn();
  await act(() => navigationRef.dispatch(CommonActions.setParams({ callback })));
  expect(callback).not.toHaveBeenCalled();
  if (isAnswered) await act(async () => arrive());
  else await act(() => jest.advanceTimersByTimeAsync(START_TIMEOUT * 1000));
  expect(callback).toHaveBeenCalledTimes(1);
  arrive();
  await act(() => jest.advanceTimersByTimeAsync(START_TIMEOUT * 1000));
  expect(callback).toHaveBeenCalledTimes(1);
  expect(requests.filter(({ route }) => route === '/Home/launchV2')).toHaveLength(1);
});
