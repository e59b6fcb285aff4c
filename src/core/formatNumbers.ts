/**
 * Turns sizes, durations and shares into values for display. The order of the units carries the
 * arithmetic: the index of a unit is its power of 1024, so a new unit has to go in at its place by
 * size.
 */
const SIZE_UNITS = ['B', 'KB', 'MB', 'GB', 'TB'];

interface FileSizeOptions {
  withUnit?: boolean;
  fromUnit?: string;
  /** Default: the largest unit that the value fills. */
  toUnit?: string;
  fraction?: number;
  alwaysShowFraction?: boolean;
}

export function humanFileSize(value: number, options: FileSizeOptions = {}): string {
  const { withUnit = true, fromUnit = 'B', toUnit = '', fraction = 2, alwaysShowFraction = false } = options;
  const source = Math.max(SIZE_UNITS.indexOf(fromUnit), 0);
  let target = SIZE_UNITS.indexOf(toUnit);
  // Reached for an empty or unknown `toUnit`. 1536 reaches 1024 but not 1024 ** 2, so the search
  // stops at index 1, KB; it cannot go past the last unit.
  if (target < 0) {
    target = 0;
    while (target < SIZE_UNITS.length - 1 && value >= 1024 ** (target + 1)) target += 1;
  }
  const converted = value / 1024 ** Math.max(target - source, 0);
  const fixed = converted.toFixed(fraction);
  // Going through Number drops trailing zeros: "1.50" becomes "1.5" and "1.00" becomes "1".
  const text = alwaysShowFraction ? fixed : String(Number(fixed));
  return withUnit ? `${text} ${SIZE_UNITS[target]}` : text;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "MM:SS"; the minutes go past 59. */
export function secondsToTimeString(seconds: number): string {
  // Rounding comes before the split, so 59.5 becomes 60 and gives "01:00"; rounding only the
  // seconds would give "00:60".
  const total = Math.round(seconds);
  return `${twoDigits(Math.floor(total / 60))}:${twoDigits(total % 60)}`;
}

export function timeFormat(duration: number | string, short: boolean): string {
  const total = Math.trunc(Number(duration));
  const hours = Math.trunc(total / 3600);
  const minutes = Math.trunc((total % 3600) / 60);
  const seconds = total % 60;
  if (short) return minutes ? `${minutes}m` : `${seconds}s`;
  // Minutes are padded only behind an hour: 65 gives "1:05", 3725 gives "1:02:05".
  return `${hours > 0 ? `${hours}:${twoDigits(minutes)}` : minutes}:${twoDigits(seconds)}`;
}

/**
 * `digits` rounds the fraction, not the percentage: 1 of 3 becomes 0.33 and then 33. An empty
 * whole gives 0 instead of a division by zero.
 */
export function percentage(part: number, whole: number, digits = 2): number {
  return whole > 0 ? Number((part / whole).toFixed(digits)) * 100 : 0;
}
