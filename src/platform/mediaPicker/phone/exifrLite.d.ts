/** The smaller half of the package has no types of its own. */
declare module 'exifr/dist/lite.umd.js' {
  export { parse } from 'exifr';
}
