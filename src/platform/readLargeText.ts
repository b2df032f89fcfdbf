/** The text of an answer of megabytes. Phones read it beside the app's own thread by themselves. */
export const readLargeText = (response: Response): Promise<string> => response.text();
