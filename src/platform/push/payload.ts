import { isIOS } from '@/platform/os';
import type { PushPayload } from './types';

export interface ReceivedNotification {
  title?: string | null;
  body?: string | null;
  badge?: number | null;
  data?: Record<string, unknown>;
}

/** Android carries texts only, so nested records arrive as JSON. */
function readNested(value: unknown): unknown {
  if (typeof value !== 'string' || !value.startsWith('{')) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** The service may send its fields in one text, too. */
function fieldsOf(fields: Record<string, unknown> = {}): Record<string, unknown> {
  const inText = typeof fields.data === 'string' ? readNested(fields.data) : undefined;
  return { ...fields, ...(typeof inText === 'object' && inText) };
}

/** The record that the push handling reads. `action` names what the user tapped; absent when nothing was. */
export function payloadOf(notification: ReceivedNotification, action?: string): PushPayload {
  const { title, body, badge } = notification;
  const data = fieldsOf(notification.data);
  for (const key of ['payload', 'details']) if (key in data) data[key] = readNested(data[key]);
  const arrival = { foreground: action === undefined, userInteraction: action !== undefined };
  return isIOS
    ? {
        ...arrival,
        data: { ...data, userInfo: data, action: action ?? '' },
        alert: { title: title ?? '' },
        message: { body: body ?? '' },
        badge: badge ?? undefined,
      }
    : { ...arrival, data, title: title ?? '', message: body ?? '', badge: badge ?? undefined };
}
