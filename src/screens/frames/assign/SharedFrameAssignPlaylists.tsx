/*
 * Sorts the user's playlists into two sections of switches for one shared frame, and follows up
 * each toggle. The store's frame and playlist records go through assignSections, together with a
 * log of the switches touched during this visit. A toggle updates that log first, then
 * playlistToPlay works out from it what the frame should play, and playLater sends that on after a
 * delay. Leaving the screen refreshes the frame data and, if a switch was turned on, may bring up
 * the getting-started list.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import {
  getUserFrameRole,
  selectPlaylist,
  selectPlaylistIds,
  useCreateSelectFrameById,
  useCreateSelectFramePlaylistIdsById,
} from '@/state/selectors';
import { logForRole } from '../roleActions';
import type { Assignment } from '../shared/AssignSwitch';
import { AssignList } from './AssignList';
import { assignEnterEventLog, toggleEventLog } from './assignEventLogs';
import { assignSections, playlistToPlay, type SwitchLog } from './assignSections';
import { usePlayLater } from './usePlayLater';

/** Someone who has just assigned their first album is taken back to the getting-started list. */
function returnToGettingStarted(state: RootState) {
  const decision = getTodoOnboardingData(state, SHARED_FRAME_ADD_PLAYLIST_TODO);
  const isJustDone = decision.isShowMobileOnboardingDialog;
  // The session's type is only a fallback for when the store's data gives none.
  const onboardingType = decision.mobileOnboardingType ?? gettingStarted.session.sfOnboardingAddPlaylist;
  // The fallback has been read by now, so clearing it here makes it serve once. Cleared earlier,
  // it would be lost.
  gettingStarted.update({ sfOnboardingAddPlaylist: undefined });
  if (!onboardingType) return;
  gettingStarted.openListSoon({
    onboardingKey: isJustDone ? SHARED_FRAME_ADD_PLAYLIST_TODO : '',
    onboardingType,
  });
}

/** Each switch acts at once; owners and admins also tell the frame what to play from then on. */
export function SharedFrameAssignPlaylists({ frameId }: { frameId: number }) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const playLater = usePlayLater();
  const frame = useSelector(useCreateSelectFrameById({ frameId }));
  const framePlaylistIds = useSelector(useCreateSelectFramePlaylistIdsById({ frameId }));
  const playlistIds = useSelector(selectPlaylistIds);
  const playlists = useSelector(selectPlaylist);
  useCloseWhenGone(!!frame, { type: types.GET_FRAMES });
  const role = getUserFrameRole(frame);
  // A frame without a sharing record counts as the user's own. For an owner, assignSections also
  // lists playlists that belong to others.
  const isFrameOwner = !frame?.sharing || role === 'owner';

  // Every switch changes the frame's playlists, so the sections follow the log without it being state.
  const log = useRef<SwitchLog>({});
  // Not reset when a switch goes off again: turning one album on and back off still counts on
  // leaving.
  const hasSwitchedOn = useRef(false);
  const sections = useMemo(
    () =>
      assignSections(
        { framePlaylistIds: framePlaylistIds ?? [], playlistIds: playlistIds ?? [], playlists, isFrameOwner },
        log.current,
      ),
    [framePlaylistIds, playlistIds, playlists, isFrameOwner],
  );

  function onToggleSwitch({ playlistId, value }: Assignment) {
    const section = sections.frame.includes(playlistId) ? 'frame' : 'playlist';
    // The section is the one that the row stands in now. If playlist 7 is switched on in
    // 'playlist', it stays there even after framePlaylistIds includes 7.
    log.current = { ...log.current, [playlistId]: { section, value } };
    // Needs the log updated above. With 3 in the frame section and 7 just switched on, two are
    // assigned and ALL_PLAYLISTS goes out; if 3 is then switched off, 7 goes out.
    playLater(frameId, playlistToPlay(sections, log.current));
    if (value) hasSwitchedOn.current = true;
    logForRole(toggleEventLog, role);
  }

  useEffect(() => logForRole(assignEnterEventLog, role), [role]);

  // As an effect event it reads the latest frame and role of the ref on leaving, without making
  // the listener below depend on them.
  const leave = useEffectEvent(() => {
    dispatch({ type: types.GET_FRAME_STATE, payload: { id: frameId, frameId: frame?.frameId } });
    dispatch({ type: types.GET_FRAMES_STATUS });
    if (hasSwitchedOn.current) returnToGettingStarted(getState());
  });
  // The function that addListener returns serves as the effect's cleanup.
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  return (
    <AssignList
      frameId={frameId}
      sections={sections}
      isFrameOwner={isFrameOwner}
      onToggleSwitch={onToggleSwitch}
    />
  );
}
