const SMALLEST_TARGET = 44;

const CONTROLS = [
  'button, a[href], input, textarea',
  ...['button', 'checkbox', 'link', 'menuitem', 'radio', 'slider', 'switch', 'tab'].map(
    role => `[role="${role}"]`,
  ),
].join();

/** How far the point lies outside the control, if its touch area reaches it. */
function distanceTo(control: HTMLElement, x: number, y: number, withSlop: boolean) {
  const box = control.getBoundingClientRect();
  if (box.width === 0) return undefined;
  const slop = (withSlop && control.dataset.hitSlop?.split(' ').map(Number)) || [];
  const [top = 0, right = 0, bottom = 0, left = 0] = slop;
  const across = Math.max(0, box.left - x, x - box.right);
  const down = Math.max(0, box.top - y, y - box.bottom);
  const isReached =
    across <= Math.max(0, x < box.left ? left : right, (SMALLEST_TARGET - box.width) / 2) &&
    down <= Math.max(0, y < box.top ? top : bottom, (SMALLEST_TARGET - box.height) / 2);
  return (isReached && Math.hypot(across, down)) || undefined;
}

function isUncovered(control: HTMLElement) {
  const { x, y, width, height } = control.getBoundingClientRect();
  return control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

/**
 * A browser knows no `hitSlop`. This hands a click that misses a control to the nearest one whose touch area it is in;
 * that area is at least 44 by 44, and never takes a click away from a neighbour.
 */
export function pressNearby(click: MouseEvent) {
  const { target, clientX: x, clientY: y } = click;
  const isByPointer = click.isTrusted && click.detail > 0;
  if (!isByPointer || !(target instanceof Element)) return;
  // Whatever can be pressed takes the focus, with or without a role.
  const pressed = target.closest(`${CONTROLS}, [tabindex="0"]`);
  let nearest: { control: HTMLElement; distance: number } | undefined;
  for (const control of (pressed ?? document).querySelectorAll<HTMLElement>(CONTROLS)) {
    const distance = distanceTo(control, x, y, !pressed);
    const isNearer = distance !== undefined && distance < (nearest?.distance ?? Number.POSITIVE_INFINITY);
    if (isNearer && isUncovered(control)) nearest = { control, distance };
  }
  if (!nearest) return;
  click.stopPropagation();
  nearest.control.focus({ preventScroll: true });
  nearest.control.click();
}
