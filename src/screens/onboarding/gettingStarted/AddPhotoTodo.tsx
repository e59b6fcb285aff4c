/*
 * Shows the step for adding photos and takes a press through photo access, the picker and the
 * upload preview. The press hands `pick` to withPhotoAccess, and once the picker resolves, the
 * step is begun in `gettingStarted` and the route depends on whether the user has an album.
 */
import { useStore } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import type { Action } from '@/core/action';
import { ADD_PHOTO_TODO, FO_ONBOARDING, NFO_ONBOARDING } from '@/core/featureConstants';
import type { UploadItem } from '@/core/records/uploadRecords';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import type { RootState } from '@/state/rootState';
import { selectFirstStandardPlaylistId } from '@/state/selectors';
import { logList } from './logList';
import { useOnboardingUpload } from './useOnboardingUpload';
import { type TodoProps, useTodo } from './useTodo';

/** The first photos go into the user's first album; someone without one makes it on the way. */
export function AddPhotoTodo(props: TodoProps) {
  const { kind } = props;
  // The album is looked up through getState when the picker resolves, so one that appeared in the
  // meantime counts.
  const { getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const { row } = useTodo(props);
  // Every kind but these two counts as invited, which changes both the wording and the logged
  // action.
  const isInvited = kind !== FO_ONBOARDING && kind !== NFO_ONBOARDING;
  const texts = useOnboardingUpload(
    row.isDone,
    isInvited ? 'onboarding.mobile.addPhoto.todoInvitee' : 'onboarding.mobile.addPhoto.todo',
  );

  const pick = useLaunchImagePicker({
    resolve() {
      gettingStarted.begin({ mobileOnboarding: ADD_PHOTO_TODO, addPhoto: kind });
      const playlistId = selectFirstStandardPlaylistId(getState());
      if (playlistId) {
        navigation.navigate('UploadPreview', { playlistId, mobileOnboarding: ADD_PHOTO_TODO });
        return;
      }
      // Without an album the preview gets no playlistId; finishing it passes the items on to
      // CreatePlaylist.
      navigation.navigate('UploadPreview', {
        onFinishPreview: items =>
          navigation.push('CreatePlaylist', { uploadAssets: true, assets: items as UploadItem[] }),
      });
    },
  });

  function press() {
    // Logged before access is requested, so the press counts whatever the answer.
    logList(kind, isInvited ? 'add_content' : 'add_to_playlist');
    withPhotoAccess(pick, navigation, 'add_items');
  }
  return <SetupStep {...row} {...texts} iconName="photo-add" onPress={press} />;
}
