function open(): Record<string, string> {
  try {
    return localStorage;
  } catch {
    return {};
  }
}

/** `localStorage`, or memory if the browser refuses access to it. */
export const browserStorage = open();
