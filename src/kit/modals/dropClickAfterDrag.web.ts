const drop = (click: MouseEvent) => click.stopPropagation();

/** In a browser the end of a mouse drag also clicks what lies beneath the pointer. */
export function dropClickAfterDrag() {
  addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', drop, true), 50);
}
