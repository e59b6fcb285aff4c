import dayjs from 'dayjs';
import type { Dispatch } from 'redux';
import { dispatchPromise } from '@/components/loader/dispatchPromise';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { HostedEvent } from '@/core/records/eventRecords';
import { asUpdate } from './eventRecord';

const isSameEvent = (one: HostedEvent, other: HostedEvent) =>
  one.name === other.name && dayjs(one.startAt).isSame(other.startAt) && dayjs(one.endAt).isSame(other.endAt);

/** Requests of which the outcome is not known; whoever goes back and on again has a new last page. */
const unanswered = new Set<HostedEvent>();

/** Creates one event however often it is tried, and resolves with it as the service lists it. */
export function eventCreation(dispatch: Dispatch<Action>) {
  let eventId: number | undefined;
  const listEvents = () =>
    dispatchPromise({ type: types.LIST_HOSTED_EVENTS, payload: { eventId } }, dispatch);

  return async (event: HostedEvent) => {
    // A request whose response was lost may have reached the service.
    const former = [...unanswered].filter(tried => isSameEvent(tried, event));
    if (former.length > 0) {
      eventId ??= (await listEvents()).find(listed => isSameEvent(listed, event))?.eventHostId;
    }
    unanswered.add(event);
    if (eventId) {
      await dispatchPromise(
        { type: types.UPDATE_EVENT, payload: { eventId, event: asUpdate(event) } },
        dispatch,
      );
    } else {
      eventId = (await dispatchPromise({ type: types.CREATE_EVENT, payload: event }, dispatch)).eventHostId;
    }
    for (const tried of [...former, event]) unanswered.delete(tried);
    if (!eventId) return undefined;
    const { password: _secret, ...value } = event;
    dispatch({
      type: types.UPDATE_PENDING_EVENT,
      payload: { eventHostId: eventId, key: 'addDetail', value },
    });
    return (await listEvents()).find(listed => listed.eventHostId === eventId);
  };
}
