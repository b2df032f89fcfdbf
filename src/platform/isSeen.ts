/** Safari below 17.4 has no `checkVisibility`. */
export const isSeen = (element: Element): boolean =>
  element.checkVisibility?.() ?? element.getClientRects().length > 0;
