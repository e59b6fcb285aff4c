import type {
  BadgeUpdate,
  ContentCard,
  GeneralMessages,
  PushView,
  ServiceMessage,
  UsageEvent,
} from '@/core/records/notificationRecords';
import type { ToastOptions } from '@/core/records/toastRecords';
import type { Callbacks, ErrorPayload } from '../action';

export interface NotificationsPayloads {
  SHOW_TOAST: ToastOptions;
  SHOW_DISPLACED_TOAST: { config: ToastOptions; position: object };
  /** `text`: a message or whatever a request failed with. */
  SHOW_TOAST_ERROR: Omit<ToastOptions, 'text'> & { text: unknown };
  LOG_ANALYTICS: UsageEvent;
  ADD_TRACK_CLOUD_PHOTO_LIBRARY: { photoLibraryCloudStorage: boolean };

  BROADCAST_NOTIFICATION: unknown;
  SET_PHOTOS_TAB_BADGE: BadgeUpdate;
  SHOW_ACTIVITY: PushView;
  CLEAR_SHOW_ACTIVITY: undefined;

  GET_SYSTEM_MESSAGE: Callbacks<{ data: ServiceMessage }> | undefined;
  GET_SYSTEM_MESSAGE_SUCCESS: { data: ServiceMessage };
  GET_SYSTEM_MESSAGE_ERROR: ErrorPayload;
  GET_SYSTEM_CUTOFF: Callbacks<{ cutoffData: GeneralMessages }> | undefined;
  GET_SYSTEM_CUTOFF_SUCCESS: { cutoffData: GeneralMessages };
  GET_SYSTEM_CUTOFF_ERROR: ErrorPayload;

  UPDATE_BRAZE_CONTENT_CARDS: ContentCard[];
  MONITOR_EXPIRED_BRAZE_ITEMS: undefined;
}
