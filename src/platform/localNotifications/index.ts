import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './types';

const REMINDER = 'uploadReminder';
const { DAILY, WEEKLY } = Notifications.SchedulableTriggerInputTypes;
const days = ['-1', 1, 2, 3, 4, 5, 6, 7];
const identifierOf = (day: string | number) => `${REMINDER}.${day}`;

const ignoreFailure = () => undefined;

function clearShown() {
  Notifications.dismissAllNotificationsAsync().catch(ignoreFailure);
  Notifications.setBadgeCountAsync(0).catch(ignoreFailure);
}

export const localNotifications: LocalNotifications = {
  clearAll() {
    Notifications.cancelAllScheduledNotificationsAsync().catch(ignoreFailure);
    clearShown();
  },
  clearShown,
  setBadge: count => void Notifications.setBadgeCountAsync(count).catch(ignoreFailure),

  async scheduleActionable({ title, body, userInfo, actions, minutes, hour, day }) {
    await Notifications.setNotificationCategoryAsync(REMINDER, [
      // An iPhone comes to the application only for a button that says so.
      { identifier: actions.ignoreIdentifier, buttonTitle: actions.ignoreLabel },
      { identifier: actions.remindIdentifier, buttonTitle: actions.remindLabel },
      {
        identifier: actions.changeIdentifier,
        buttonTitle: actions.changeLabel,
        options: { opensAppToForeground: true },
      },
    ]);
    const weekday = Number(day);
    const time = { hour: Number(hour), minute: Number(minutes) };
    await Notifications.scheduleNotificationAsync({
      identifier: identifierOf(day),
      content: { title, body, data: userInfo, categoryIdentifier: REMINDER },
      trigger: weekday > 0 ? { type: WEEKLY, weekday, ...time } : { type: DAILY, ...time },
    });
  },

  cancelReminders(keptDays) {
    if (keptDays.length === 0) Notifications.cancelAllScheduledNotificationsAsync().catch(ignoreFailure);
    for (const day of days.filter(one => !keptDays.includes(one))) {
      Notifications.cancelScheduledNotificationAsync(identifierOf(day)).catch(ignoreFailure);
    }
  },

  remindAgain: () => undefined,
};
