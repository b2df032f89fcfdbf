/** The light build lacks types; those of the full one fit, but it has fewer features. */
declare module 'hls.js/light' {
  export { default } from 'hls.js';
}
