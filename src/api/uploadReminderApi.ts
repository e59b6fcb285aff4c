import type { UploadReminderEntry } from '@/core/records/settingsRecords';
import {
  getDaysFromCronString,
  getHourFromCronString,
  getMinuteFromCronString,
} from '@/core/settings/reminderSchedule';
import { calendarWeekday, reminderButtons } from '@/core/settings/uploadReminderConstants';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { localNotifications } from '@/platform/localNotifications';
import { isIOS } from '@/platform/os';
import type { CallApi } from './callApi';
import { path } from './path';

const REMINDERS = path`/v1/upload-reminders`;

function remind(schedule: string, day: string | number) {
  const minutes = getMinuteFromCronString(schedule);
  const hour = getHourFromCronString(schedule);
  return localNotifications.scheduleActionable({
    title: i18n.t('uploadReminder.notificationTitle'),
    body: i18n.t('uploadReminder.notificationBody'),
    userInfo: { zyrEvent: 'zyrUploadPrompt', minutes, hour, day },
    actions: {
      ignoreLabel: i18n.t('uploadReminder.actionableIgnore'),
      ignoreIdentifier: reminderButtons.ignore,
      remindLabel: i18n.t('uploadReminder.actionableRemindMeAnHour'),
      remindIdentifier: reminderButtons.remind,
      changeLabel: i18n.t('uploadReminder.actionableChangeReminderSettings'),
      changeIdentifier: reminderButtons.change,
    },
    minutes,
    hour,
    day,
  });
}

/**
 * An iPhone repeats the schedule as notifications of its own, one for each day or one for all days. Android phones
 * are reminded by the service.
 */
function planNotifications({ enabled, schedule = '* * * * *' }: UploadReminderEntry) {
  if (enabled) analytics.logEvent('upload_prompt_generation');
  if (!isIOS) return;
  const chosen = getDaysFromCronString(schedule).map(calendarWeekday);
  const days = !enabled ? [] : chosen.length > 0 ? chosen : ['-1'];
  localNotifications.cancelReminders(days);
  for (const day of days) remind(schedule, day).catch(() => undefined);
}

/** One reminder a device. */
export const createUploadReminderMember = (callApi: CallApi) => ({
  postUploadReminderDeviceTracker: async (token: string) =>
    callApi('POST', path`${REMINDERS}/${await deviceInfo.uniqueId()}/last-seen`, { token }),
  getUploadReminderState: async (token: string) => {
    const deviceId = await deviceInfo.uniqueId();
    const { data } = await callApi<{ data?: UploadReminderEntry[] }>('GET', REMINDERS, {
      token,
      params: { device_id: deviceId },
    });
    return data?.find(entry => entry.device_id === deviceId);
  },
  setUploadReminderState: async (token: string, state: Pick<UploadReminderEntry, 'enabled' | 'schedule'>) => {
    const response = await callApi('POST', REMINDERS, {
      token,
      data: { ...state, device_id: await deviceInfo.uniqueId(), timezone: deviceInfo.timeZoneName() },
    });
    planNotifications(state);
    return response;
  },
});
