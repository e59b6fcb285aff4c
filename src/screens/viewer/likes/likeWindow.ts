/** Positions in the list, both included. */
export interface LikeRange {
  lower: number;
  higher: number;
}

const STEP = 20;
const MARGIN = 5;

export const rangeAround = (index: number): LikeRange => ({ lower: index - STEP, higher: index + STEP });

/** The next stretch, once the user is near an edge of what has been asked for. */
export function rangeAhead({ lower, higher }: LikeRange, index: number): LikeRange | undefined {
  if (lower > 0 && index < lower + MARGIN) return { lower: lower - STEP, higher: lower - 1 };
  if (index > higher - MARGIN) return { lower: higher + 1, higher: higher + STEP };
  return undefined;
}

/** A window that ended with the list reaches into the page that has been added. */
export const rangeOfGrowth = ({ higher }: LikeRange, lengthBefore: number): LikeRange | undefined =>
  higher === lengthBefore - 1 ? { lower: higher, higher: higher + STEP } : undefined;
