import { useAppStateListener } from './useAppStateListener';
import {
  useContentCardsListener,
  useImagePickerListener,
  useMemoryWarningListener,
  useOptimizedUploadListener,
} from './useDeviceListeners';
import { useStorageFullListener } from './useStorageFullListener';

/** Draws nothing; reacts to the device and to the account while a user is signed in. */
export function AppListeners() {
  useAppStateListener();
  useContentCardsListener();
  useMemoryWarningListener();
  useImagePickerListener();
  useOptimizedUploadListener();
  useStorageFullListener();
  return null;
}
