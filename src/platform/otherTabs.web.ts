import type { followOtherTabs as Native } from './otherTabs';

/** How long the other tab may still be writing. */
const WRITING_MS = 1000;

export const followOtherTabs: typeof Native = ({ letGo, takeOver }) => {
  let timer: ReturnType<typeof setTimeout>;
  window.addEventListener('storage', ({ key }) => {
    if (key === 'persist:root') takeOver();
    if (key !== 'userToken') return;
    letGo();
    clearTimeout(timer);
    timer = setTimeout(() => location.reload(), WRITING_MS);
  });
};
