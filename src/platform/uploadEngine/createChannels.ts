/*
 * Keeps a set of listeners for each upload channel and calls those of one channel in the order in
 * which they were added.
 */
import type { UploadChannel, UploadEvent, UploadListener } from './types';

export function createChannels() {
  const listeners: Record<UploadChannel, Set<UploadListener>> = {
    progress: new Set(),
    completed: new Set(),
    error: new Set(),
    cancelled: new Set(),
  };
  const removeListener = (channel: UploadChannel, listener: UploadListener) => {
    listeners[channel].delete(listener);
  };
  return {
    emit(channel: UploadChannel, event: UploadEvent) {
      // Goes through a copy: a listener may add or remove others meanwhile, which takes effect
      // from the next event.
      for (const listener of [...listeners[channel]]) {
        try {
          listener(event);
        } catch (error) {
          // A failing screen must not end the upload, nor go unnoticed.
          console.error(error);
        }
      }
    },
    addListener(channel: UploadChannel, listener: UploadListener) {
      // A set holds the same function once, so one removal ends it even after two additions.
      listeners[channel].add(listener);
      return { remove: () => removeListener(channel, listener) };
    },
    removeListener,
  };
}
