import { reminderButtons } from '@/core/settings/uploadReminderConstants';
import { localNotifications } from '@/platform/localNotifications';
import type { PushPayload } from '@/platform/push/types';
import { getDataAction, getNotificationMessage, getNotificationTitle, readRecord } from './readPushPayload';

const AN_HOUR_S = 3600;

/** Answers the two buttons of an iPhone's upload reminder that do not open the application; says whether it was one. */
export function putOffReminder(payload: PushPayload): boolean {
  const button = getDataAction(payload);
  if (button === reminderButtons.remind) {
    const reminder = { title: getNotificationTitle(payload), body: getNotificationMessage(payload) };
    const userInfo = readRecord(readRecord(payload.data)?.userInfo) ?? {};
    localNotifications.remindAgain({ ...reminder, userInfo }, AN_HOUR_S);
  }
  return button === reminderButtons.ignore || button === reminderButtons.remind;
}
