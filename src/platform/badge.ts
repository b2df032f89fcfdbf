/**
 * The number on the app's icon. Only iOS needs it: Android counts the notifications itself, and
 * browsers get none.
 */
export const badge = { show: (_count: number) => {} };
