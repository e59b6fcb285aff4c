import type { Person } from '@/core/records/personRecords';
import { isIOS } from '@/platform/os';
import type { PushPayload } from '@/platform/push/types';

const recordOf = (value: unknown): PushPayload | undefined =>
  typeof value === 'object' && value !== null ? (value as PushPayload) : undefined;

/** A field of another type counts as empty. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const at = (payload: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((node, name) => recordOf(node)?.[name], payload);

/** The systems deliver one notification with its fields at different depths. */
const firstSet = (payload: PushPayload, paths: readonly string[]) =>
  paths.map(path => at(payload, path)).find(Boolean);

export function getEvent(payload: PushPayload): string | undefined {
  const sections = [
    payload,
    ...['data', 'data.payload', 'userInfo', 'data.userInfo'].map(p => at(payload, p)),
  ];
  const holder = sections.map(recordOf).find(section => section && 'zyrEvent' in section);
  return holder && textOf(holder.zyrEvent);
}

/** The kind of thing that the notification is about, or a record about it. */
export function getZyrObject(payload: PushPayload): unknown {
  for (const section of [payload, recordOf(payload.data)]) {
    if (section?.zyrObject) return section.zyrObject;
    if (section?.payload) return recordOf(section.payload)?.zyrObject;
  }
  return {};
}

export const getZyrProperty = (payload: PushPayload, path: string): unknown =>
  firstSet(
    payload,
    ['', 'payload.', 'data.', 'data.payload.'].map(section => section + path),
  );

export const getId = (payload: PushPayload, path: string): number => Number(getText(payload, path)) || 0;

export const getText = (payload: PushPayload, path: string): string => textOf(getZyrProperty(payload, path));

/** The entry of the activity feed; an accepted e-mail request names it outside the details, and on iOS deeper still. */
export const getFeedId = (payload: PushPayload): string =>
  getText(payload, 'details.notificationFeedId') ||
  getText(payload, 'notificationFeedId') ||
  textOf(at(payload, 'data.userInfo.data.notificationFeedId'));

export const getMD5 = (payload: PushPayload): string =>
  textOf('md5' in payload ? payload.md5 : at(payload, 'data.md5'));

/** What the user chose among the buttons of a reminder. */
export const getDataAction = (payload: PushPayload) => at(payload, 'data.action');

export const getNotificationTitle = (payload: PushPayload): string =>
  textOf(firstSet(payload, ['title', 'alert.title', 'aps.alert.title']));

export const getNotificationMessage = (payload: PushPayload): string =>
  textOf(firstSet(payload, isIOS ? ['message.body', 'aps.message.body'] : ['message']));

/** Reads who sent how many items out of "Anna Lee sent you 3 photos". */
export function readSender({ message }: PushPayload): { userFullName: string; count: string } | undefined {
  const text = textOf(recordOf(message)?.body ?? message);
  if (!text) return undefined;
  const userFullName = text.replace(/ sent.{2,}/g, '');
  return { userFullName, count: text.slice(userFullName.length).replace(/\D/g, '') };
}

/** A record that may have travelled as JSON text. */
export function readRecord(value: unknown): PushPayload | undefined {
  if (typeof value !== 'string') return recordOf(value);
  try {
    return recordOf(JSON.parse(value));
  } catch {
    return undefined;
  }
}

/** The person that a notification names; of its fields only those that are texts. */
export function readPerson(value: unknown): Person | undefined {
  const record = readRecord(value);
  if (!record) return undefined;
  const names = ['username', 'email', 'firstName', 'lastName', 'fullName', 'friendName'];
  const isFit = ([name, field]: [string, unknown]) => !names.includes(name) || typeof field === 'string';
  return Object.fromEntries(Object.entries(record).filter(isFit));
}
