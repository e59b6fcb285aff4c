/*
 * Shows the step for joining an album and sends a press to the invitation screen. The count of
 * shared albums that the user does not own goes to useLeaveWithout, and completion is logged from
 * an effect.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { JOIN_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { selectSharedPlaylistNotOwnedCount } from '@/state/selectors';
import { logList } from './logList';
import { useLeaveWithout } from './useLeaveWithout';
import { type TodoProps, useTodo } from './useTodo';

export function JoinPlaylistTodo(props: TodoProps) {
  const { kind, isJustDone } = props;
  const navigation = useAppNavigation();
  const { row } = useTodo(props);
  useLeaveWithout(useSelector(selectSharedPlaylistNotOwnedCount), 'Photos');
  // Logs when `isJustDone` turns true, not on each render while it stays so.
  useEffect(() => {
    if (isJustDone) logList(kind, 'join_playlist');
  }, [isJustDone, kind]);

  // The step is begun before the navigation, so it is already set when Invitation opens.
  function openInvitations() {
    gettingStarted.begin({ mobileOnboarding: JOIN_PLAYLIST_TODO });
    navigation.navigate('Invitation', { source: true });
  }
  return (
    <SetupStep
      {...row}
      titleTl={row.isDone ? 'onboarding.mobile.joinPlaylist.title' : 'onboarding.mobile.joinPlaylist.todo'}
      onPress={row.isDone ? undefined : openInvitations}
    />
  );
}
