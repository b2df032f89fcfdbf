// Phones draw focus, and take care of reduced motion, by themselves.
export {};
