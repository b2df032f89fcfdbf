// Phones have no such key, or press by it themselves.
export {};
