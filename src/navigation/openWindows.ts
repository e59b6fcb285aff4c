import { isRealIPhone } from '@/platform/os';
import { afterTerms, isTermsPromptOpen } from './afterTerms';
import { navigationRef } from './navigation';

interface OpenWindow {
  /** Closes it and keeps what is written there; without it only the user or a response does. */
  close?: (() => void) | undefined;
  reopen?: (() => unknown) | undefined;
}

/** What an iPhone opens while something is sliding away never appears, nor does any dialog after it. */
const MOVING_MS = 600;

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

export const hasWindows = () => windows.size > 0;

/** For what leads to another page. The result brings them back for whoever stays. */
export function closeWindows(): () => void {
  const closing = [...windows].map(({ current }) => current);
  for (const { close } of closing) close?.();
  return () => {
    for (const { reopen } of closing) reopen?.();
  };
}

/**
 * For a dialog that opens by itself: on an iPhone it would take away what somebody is busy with in a window, and that
 * window would not open again. The result stops the waiting.
 */
export function whenFree(open: () => void, isFree = () => true): () => void {
  if (!isRealIPhone) return afterTerms(open);
  let timer: ReturnType<typeof setTimeout> | undefined;
  function look() {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (isTermsPromptOpen() || windows.size > 0 || !isFree()) return;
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
