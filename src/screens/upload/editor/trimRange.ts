import { clamp } from './arithmetic';

export interface TrimRange {
  start: number;
  end: number;
}

export interface TrimLimits {
  duration: number;
  shortest: number;
  longest: number;
}

export type TrimEdge = 'start' | 'end' | 'both';

/** Moves one edge, which takes the other one along where the window would grow too long or too short. */
export function moveRange(range: TrimRange, edge: TrimEdge, seconds: number, limits: TrimLimits): TrimRange {
  const { duration, shortest, longest } = limits;
  if (edge === 'both') {
    const length = range.end - range.start;
    const start = clamp(range.start + seconds, 0, duration - length);
    return { start, end: start + length };
  }
  if (edge === 'start') {
    const start = clamp(range.start + seconds, 0, duration - shortest);
    return { start, end: clamp(range.end, start + shortest, Math.min(duration, start + longest)) };
  }
  const end = clamp(range.end + seconds, shortest, duration);
  return { start: clamp(range.start, Math.max(0, end - longest), end - shortest), end };
}
