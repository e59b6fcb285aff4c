import dayjs from 'dayjs';
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { RecentMap } from '@/core/recentMap';
import type { HostedEvent } from '@/core/records/eventRecords';
import { dispatchPromise } from '@/state/dispatchPromise';
import { asUpdate } from './eventRecord';

const isSameEvent = (one: HostedEvent, other: HostedEvent) =>
  one.name === other.name && dayjs(one.startAt).isSame(other.startAt) && dayjs(one.endAt).isSame(other.endAt);

const keyOf = ({ name, startAt, endAt }: HostedEvent) => JSON.stringify([name, startAt, endAt]);

/** Events that were asked for without a response; whoever goes back and on again has a new last page. */
const unanswered = new RecentMap<string, true>(20);

/** Creates one event however often it is tried, and resolves with it as the service lists it. */
export function eventCreation(dispatch: Dispatch<Action>) {
  let eventId: number | undefined;
  const listEvents = () =>
    dispatchPromise({ type: types.LIST_HOSTED_EVENTS, payload: { eventId } }, dispatch);

  return async (event: HostedEvent) => {
    // A request whose response was lost may have reached the service.
    const key = keyOf(event);
    if (unanswered.has(key)) {
      eventId ??= (await listEvents()).find(listed => isSameEvent(listed, event))?.eventHostId;
    }
    unanswered.set(key, true);
    if (eventId) {
      await dispatchPromise(
        { type: types.UPDATE_EVENT, payload: { eventId, event: asUpdate(event) } },
        dispatch,
      );
    } else {
      eventId = (await dispatchPromise({ type: types.CREATE_EVENT, payload: event }, dispatch)).eventHostId;
    }
    unanswered.delete(key);
    if (!eventId) return undefined;
    const { password: _secret, ...value } = event;
    dispatch({
      type: types.UPDATE_PENDING_EVENT,
      payload: { eventHostId: eventId, key: 'addDetail', value },
    });
    return (await listEvents()).find(listed => listed.eventHostId === eventId);
  };
}
