import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './types';

const REMINDER = 'uploadReminder';
const { DAILY, WEEKLY } = Notifications.SchedulableTriggerInputTypes;

const ignoreFailure = () => undefined;

export const localNotifications: LocalNotifications = {
  clearAll() {
    Notifications.cancelAllScheduledNotificationsAsync().catch(ignoreFailure);
    Notifications.dismissAllNotificationsAsync().catch(ignoreFailure);
    Notifications.setBadgeCountAsync(0).catch(ignoreFailure);
  },
  setBadge: count => void Notifications.setBadgeCountAsync(count).catch(ignoreFailure),

  async scheduleActionable({ title, body, userInfo, actions, minutes, hour, day }) {
    await Notifications.setNotificationCategoryAsync(REMINDER, [
      {
        identifier: actions.ignoreIdentifier,
        buttonTitle: actions.ignoreLabel,
        options: { opensAppToForeground: false },
      },
      { identifier: actions.remindIdentifier, buttonTitle: actions.remindLabel },
      { identifier: actions.changeIdentifier, buttonTitle: actions.changeLabel },
    ]);
    const weekday = Number(day);
    const time = { hour: Number(hour), minute: Number(minutes) };
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data: userInfo, categoryIdentifier: REMINDER },
      trigger: weekday > 0 ? { type: WEEKLY, weekday, ...time } : { type: DAILY, ...time },
    });
  },
};
