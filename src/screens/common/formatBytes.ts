const units = ['bytes', 'KB', 'MB', 'GB'];

/** A file size for people; one decimal below ten of a larger unit. */
export function formatBytes(size: unknown): string {
  let value = Number.parseInt(String(size), 10) || 0;
  let unit = 0;
  while (value >= 1024 && unit < units.length - 1) {
    value /= 1024;
    unit++;
  }
  return `${value.toFixed(value < 10 && unit > 0 ? 1 : 0)} ${units[unit]}`;
}
