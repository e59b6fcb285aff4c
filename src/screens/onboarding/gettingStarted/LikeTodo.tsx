/*
 * Shows the step for liking a photo, which needs a joined album that has content. A press opens
 * the first such album at its first item; until one exists the step is disabled, and pressing it
 * explains in a toast what is missing.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { LIKE_TODO, SP_INVITED_ONBOARDING } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { selectFirstSPWithContent, selectSharedPlaylistNotOwnedCount } from '@/state/selectors';
import { logList } from './logList';
import { type TodoProps, useTodo } from './useTodo';

export function LikeTodo(props: TodoProps) {
  const t = useTranslate();
  const toast = useToast();
  const { kind } = props;
  const navigation = useAppNavigation();
  const { row, skippable } = useTodo(props);
  const hasJoined = !!useSelector(selectSharedPlaylistNotOwnedCount);
  const playlistId = useSelector(selectFirstSPWithContent);
  // The same word names the press and, with `_skip` added, the skipping.
  const action = kind === SP_INVITED_ONBOARDING ? 'favorite' : 'like';

  function press() {
    if (!playlistId) return;
    logList(kind, action);
    gettingStarted.begin({ mobileOnboarding: LIKE_TODO });
    // Two screens are pushed so that going back from the viewer lands in the album.
    navigation.push('PlaylistContent', { playlistId });
    navigation.push('PlaylistContentViewer', {
      index: 0,
      contentGroupId: playlistId,
      playlistType: 'normal',
      mobileOnboarding: LIKE_TODO,
    });
  }
  // Someone who has joined is told that photos are lacking, anyone else that joining comes first.
  const explain = () =>
    toast.say(t(hasJoined ? 'onboarding.mobile.noPhotosStartAdd' : 'onboarding.mobile.needToJoinFirst'));
  return (
    <SetupStep
      {...row}
      {...skippable(`${action}_skip`)}
      titleTl={row.isDone ? 'onboarding.mobile.photoLiked' : 'onboarding.mobile.like.todo'}
      iconName="like"
      disabled={!row.isDone && !(hasJoined && playlistId)}
      onPress={row.isDone ? undefined : press}
      onPressDisabled={explain}
    />
  );
}
