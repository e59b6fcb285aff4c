import { useStore } from 'react-redux';
import { type PhotoSource, PhotoSources } from '@/components/dialogs/PhotoSources';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { MAX_CONTENT_SELECTED } from '@/core/playlists/playlistConstants';
import type { AlbumPicture } from '@/core/records/albumRecords';
import type { FriendActivity } from '@/core/records/friendRecords';
import type { UploadRequest } from '@/core/records/uploadRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useAppNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useRunLater } from '@/state/useRunLater';

const OFFLINE_TOAST_MS = 500;

/** Gives what the send button of a conversation does. */
export function useSendToFriend(email: string, activities: FriendActivity[]) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const runLater = useRunLater();
  const toast = useToast();
  const navigation = useAppNavigation();
  const hasStorage = useHasStorage();
  const frameOwnership = () => (getState().frames.frames?.length ? 'fo' : 'nfo');
  const showConversation = () => navigation.returnTo('FriendActivities');

  function onUploadBegin({ items = [] }: UploadRequest) {
    for (const _item of items) analytics.logAction(`send_to_friend_content_${frameOwnership()}`);
    const exchanges = activities.flatMap(({ mediaExchange }) => mediaExchange ?? []);
    const isReply = exchanges.length > 0 && exchanges.every(({ albumId }) => albumId);
    if (isReply) analytics.logAction('send_to_friend_reply');
  }
  const preview = () => navigation.navigate('UploadPreview', { friend: email, onUploadBegin });

  function pick(permissionStatus: PermissionStatus) {
    const options = { ...defaultPickerOptions(), permissionStatus };
    dispatch({ type: types.GET_ASSETS, payload: { options, resolve: preview } });
  }

  function shoot(cameraPermission: PermissionStatus) {
    analytics.logAction('use_camera');
    const options = { ...defaultPickerOptions(), cameraPermission };
    dispatch({ type: types.GET_CAMERA_ASSETS, payload: { options, resolve: preview } });
  }

  function sendStoredPictures(items: AlbumPicture[]) {
    const payload = {
      friends: [email],
      photoIds: items.map(({ id }) => id),
      storageKeys: items.map(({ s3filename }) => s3filename),
    };
    return dispatchPromise({ type: types.SEND_PHOTO_TO_FRIENDS, payload }, dispatch);
  }

  function sendFromCloudAlbum() {
    const payload = { selectedContents: [], tempSelectedContents: [] };
    dispatch({ type: types.SET_SELECTED_ALBUM_CONTENT, payload });
    if (!selectIsConnected(getState())) return void runLater(toast.offline, OFFLINE_TOAST_MS);
    navigation.push('SelectCloudAlbum', {
      selectLimit: MAX_CONTENT_SELECTED,
      target: 'friend',
      goBackTo: 'FriendActivities',
      onFinishPreview: sendStoredPictures,
    });
  }

  const sources: Record<PhotoSource, () => void> = {
    gallery: () => withPhotoAccess(pick, navigation),
    camera: () => withCameraAccess(shoot, navigation, 'friends'),
    cloud: sendFromCloudAlbum,
  };
  function choose(source: PhotoSource) {
    showConversation();
    setTimeout(sources[source]);
  }

  return function launchSendPhoto() {
    analytics.logAction(`send_to_friend_${frameOwnership()}`);
    if (!hasStorage()) return;
    navigation.navigate('BottomSheet', {
      titleTl: 'contents.addPhotosAndVideos',
      contentComponent: <PhotoSources titleTl="contents.sendPhotosAndVideos" onChoose={choose} />,
    });
  };
}
