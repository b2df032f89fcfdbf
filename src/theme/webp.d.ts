/** A bundled picture, for the `source` of an `Image`. */
declare module '*.webp' {
  const picture: number;
  export default picture;
}
