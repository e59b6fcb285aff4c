import type { PixelArea, PixelSize } from '@/platform/imageTools/types';

/** At zoom 1 the picture just covers the crop area; x and y move its middle away from the area's, in points. */
export interface Framing {
  zoom: number;
  x: number;
  y: number;
}

export const CENTRED: Framing = { zoom: 1, x: 0, y: 0 };

export const MAX_ZOOM = 5;
const LONGEST_SIDE = 1000;

/** The size at which a picture is framed; a square one is never shrunk. */
export function framingSize({ width, height }: PixelSize): PixelSize {
  const longer = Math.max(width, height);
  if (longer <= LONGEST_SIDE || width === height) return { width, height };
  const shrink = (side: number) => Math.max(1, Math.round((side * LONGEST_SIDE) / longer));
  return { width: shrink(width), height: shrink(height) };
}

/** Points for each pixel of the picture at zoom 1. */
export function coverScale({ width, height }: PixelSize, side: number) {
  'worklet';
  return side / Math.min(width, height);
}

/** Moves the picture as far as it still covers the crop area. */
export function moveBy(
  { zoom, x, y }: Framing,
  dx: number,
  dy: number,
  picture: PixelSize,
  side: number,
): Framing {
  'worklet';
  const scale = coverScale(picture, side) * zoom;
  const roomX = Math.max(0, (picture.width * scale - side) / 2);
  const roomY = Math.max(0, (picture.height * scale - side) / 2);
  return { zoom, x: Math.min(roomX, Math.max(-roomX, x + dx)), y: Math.min(roomY, Math.max(-roomY, y + dy)) };
}

/** Zooms so that what lies under the focus, a point of the crop area, stays there. */
export function zoomBy(
  framing: Framing,
  factor: number,
  focus: { x: number; y: number },
  picture: PixelSize,
  side: number,
): Framing {
  'worklet';
  const zoom = Math.min(MAX_ZOOM, Math.max(1, framing.zoom * factor));
  const growth = zoom / framing.zoom - 1;
  const dx = (framing.x - (focus.x - side / 2)) * growth;
  const dy = (framing.y - (focus.y - side / 2)) * growth;
  return moveBy({ ...framing, zoom }, dx, dy, picture, side);
}

/** The pixels inside the crop area; rounding never leads outside the picture, which a phone would refuse. */
export function framedArea({ zoom, x, y }: Framing, picture: PixelSize, side: number): PixelArea {
  const scale = coverScale(picture, side) * zoom;
  const length = Math.max(1, Math.round(side / scale));
  const start = (whole: number, shift: number) =>
    Math.min(whole - length, Math.max(0, Math.round((whole - length) / 2 - shift / scale)));
  return { x: start(picture.width, x), y: start(picture.height, y), width: length, height: length };
}
