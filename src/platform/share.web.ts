import type { share as native } from './share';

/** The member closed the share sheet: don't copy the text instead. */
const isCancelled = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

export const share: typeof native = async ({ title, message }) => {
  if (navigator.share) {
    try {
      await navigator.share({ title, text: message });
      return 'shared';
    } catch (error) {
      if (isCancelled(error)) return 'nothing';
    }
  }
  await navigator.clipboard.writeText(message);
  return 'copied';
};
