import { releaseVelocity, type TrailPoint } from '@/kit/gestures/releaseVelocity';
import { dropClickAfterDrag } from '@/kit/modals/dropClickAfterDrag';
import { prefersStillness } from './prefersStillness';

const axes = {
  x: { offset: 'scrollLeft', size: 'clientWidth', content: 'scrollWidth', overflow: 'overflowX', flip: 'a' },
  y: { offset: 'scrollTop', size: 'clientHeight', content: 'scrollHeight', overflow: 'overflowY', flip: 'd' },
} as const;

type Axis = keyof typeof axes;

interface Drag {
  list: HTMLElement;
  axis: Axis;
  startOffset: number;
  /** 1 for a list that stands on its head. */
  sign: 1 | -1;
  isPager: boolean;
}

const SLIP = 8;
/** Points a second that turn a page, however short the way. */
const FLICK = 300;
const GLIDE_MS = 325;
const SLOWEST = 20;
const PAGE_TURN_MS = 250;

let stopMoving = () => {};

/** The list that a finger would scroll from here; none inside a gesture that keeps the finger for itself. */
function dragFrom(start: Element, axis: Axis): Drag | undefined {
  const { offset, size, content, overflow, flip } = axes[axis];
  for (let list: Element | null = start; list; list = list.parentElement) {
    const style = getComputedStyle(list);
    if (!['auto', 'manipulation'].includes(style.touchAction) && !style.touchAction.includes(`pan-${axis}`))
      return undefined;
    const scrolls = ['auto', 'scroll'].includes(style[overflow]) && list[content] > list[size] + 1;
    if (!scrolls || !(list instanceof HTMLElement)) continue;
    const sign = new DOMMatrix(style.transform)[flip] < 0 ? 1 : -1;
    const isPager = style.scrollSnapType !== 'none';
    // It would snap back after every step.
    if (isPager) list.style.scrollSnapType = 'none';
    return { list, axis, startOffset: list[offset], sign, isPager };
  }
  return undefined;
}

/** Calls `step` in each frame with the time since the start, for as long as it returns true. */
function move(step: (elapsedMs: number) => boolean) {
  const start = performance.now();
  let frame = requestAnimationFrame(function next() {
    if (step(performance.now() - start)) frame = requestAnimationFrame(next);
  });
  return () => cancelAnimationFrame(frame);
}

function glide({ list, axis }: Drag, velocity: number) {
  const { offset } = axes[axis];
  const from = list[offset];
  stopMoving = move(elapsedMs => {
    const left = Math.exp(-elapsedMs / GLIDE_MS);
    list[offset] = from + ((velocity * GLIDE_MS) / 1000) * (1 - left);
    return Math.abs(velocity * left) > SLOWEST;
  });
}

function turnPage({ list, axis }: Drag, velocity: number) {
  const { offset, size } = axes[axis];
  const from = list[offset];
  const round = Math.abs(velocity) < FLICK ? Math.round : velocity > 0 ? Math.ceil : Math.floor;
  const to = round(from / list[size]) * list[size];
  const finish = () => {
    list[offset] = to;
    list.style.scrollSnapType = '';
    stopMoving = () => {};
  };
  const cancel = move(elapsedMs => {
    const left = prefersStillness() ? 0 : 1 - elapsedMs / PAGE_TURN_MS;
    if (left > 0) list[offset] = to + (from - to) * left ** 3;
    else finish();
    return left > 0;
  });
  stopMoving = () => {
    cancel();
    finish();
  };
}

function follow(down: MouseEvent) {
  stopMoving();
  const { target } = down;
  if (down.button !== 0 || !(target instanceof Element) || target.closest('input, textarea, [role="slider"]'))
    return;
  const pointOf = (event: MouseEvent) => ({ x: event.clientX, y: event.clientY, time: event.timeStamp });
  const start = pointOf(down);
  const trail: TrailPoint[] = [start];
  const listeners = new AbortController();
  let drag: Drag | undefined;

  const moved = (event: MouseEvent) => {
    // Something has been picked up, and the list beneath it stands still.
    if (event.defaultPrevented && !drag) return listeners.abort();
    const point = pointOf(event);
    trail.push(point);
    const way = { x: point.x - start.x, y: point.y - start.y };
    if (!drag && Math.hypot(way.x, way.y) < SLIP) return;
    drag ??= dragFrom(target, Math.abs(way.x) > Math.abs(way.y) ? 'x' : 'y');
    if (drag) drag.list[axes[drag.axis].offset] = drag.startOffset + drag.sign * way[drag.axis];
    else listeners.abort();
  };
  const released = (event: MouseEvent) => {
    listeners.abort();
    if (!drag) return;
    dropClickAfterDrag();
    const velocity = drag.sign * releaseVelocity(trail, event.timeStamp)[drag.axis];
    if (drag.isPager) turnPage(drag, velocity);
    else if (!prefersStillness()) glide(drag, velocity);
  };
  addEventListener('mousemove', moved, { signal: listeners.signal });
  addEventListener('mouseup', released, { signal: listeners.signal, capture: true });
}

/** Lets the mouse scroll lists and turn pages as a finger does. */
export function dragWithMouse() {
  addEventListener('mousedown', follow, true);
  addEventListener('wheel', () => stopMoving(), { passive: true });
  // The browser would carry a picture away in place of its list.
  addEventListener('dragstart', event => event.preventDefault());
}
