import type { swallowClick as native } from './swallowClick';

const stop = (event: Event) => event.stopPropagation();

/** The browser sends the click right after the button has come up. */
export const swallowClick: typeof native = () => {
  window.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
};
