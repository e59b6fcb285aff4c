import type { DialogFocus } from './types';

const REACHABLE = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** Where the focus was before a dialog took it; a dialog that comes back to the front must not forget it. */
const returnTargets = new WeakMap<HTMLElement, Element | null>();

function stepInside(dialog: HTMLElement, event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const stops = [...dialog.querySelectorAll<HTMLElement>(REACHABLE)].filter(stop => stop.offsetParent);
  const edge = event.shiftKey ? stops[0] : stops.at(-1);
  const active = document.activeElement;
  if (edge && active !== edge && !(event.shiftKey && active === dialog)) return;
  event.preventDefault();
  (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
}

export const dialogFocus: DialogFocus = {
  hold(view) {
    if (!(view instanceof HTMLElement)) return () => undefined;
    const active = document.activeElement;
    if (!returnTargets.has(view)) returnTargets.set(view, active);
    if (!view.contains(active)) view.focus({ preventScroll: true });

    const onKey = (event: KeyboardEvent) => stepInside(view, event);
    view.addEventListener('keydown', onKey);
    return () => {
      view.removeEventListener('keydown', onKey);
      const now = document.activeElement;
      // Another dialog may hold the focus already.
      if (now !== document.body && !view.contains(now)) return;
      const target = returnTargets.get(view);
      if (target instanceof HTMLElement && target.isConnected) target.focus({ preventScroll: true });
    };
  },
};
