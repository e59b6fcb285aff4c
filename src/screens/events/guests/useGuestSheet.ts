/*
 * Builds the action sheet for one guest and runs the chosen request. Each button gets its callback
 * from run, which checks the connection, dispatches behind the loader and reports the outcome in a
 * toast. The sheet is built from the guest as it was when opened, so its status picks between
 * block and unblock.
 */
import { useStore } from 'react-redux';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { behindLoader } from '@/components/loader/behindLoader';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { EventMember } from '@/core/records/eventRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { guestName } from './guestName';

/** Opens what the host can do with a guest: block, unblock, remove. */
export function useGuestSheet(eventId: number) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();

  // Returns a callback without sending anything yet. Failures show a toast for every action,
  // successes only when successText is given, which here is just for removal.
  const run = (request: Action, successText?: string) =>
    afterClosing(() => {
      if (!selectIsConnected(getState())) return toast.offline();
      behindLoader(navigation, () => dispatchPromise(request, dispatch)).then(
        () => successText && toast.say(successText),
        toast.fail,
      );
    });

  return (guest: EventMember) => {
    // The payloads take lists, so the single guest is wrapped; each request names that list
    // differently.
    const ids = [guest.eventGuestId];
    // Unlike ??, the || here also replaces an empty fullName with guestName.
    const removed = i18n.t('contents.unshareFriend', { name: guest.fullName || guestName(guest) });
    navigation.navigate('BottomSheet', {
      buttons: [
        guest.status === 'active'
          ? {
              testID: 'BanOrUnbanMember',
              tl: 'events.btnMemberBan',
              onPress: run({ type: types.BAN_EVENT_MEMBER, payload: { ban: ids, eventId } }),
            }
          : {
              testID: 'BanOrUnbanMember',
              tl: 'events.btnMemberUnBan',
              onPress: run({ type: types.UNBAN_EVENT_MEMBER, payload: { unban: ids, eventId } }),
            },
        {
          testID: 'RemoveMember',
          tl: 'events.btnMemberRemove',
          textColor: 'red',
          onPress: run(
            { type: types.REMOVE_EVENT_MEMBER, payload: { eventGuestIds: ids, eventId } },
            removed,
          ),
        },
      ],
    });
  };
}
