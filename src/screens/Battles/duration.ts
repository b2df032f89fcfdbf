/** Formats the time that a player took: "2 min 5 s". */
export const duration = (seconds: number) => `${Math.floor(seconds / 60)} min ${seconds % 60} s`;
