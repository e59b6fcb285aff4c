import type { HardwareBack } from './types';

const listeners: (() => boolean)[] = [];

/** Windows lie beside the application; those that the key may close do so when Escape is released. */
const windows = 'body > dialog, body > [aria-modal], body > :not(#root) [aria-modal]';
const isWindowOpen = () => document.querySelector(windows) !== null;

const ask = () => [...listeners].reverse().some(listener => listener());

/** On a page the key could take away what is being typed; in a dialog it means the dialog. */
const isTypingOnPage = ({ target }: Event) =>
  target instanceof HTMLElement && target.matches('input, textarea') && !target.closest('[role="dialog"]');

function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.isComposing || isTypingOnPage(event) || isWindowOpen()) return;
  if (ask()) event.preventDefault();
}

/** The browser's back key takes this entry away; a consumed press puts it back, the others leave the page. */
function placeEntry() {
  if (history.state !== 'application') history.pushState('application', '');
}

function leave() {
  if (isWindowOpen()) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    return placeEntry();
  }
  if (ask()) return placeEntry();
  history.back();
  // Nothing lay before the page.
  setTimeout(placeEntry, 500);
}

/** The Escape key and the browser's own back key stand for the back key of an Android phone. */
export const hardwareBack: HardwareBack = {
  subscribe(listener) {
    if (listeners.length === 0) {
      // Text fields keep their keys from whoever listens later.
      addEventListener('keydown', press, true);
      addEventListener('popstate', leave);
      placeEntry();
    }
    listeners.push(listener);
    return () => {
      const index = listeners.lastIndexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
      if (listeners.length > 0) return;
      removeEventListener('keydown', press, true);
      removeEventListener('popstate', leave);
    };
  },
};
