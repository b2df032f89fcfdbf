import { expect, type Page } from '@playwright/test';
import type { RawQuestion } from '../src/records/question.ts';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last();

/** Chooses the right answers, some of them by keyboard. */
export async function answer(page: Page, { type, answers, correction }: RawQuestion) {
  const role = type === 'BINARY' ? 'radio' : 'checkbox';
  for (const id of Object.values(correction.answers).flat()) {
    const text = answers.find(({ idanswer }) => idanswer === id)?.answer ?? '';
    const choice = page.getByRole(role, { name: text, exact: true });
    await (role === 'radio' ? choice.press('Space') : choice.click());
  }
}

/** Answers questions and goes on, up to the last one's own button. */
export async function play(page: Page, questions: RawQuestion[]) {
  for (const [index, question] of questions.entries()) {
    if (index > 0) await button(page, 'Next question').click();
    await answer(page, question);
    await button(page, 'Validate your answer').click();
    await expect(page.getByText('Right answer').first()).toBeVisible();
  }
}
