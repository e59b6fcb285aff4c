export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** Offsets count from the middle of the page. */
export interface Zoom extends Point {
  scale: number;
}

const MAX_SCALE = 5;
/** Pages a second from which a short flick turns the page. */
export const FLICK = 0.6;

/** Pages lie a twelfth of their width apart. */
export function pageStep(width: number): number {
  'worklet';
  return width + width / 12;
}

/** The size at which a picture fits into the page; an unknown picture fills it. */
function fitIntoPage(picture: Size | undefined, page: Size): Size {
  'worklet';
  if (!picture?.width || !picture.height) return page;
  const scale = Math.min(page.width / picture.width, page.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** How far a picture may be moved either way before its edge would come inside the page. */
export function panLimits(picture: Size | undefined, page: Size, scale: number): Point {
  'worklet';
  const { width, height } = fitIntoPage(picture, page);
  return {
    x: Math.max(0, (width * scale - page.width) / 2),
    y: Math.max(0, (height * scale - page.height) / 2),
  };
}

export function clamp(value: number, limit: number): number {
  'worklet';
  return Math.min(limit, Math.max(-limit, value));
}

/** Beyond a limit the finger gets less and less, and never a whole `size`. */
export function resist(beyond: number, size: number): number {
  'worklet';
  const pull = (Math.abs(beyond) * 0.55) / size;
  return Math.sign(beyond) * size * (1 - 1 / (pull + 1));
}

export function resistScale(scale: number): number {
  'worklet';
  if (scale < 1) return 1 - resist(1 - scale, 0.6);
  return scale > MAX_SCALE ? MAX_SCALE + resist(scale - MAX_SCALE, 2) : scale;
}

/** The zoom at another scale that leaves what is under `focus` where it is. */
export function zoomAround(zoom: Zoom, focus: Point, scale: number): Zoom {
  'worklet';
  const ratio = scale / zoom.scale;
  return { x: focus.x - (focus.x - zoom.x) * ratio, y: focus.y - (focus.y - zoom.y) * ratio, scale };
}

/** Where a picture comes to rest when the fingers leave it. */
export function restingZoom(zoom: Zoom, focus: Point, picture: Size | undefined, page: Size): Zoom {
  'worklet';
  const scale = Math.min(MAX_SCALE, Math.max(1, zoom.scale));
  const { x, y } = scale === zoom.scale ? zoom : zoomAround(zoom, focus, scale);
  const limits = panLimits(picture, page, scale);
  return { x: clamp(x, limits.x), y: clamp(y, limits.y), scale };
}

/** A double tap fills the page around the tapped point, and leads back from any zoom. */
export function doubleTapZoom(zoom: Zoom, tapped: Point, picture: Size | undefined, page: Size): Zoom {
  'worklet';
  if (zoom.scale > 1.01) return { x: 0, y: 0, scale: 1 };
  const { width, height } = fitIntoPage(picture, page);
  const filling = Math.max(page.width / width, page.height / height);
  const scale = Math.min(MAX_SCALE, Math.max(2, filling));
  return restingZoom(zoomAround(zoom, tapped, scale), tapped, picture, page);
}

export interface Swipe {
  /** The page that the strip rested on, or was on its way to. */
  home: number;
  /** Where the finger took hold of the strip and where it let go, in pages. */
  from: number;
  to: number;
  /** Pages a second. */
  velocity: number;
  last: number;
}

/** The page that a swipe leads to: never more than one further, however hard the flick. */
export function pageAfterSwipe({ home, from, to, velocity, last }: Swipe): number {
  'worklet';
  let page = Math.round(to);
  if (Math.abs(velocity) > FLICK) {
    // A flick against the way that the strip has come only takes the swipe back.
    const isOnward = velocity * (to - from) >= 0;
    page = isOnward ? home + Math.sign(velocity) : home;
  }
  return Math.min(last, Math.max(0, home - 1, Math.min(home + 1, page)));
}
