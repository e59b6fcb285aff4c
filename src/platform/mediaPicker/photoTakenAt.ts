/** When a photo was taken, in milliseconds. Cameras write the local time, and newer ones its offset. */
export function photoTakenAt(exif: Record<string, unknown> | null | undefined): number | undefined {
  const parts = /^(\d{4}):(\d\d):(\d\d) (\d\d:\d\d:\d\d)/.exec(String(exif?.DateTimeOriginal));
  if (!parts) return undefined;
  const [, year, month, day, time] = parts;
  const offset = /^[+-]\d\d:\d\d$/.exec(String(exif?.OffsetTimeOriginal))?.[0] ?? '';
  return Date.parse(`${year}-${month}-${day}T${time}${offset}`) || undefined;
}
