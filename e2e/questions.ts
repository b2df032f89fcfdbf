import { expect, type Locator, type Page } from '@playwright/test';
import type { RawQuestion } from '../src/records/question.ts';
import { testedPhone } from './phone.ts';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last();

/** Chooses the right answers, some of them by keyboard. */
export async function answer(page: Page, { type, question, answers, correction }: RawQuestion) {
  const role = type === 'BINARY' ? 'radio' : 'checkbox';
  for (const id of Object.values(correction.answers).flat()) {
    const text = answers.find(({ idanswer }) => idanswer === id)?.answer ?? '';
    const choice = page.getByRole(role, { name: text, exact: true });
    if (role === 'radio') {
      await choice.press('Space');
      // Phone tests don't show this movement.
      if (testedPhone) continue;
      // The question moves above the chosen answer.
      const top = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
      const card = page.getByText(question, { exact: true }).last();
      await expect.poll(async () => (await top(choice)) - (await top(card))).toBeGreaterThan(0);
    } else await choice.click();
  }
}

/** Answers all questions. The test presses the button that follows the last one. */
export async function play(page: Page, questions: RawQuestion[]) {
  for (const [index, question] of questions.entries()) {
    if (index > 0) await button(page, 'Next question').click();
    await answer(page, question);
    await button(page, 'Validate your answer').click();
    await expect(page.getByText('Right answer').first()).toBeVisible();
  }
}
