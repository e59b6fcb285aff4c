/*
 * Checks that a retry after a lost response does not create a second event, unless the recent
 * attempts were forgotten in between. A fake dispatch plays the service: it records the action
 * types and answers through the callbacks in the payload.
 */
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { forgetRecent } from '@/core/recentMap';
import type { HostedEvent } from '@/core/records/eventRecords';
import { eventCreation } from './eventCreation';

const event = {
  name: 'Party',
  startAt: '2030-05-01T10:00:00Z',
  endAt: '2030-05-01T12:00:00Z',
} as HostedEvent;

test.each([
  ['once for the same user, who went back and on again', () => {}, 1],
  ['anew for the next user of the phone', forgetRecent, 2],
])('an event whose response was lost is made %s', async (_who, goOn, creations) => {
  const listed: HostedEvent[] = [];
  const sent: string[] = [];
  function dispatch({ type, payload }: Action) {
    // The pending-event action carries no callbacks, hence the optional calls below.
    const { resolve, reject } = payload as Callbacks<unknown>;
    sent.push(type);
    // The event is listed before the first request is rejected, just as when the service did the
    // work but its response got lost.
    if (type === types.CREATE_EVENT) listed.push({ ...event, eventHostId: listed.length + 1 });
    if (type === types.CREATE_EVENT && listed.length === 1) reject?.('lost');
    else resolve?.(listed);
  }
  await expect(eventCreation(dispatch as never)(event)).rejects.toBe('lost');
  goOn();
  // A second eventCreation stands for a new last page, with no event id of its own.
  await eventCreation(dispatch as never)(event);
  expect(sent.filter(type => type === types.CREATE_EVENT)).toHaveLength(creations);
});
