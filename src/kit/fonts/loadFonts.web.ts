import { loadAsync } from 'expo-font';
import {
  FONT_FAMILY_BODY,
  FONT_FAMILY_BODY_BOLD,
  FONT_FAMILY_GREETINGS,
  FONT_FAMILY_TITLE,
} from '@/platform/appConfig';
import { fontFiles } from './fontFiles';

const japanese = 'U+2E80-9FFF, U+F900-FAFF, U+FF00-FFEF';

const face = (family: string, file: string, range = '') =>
  `@font-face { font-family: "${family}"; src: url("${file}"); font-display: swap; ${range} }`;

/** Faces that the browser fetches by itself once a page shows a letter of theirs. */
function facesOnDemand(): string {
  const regular = require('@/assets/fonts/NotoSansJP-Regular.ttf');
  const semiBold = require('@/assets/fonts/NotoSansJP-SemiBold.ttf');
  const range = `unicode-range: ${japanese};`;
  return [
    face(FONT_FAMILY_BODY, regular, range),
    face(FONT_FAMILY_BODY_BOLD, semiBold, range),
    face(FONT_FAMILY_TITLE, semiBold, range),
    face(FONT_FAMILY_GREETINGS, require('@/assets/fonts/Vavude.ttf')),
    face(FONT_FAMILY_GREETINGS, regular, range),
  ].join('\n');
}

/** Await this before the first screen. */
export function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  // The families are bold already; a browser that thickens them again smears the letters. Japanese has no blanks,
  // and only its phrases keep a line from ending inside a word; a phrase that is wider than its place breaks.
  style.textContent = `${facesOnDemand()}
    * { font-synthesis-weight: none; }
    :lang(ja) { word-break: auto-phrase; overflow-wrap: anywhere !important; }`;
  document.head.append(style);
  return loadAsync(fontFiles);
}
