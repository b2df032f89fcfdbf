import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, type Server, test } from './fixture.ts';
import { holdRequest, waitUntilDrawn } from './network.ts';
import { logIn, openCompany, signIn } from './signIn.ts';

const codeField = (page: Page) => page.getByLabel('Your company access code');
const emailField = (page: Page) => page.getByLabel('Enter your email address or your employee id');
const passwordField = (page: Page) => page.getByLabel('Enter your password');

test('a new member sees the introduction, and signs in with the Enter key alone', {
  tag: '@phones',
}, async ({ page, server }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Discover the app' }).click();
  await expect(page.getByRole('button', { name: 'start!' })).toBeHidden();
  // Tapping a slide opens the next one, as Next does.
  await page.getByText('short lessons').tap();
  await expect(page.getByRole('tab', { name: 'Play' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('button', { name: 'Next' }).click();
  // Screen readers only find the visible slide.
  await expect(page.getByRole('heading')).toHaveText('Climb the ranking');
  await page.getByRole('button', { name: 'start!' }).click();

  await codeField(page).fill(` ${server.code} `);
  await page.keyboard.press('Enter');
  await emailField(page).fill(server.email);
  await page.keyboard.press('Enter');
  await expect(passwordField(page)).toBeFocused();
  await page.keyboard.type(server.password);
  await page.keyboard.press('Enter');

  await expect(page.getByRole('tab')).toHaveCount(5);
  const [lookup] = await server.log('/Store/getV2');
  expect(lookup?.body.code_store).toBe(server.code);
});

type Step = { route: string; field: (page: Page) => ReturnType<Page['getByLabel']>; typed: string };
const steps: Record<string, Step & { refusal: string }> = {
  'company code': {
    route: '/Store/getV2',
    field: codeField,
    typed: 'NOPE',
    refusal: 'Sorry, your company access code is not valid',
  },
  password: {
    route: '/Members/loginV2',
    field: passwordField,
    typed: 'wrong',
    refusal: 'Invalid or non-existent login for this store',
  },
};

/** Opens the step, and fills its last field. */
async function fillStep(page: Page, server: Server, { field, typed }: Step) {
  await openCompany(page, server.code);
  if (field === passwordField) await emailField(page).fill(server.email);
  else await page.goto('/');
  await field(page).fill(typed);
}

for (const [name, step] of Object.entries(steps)) {
  const { route, field, typed, refusal } = step;

  test(`${name}: a refusal shows an error and keeps the input`, async ({ page, server }) => {
    await fillStep(page, server, step);
    await field(page).press('Enter');
    await expect(page.getByText(refusal)).toBeVisible();
    await expect(field(page)).toHaveValue(typed);
    await expectAccessible(page);
    await field(page).press('End');
    await page.keyboard.type('?');
    await expect(page.getByText(refusal)).toBeHidden();
  });

  test(`${name}: a lost connection shows an error`, async ({ page, server }) => {
    await fillStep(page, server, step);
    await page.context().setOffline(true);
    await field(page).press('Enter');
    await expect(page.getByText('check your internet connection')).toBeVisible();
    await expect(field(page)).toHaveValue(typed);
  });

  test(`${name}: no answer within 20 s shows an error`, async ({ page, server }) => {
    await page.clock.install();
    await fillStep(page, server, step);
    const answer = await holdRequest(page, route);
    await page.clock.pauseAt(Date.now() + 60_000);
    await field(page).press('Enter');
    await expect(page.getByLabel('Loading')).toBeVisible();
    await page.clock.runFor(19_000);
    await expect(page.getByLabel('Loading')).toBeVisible();
    await page.clock.runFor(2_000);
    await expect(page.getByText('check your internet connection')).toBeVisible();
    await expect(page.getByLabel('Loading')).toBeHidden();
    // The late answer still counts.
    answer();
    await expect(page.getByText(refusal)).toBeVisible();
    await expect(field(page)).toHaveValue(typed);
  });

  test(`${name}: pressing twice sends only one request`, async ({ page, server }) => {
    await fillStep(page, server, step);
    const before = (await server.log(route)).length;
    const answer = await holdRequest(page, route);
    await page.getByRole('button', { name: /Continue|Log in/ }).dblclick();
    await field(page).press('Enter');
    answer();
    await expect(page.getByText(refusal)).toBeVisible();
    expect(await server.log(route)).toHaveLength(before + 1);
  });
}

test.describe('on a computer', () => {
  test.use({ hasTouch: false, viewport: { width: 1280, height: 800 } });

  test('a mistake is corrected without reaching for the mouse', async ({ page, server }) => {
    await openCompany(page, server.code.slice(0, -1));
    await codeField(page).press('Enter');
    await expect(page.getByText('access code is not valid')).toBeVisible();
    await page.keyboard.press('End');
    await page.keyboard.type(server.code.slice(-1));
    await page.keyboard.press('Enter');
    await expect(emailField(page)).toBeVisible();
  });
});

test('the latest input counts, even if it is corrected during a request', async ({
  page,
  server,
}) => {
  await server.next({ route: '/Store/getV2', delay: 2000 });
  await openCompany(page, 'FOUGERE');
  await codeField(page).fill(server.code);
  await page.keyboard.press('Enter');
  await server.next({ route: '/Members/loginV2', delay: 5000 });
  await logIn(page, { email: server.email, password: 'wrong' });
  await passwordField(page).fill(server.password);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab')).toHaveCount(5);
});

const cancels: Record<string, (page: Page) => Promise<unknown>> = {
  'typing another address': (page) => emailField(page).fill(''),
  async 'requesting a new password'(page) {
    await page.getByText('Forgot your password?').click();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
  },
};

for (const [name, cancel] of Object.entries(cancels)) {
  test(`${name} cancels the log-in`, async ({ page, server }) => {
    await openCompany(page, server.code);
    const answer = await holdRequest(page, '/Members/loginV2');
    const asked = page.waitForRequest('**/Members/loginV2');
    await logIn(page, server);
    const request = await asked;
    await cancel(page);
    answer();
    await waitUntilDrawn(page, request);
    await logIn(page, { email: 'nadia.benali@voltane.example', password: server.password });
    await page.getByRole('button', { name: /^Profile/ }).click();
    await expect(page.getByText('Nadia Benali').first()).toBeVisible();
  });
}

test('a reload keeps the member signed in, even without the server', async ({ page, server }) => {
  await page.addInitScript(() => {
    const look = () => document.querySelector('form') && Object.assign(window, { sawForm: true });
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  });
  await signIn(page, server);
  await server.next({ route: '/Home/launchV2', drop: true, times: 9 });
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  expect(await page.evaluate(() => 'sawForm' in window)).toBe(false);
});

test('a late answer to a cancelled sign-in is ignored', async ({ page, server }) => {
  await fillStep(page, server, { ...steps.password, typed: server.password } as Step);
  const answer = await holdRequest(page, '/Members/loginV2');
  const asked = page.waitForRequest('**/loginV2');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Back' }).click();
  await codeField(page).fill('FOUGERE');
  await page.keyboard.press('Enter');
  answer();
  await waitUntilDrawn(page, await asked);
  await emailField(page).fill('basile.fougere@fougere.example');
  await passwordField(page).fill(server.password);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'News from Fougère' })).toBeVisible();
});

