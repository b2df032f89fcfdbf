/** A picture as the server wants it: a data address, or empty for "as it was". */
export function pictureOf(base64: string | null | undefined): string | null {
  return base64 ? `data:image/jpeg;base64,${base64}` : null;
}
