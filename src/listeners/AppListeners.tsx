/*
 * Gathers the hooks that react to the device and the account in one component without output.
 * Mounting it starts them together, and unmounting it runs the cleanups of their effects.
 */
import { useAppStateListener } from './useAppStateListener';
import { useArchiveListener } from './useArchiveListener';
import {
  useContentCardsListener,
  useImagePickerListener,
  useMemoryWarningListener,
  useOptimizedUploadListener,
} from './useDeviceListeners';
import { useInterruptedPicks } from './useInterruptedPicks';
import { useLeftAlbum } from './useLeftAlbum';
import { useNotificationConsent } from './useNotificationConsent';
import { useReminderRefresh } from './useReminderRefresh';
import { useStorageFullListener } from './useStorageFullListener';
import { useTappedNotifications } from './useTappedNotifications';
import { useTermsCheck } from './useTermsCheck';
import { useUploadProgressListener } from './useUploadProgressListener';

/** Renders nothing; reacts to the device and to the account while a user is signed in. */
export function AppListeners() {
  // React matches hooks by their order, so each has to be called on every render. A condition for
  // one of them belongs inside that hook, not around its call here.
  useAppStateListener();
  useContentCardsListener();
  useMemoryWarningListener();
  useTappedNotifications();
  useUploadProgressListener();
  useInterruptedPicks();
  useLeftAlbum();
  useImagePickerListener();
  useOptimizedUploadListener();
  useTermsCheck();
  useArchiveListener();
  useReminderRefresh();
  useStorageFullListener();
  useNotificationConsent();
  return null;
}
