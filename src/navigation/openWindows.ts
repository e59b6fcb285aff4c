import { isRealIPhone } from '@/platform/os';
import { afterTerms, isTermsPromptOpen } from './afterTerms';
import { currentRouteName, navigationRef } from './navigation';
import { overlayRoutes } from './routeTable';

interface OpenWindow {
  /** Closes it and keeps what is written there; without it only the user or a response does. */
  close?: (() => void) | undefined;
  reopen?: (() => unknown) | undefined;
  /** Of no account to links. */
  isOverPages?: boolean;
}

/**
 * What an iPhone opens while something is sliding away never appears, nor does any dialog after it; and a busy card with
 * a quick response opens first, and leaves then.
 */
const MOVING_MS = 1000;

/** The windows that lie over every screen, also over those that open after them. */
const windows = new Set<{ current: OpenWindow }>();
const waiting = new Set<() => void>();

const tellWaiting = () => {
  for (const look of waiting) look();
};

export function addWindow(window: { current: OpenWindow }): () => void {
  windows.add(window);
  tellWaiting();
  return () => {
    windows.delete(window);
    tellWaiting();
  };
}

/** For what an iPhone keeps over the pages that open: only dialogs that open by themselves wait for it. */
export const holdDialogs = () => addWindow({ current: { isOverPages: true } });

export const hasWindows = () => [...windows].some(({ current }) => !current.isOverPages);

/** For what leads to another page. The result brings them back for whoever stays. */
export function closeWindows(): () => void {
  const closing = [...windows].map(({ current }) => current);
  for (const { close } of closing) close?.();
  return () => {
    for (const { reopen } of closing) reopen?.();
  };
}

/** No sheet or dialog is; an iPhone would take a new one away with another that closes beneath it. */
export const isPageInFront = () => !overlayRoutes.some(({ name }) => name === currentRouteName());

/**
 * For a dialog that opens by itself: on an iPhone it would take away what somebody is busy with in a window, and that
 * window would not open again. The result stops the waiting.
 */
export function whenFree(open: () => void, isFree = isPageInFront): () => void {
  if (!isRealIPhone) return afterTerms(open);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isQuiet = () => !isTermsPromptOpen() && windows.size === 0 && isFree();
  function look() {
    clearTimeout(timer);
    // Between the closing of a screen and the word of it, a timer from before would take the screen for gone.
    if (!isQuiet()) return;
    timer = setTimeout(() => {
      if (!isQuiet()) return;
      stop();
      open();
      tellWaiting();
    }, MOVING_MS);
  }
  const unsubscribe = navigationRef.addListener('state', look);
  function stop() {
    clearTimeout(timer);
    waiting.delete(look);
    unsubscribe();
  }
  waiting.add(look);
  look();
  return stop;
}
