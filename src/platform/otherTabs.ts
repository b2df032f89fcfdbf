/** Starts the app anew when another tab has changed who is signed in. Phones have no tabs. */
export function followOtherTabs(_letGo: () => void): void {}
