/** When a photo was taken, in milliseconds. Cameras write the local time, and newer ones its offset. */
export function photoTakenAt(exif: Record<string, unknown> | null | undefined): number | undefined {
  // A camera whose clock was never set writes zeros, which phones would read as a day of the year before.
  const parts = /^(\d{4}):(?!00)(\d\d):(?!00)(\d\d) (\d\d:\d\d:\d\d)/.exec(String(exif?.DateTimeOriginal));
  if (!parts) return undefined;
  const [, year, month, day, time] = parts;
  const offset = /^[+-]\d\d:\d\d$/.exec(String(exif?.OffsetTimeOriginal))?.[0] ?? '';
  return Date.parse(`${year}-${month}-${day}T${time}${offset}`) || undefined;
}
