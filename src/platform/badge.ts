/**
 * The number on the app's icon. Android counts the messages in its own list, and browsers get none.
 */
export const badge = { show: (_count: number) => {} };
