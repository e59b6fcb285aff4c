let offsetMs = Number.NEGATIVE_INFINITY;

/**
 * Milliseconds on a clock that never goes back, for measuring pauses; it is no time of day. It follows the system
 * clock forward, because the monotonic one stands still while a phone sleeps.
 */
export function steadyNow(): number {
  const runningMs = Math.floor(performance.now());
  offsetMs = Math.max(offsetMs, Date.now() - runningMs);
  return runningMs + offsetMs;
}
