/*
 * Computes the toasts on show as plain values: each function returns a new queue and leaves the
 * given one as it is, which makes them fit for state updaters.
 */
import type { ToastOptions } from '@/core/records/toastRecords';

export interface QueuedToast extends ToastOptions {
  key: string;
  timestamp: number;
}

export interface ToasterQueue {
  toasts: readonly QueuedToast[];
  maxShowing: number;
}

export const emptyQueue: ToasterQueue = { toasts: [], maxShowing: 3 };

/** A known key is refreshed in its place; a new one joins the end and may push out the oldest. */
export function addToast(
  queue: ToasterQueue,
  options: ToastOptions,
  now: number,
  limit?: number,
): ToasterQueue {
  // Without a key the text identifies the toast, so the same message sent twice refreshes one
  // entry. Toasts with neither share one key and replace each other.
  const key = options.toastKey ?? options.text ?? '';
  const toast = { ...options, key, timestamp: now };
  const known = queue.toasts.some(queued => queued.key === key);
  const toasts = known
    ? queue.toasts.map(queued => (queued.key === key ? toast : queued))
    : [...queue.toasts, toast];
  return {
    toasts: toasts.length > (limit ?? queue.maxShowing) ? toasts.slice(1) : toasts,
    maxShowing: options.maxShowing ?? queue.maxShowing,
  };
}

/**
 * An unknown key removes nothing, so a late or repeated call does no harm.
 */
export function removeToast(queue: ToasterQueue, key: string): ToasterQueue {
  return { ...queue, toasts: queue.toasts.filter(toast => toast.key !== key) };
}
