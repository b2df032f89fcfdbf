import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';

it('refreshes the launch after a quiz, even if the member didn’t wait for the result', async () => {
  const { http, requests } = fakeHttp({ '/Quizzes/submit': { response: {} } });
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  const run = { idquizz: 5, answers: {}, durations: {} };
  await store.dispatch(actions.products.saveQuiz({ ...run, step: 1, page: {} as never }));
  await store.dispatch(actions.products.submitQuiz({ ...run, idlesson: 9 }));
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(requests.map(({ route }) => route)).toEqual(['/Quizzes/submit', '/Home/launchV2']);
  expect(store.getState().products.data.savedQuizz).toEqual([]);
});
