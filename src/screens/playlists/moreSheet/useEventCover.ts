/*
 * Leads from a press to the page for the cover's text. The returned function asks for access to
 * the photos, clears the earlier selection and opens the picker; the picked photo is exported, the
 * event is read, and then the page is pushed with both results.
 */
import * as types from '@/core/actionTypes';
import { UP_INTENT_EVENT } from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { HostedEvent } from '@/core/records/eventRecords';
import i18n from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * Has no path for failure: whoever supplies the function must deal with that.
 */
type ReadEvent = (resolve: (event: HostedEvent) => void) => void;

/** Lets the host pick another cover for the event and opens the page on which it gets its text. */
export function useEventCover(eventId: number, readEvent: ReadEvent) {
  const dispatch = useAppDispatch();
  const openCover = (items: PickedAsset[]) =>
    dispatch({
      type: types.EXPORT_ASSETS,
      payload: {
        items,
        intent: UP_INTENT_EVENT,
        // Reading starts after the export, so the page gets details that are as recent as
        // possible.
        resolve: ({ exportedAssets }) =>
          readEvent(eventDetails =>
            frontNavigation.push('EventAlbumCoverMessage', {
              exportAssets: exportedAssets,
              eventId,
              eventDetails,
              mode: 'edit',
            }),
          ),
      },
    });
  // The limits admit exactly one photo and no video, which is what a cover needs.
  const pickCover = useLaunchImagePicker({
    options: {
      title: i18n.t('events.editCoverDetails'),
      mediaType: 'photo',
      maximumImageCount: 1,
      maximumVideoCount: 0,
      multiple: false,
      maxItems: 1,
      intent: UP_INTENT_EVENT,
    },
    resolve: openCover,
  });
  return () => {
    const pick = (status: PermissionStatus) => {
      // Must come before the picker opens, so that photos selected elsewhere do not count towards
      // the limit of one.
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      pickCover(status);
    };
    withPhotoAccess(pick, frontNavigation, 'plus_button');
  };
}
