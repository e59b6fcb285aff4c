import type { Notification, NotificationResponse, NotificationTaskPayload } from 'expo-notifications';
import type { ReceivedNotification } from './payload';

/** A push as the background task gets it. */
export type RemoteMessage = Exclude<NotificationTaskPayload, NotificationResponse>;

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** iOS leaves the fields of a push in its trigger; `content.data` holds only what lies under the key "body". */
export function contentOf({ request: { content, trigger } }: Notification): ReceivedNotification {
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  if (!payload) return content;
  const { aps: _aps, ...fields } = payload;
  return { ...content, data: { ...fields, ...content.data } };
}

export function contentOfMessage({ notification, data, aps }: RemoteMessage): ReceivedNotification {
  const { dataString: _dataString, ...fields } = data;
  const badge = Number.parseInt(String(aps?.badge ?? fields.badge), 10);
  return {
    title: textOf(notification?.title ?? fields.title),
    body: textOf(notification?.body ?? fields.message),
    badge: Number.isNaN(badge) ? undefined : badge,
    data: fields,
  };
}
