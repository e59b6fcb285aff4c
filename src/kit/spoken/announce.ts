import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { steadyNow } from '@/core/steadyNow';
import { isBrowser } from '@/platform/os';

const ONE_EVENT_MS = 1000;
let last = { text: '', time: Number.NEGATIVE_INFINITY };

/** Has a phone's screen reader say what appears for a moment, or far from where the user is; a browser reads roles. */
export function announce(text: string | undefined) {
  if (!text || isBrowser) return;
  // Every open screen tells that the connection is lost.
  const time = steadyNow();
  if (text === last.text && time - last.time < ONE_EVENT_MS) return;
  last = { text, time };
  // Several messages come at once, and an iPhone would break each of them off for the next.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Says a text when it appears, and whenever another one takes its place. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => announce(text), [text]);
}
