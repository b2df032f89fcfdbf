/** A phone has the app's files with it. */
export function keepForOffline(): void {}
