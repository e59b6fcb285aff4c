export interface TrailPoint {
  x: number;
  y: number;
  /** Milliseconds on the monotonic clock, as events and `performance.now()` give them. */
  time: number;
}

const MEMORY_MS = 100;
const STANDSTILL_MS = 100;
/** Points that arrive together say nothing about speed. */
const APART_MS = 8;
const MOST_POINTS = 10;

/** The trail with the place where the finger is now. */
export function extendTrail(trail: readonly TrailPoint[], x: number, y: number): TrailPoint[] {
  'worklet';
  return [...trail.slice(1 - MOST_POINTS), { x, y, time: performance.now() }];
}

/** How fast a finger moves, in points a second, as it leaves the screen at `now`. */
export function releaseVelocity(trail: readonly TrailPoint[], now: number): { x: number; y: number } {
  'worklet';
  const newest = trail[trail.length - 1];
  if (!newest || now - newest.time > STANDSTILL_MS) return { x: 0, y: 0 };
  const earlier = trail.filter(({ time }) => newest.time - time >= APART_MS);
  // After a hitch even the latest of them may be older than what counts otherwise.
  const oldest = earlier.find(({ time }) => newest.time - time <= MEMORY_MS) ?? earlier[earlier.length - 1];
  if (!oldest) return { x: 0, y: 0 };
  const seconds = (newest.time - oldest.time) / 1000;
  return { x: (newest.x - oldest.x) / seconds, y: (newest.y - oldest.y) / seconds };
}
