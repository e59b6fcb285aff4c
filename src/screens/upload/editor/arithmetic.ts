export const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** In a radian. */
export const DEGREES = 180 / Math.PI;
