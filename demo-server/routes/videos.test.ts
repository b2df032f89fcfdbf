/** @jest-environment node */
import type { RawLessonPage, RawLessonStep } from '../../src/records/lessonPage.ts';
import type { RawVideo } from '../../src/records/video.ts';
import { device, withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

const isVideo = (step: RawLessonStep) => step.type === 'VIDEO';

test('views and likes of a video show on its lesson', async () => {
  const token = await signIn();
  const launch = await post('/Home/launchV2', { ...token, ...device });
  const [{ idlesson }] = launch.response.lessons;
  const read = async (): Promise<RawVideo> => {
    const { response } = await post('/Lessons/getListV2', { ...token, 'idlesson[0]': idlesson });
    return response[0].steps.find(isVideo);
  };
  const { idvideo, view, likes, is_like } = await read();
  expect(is_like).toBe('no');
  await post('/Videos/get', { ...token, idvideo });
  await post('/VideosLikes/create', { ...token, idvideo });
  expect(await read()).toMatchObject({ view: view + 1, likes: likes + 1, is_like: 'yes' });
});

test('each video is as long as it says, and has chapters', async () => {
  const token = await signIn();
  const launch = await post('/Home/launchV2', { ...token, ...device });
  const ids = launch.response.lessons.map((lesson: { idlesson: number }) => lesson.idlesson);
  const { response } = await post('/Lessons/getListV2', { ...token, 'idlesson[0]': ids.join() });
  const videos = (response as RawLessonPage[]).flatMap(({ steps }) => steps.filter(isVideo));
  const each = new Map(videos.map((video) => [(video as RawVideo).video, video as RawVideo]));
  for (const [address, { duration, timecode }] of each) {
    const lengths = (await ask(address)).body.matchAll(/#EXTINF:([\d.]+)/g);
    const length = [...lengths].reduce((total, [, seconds]) => total + Number(seconds), 0);
    expect([address, length, timecode.length]).toEqual([address, duration, 3]);
  }
});
