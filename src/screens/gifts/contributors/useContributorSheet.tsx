/*
 * Builds the handler that opens a bottom sheet for one contributor, whose single button starts the
 * removal. `remove` checks the connection, then opens the Loader screen with a `callback` that
 * dispatches the request. The Loader's own `resolve` and `reject` entries show a toast and go back
 * to the contributor list.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GiftContributor } from '@/core/records/giftRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { PersonHeader } from '@/screens/members/shared/PersonHeader';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/** Gives what a row's "more" button does: it offers to remove the contributor or their invitation. */
export function useContributorSheet(giftId: number) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const closeSheet = () => navigation.returnTo('GiftContributors', { giftId });

  function remove({ contributorId, fullName, email }: GiftContributor) {
    // Read from the store at the time of the press, so the check sees the current connection and
    // the hook needs no render when it changes.
    if (!selectIsConnected(getState())) {
      toast.offline();
      return;
    }
    navigation.navigate('Loader', {
      callback: (resolve: () => void, reject: () => void) =>
        dispatch({
          type: types.REMOVE_GIFT_CONTRIBUTOR,
          payload: { giftId, contributorId, resolve, reject },
        }),
      resolve() {
        toast.say(t('contents.unshareFriend', { name: fullName || email }));
        closeSheet();
      },
      reject(failure: unknown) {
        toast.fail(failure);
        closeSheet();
      },
    });
  }

  return (member: GiftContributor) => {
    const { fullName, email, avatarUrl, acceptedDate } = member;
    // With neither a name nor a picture there is no person to pass on, and the header gets just
    // the e-mail address as its name.
    const person = fullName || avatarUrl ? { fullName, email, avatar: { url: avatarUrl } } : undefined;
    navigation.navigate('BottomSheet', {
      contentComponent: <PersonHeader name={fullName || email} person={person} />,
      buttons: [
        {
          tl: acceptedDate ? 'common.remove' : 'frames.removeInvitation',
          testID: 'LeaveFrameOrRemove',
          textColor: 'red',
          // Runs `remove` in a later task, once the sheet's own press handler has returned.
          onPress: () => setTimeout(() => remove(member)),
        },
      ],
    });
  };
}
