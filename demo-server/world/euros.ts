/**
 * Writes a price with two decimals: 12.5 becomes "12.50 €".
 */
export const euros = (price: number) => `${price.toFixed(2)} €`;
