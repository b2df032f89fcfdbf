interface ThisTab {
  /** From here on, nothing that this tab holds may come back over what the other one writes. */
  letGo(): void;
  /** The other one has written. */
  takeOver(): void;
}

/** Starts the app anew when another tab has changed who is signed in. Phones have no tabs. */
export function followOtherTabs(_tab: ThisTab): void {}
