/** Always loads from the server; "/" opens the cached release: see `public/offline.js`. */
const LINK = '/home';

export function updateApp(): void {
  history.replaceState(history.state, '', LINK);
  location.reload();
}

/** Whether the server has a newer release: it may have deleted the files of this one. */
export async function isOutdated(): Promise<boolean> {
  const answer = await fetch(LINK, { cache: 'no-cache' }).catch(() => undefined);
  const [, release] = /data-release="(.+?)"/.exec((await answer?.text()) ?? '') ?? [];
  return Boolean(release) && release !== document.documentElement.dataset.release;
}
