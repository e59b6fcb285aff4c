/*
 * Asks for confirmation and then deletes the gift behind the loader screen. The loader is given a
 * callback that settles with the deletion, and one handler for each outcome: success goes back to
 * Frames, failure to the gift's checklist with a toast.
 */
import { ActionQuestion } from '@/components/dialogs/ActionQuestion';
import * as types from '@/core/actionTypes';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Erases a gift with the greetings and content of all its contributors. */
export function ClearAllGiftStepsActionSheet() {
  const { giftId } = useRouteParams<'ClearAllGiftStepsActionSheet'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  // finally passes the outcome on unchanged, so gifts and invites are loaded again after a failure
  // too, and the error still reaches the caller.
  const deleteGift = () =>
    dispatchPromise(
      { type: types.DELETE_GIFT, key: `GiftSetupSteps${giftId}`, payload: { giftId } },
      dispatch,
    ).finally(() => {
      dispatch({ type: types.GET_GIFTS });
      dispatch({ type: types.GET_GIFT_INVITES });
    });
  const erase = () =>
    navigation.navigate('Loader', {
      callback: (resolve: () => void, reject: () => void) => deleteGift().then(resolve, reject),
      // The gift is gone by now, so its checklist is no place to return to.
      resolve: () => navigation.returnTo('Frames'),
      reject(text: unknown) {
        navigation.navigate('GiftSetupSteps', { giftId });
        toast.fail(text);
      },
    });
  return (
    <ActionQuestion
      titleTl="playlists.gifting.titleClearAllSteps"
      descriptionTl="playlists.gifting.bodyClearAllSteps"
      cancelButtonIndex={0}
      buttons={[
        { tl: 'common.cancel', textColor: 'grey04' },
        { tl: 'playlists.gifting.eraseGift', textColor: 'red', testID: 'EraseGiftSteps', onPress: erase },
      ]}
    />
  );
}
