/*
 * Takes one photo from the picker, exports it, loads the event's details and opens the cover
 * message screen with both. The work runs behind the loader, and the result is dropped if the
 * current route has changed by the end. Errors from any step reach the toast.
 */
import { behindLoader } from '@/components/loader/behindLoader';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import { UP_INTENT_EVENT } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import { mediaPicker } from '@/platform/mediaPicker';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Lets the host pick the cover of an event, and opens the screen on which it gets its message. */
export function useCoverPicker(eventId: number, mode?: 'edit') {
  const dispatch = useAppDispatch();
  const toast = useToast();

  // The steps run in order, so an export that yields nothing fails before the event is requested.
  async function prepare(items: PickedAsset[]) {
    const { exportedAssets: exportAssets } = await dispatchPromise(
      { type: types.EXPORT_ASSETS, payload: { items, intent: UP_INTENT_EVENT } },
      dispatch,
    );
    // An empty export counts as a failure, since the next screen would have no picture to show.
    if (exportAssets.length === 0) throw new Error(i18n.t('common.errorOccured'));
    const eventDetails = await dispatchPromise({ type: types.SHOW_EVENT_ID, payload: { eventId } }, dispatch);
    return { exportAssets, eventDetails };
  }
  async function openCover(items: PickedAsset[]) {
    // A share that was left early is still being prepared.
    if (mediaPicker.isExporting()) return toast.say(i18n.t('contents.alertMsgUploadInProgress'));
    // A route's key belongs to one instance, so the same screen opened anew also counts as another
    // place. It is read before the loader starts, to be compared once the work is done.
    const place = navigationRef.getCurrentRoute()?.key;
    const prepared = await behindLoader(frontNavigation, () => prepare(items));
    // Whoever has gone elsewhere meanwhile is left alone.
    if (navigationRef.getCurrentRoute()?.key !== place) return;
    frontNavigation.push('EventAlbumCoverMessage', { ...prepared, eventId, mode });
  }
  return useLaunchImagePicker({
    options: {
      title: 'Select a cover image for your album',
      mediaType: 'photo',
      maximumImageCount: 1,
      maximumVideoCount: 0,
      multiple: false,
      maxItems: 1,
      intent: UP_INTENT_EVENT,
    },
    resolve: items => void openCover(items).catch(toast.fail),
  });
}
