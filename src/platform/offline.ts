/** Phones have the app's files installed. */
export function keepForOffline(): void {}
