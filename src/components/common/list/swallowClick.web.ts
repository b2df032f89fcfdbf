import type { swallowClick as native } from './swallowClick';

const stop = (event: Event) => event.stopPropagation();

/** Browsers send the click right after the mouse button is released. */
export const swallowClick: typeof native = () => {
  window.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
};
