/**
 * Asks anew at each call, so a changed setting counts at once.
 */
export const prefersStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
