/*
 * Decides what a press on a frame's add button leads to: creating a playlist, assigning one, or
 * picking photos right away. The rules sit in `firstStep`, a pure function that can be tested
 * without rendering, and the component gathers its input. Picking passes through the photo
 * permission first, and the picker's `resolve` leads on to the upload preview.
 */
import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Playlist } from '@/core/records/playlistRecords';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { AddPhotosButton } from '@/screens/upload/shared/AddPhotosButton';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import type { RootState } from '@/state/rootState';
import {
  getUserFrameRole,
  selectEmailPlaylistId,
  selectFavoritePlaylistId,
  selectFramePlaylistIds,
  selectNormalPlaylistIds,
  selectPlaylist,
  useCreateSelectFrameById,
} from '@/state/selectors';

interface Situation {
  normalIds: readonly number[];
  /** What plays on the frame. */
  frameIds: readonly number[];
  /**
   * Keyed by playlist id. An id without an entry counts neither as playing nor as owned.
   */
  playlists: Record<number, Playlist>;
  /** The playlists for e-mailed and for liked photos take no uploads. */
  specialIds: readonly (number | undefined)[];
  isFrameOwner: boolean;
}

/** Where adding photos to a frame begins: with a first playlist, with photos, or with the choice of playlists. */
export function firstStep({ normalIds, frameIds, playlists, specialIds, isFrameOwner }: Situation) {
  // Comes before the look at the frame, so a user without normal playlists is sent to create one
  // whatever plays there.
  if (normalIds.length === 0) return 'create';
  // One suitable playlist is enough: of [1, 9] with a record only for 1, playlist 1 gives "pick".
  // With [8], where 8 is special, nothing suitable is left and the next rule decides.
  if (frameIds.some(id => playlists[id] && !specialIds.includes(id))) return 'pick';
  // A record without sharing belongs to the user, hence the fallback to true.
  const isOwn = (id: number) => !!playlists[id] && (playlists[id].sharing?.is_owner ?? true);
  // The frame's owner may assign a playlist that somebody else owns; a guest needs at least one of
  // their own, and otherwise begins by creating it.
  return isFrameOwner || normalIds.some(isOwn) ? 'assign' : 'create';
}

export function FrameAddPhotosButton({ frameId }: { frameId: number }) {
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const normalIds = useSelector(selectNormalPlaylistIds);
  const specialIds = [useSelector(selectEmailPlaylistId), useSelector(selectFavoritePlaylistId)];
  const isFrameOwner = getUserFrameRole(useSelector(useCreateSelectFrameById({ frameId }))) === 'owner';
  const launch = useLaunchImagePicker({
    resolve: useCallback(
      () => navigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto', frameId }),
      [navigation, frameId],
    ),
  });

  // Reads what plays and the playlist records from the store at the moment of the press, so
  // changes to them need no rendering of the button.
  function addPhotos() {
    const step = firstStep({
      normalIds,
      frameIds: selectFramePlaylistIds(getState())[frameId] ?? [],
      playlists: selectPlaylist(getState()),
      specialIds,
      isFrameOwner,
    });
    if (step === 'create') navigation.push('FrameCreatePlaylist', { frameId });
    else if (step === 'assign') navigation.push('FrameAssignPlaylist', { frameId, addPhoto: true });
    else withPhotoAccess(launch, navigation);
  }
  return <AddPhotosButton onPress={addPhotos} />;
}
