/** Safari below 17.4 has no `checkVisibility`. */
export const isVisible = (element: Element): boolean =>
  element.checkVisibility?.() ?? element.getClientRects().length > 0;
