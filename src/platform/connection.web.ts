import type { watchConnection as native } from './connection';

export const watchConnection: typeof native = (report) => {
  const read = () => report(navigator.onLine);
  read();
  window.addEventListener('online', read);
  window.addEventListener('offline', read);
  return () => {
    window.removeEventListener('online', read);
    window.removeEventListener('offline', read);
  };
};
