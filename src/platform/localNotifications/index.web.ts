import { desk } from '@/platform/desk';
import type { LocalNotifications } from './types';

/** A page cannot wake up by itself; the desk shows what a phone would have scheduled. */
export const localNotifications: LocalNotifications = {
  clearAll: () => void desk.log('notifications', 'clearAll'),
  clearShown: () => void desk.log('notifications', 'clearShown'),
  setBadge: count => void desk.log('notifications', 'setBadge', { count }),
  cancelReminders: keptDays => void desk.log('notifications', 'cancelReminders', { keptDays }),
  scheduleActionable: notification => desk.log('notifications', 'scheduleActionable', notification),
  remindAgain: (reminder, seconds) => void desk.log('notifications', 'remindAgain', { ...reminder, seconds }),
};
