import * as node from 'node:timers';
import { device } from './device';

type Start = (task: (...values: unknown[]) => void, pause?: number, ...values: unknown[]) => NodeJS.Timeout;

const callerOf = ({ stack }: Error) => stack?.split('\n')[2] ?? '';

/** The local service runs beside the application and shares its built-ins. */
export const isFromService = (place: Error) => /[\\/]service[\\/]/.test(callerOf(place));

/** Also what stands for the user and the phone. React's scheduler is native there, and needs no timers. */
const isFromOutside = (place: Error) =>
  /\.test\.tsx|[\\/](service|standIns|support|scheduler|ws|@testing-library)[\\/]/.test(callerOf(place));

/** What runs, with the place where it was started. */
const timers = new Map<NodeJS.Timeout, Error>();
/** What fell due while no timer was called; an interval only once. */
const overdue = new Map<NodeJS.Timeout, () => void>();
let hasEnded = false;
let isOutOfSight = false;
let isAtWork = false;

/**
 * Android calls no timer while the activity is paused, be it by a question of the system, unless a background service
 * runs. An iPhone stops the whole process soon after the user has left, unless it was asked for time.
 */
const standsStill = () => isOutOfSight && !isAtWork;

/** All that was due is called at the return, in its order. */
function callOverdue() {
  for (const [timer, call] of overdue) {
    if (standsStill()) return;
    overdue.delete(timer);
    call();
  }
}

const tracked =
  (start: Start): Start =>
  (task, pause, ...values) => {
    const place = new Error();
    function call() {
      if ((standsStill() || overdue.size > 0) && !isFromOutside(place))
        overdue.set(timer, () => task(...values));
      else task(...values);
    }
    const timer = start(call, pause);
    if (hasEnded && !isFromService(place)) node.clearTimeout(timer);
    else timers.set(timer, place);
    return timer;
  };

function clear(timer: NodeJS.Timeout) {
  overdue.delete(timer);
  node.clearTimeout(timer);
}

/** The timers of a new process. */
export function beginTimers() {
  device.events.on('appState.change', status => {
    isOutOfSight = status === 'background';
    node.setImmediate(callOverdue);
  });
  device.events.on('background.work', isBegun => {
    isAtWork = isBegun;
    node.setImmediate(callOverdue);
  });
  Object.assign(globalThis, {
    setTimeout: tracked(node.setTimeout),
    setInterval: tracked(node.setInterval),
    clearTimeout: clear,
    clearInterval: clear,
  });
}

export function endTimers() {
  hasEnded = true;
  overdue.clear();
  for (const [timer, place] of timers) if (!isFromService(place)) node.clearTimeout(timer);
}
