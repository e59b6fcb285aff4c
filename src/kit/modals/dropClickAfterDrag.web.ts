const drop = (click: MouseEvent) => click.stopPropagation();
const letPass = () => removeEventListener('click', drop, true);

/** In a browser the end of a mouse drag also clicks what lies beneath the pointer. */
export function dropClickAfterDrag() {
  addEventListener('click', drop, { capture: true, once: true });
  // Some drags end without a click; the next one then belongs to a new press.
  addEventListener('pointerdown', letPass, { capture: true, once: true });
  setTimeout(letPass, 50);
}
