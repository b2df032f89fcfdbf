import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawLessonPage } from '@/records/lessonPage';
import { lessonDetailGenerator } from '@/records/lessonPage';
import type { RawProductPage } from '@/records/productPage';
import { draw } from '@/testing/draw';
import { drawScreen } from '@/testing/drawScreen';
import LearningDetails from './LearningDetails';
import { LearningDetailsBis } from './LearningDetailsBis';
import {
  LearningDetailsCommentsCard,
  LearningDetailsMedals,
  LearningDetailsScoreCard,
} from './parts/LessonCards';

const { DETAILS, QUIZ } = ROUTES.APP.LEARNING;

const stats = { quizz_score_average: 7.5, medals_gold: 2, medals_silver: 1, medals_bronze: 0 };

const lesson = {
  lesson: { idlesson: 11, title: 'Light', picture: '', lesson_likes: 3, lesson_is_like: 'no' },
  steps: [{ type: 'QUIZZ', idquizz: 5, questions: [] }],
  stats: { total: stats, month: stats, week: stats, day: stats },
  member_stats: stats,
} as unknown as RawLessonPage;

const page = {
  idproduct: 1,
  product: { idproduct: 1, name: 'Lamp Two', idlesson: [11], picture: '' },
  description: 'Warm light.',
  comments: { total: 4, list: [] },
  datasheet: [],
  others: [],
  lessons: [lesson],
} as unknown as RawProductPage;

const answers = {
  '/Products/getListV2': ({ idproducts }: { idproducts?: unknown }) => ({
    response: String(idproducts) === '1' ? [page] : [],
  }),
  '/Lessons/getListV2': { response: [lesson] },
};
const card = { name: 'Lamp Two', brand: 'Aurevia', lessons: [{ idlesson: 11 }] };

it('stands with what the card knew, and leads to the quiz of its lesson', async () => {
  const late = new Promise(() => {});
  const params = { idproduct: 1, product: card };
  const first = await drawScreen({ name: DETAILS, params }, LearningDetails, {
    '/Products/getListV2': late,
    '/Lessons/getListV2': late,
  });
  expect(screen.getByRole('heading', { name: 'Lamp Two' })).toBeOnTheScreen();
  expect(screen.getByText('Aurevia')).toBeOnTheScreen();
  await first.unmount();

  const { opened } = await drawScreen({ name: DETAILS, params }, LearningDetails, answers);
  expect(await screen.findByText('Warm light.')).toBeOnTheScreen();
  await userEvent.press(await screen.findByRole('button', { name: 'Go to the quiz' }));
  expect(opened()).toMatchObject({
    name: QUIZ.RULES,
    params: { idlesson: 11, idproduct: 1, idquizz: 5 },
  });
});

it('begins afresh for another product, also for one that is gone', async () => {
  await drawScreen({ name: DETAILS, params: { idproduct: 1 } }, LearningDetails, answers);
  expect(await screen.findByText('Warm light.')).toBeOnTheScreen();
  await act(async () => go(DETAILS, { idproduct: 2, product: { name: 'Radio' } }));
  expect(screen.getByRole('heading', { name: 'Radio' })).toBeOnTheScreen();
  expect(screen.queryByText('Warm light.')).toBeNull();
  expect(await screen.findByText("This isn't available any more")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Go to the quiz' })).toBeNull();
});

it('draws what no route leads to', async () => {
  const params = { idproduct: 1 };
  const { opened, unmount } = await drawScreen(
    { name: DETAILS, params },
    LearningDetailsBis,
    answers,
  );
  await userEvent.press(await screen.findByRole('button', { name: '4, See the reviews' }));
  expect(opened()).toMatchObject({ name: ROUTES.APP.LEARNING.COMMENTS, params });
  await unmount();

  const shown = lessonDetailGenerator(lesson);
  const onPress = jest.fn();
  await draw(
    <>
      <LearningDetailsCommentsCard
        stars={{ count_total: 1, total_average: 4.5 }}
        comments={2}
        onEvaluations={onPress}
      />
      <LearningDetailsMedals lesson={shown} />
      <LearningDetailsScoreCard lesson={shown} />
    </>,
  );
  await userEvent.press(screen.getByText('1 score | 2 comments'));
  expect(onPress).toHaveBeenCalled();
  expect(screen.getByText('8/10')).toBeOnTheScreen();
});
