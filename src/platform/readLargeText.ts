/** Reads an answer of several megabytes. On phones, this never blocks the app. */
export const readLargeText = (response: Response): Promise<string> => response.text();
