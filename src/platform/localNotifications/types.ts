/** The upload reminder with its three buttons. */
export interface ActionableNotification {
  title: string;
  body: string;
  /** Comes back in the payload when the notification is opened. */
  userInfo: Record<string, unknown>;
  actions: {
    ignoreLabel: string;
    ignoreIdentifier: string;
    remindLabel: string;
    remindIdentifier: string;
    changeLabel: string;
    changeIdentifier: string;
  };
  /** Local time. */
  minutes: string;
  hour: string;
  /** "-1" for every day, else 1 = Sunday to 7 = Saturday. */
  day: string | number;
}

export interface LocalNotifications {
  /** Cancels what is scheduled or shown and takes the number off the application's icon. */
  clearAll(): void;
  /** As `clearAll`, but what is scheduled still comes. */
  clearShown(): void;
  setBadge(count: number): void;
  /** Takes the place of the reminder that was planned for the same day. */
  scheduleActionable(notification: ActionableNotification): Promise<void>;
  /**
   * Cancels what is planned for all other days. A reminder that was put off still comes, unless no day is left. What is
   * shown stays.
   */
  cancelReminders(keptDays: readonly ActionableNotification['day'][]): void;
  /** Shows a reminder once more, with the same buttons. An iPhone has done so by itself (`native/withReminderButtons`). */
  remindAgain(reminder: Pick<ActionableNotification, 'title' | 'body' | 'userInfo'>, seconds: number): void;
}
