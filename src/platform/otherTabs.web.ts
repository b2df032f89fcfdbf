import type { followOtherTabs as Native } from './otherTabs';

/** How long the other tab may still be writing. */
const WRITING_MS = 1000;

/** `letGo`: from here on, nothing that this tab holds may come back over what the other one writes. */
export const followOtherTabs: typeof Native = (letGo) => {
  let timer: ReturnType<typeof setTimeout>;
  window.addEventListener('storage', ({ key }) => {
    if (key !== 'userToken') return;
    letGo();
    clearTimeout(timer);
    timer = setTimeout(() => location.reload(), WRITING_MS);
  });
};
