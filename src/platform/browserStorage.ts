function open(): Record<string, string> {
  try {
    return localStorage;
  } catch {
    return {};
  }
}

/** The browser's texts by key. Where it refuses all storage, they live as long as the page. */
export const browserStorage = open();
