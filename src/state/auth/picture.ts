/** A picture as the server expects it: a data URL, or null to keep the old one. */
export function pictureOf(base64: string | null | undefined): string | null {
  return base64 ? `data:image/jpeg;base64,${base64}` : null;
}
