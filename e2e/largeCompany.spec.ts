import { type Demo, startDemo } from '../scripts/demoServer.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

const large = test.extend<object, { demo: Demo }>({
  demo: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) => {
      const demo = await startDemo({ web: process.env.WEB_APP, products: 5000, lessons: 5000 });
      await use(demo);
      demo.stop();
    },
    { scope: 'worker' },
  ],
});

large('five thousand lessons are saved for the next start', async ({ page, server }) => {
  await signIn(page, server);
  const mark = () => page.evaluate(() => localStorage.getItem('last_update_new2'));
  await expect.poll(mark).not.toBeNull();

  const isRequest = (url: URL) => /V\d$/.test(url.pathname);
  await page.route(isRequest, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);

  await page.unroute(isRequest);
  await page.getByRole('button', { name: /^Profile/ }).click();
  const launches = async () => (await server.log('/Home/launchV2')).map(({ body }) => body);
  await expect.poll(async () => (await launches()).length).toBeGreaterThan(1);
  const [first, ...others] = await launches();
  expect(first?.last_update).toBeUndefined();
  for (const launch of others) expect(Number(launch.last_update)).toBeGreaterThan(0);
});

large('Page Down keeps scrolling in a long list', async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await page.getByRole('button', { name: /^Headphones/ }).click();
  const rows = page.getByRole('main').getByRole('button', { name: /Sonelle/ });
  await rows.nth(3).focus();
  // The list removes rows that are far away, so the focus has to move on with the scrolling.
  async function further() {
    await page.keyboard.press('PageDown');
    return page.locator(':focus').innerText();
  }
  await expect.poll(further).toMatch(/ S[7-9]/);
});
