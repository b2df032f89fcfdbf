interface ThisTab {
  /** Stop saving: this tab must not overwrite the other tab's new session. */
  stopSaving(): void;
  /** The other tab has saved its state: take over its unsent work. */
  takeOver(): void;
}

/** Reloads the app when the session changes in another tab. Phones have no tabs. */
export function followOtherTabs(_tab: ThisTab): void {}
