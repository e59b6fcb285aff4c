const hexGroup = () =>
  Math.floor((1 + Math.random()) * 0x10000)
    .toString(16)
    .slice(1);

/** A random identifier, good enough to tell instances apart; not for security. */
export function createUUID(): string {
  const groups = [2, 1, 1, 1, 3].map(count => Array.from({ length: count }, hexGroup).join(''));
  return groups.join('-');
}
