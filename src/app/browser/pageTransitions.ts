import type { RouteEntry } from '@/navigation/routeTable';
import { prefersStillness } from './prefersStillness';

interface Motion {
  /** Where the screen is before it comes and after it has gone. */
  away: Keyframe;
  /** Where the screen beneath goes meanwhile. */
  covered?: Keyframe;
  durationMs: number;
}

const motions: Record<string, Motion> = {
  slide_from_right: {
    away: { translate: '100%' },
    covered: { translate: '-28%', filter: 'brightness(0.88)' },
    durationMs: 320,
  },
  slide_from_bottom: { away: { translate: '0 100%' }, durationMs: 320 },
  fade_from_bottom: { away: { translate: '0 8%', opacity: 0 }, durationMs: 260 },
  fade: { away: { opacity: 0 }, durationMs: 180 },
} satisfies Record<Exclude<RouteEntry['animation'], 'none' | undefined>, Motion>;

const easing = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

/** A screen that has gone in this commit, with what its element loses when it is taken out. */
interface Departure {
  page: HTMLElement;
  motion: Motion | undefined;
  scrolled: [list: Element, left: number, top: number][];
}

interface Change {
  arrival?: { page: HTMLElement; motion: Motion | undefined };
  departure?: Departure;
}

const changes = new Map<HTMLElement, Change>();

/** Dialogs and sheets bring a motion of their own, and their ground stays in place. */
const motionOf = (page: HTMLElement, animation = 'none') =>
  page.querySelector('[aria-modal]') ? undefined : motions[animation];

function play(page: Element, place: Keyframe, { durationMs }: Motion, offset: 0 | 1) {
  const { finished } = page.animate([{ ...place, offset }], { duration: durationMs, easing });
  // A cancelled animation is over as well.
  return finished.catch(() => undefined);
}

/** What has come in with an animation would do so again whenever its page is shown anew. */
function finishEntrances(page: Element) {
  for (const entrance of page.getAnimations({ subtree: true })) {
    if (entrance.effect?.getComputedTiming().endTime !== Infinity) entrance.finish();
  }
}

/** React has let go of the element; it stays for the length of the transition as a picture of the screen. */
function bringBack({ page, scrolled }: Departure, insert: (page: HTMLElement) => void) {
  page.inert = true;
  page.ariaHidden = 'true';
  // These would load again.
  for (const embedded of page.querySelectorAll('iframe, video')) embedded.remove();
  insert(page);
  // `scrollTo` is the list's own here, and does nothing without React.
  for (const [list, left, top] of scrolled) {
    list.scrollLeft = left;
    list.scrollTop = top;
  }
  finishEntrances(page);
}

async function arrive(page: HTMLElement, motion: Motion, replaced: Departure | undefined) {
  if (replaced) bringBack(replaced, element => page.before(element));
  const beneath = page.previousElementSibling;
  // The first screen of a stack comes with the stack.
  if (!beneath) return;
  beneath.toggleAttribute('data-in-transition', true);
  finishEntrances(beneath);
  if (motion.covered) void play(beneath, motion.covered, motion, 1);
  await play(page, motion.away, motion, 0);
  beneath.removeAttribute('data-in-transition');
  replaced?.page.remove();
}

async function depart(stack: HTMLElement, departure: Departure, motion: Motion) {
  const uncovered = stack.lastElementChild;
  if (uncovered) finishEntrances(uncovered);
  bringBack(departure, element => stack.append(element));
  if (uncovered && motion.covered) void play(uncovered, motion.covered, motion, 0);
  await play(departure.page, motion.away, motion, 1);
  departure.page.remove();
}

function playChanges() {
  for (const [stack, { arrival, departure }] of changes) {
    if (!stack.isConnected) continue;
    // Otherwise the browser would scroll to a field that takes the focus while its screen is still outside.
    stack.style.overflow = 'clip';
    const gone = departure?.page.isConnected ? undefined : departure;
    if (arrival?.motion) void arrive(arrival.page, arrival.motion, gone);
    else if (!arrival && gone?.motion) void depart(stack, gone, gone.motion);
  }
  changes.clear();
}

/** What one commit does to a stack is played together, before the browser paints. */
function note(page: HTMLElement, change: Change) {
  const stack = page.parentElement;
  if (!stack) return;
  if (changes.size === 0) queueMicrotask(playChanges);
  changes.set(stack, { ...changes.get(stack), ...change });
}

const isShown = (page: HTMLElement) => page.style.display !== 'none';

export function pageHasCome(page: HTMLElement, animation: string | undefined) {
  if (prefersStillness() || !isShown(page)) return;
  note(page, { arrival: { page, motion: motionOf(page, animation) } });
}

/** To be called while the page is still in the document. */
export function pageWillGo(page: HTMLElement, animation: string | undefined) {
  if (prefersStillness() || !isShown(page)) return;
  const scrolled = [...page.querySelectorAll('div')]
    .filter(list => list.scrollTop || list.scrollLeft)
    .map((list): Departure['scrolled'][number] => [list, list.scrollLeft, list.scrollTop]);
  note(page, { departure: { page, motion: motionOf(page, animation), scrolled } });
}
