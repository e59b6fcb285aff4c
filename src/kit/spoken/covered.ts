/**
 * The properties of a view that may lie under a busy card or a tool. Fingers do not reach it then; a screen reader and
 * a keyboard shall not either.
 */
export const covered = (isCovered = false) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
    // Only browsers know it.
    inert: isCovered,
  }) as const;
