import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { AvatarSourceSheet } from './AvatarSourceSheet';

/** What each screen tells the permission guides about itself. */
const origins = {
  AvatarPreview: { gallery: 'avatar', camera: 'change_avatar' },
  ProfileScreen: { gallery: 'profile_screen', camera: 'profile_screen' },
  EditProfile: { gallery: 'edit_profile', camera: 'edit_profile' },
};

export type AvatarHost = keyof typeof origins;

interface AvatarSources {
  host: AvatarHost;
  onOffline: () => void;
  /** Gets the local URL of a picture from the gallery or the camera. */
  onPicked: (url: string) => void;
  /** Gets a picture of the cloud albums; without it they open the preview themselves. */
  getAvatar?: (url: string) => void;
}

const onePhoto = (t: Translate): PickerOptions => ({
  ...defaultPickerOptions(),
  maximumImageCount: 1,
  imageSelectionLimit: t('contents.imageSelectionLimit', { count: 1 }),
  mediaType: 'photo',
  multiple: false,
  allowsMultipleSelection: '0',
});

/** Opens the sheet with the three sources of a profile picture. */
export function useAvatarSources({ host, onOffline, onPicked, getAvatar }: AvatarSources) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { dispatch, getState } = useStore<RootState, Action>();
  // The other screens lead to the preview, which asks for the connection when it needs it.
  const isPreview = host === 'AvatarPreview';
  const resolve = ([first]: PickedAsset[]) => first?.uri && onPicked(first.uri);

  function requireConnection() {
    const isConnected = selectIsConnected(getState());
    if (!isConnected) onOffline();
    return isConnected;
  }

  function gallery() {
    if (isPreview && !requireConnection()) return;
    const pick = (permissionStatus: string) =>
      dispatch({
        type: types.GET_ASSETS,
        payload: { options: { ...onePhoto(t), permissionStatus }, resolve },
      });
    withPhotoAccess(pick, navigation, origins[host].gallery);
  }

  function takePhoto(cameraPermission: string) {
    if (isPreview) analytics.logAction('use_camera');
    if (isPreview && !requireConnection()) return;
    dispatch({
      type: types.GET_CAMERA_ASSETS,
      payload: { options: { ...onePhoto(t), cameraPermission }, resolve },
    });
  }

  function cloud() {
    dispatch({
      type: types.SET_SELECTED_ALBUM_CONTENT,
      payload: { selectedContents: [], tempSelectedContents: [] },
    });
    if (!requireConnection()) return;
    navigation.navigate('SelectCloudAlbum', {
      selectLimit: 1,
      goBackTo: host,
      target: 'avatar',
      avatarPreview: true,
      getAvatar,
    });
  }

  const camera = () => withCameraAccess(takePhoto, navigation, origins[host].camera);
  return () =>
    navigation.navigate('BottomSheet', {
      titleTl: 'contents.addPhotosAndVideos',
      contentComponent: <AvatarSourceSheet gallery={gallery} camera={camera} cloud={cloud} />,
    });
}
