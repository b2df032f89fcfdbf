import { expect, type Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { cameraOn } from './camera.ts';
import { test as base } from './gallery.ts';

const EAN = '4006381333931';

/** The camera looks at a product's barcode and at a QR code all the time. */
const test = base.extend({
  launchOptions: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) =>
      use(
        await cameraOn([
          { text: EAN, format: 'EAN13' },
          { text: 'a QR code', format: 'QRCode' },
        ]),
      ),
    { scope: 'worker' },
  ],
});

// In one worker, so that the gallery is built once.
test.describe.configure({ mode: 'default' });

async function openReader(page: Page, gallery: string) {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'scan' }).click();
}

test('a barcode is read only once, and the camera stops when the screen is covered', async ({
  page,
  context,
  gallery,
}) => {
  const hosts = new Set<string>();
  page.on('request', (request) => hosts.add(new URL(request.url()).origin));
  await context.grantPermissions(['camera']);
  await openReader(page, gallery);
  const codes = page.getByText(EAN);
  await expect(codes).toBeVisible();
  // Long enough to read the code five more times.
  await page.waitForTimeout(1000);
  await expect(codes).toHaveText(EAN);
  expect([...hosts]).toEqual([new URL(gallery).origin]);

  const track = await page
    .locator('video')
    .evaluateHandle((video: HTMLVideoElement) => (video.srcObject as MediaStream).getTracks()[0]);
  await page.getByRole('button', { name: 'Cover' }).click();
  await expect.poll(() => track.evaluate((camera) => camera?.readyState)).toBe('ended');
  await page.getByRole('button', { name: 'Uncover' }).click();

  await page.getByRole('button', { name: 'ScanModal' }).click();
  const modal = page.getByRole('dialog', { name: 'Scan' });
  await expect(page.getByText('a QR code')).toHaveCount(1);
  await modal.getByRole('button', { name: 'Close' }).click();
  await expect(modal).toBeHidden();
});

for (const { lost, files } of [
  { lost: 'code', files: '**/loadBarcodeReader*' },
  { lost: 'program', files: '**/zxing_reader*' },
]) {
  test(`the scanner can be retried if the camera is blocked or its ${lost} fails to load`, async ({
    page,
    context,
    gallery,
  }) => {
    await openReader(page, gallery);
    const message = page.getByRole('alert');
    await expect(message).toContainText('Your browser blocks the camera');
    await expectAccessible(page);
    await context.grantPermissions(['camera']);
    await page.route(files, (route) => route.abort());
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(message).toHaveText('Oops, something went wrong');
    await page.unroute(files);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText(EAN)).toBeVisible();
  });
}
