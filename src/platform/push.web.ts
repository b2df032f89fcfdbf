import type { Push, PushData } from './push';

/** Tests tap a message with `new CustomEvent('quorvel:push', { detail: data })`. */
const TAP = 'quorvel:push';

/** Browsers get no push messages from us. */
export const push: Push = {
  isAllowed: async () => false,
  token: async () => null,
  onTap(listener) {
    const tell = (event: Event) => listener((event as CustomEvent<PushData>).detail);
    window.addEventListener(TAP, tell);
    return () => window.removeEventListener(TAP, tell);
  },
};
