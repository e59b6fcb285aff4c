/** For buttons inside a text field: a browser would take the focus, and the typing, away from the field. */
export const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

/** A field that starts or stops masking its text moves the caret to the front. */
export function keepCaret() {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;
  const { selectionStart, selectionEnd } = field;
  requestAnimationFrame(() => field.setSelectionRange(selectionStart, selectionEnd));
}
