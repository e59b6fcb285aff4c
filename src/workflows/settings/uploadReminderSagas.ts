import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { DAILY, UPLOAD_REMINDER_STATE } from '@/core/settings/uploadReminderConstants';
import { every, latest } from '../binding';
import { requestHandler } from '../requestHandler';

type ReminderRequest = Omit<ActionOf<'SET_UPLOAD_REMINDER_STATE'>['payload'], 'resolve' | 'reject'>;

function daysField({ reminderFrequency: change = {}, settings = {} }: ReminderRequest): string {
  // Whoever changes the frequency starts anew: every day, or Monday alone.
  if ('dailyOrWeekly' in change) {
    return (change.dailyOrWeekly ?? settings.dailyOrWeekly) === DAILY ? '*' : '0';
  }
  const days = change.daysOfWeek ?? Object.keys(settings.daysOfWeek ?? {});
  return days.length === 0 ? '*' : days.join(',');
}

export function reminderEntry(request: ReminderRequest) {
  const { switchedOn, reminderFrequency: change = {}, settings = {} } = request;
  const minute = change.min ?? settings.min;
  const hour = change.hour ?? settings.hour;
  return {
    enabled: switchedOn ?? settings.switchedOn === UPLOAD_REMINDER_STATE.ENABLED,
    schedule: `${minute} ${hour} * * ${daysField(request)}`,
  };
}

export const getUploadReminderState = requestHandler('GET_UPLOAD_REMINDER_STATE', {
  send: token => Lumora.uploadReminder.getUploadReminderState(token),
  succeeded: entry => ({ type: types.GET_UPLOAD_REMINDER_STATE_SUCCESS, payload: { ...entry } }),
  resolve: entry => entry,
  failed: error => ({ type: types.GET_UPLOAD_REMINDER_STATE_ERROR, payload: { error } }),
});

export const setUploadReminderState = requestHandler('SET_UPLOAD_REMINDER_STATE', {
  send: (token, request) => Lumora.uploadReminder.setUploadReminderState(token, reminderEntry(request)),
});

export const postUploadReminderDeviceTracker = requestHandler('GET_UPLOAD_REMINDER_DEVICE_TRACKER', {
  send: token => Lumora.uploadReminder.postUploadReminderDeviceTracker(token),
});

export const uploadReminderBindings = [
  every('GET_UPLOAD_REMINDER_STATE', getUploadReminderState),
  latest('SET_UPLOAD_REMINDER_STATE', setUploadReminderState),
  latest('GET_UPLOAD_REMINDER_DEVICE_TRACKER', postUploadReminderDeviceTracker),
];
