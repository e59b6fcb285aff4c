/*
 * Saves the finished wizard, creating a new event or updating an existing one, and reports a busy
 * state with it. Both tasks wait for the service, ask for the playlists again and return a
 * function that does the navigation, which useBusyTask receives as their result.
 */
import { useState } from 'react';
import * as types from '@/core/actionTypes';
import type { HostedEvent } from '@/core/records/eventRecords';
import i18n from '@/i18n/i18n';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import type { EventSetupParams } from '@/navigation/params/eventsRouteParams';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useBusyTask } from '../useBusyTask';
import { eventCreation } from './eventCreation';
import { asUpdate, shouldReopen } from './eventRecord';

/** The end of the wizard: a new event leads to its checklist, an edited one to its album. */
export function useSaveEvent(
  { mode, status, eventHostId = 0, playlistId: albumId }: EventSetupParams,
  event: HostedEvent,
) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  // The lazy initial state keeps one creator for as long as the page is mounted. It remembers the
  // event id, so saving again after a later step failed updates that event instead of creating
  // another.
  const [createOnce] = useState(() => eventCreation(dispatch));

  async function create() {
    const listed = await createOnce(event);
    dispatch({ type: types.GET_PLAYLISTS });
    return () => {
      navigation.popToTop();
      // There may be no event to show, if no id came back or the new list lacks it. The wizard is
      // then closed without opening the checklist.
      if (!listed) return;
      const { eventHostId: eventId, playlistId } = listed;
      frontNavigation.push('EventSetupSteps', { eventId, playlistId, doneKey: 'addDetail' });
    };
  }

  async function update() {
    const eventId = eventHostId;
    const payload = { eventId, event: asUpdate(event) };
    await dispatchPromise({ type: types.UPDATE_EVENT, payload }, dispatch);
    const refresh = () => dispatch({ type: types.SHOW_EVENT_ID, payload: { eventId } });
    // Both start and end must not be past, counted in whole minutes: a closed event that began
    // yesterday and ends tomorrow stays closed.
    if (shouldReopen(status, event)) {
      // Not awaited, so a failed reopening shows a toast but does not undo or fail the update. The
      // refresh waits for the outcome either way, to fetch the event after its status could
      // change.
      dispatchPromise({ type: types.OPEN_EVENT, payload: { eventId } }, dispatch)
        .catch(toast.fail)
        .finally(refresh);
    } else refresh();
    dispatch({ type: types.GET_PLAYLISTS });
    toast.say(i18n.t('events.updatedEvent'));
    return () => {
      navigation.popToTop();
      if (albumId) frontNavigation.navigate('PlaylistContent', { playlistId: albumId, type: 'event' });
    };
  }

  // Any mode that is set means an update; without one the event is created.
  return useBusyTask(mode ? update : create);
}
