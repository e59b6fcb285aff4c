/** The time left until `end`, as 4’ 05”; both times in seconds since 1970. */
export function countdownText(nowSeconds: number, end: number | undefined): string {
  if (!nowSeconds || !end) return '';
  const remaining = Math.max(0, Math.floor(end - nowSeconds));
  return `${Math.floor(remaining / 60)}’ ${String(remaining % 60).padStart(2, '0')}”`;
}
