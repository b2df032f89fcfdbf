import { act, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Animated, AppState } from 'react-native';
import { Text } from '@/components/common/Text';
import { ROUTES } from '@/constants/routes';
import { back, go, replace } from '@/navigation/navigate';
import type { RawLessonPage } from '@/records/lessonPage';
import { lessonDetailGenerator } from '@/records/lessonPage';
import type { RawProductPage } from '@/records/productPage';
import { measurement } from '@/services/measurement';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import { renderWithStore } from '@/testing/renderWithStore';
import LearningDetails from './LearningDetails';
import { LearningDetailsBis } from './LearningDetailsBis';
import { LearningDetailsSliderNEW, LearningDetailsSliderRNVideo } from './media/earlierSliders';
import {
  LearningDetailsCommentsCard,
  LearningDetailsMedals,
  LearningDetailsScoreCard,
} from './parts/LessonCards';
import { useLessonPage } from './useLessonPage';

const { COMMENTS, DETAILS, PROMOTION, QUIZ, VIDEO_PLAYER } = ROUTES.APP.LEARNING;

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
  // The server sends a title of digits as a number.
  datasheet: [{ idgroup: 1, group: 2027, features: [] }],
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

it("shows the tapped card's data while loading, and links to the lesson's quiz", async () => {
  const late = new Promise(() => {});
  const params = { idproduct: 1, product: card };
  const first = await renderScreen({ name: DETAILS, params }, LearningDetails, {
    '/Products/getListV2': late,
    '/Lessons/getListV2': late,
  });
  expect(screen.getByRole('heading', { name: 'Lamp Two' })).toBeOnTheScreen();
  expect(screen.getByText('Aurevia')).toBeOnTheScreen();
  await first.unmount();

  const { opened } = await renderScreen({ name: DETAILS, params }, LearningDetails, answers);
  expect(await screen.findByText('Warm light.')).toBeOnTheScreen();
  await userEvent.press(await screen.findByRole('button', { name: 'Go to the quiz' }));
  expect(opened()).toMatchObject({
    name: QUIZ.RULES,
    params: { idlesson: 11, idproduct: 1, idquizz: 5 },
  });
});

