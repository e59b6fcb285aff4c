export interface TrailPoint {
  x: number;
  y: number;
  /** Milliseconds. */
  time: number;
}

const MEMORY = 100;
const STANDSTILL = 100;
/** Points that arrive together say nothing about speed. */
const APART = 8;

/** How fast a finger moves, in points a second, as it leaves the screen at `now`. */
export function releaseVelocity(trail: readonly TrailPoint[], now: number): { x: number; y: number } {
  'worklet';
  const newest = trail[trail.length - 1];
  if (!newest || now - newest.time > STANDSTILL) return { x: 0, y: 0 };
  const earlier = trail.filter(({ time }) => newest.time - time >= APART);
  // After a hitch even the latest of them may be older than what counts otherwise.
  const oldest = earlier.find(({ time }) => newest.time - time <= MEMORY) ?? earlier[earlier.length - 1];
  if (!oldest) return { x: 0, y: 0 };
  const seconds = (newest.time - oldest.time) / 1000;
  return { x: (newest.x - oldest.x) / seconds, y: (newest.y - oldest.y) / seconds };
}
