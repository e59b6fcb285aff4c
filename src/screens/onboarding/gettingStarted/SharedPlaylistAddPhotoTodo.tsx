/*
 * Renders the to-do row for adding photos to an album of someone else that the user has joined.
 * The texts come from useOnboardingUpload and follow the upload, while a press marks the step as
 * under way and opens the album.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { SHARED_PLAYLIST_ADD_PHOTO_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { selectSharedPlaylistNotOwnedId } from '@/state/selectors';
import { logList } from './logList';
import { useOnboardingUpload } from './useOnboardingUpload';
import { type TodoProps, useTodo } from './useTodo';

export function SharedPlaylistAddPhotoTodo(props: TodoProps) {
  const { kind } = props;
  const navigation = useAppNavigation();
  const { row } = useTodo(props);
  const texts = useOnboardingUpload(row.isDone, 'onboarding.mobile.addPhoto.todo');
  // -1 while no album that was joined is listed.
  const playlistId = useSelector(selectSharedPlaylistNotOwnedId) ?? -1;
  // The fallback of -1 fails this test, which disables the row as long as the step is open.
  const hasJoined = playlistId > 0;

  function press() {
    // A done row is pressable even when no joined album is listed any more; this keeps -1 from
    // being opened as an album.
    if (!hasJoined) return;
    logList(kind, 'add_content');
    gettingStarted.begin({
      mobileOnboarding: SHARED_PLAYLIST_ADD_PHOTO_TODO,
      sharedPlaylistAddPhoto: kind,
    });
    // Pushed, so that the list waits beneath it even when the album is open already.
    navigation.push('PlaylistContent', { playlistId, mobileOnboarding: SHARED_PLAYLIST_ADD_PHOTO_TODO });
  }
  return (
    <SetupStep
      {...row}
      {...texts}
      iconName="photo-add"
      disabled={!row.isDone && !hasJoined}
      onPress={press}
    />
  );
}
