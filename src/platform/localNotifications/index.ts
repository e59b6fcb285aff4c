import * as Notifications from 'expo-notifications';
import type { LocalNotifications, ScheduledNotification } from './types';

const REMINDER = 'uploadReminder';
const { DAILY, WEEKLY } = Notifications.SchedulableTriggerInputTypes;

const ignoreFailure = () => undefined;

async function schedule(notification: ScheduledNotification, categoryIdentifier?: string): Promise<void> {
  const { title, body, data, hour, minute, weekday } = notification;
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data, categoryIdentifier },
    trigger: weekday === undefined ? { type: DAILY, hour, minute } : { type: WEEKLY, weekday, hour, minute },
  });
}

export const localNotifications: LocalNotifications = {
  clearAll() {
    Notifications.cancelAllScheduledNotificationsAsync().catch(ignoreFailure);
    Notifications.dismissAllNotificationsAsync().catch(ignoreFailure);
    Notifications.setBadgeCountAsync(0).catch(ignoreFailure);
  },
  setBadge: count => void Notifications.setBadgeCountAsync(count).catch(ignoreFailure),
  schedule: notification => schedule(notification),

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
    await schedule(
      {
        title,
        body,
        data: userInfo,
        hour: Number(hour),
        minute: Number(minutes),
        weekday: weekday > 0 ? weekday : undefined,
      },
      REMINDER,
    );
  },
};
