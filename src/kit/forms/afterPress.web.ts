let isPressing = false;

if (typeof document !== 'undefined') {
  document.addEventListener('pointerdown', () => (isPressing = true), true);
  for (const end of ['pointerup', 'pointercancel']) {
    document.addEventListener(end, () => (isPressing = false), true);
  }
}

/**
 * A browser takes the focus from a field when a press begins. An error line that appeared at that moment
 * would push the pressed button away from under the pointer, and the press would be lost.
 */
export function afterPress(action: () => void) {
  const soon = () => setTimeout(action);
  if (isPressing) document.addEventListener('pointerup', soon, { once: true });
  else soon();
}
