/** The variants of the print shop that were drawn for each user, by profile id. */
export type DrawnVariants = Readonly<
  Record<string, { categoryOrder?: unknown; printsTabName?: unknown } | undefined>
>;

/** @public */
export function generateRandomNumber(floor = 0, ceiling = 1): number {
  if (typeof floor !== 'number' || Number.isNaN(floor)) throw new Error('floor is not a number');
  if (typeof ceiling !== 'number' || Number.isNaN(ceiling)) throw new Error('ceil is not a number');
  if (ceiling <= floor) throw new Error('ceil should be strictly greater than floor');
  return floor + Math.random() * (ceiling - floor);
}

/** The override of the service counts for everybody; null leaves it to what was drawn for the user. */
export function getTreatment(
  override: unknown,
  variants: DrawnVariants,
  profileId: string,
  first = 'treatmentA',
  second = 'treatmentB',
): string {
  return (override === null ? variants[profileId]?.categoryOrder : override) ? first : second;
}
