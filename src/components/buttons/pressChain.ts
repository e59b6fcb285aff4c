import { steadyNow } from '@/core/steadyNow';

/** Buttons of one identifier share a window: until this time their presses are refused. */
const sharedWindows = new Map<string, number>();

/** For when what one of the buttons opened has closed again. */
export const endSharedWindow = (id: string) => void sharedWindows.delete(id);

const offlineWindow = 3000;

export interface PressConditions {
  id?: string | undefined;
  throttleTime?: number | undefined;
  disabled?: boolean;
  /** Only buttons that need the connection ever count as offline. */
  offline?: boolean;
}

export type PressOutcome = 'press' | 'disabled' | 'offline' | 'dropped';

/** Decides what each press of one button does: the throttle comes first, then the disabled state, then the connection. */
export class PressChain {
  private refusedUntil = 0;
  private reopened = false;

  press({ id, throttleTime, disabled = false, offline = false }: PressConditions): PressOutcome {
    if (throttleTime && !this.passesThrottle(id, offline ? offlineWindow : throttleTime, offline))
      return 'dropped';
    if (disabled) return 'disabled';
    return offline ? 'offline' : 'press';
  }

  /** After the button's state has changed, the next press online passes even inside a running window. */
  reopen() {
    this.refusedUntil = 0;
    this.reopened = true;
  }

  private passesThrottle(id: string | undefined, window: number, offline: boolean): boolean {
    const now = steadyNow();
    const refusedUntil = id ? (sharedWindows.get(id) ?? 0) : this.refusedUntil;
    if (now < refusedUntil && (offline || !this.reopened)) return false;
    this.refusedUntil = now + window;
    this.reopened = false;
    if (id) sharedWindows.set(id, this.refusedUntil);
    return true;
  }
}
