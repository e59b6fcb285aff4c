import { useSelector, useStore } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import type { Action } from '@/core/action';
import { LIKE_TODO, SP_INVITED_ONBOARDING } from '@/core/featureConstants';
import { ToasterService } from '@/core/toasterService';
import i18n from '@/i18n/i18n';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  selectFirstSPWithContent,
  selectPlaylistSharing,
  selectSharedPlaylistNotOwnedId,
} from '@/state/selectors';
import { logList } from './logList';
import { type TodoProps, useTodo } from './useTodo';

export function LikeTodo(props: TodoProps) {
  const { kind } = props;
  const { getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const { row, skippable } = useTodo(LIKE_TODO, props);
  const hasJoined = !!useSelector(selectSharedPlaylistNotOwnedId);
  const playlistId = useSelector(selectFirstSPWithContent);
  const action = kind === SP_INVITED_ONBOARDING ? 'favorite' : 'like';

  function press() {
    if (!playlistId) return;
    logList(kind, action);
    gettingStarted.begin({ mobileOnboarding: LIKE_TODO });
    const { contributors = [], owner } = selectPlaylistSharing(getState())[playlistId] ?? {};
    navigation.push('PlaylistContent', { playlistId });
    navigation.push('PlaylistContentViewer', {
      content: [],
      index: 0,
      contentGroup: 'playlist',
      contentGroupId: playlistId,
      feature: '',
      avatarList: owner ? [...contributors, owner] : contributors,
      playlistType: 'normal',
      mobileOnboarding: LIKE_TODO,
    });
  }
  const explain = () =>
    ToasterService.toast({
      text: i18n.t(hasJoined ? 'onboarding.mobile.noPhotosStartAdd' : 'onboarding.mobile.needToJoinFirst'),
    });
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
