import type { Action } from '@/core/action';

export type UploadReminderState = {};

export const initialState: UploadReminderState = {};

export function uploadReminder(
  state: UploadReminderState = initialState,
  _action: Action,
): UploadReminderState {
  return state;
}
