/*
 * Reads and saves the upload reminder and reports the device to its tracker. Only reading puts its
 * result in the store; the other two handlers name no actions of their own.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { NO_REMINDER, reminderEntry } from '@/core/settings/reminderSchedule';
import { every, latest } from '../binding';
import { inTurn } from '../inTurn';
import { requestHandler } from '../requestHandler';

const getUploadReminderState = requestHandler('GET_UPLOAD_REMINDER_STATE', {
  send: token => Lumora.uploadReminder.getUploadReminderState(token),
  // The defaults are spread first, so fields of the entry replace them, and a missing entry leaves
  // NO_REMINDER as it is.
  succeeded: entry => ({
    type: types.GET_UPLOAD_REMINDER_STATE_SUCCESS,
    payload: { ...NO_REMINDER, ...entry },
  }),
  // The caller gets the entry as it came, without the defaults that the store receives.
  resolve: entry => entry,
  failed: error => ({ type: types.GET_UPLOAD_REMINDER_STATE_ERROR, payload: { error } }),
});

const setUploadReminderState = requestHandler('SET_UPLOAD_REMINDER_STATE', {
  // The request is converted inside the callback, so only when its turn comes.
  send: (token, request) =>
    inTurn('upload reminder', () =>
      Lumora.uploadReminder.setUploadReminderState(token, reminderEntry(request)),
    ),
});

const postUploadReminderDeviceTracker = requestHandler('GET_UPLOAD_REMINDER_DEVICE_TRACKER', {
  send: token => Lumora.uploadReminder.postUploadReminderDeviceTracker(token),
});

export const uploadReminderBindings = [
  every('GET_UPLOAD_REMINDER_STATE', getUploadReminderState),
  latest('SET_UPLOAD_REMINDER_STATE', setUploadReminderState),
  latest('GET_UPLOAD_REMINDER_DEVICE_TRACKER', postUploadReminderDeviceTracker),
];
