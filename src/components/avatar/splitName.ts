/** For initials: the last word of a full name, and all that stands before it. */
export function splitName(fullName?: string | null) {
  const words = (fullName ?? '').trim().split(/\s+/);
  return { firstName: words.slice(0, -1).join(' '), lastName: words.at(-1) ?? '' };
}
