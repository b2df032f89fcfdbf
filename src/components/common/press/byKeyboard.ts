// For browsers only; see `byKeyboard.web.ts`.
export {};
