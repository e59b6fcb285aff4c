const numbersOf = (version: string) =>
  version.split('.', 3).map(part => (/^\d+$/.test(part) ? Number(part) : Number.NaN));

/** A part that is missing or no number decides nothing. */
export function isSemverLTE(version: string, limit: string): boolean {
  const limits = numbersOf(limit);
  for (const [index, own] of numbersOf(version).entries()) {
    const other = limits[index] ?? Number.NaN;
    if (own !== other && !Number.isNaN(own - other)) return own < other;
  }
  return true;
}

/** Null leaves a side open. */
export const isVersionInRange = (version: string, minimum: string | null, maximum: string | null) =>
  (minimum === null || isSemverLTE(minimum, version)) && (maximum === null || isSemverLTE(version, maximum));
