/*
 * Renders the to-do row for assigning an album to a joined frame. A press goes straight to assign
 * when sharedFrameToFill names a frame or when no joined frame is still unheard; otherwise a
 * Loader screen runs hearFrames first and resolves into assign. Both press and assign read the
 * store with getState, because the answer may change while requests run. On success the chosen
 * frame is made current and the onboarding marks are set before the Frames tab is shown.
 */
import { useSelector, useStore } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useLoadFrames } from '@/state/frames/useLoadFrames';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import {
  selectFirstNormalPlaylistOwnedWithContent,
  selectFrameStatus,
  selectJoinedFrameIds,
} from '@/state/selectors';
import { logList } from './logList';
import { hasUnheardFrame, sharedFrameToFill } from './sharedFrameToFill';
import { type TodoProps, useTodo } from './useTodo';

/** Leads to the Frames tab, where the marks left here point at the switch that assigns an album. */
export function SharedFrameAddPlaylistTodo(props: TodoProps) {
  const t = useTranslate();
  const { kind } = props;
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const toast = useToast();
  const loadFrames = useLoadFrames();
  const { row, skippable } = useTodo(props);
  const hasPhotos = !!useSelector(selectFirstNormalPlaylistOwnedWithContent);

  // Works in two rounds, in this order: the frames and their statuses must be in the store before
  // the online ones can be picked and asked for their state. A rejection in either round rejects
  // the whole, which the Loader answers with toast.fail.
  async function hearFrames() {
    await Promise.all([
      dispatchPromise({ type: types.GET_FRAMES }, dispatch),
      dispatchPromise({ type: types.GET_FRAMES_STATUS }, dispatch),
    ]);
    const state = getState();
    // Offline frames are left out: with frames 1 and 2 joined and just 2 online, one state request
    // goes out.
    const online = selectJoinedFrameIds(state).filter(id => selectFrameStatus(state)[id]?.online);
    const read = (id: number) => dispatchPromise({ type: types.GET_FRAME_STATE, payload: { id } }, dispatch);
    await Promise.all(online.map(read));
  }

  function press() {
    logList(kind, 'assign_to_frame');
    const state = getState();
    if ('frameId' in sharedFrameToFill(state) || !hasUnheardFrame(state)) return assign();
    navigation.navigate('Loader', {
      callback: (resolve, reject) => void hearFrames().then(resolve, reject),
      resolve: assign,
      reject: toast.fail,
    });
  }

  function assign() {
    // Worked out again instead of being handed over by press, since the Loader may have brought
    // newer frames in between.
    const answer = sharedFrameToFill(getState());
    if (!('frameId' in answer)) {
      // A refusal may come without a reason, for instance when the first joined frame is online
      // but the user is a mere member of it; then the frames are reloaded without a toast.
      if (answer.reasonTl) toast.say(t(answer.reasonTl));
      if (answer.needsReload) void loadFrames();
      return;
    }
    // A done row stays enabled even without an album of one's own, so the disabled state alone
    // does not cover this case.
    if (!hasPhotos) return toast.say(t('onboarding.mobile.needToAddStandardPlaylist'));
    // The answer need not be the frame in front: if that one is offline, another joined frame that
    // is on takes its place.
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: answer.frameId } });
    gettingStarted.begin({
      mobileOnboarding: SHARED_FRAME_ADD_PLAYLIST_TODO,
      activeOnboardingTodoToggle: SHARED_FRAME_ADD_PLAYLIST_TODO,
      activeOnboardingTodoActionSheet: SHARED_FRAME_ADD_PLAYLIST_TODO,
      sharedFrameAddPlaylist: kind,
      sfOnboardingAddPlaylist: kind,
    });
    navigation.returnTo('Frames');
  }
  return (
    <SetupStep
      {...row}
      {...skippable('assign_t_fra_skip')}
      titleTl={row.isDone ? 'onboarding.mobile.playlistAssigned' : 'onboarding.mobile.sharedFrameInvite.todo'}
      iconName="playlist"
      disabled={!row.isDone && !hasPhotos}
      onPress={press}
      onPressDisabled={() => toast.say(t('onboarding.mobile.sharePlaylist.disabledToast'))}
    />
  );
}
