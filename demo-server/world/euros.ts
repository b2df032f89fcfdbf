/** A price as members and customers read it. */
export const euros = (price: number) => `${price.toFixed(2)} €`;
