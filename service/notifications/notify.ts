import type { Person } from '../world/records';
import type { PushNotification, World } from '../world/world';

export interface Notice {
  title: string;
  body: string;
  event: string;
  /** The kind of thing that changed, or a record about it. */
  object?: string | object;
  details?: Record<string, unknown>;
  md5?: string;
  notificationFeedId?: string;
}

/** Sends a push notification in the form that the application's push handling reads. */
export function notify(
  world: World,
  { username }: Person,
  notice: Notice,
  delivery: Pick<PushNotification, 'exceptKey' | 'opened'> = {},
) {
  const { title, body, event, object, details = {}, md5, notificationFeedId } = notice;
  const data = {
    zyrEvent: event,
    ...(md5 && { md5 }),
    ...(notificationFeedId && { notificationFeedId }),
    payload: {
      zyrEvent: event,
      ...(object && { zyrObject: object }),
      details: { ...details, ...(notificationFeedId && { notificationFeedId }) },
    },
  };
  world.events.emit('push', { username, title, body, data, ...delivery });
}
