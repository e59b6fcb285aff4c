export const JPEG_START = 0xff;
const PNG_COLOR_TYPE_AT = 25;
const GREY = 0;
const RGB = 2;

export const HEADER_BYTES = PNG_COLOR_TYPE_AT + 1;

/**
 * True for a JPEG, and for a PNG that has neither an alpha channel nor a palette, which may hold one. What an iPhone's
 * picker calls a JPEG may be of another kind.
 */
export function isOpaque(mime: string | undefined, header: Uint8Array): boolean {
  const colorType = header[PNG_COLOR_TYPE_AT];
  if (mime === 'image/jpeg') return header[0] === JPEG_START;
  return mime === 'image/png' && (colorType === GREY || colorType === RGB);
}
