import type { ToastOptions } from '@/core/records/toastRecords';

export interface NotificationsPayloads {
  SHOW_TOAST: ToastOptions;
  SHOW_DISPLACED_TOAST: { config: ToastOptions; position: object };
  SHOW_TOAST_ERROR: Omit<ToastOptions, 'text'> & { text: unknown };
}
