/**
 * The properties of a view that may lie under a busy card or a tool. Fingers do not reach it then, and a phone's screen
 * reader shall not either.
 */
export const covered = (isCovered = false) =>
  ({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
  }) as const;
