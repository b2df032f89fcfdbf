/** A phone has the app's files with it. */
export function keepForOffline(_picture: number): void {}