it('keeps nothing of the previous product, even if the next one no longer exists', async () => {
  await renderScreen({ name: DETAILS, params: { idproduct: 1 } }, LearningDetails, answers);
  expect(await screen.findByText('Warm light.')).toBeOnTheScreen();
  await act(async () => go(DETAILS, { idproduct: 2, product: { name: 'Radio' } }));
  expect(screen.getByRole('heading', { name: 'Radio' })).toBeOnTheScreen();
  expect(screen.queryByText('Warm light.')).toBeNull();
  expect(await screen.findByText("This isn't available any more")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Go to the quiz' })).toBeNull();
});

const WaitsForLesson = () => (
  <Text>{useLessonPage({ idproduct: 3 }).isLessonDue ? 'Waits' : 'Waits no more'}</Text>
);

it("stops waiting for a lesson that the server doesn't send", async () => {
  jest.useFakeTimers();
  const gone = { idproduct: 3, product: { idproduct: 3, idlesson: [33] }, lessons: [] };
  await renderScreen({ name: DETAILS, params: { idproduct: 3 } }, WaitsForLesson, {
    '/Products/getListV2': { response: [gone] },
    '/Lessons/getListV2': { response: [] },
  });
  expect(await screen.findByText('Waits')).toBeOnTheScreen();
  expect(await screen.findByText('Waits no more', {}, { timeout: 5000 })).toBeOnTheScreen();
  jest.useRealTimers();
});

/** Lessons on the member's own list, for the launch answer. */
const pinned: { idlesson: number }[] = [];

/** Renders a component for a company with all features switched on, except perhaps reviews. */
async function drawFor(reviews: 'yes' | 'no', component: ComponentType, more: object = {}) {
  const settings = {
    learning_comment_switch: reviews,
    learning_pin_switch: 'yes',
    learning_price_astrisk: 'yes',
    learning_share_switch: 'yes',
  };
  const offer = { idproduct: 1, variants: [], associate_products: [] };
  const labels = ['-10%', '-20%'];
  const products = labels.map((product_label) => ({ ...offer, product_label }));
  const promo = [{ products_groups: [{ products }] }];
  const launch = { timestamp: 1, settings, promo };
  const drawn = await renderScreen({ name: DETAILS, params: { idproduct: 1 } }, component, {
    ...answers,
    '/Home/launchV2': () => ({
      member_key_points: {},
      response: { ...launch, member: { todo: { lessons: [...pinned] } } },
    }),
    ...more,
  });
  await act(async () => void (await drawn.store.dispatch(actions.auth.launch())));
  return drawn;
}

it('counts a view as soon as the page has a video, even if it loads slowly', async () => {
  const send = jest.spyOn(measurement, 'send').mockClear();
  const steps = [{ type: 'VIDEO', idvideo: 8, video: 'https://shop.example/lamp.m3u8' }];
  await drawFor('no', LearningDetails, {
    '/Products/getListV2': { response: [{ ...page, lessons: [{ ...lesson, steps }] }] },
    '/Lessons/getListV2': { response: [{ ...lesson, steps }] },
  });
  const ids = { screen: 'lesson_view', id_lesson: '11', id_video: '8' };
  const views = ['learning_video_play_event', 'lesson_video_view'].map((name) =>
    expect.objectContaining({ name, params: ids }),
  );
  const reports = send.mock.calls.map(([report]) => report);
  expect(reports.filter((report) => 'name' in report && /video/.test(report.name))).toEqual(views);
  // This lesson has no quiz.
  expect(screen.queryByRole('button', { name: 'Go to the quiz' })).toBeNull();
});

it('shows a pin even if the page was left before the server answered', async () => {
  const sent = Promise.withResolvers<object>();
  await drawFor('no', LearningDetails, {
    '/LessonsTodos/create': () => sent.promise,
  });
  await userEvent.press(await screen.findByRole('switch', { name: 'Pin' }));
  await act(async () => replace(PROMOTION, { idproduct: 1 }));
  await act(async () => go(DETAILS, { idproduct: 1 }));
  expect(await screen.findByRole('switch', { name: 'Pin', checked: false })).toBeOnTheScreen();
  pinned.push({ idlesson: 11 });
  await act(async () => sent.resolve({}));
  expect(await screen.findByRole('switch', { name: 'Pinned', checked: true })).toBeOnTheScreen();
});

it.each([
  ['yes', ['Size', 'Related documents']],
  ['no', ['Related documents', 'Size']],
] as const)('draws the earlier page for a company with reviews: %s', async (reviews, order) => {
  const send = jest.spyOn(measurement, 'send');
  const whole = {
    ...page,
    product: { ...page.product, prices: [{ price: 20, vat_rate: null }] },
    datasheet: [{ idgroup: 1, group: 'Size', features: [] }],
    others: [{ group: 'Guides', features: [{ feature: 'Guide', type: 'text', content: '' }] }],
  };
  const { opened } = await drawFor(reviews, LearningDetailsBis, {
    '/Products/getListV2': { response: [whole] },
  });
  expect(await screen.findByText('Warm light.')).toBeOnTheScreen();
  expect(screen.queryByText(/Recommended price/)).toBeNull();
  const parts = screen.getAllByText(/^(Size|Related documents)$/);
  expect(parts.map(({ props }) => props.children)).toEqual(order);

  await userEvent.press(screen.getByRole('button', { name: '-20%' }));
  expect(opened()).toMatchObject({ name: PROMOTION, params: { idproduct: 1 } });
  await act(async () => back());
  await userEvent.press(screen.getByRole('button', { name: '4, See the reviews' }));
  expect(opened()).toMatchObject({ name: COMMENTS, params: { idproduct: 1 } });
  const reports = send.mock.calls.map(([report]) => 'name' in report && report.name);
  expect(reports).toContain('lesson_section_event');
  expect(reports).not.toContain('product_promo_event');
});

it('the earlier page reports how much was watched only when the app is left', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const send = jest.spyOn(measurement, 'send').mockClear();
  const alone = { ...page, product: { ...page.product, idlesson: [] }, lessons: [] };
  const { unmount } = await drawFor('no', LearningDetailsBis, {
    '/Products/getListV2': { response: [alone] },
  });
  const watched = () =>
    send.mock.calls.flatMap(([report]) =>
      report.type === 'event' && report.name === 'lesson_video_complete' ? [report.params] : [],
    );
  await act(async () => {
    for (const [event, tell] of listen.mock.calls) if (event === 'change') tell('inactive');
  });
  await unmount();
  expect(watched()).toEqual([
    { screen: 'lesson_view', id_lesson: null, id_video: null, duration: null },
  ]);
});

it.each([
  ['the given preview', LearningDetailsSliderNEW, 1],
  ['nothing', LearningDetailsSliderRNVideo, 0],
])('shows %s instead of a video that plays on its own page', async (_, Slider, count) => {
  const onShare = jest.fn();
  const { opened } = await drawFor('no', () => (
    <Slider
      name="Lamp"
      offset={new Animated.Value(0)}
      video="https://shop.example/lamp.m3u8"
      picture={undefined}
      images={[]}
      views={12}
      reviews={4}
      ratings={2}
      onReviews={() => {}}
      onShare={onShare}
      onProgress={() => {}}
      onEnd={() => {}}
      theVideo={() => <Text>Preview</Text>}
    />
  ));
  expect(screen.queryAllByText('Preview')).toHaveLength(count);
  expect(screen.queryAllByText('12 view(s)')).toHaveLength(count);
  expect(screen.queryByRole('button', { name: '4, See the reviews' })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Share this lesson' }));
  expect(onShare).toHaveBeenCalled();
  for (const name of ['Play', 'Full screen']) {
    await userEvent.press(screen.getByRole('button', { name }));
    expect(opened()).toMatchObject({
      name: VIDEO_PLAYER,
      params: { videoUrl: 'https://shop.example/lamp.m3u8' },
    });
    await act(async () => back());
  }
});

it('draws the cards that no page uses', async () => {
  const shown = lessonDetailGenerator(lesson);
  const onPress = jest.fn();
  await renderWithStore(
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
