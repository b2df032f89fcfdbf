/** A browser has the old version only as long as the page stays open. */
export function getNewVersion(): void {
  location.reload();
}
