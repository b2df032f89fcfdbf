/** The small build comes without types: it has the same as the whole, but fewer features. */
declare module 'hls.js/light' {
  export { default } from 'hls.js';
}