test('a member whose session has ended sees a message, but the next member does not', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await server.change({ expire: server.email });
  await page.reload();
  await expect(emailField(page)).toHaveValue(server.email);
  await expect(page.getByText('Invalid or non-existent login')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await codeField(page).fill(server.code);
  await page.keyboard.press('Enter');
  await expect(emailField(page)).toHaveValue('');
  await expect(page.getByText('Invalid or non-existent login')).toBeHidden();
});

test('a member can sign in even if the browser blocks storage', async ({ page, server }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('The operation is insecure', 'SecurityError');
      },
    }),
  );
  await page.goto('/');
  await page.getByRole('button', { name: 'Discover the app' }).click();
  await page.getByRole('tab').last().click();
  await page.getByRole('button', { name: 'start!' }).click();
  await codeField(page).fill(server.code);
  await page.keyboard.press('Enter');
  await logIn(page, server);
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a log-out leaves nothing of the member on the device', async ({ page, server }) => {
  await signIn(page, server);
  const kept = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(kept).toContain(server.email);
  expect(await kept()).not.toContain(server.password);

  await page.getByRole('button', { name: /^Profile/ }).click();
  await page.getByText('Log out').click();
  await expect(codeField(page)).toBeVisible();
  await expect.poll(kept).not.toContain(server.email);
  expect(await kept()).not.toContain('userToken');
  await page.reload();
  await expect(codeField(page)).toBeVisible();
});

test('a log-out applies to all tabs of the browser', async ({ page, server, context }) => {
  await signIn(page, server);
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByRole('tab')).toHaveCount(5);
  await page.bringToFront();
  await page.getByRole('button', { name: /^Profile/ }).click();
  await page.getByText('Log out').click();
  await expect(codeField(other)).toBeVisible();
  // The other tab must not restore the session.
  await page.reload();
  await expect(codeField(page)).toBeVisible();
});

test('a small phone with its keyboard open shows the field and the button', async ({
  page,
  server,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openCompany(page, server.code);
  await passwordField(page).click();
  await page.setViewportSize({ width: 360, height: 340 });
  await expect(passwordField(page)).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Log in' })).toBeInViewport({ ratio: 1 });
});

test('a field that the browser fills in keeps its colours', async ({ page, server }) => {
  await openCompany(page, server.code);
  const look = () =>
    emailField(page).evaluate((field) => {
      const { backgroundColor, color } = getComputedStyle(field);
      return { backgroundColor, color };
    });
  const before = await look();
  const tools = await page.context().newCDPSession(page);
  await tools.send('DOM.enable');
  await tools.send('CSS.enable');
  const { root } = await tools.send('DOM.getDocument');
  const selector = 'input[autocomplete=username]';
  const { nodeId } = await tools.send('DOM.querySelector', { nodeId: root.nodeId, selector });
  await tools.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses: ['autofill'] });
  await expect(page.locator(':autofill')).toHaveCount(1);
  expect(await look()).toEqual(before);
});

test('a member can request a new password, and returns to the log-in', async ({ page, server }) => {
  await openCompany(page, server.code);
  await emailField(page).fill('nobody@voltane.example');
  await page.getByText('Forgot your password?').click();
  const field = page.getByLabel('Enter your email address', { exact: true });
  await expect(field).toHaveValue('nobody@voltane.example');
  await field.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Please check your email address')).toBeVisible();
  await field.fill(server.email);
  await page.keyboard.press('Enter');
  await expect(page.getByText('You will receive')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back to log-in' }).click();
  await expect(emailField(page)).toHaveValue(server.email);
});
