import { expect, type Page } from '@playwright/test';
import type { Server } from './fixture.ts';

/** Opens the app without its onboarding, and enters the company's code. */
export async function openCompany(page: Page, code: string) {
  await page.addInitScript(() => {
    // Embedded pages can't use storage.
    if (window === window.top) localStorage.setItem('@firstLaunch', 'true');
  });
  await page.goto('/');
  await page.getByLabel('Your company access code').fill(code);
  await page.getByRole('button', { name: 'Continue' }).click();
}

type Member = Pick<Server, 'code' | 'email' | 'password'>;

/** Logs in on the step after the company code. */
export async function logIn(page: Page, { email, password }: Omit<Member, 'code'>) {
  await page.getByLabel('Enter your email address or your employee id').fill(email);
  await page.getByLabel('Enter your password').fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}

/** Signs in the demo member, or another one of the company, and waits for the tabs. */
export async function signIn(page: Page, { code, password, ...server }: Member, email?: string) {
  await openCompany(page, code);
  await logIn(page, { email: email ?? server.email, password });
  await expect(page.getByRole('tab')).toHaveCount(5);
}

/** Opens the log-in step on a device with the data of a member whose session has ended. */
export async function openWithExpiredSession(page: Page, server: Server, email: string) {
  await signIn(page, server, email);
  await server.change({ expire: email });
  await page.reload();
  await expect(page.getByLabel('Enter your password')).toBeVisible();
}
