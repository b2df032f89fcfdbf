/** A picture of the app: hand it to an image as it is. */
declare module '*.webp' {
  const picture: number;
  export default picture;
}
