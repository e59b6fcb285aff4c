interface DragEnd {
  page: number;
  count: number;
  /** A page's width. */
  width: number;
  /** How far the row stands from where its page rests; positive to the right. */
  offset: number;
  /** Of the finger since the drag began, and at its end by the second. */
  translation: number;
  velocity: number;
}

const RESTING_FINGER = 50;

/** The page that a drag ends on: far enough always turns, a shorter one turns when it leaves quickly. */
export function pageAfterDrag({ page, count, width, offset, translation, velocity }: DragEnd): number {
  'worklet';
  const previous = Math.max(0, page - 1);
  const next = Math.min(count - 1, page + 1);
  if (offset > width / 2 && previous !== page) return previous;
  if (offset < -width / 2 && next !== page) return next;
  if (velocity < -RESTING_FINGER) return next;
  return velocity > RESTING_FINGER && translation > 0 ? previous : page;
}

export function pageAfterTap(x: number, width: number, page: number, count: number): number {
  'worklet';
  return x < width / 2 ? Math.max(0, page - 1) : Math.min(count - 1, page + 1);
}

/** What a new list asks of the carousel. */
export type ListStep =
  | { type: 'none' }
  /** Another item stands where the shown one was. */
  | { type: 'report'; page: number }
  /** The shown item has another place: the row follows without a movement. */
  | { type: 'follow'; page: number }
  /** The shown item has gone. */
  | { type: 'settle'; page: number; delay: number };

const LOOK_AT_THE_GAP = 600;

/** Items are known by their keys; `wanted` is the key of an item to show as soon as the list has it. */
export function stepForNewList(
  before: readonly string[],
  after: readonly string[],
  page: number,
  wanted?: string,
): ListStep {
  const shown = before[page];
  const now = after[page];
  if (after.length === 0) return shown === undefined ? { type: 'none' } : { type: 'follow', page: 0 };
  if (wanted !== undefined || (shown !== undefined && shown !== now && page !== 0)) {
    const place = after.indexOf(wanted ?? shown ?? '');
    if (place >= 0) return { type: 'follow', page: place };
    return page < after.length
      ? { type: 'settle', page, delay: 0 }
      : { type: 'settle', page: after.length - 1, delay: LOOK_AT_THE_GAP };
  }
  if (page >= after.length) return { type: 'settle', page: after.length - 1, delay: 0 };
  return now === shown ? { type: 'none' } : { type: 'report', page };
}
