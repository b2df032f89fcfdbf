// For browsers only; see `webLook.web.ts`.
export {};
