let taps = 0;

/** A link or a tapped notification leads somewhere. The result tells whether nothing else has done so since. */
export function noteTap(): () => boolean {
  taps += 1;
  const own = taps;
  return () => own === taps;
}
