import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { REFRESH_CONSTANT_PERIOD } from '@/core/playlists/playlistConstants';
import type { AlbumPicture } from '@/core/records/albumRecords';
import type { PlaylistContentPage } from '@/core/records/playlistRecords';
import { isReplaced } from '@/core/replaced';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import i18n from '@/i18n/i18n';
import { frontNavigation, useRouteParams } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { signInToInstagram } from '@/screens/upload/shared/instagramSignIn';
import { pickerLimits } from '@/screens/upload/shared/pickerLimits';
import { signInToFacebook } from '@/screens/upload/shared/signInToFacebook';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useSelectFacebookAuth, useSelectInstagramAuth } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import {
  selectIsConnected,
  selectPlaylistMaxSlides,
  useCreateSelectPlaylistContentById,
  useCreateSelectPlaylistContentCountById,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useRunLater } from '@/state/useRunLater';

/** The stretch of a playlist to read again after `added` items have come in. */
export function stretchWithNewItems({ offset = 0, sortOrder }: PlaylistContentPage, added: number) {
  return sortOrder === 'LEAST_RECENTLY_ADDED' ? { offset, size: added } : { offset: 0, size: offset + added };
}

/**
 * The ways to fill a playlist. Each runs after the sheet has closed, so nothing here belongs to the sheet: what is
 * opened is pushed on the screen beneath.
 */
export function useAddSources() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { playlistId = -1, mobileOnboarding } = useRouteParams<'PlaylistAddPhotoSheet'>();
  const page = useSelector(useCreateSelectPlaylistContentById({ playlistId })) ?? {};
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId })) ?? 0;
  const limit = useSelector(selectPlaylistMaxSlides);
  const hasStorage = useHasStorage();
  const isConnected = useSelector(selectIsConnected);
  const runLater = useRunLater();
  const facebook = useSelectFacebookAuth();
  const instagram = useSelectInstagramAuth();
  const remaining = limit - count;

  const pickOptions = (permissionStatus: PermissionStatus) => ({
    ...defaultPickerOptions(),
    ...pickerLimits(remaining),
    permissionStatus,
  });
  const preview = () => frontNavigation.push('UploadPreview', { playlistId, remaining, mobileOnboarding });

  function isOnline(): boolean {
    if (!isConnected) toast.offline();
    return isConnected;
  }

  function hasRoom(): boolean {
    if (remaining <= 0) toast.say(i18n.t('playlists.playlistLimit', { limit }));
    return remaining > 0;
  }

  function openGallery() {
    if (!hasRoom() || !hasStorage()) return;
    const pick = (status: PermissionStatus) =>
      dispatch({ type: types.GET_ASSETS, payload: { options: pickOptions(status), resolve: preview } });
    withPhotoAccess(pick, frontNavigation, 'playlists');
  }

  function openCamera() {
    if (!hasRoom()) return;
    const shoot = (status: PermissionStatus) => {
      analytics.logAction('use_camera');
      if (!isOnline() || !hasStorage()) return;
      dispatch({
        type: types.GET_CAMERA_ASSETS,
        payload: { options: pickOptions(status), resolve: preview },
      });
    };
    withCameraAccess(shoot, frontNavigation, 'playlists');
  }

  function refresh(added: number) {
    const stretch = stretchWithNewItems(page, added);
    dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId, ...stretch } });
    dispatch({ type: types.GET_PLAYLISTS });
  }

  async function addStoredPictures(items: AlbumPicture[]) {
    try {
      const payload = { playlistId, items };
      await dispatchPromise({ type: types.ADD_SHARED_PLAYLIST_CONTENT, payload }, dispatch);
    } catch (error) {
      if (!isReplaced(error)) toast.say(i18n.t('common.errorOccured'));
      throw error;
    }
    toast.say(i18n.t('contents.nItemsAdded', { count: items.length }));
    runLater(() => refresh(items.length), REFRESH_CONSTANT_PERIOD);
  }

  function openLibrary() {
    if (!isOnline() || !hasRoom()) return;
    dispatch({
      type: types.SET_SELECTED_ALBUM_CONTENT,
      payload: { selectedContents: [], tempSelectedContents: [] },
    });
    frontNavigation.push('SelectCloudAlbum', {
      selectLimit: remaining,
      goBackTo: 'PlaylistContent',
      onFinishPreview: addStoredPictures,
    });
  }

  function openGoogle() {
    if (!isOnline()) return;
    dispatch({ type: types.LOGIN_TO_GOOGLE });
    frontNavigation.push('GoogleAlbumsCategories', { playlistId, source: 'PlaylistContent' });
  }

  function openFacebook() {
    if (!isOnline()) return;
    const openAlbums = () => frontNavigation.push('FacebookAlbums', { playlistId });
    if (facebook) openAlbums();
    else signInToFacebook(dispatch, openAlbums);
  }

  function openInstagram() {
    if (!isOnline()) return;
    const openMedia = () => frontNavigation.push('SocialAlbumContent', { source: 'instagram', playlistId });
    if (instagram) openMedia();
    else signInToInstagram(dispatch, openMedia);
  }

  return { openGallery, openCamera, openLibrary, openGoogle, openFacebook, openInstagram };
}
