/*
 * Draws the current frame inside its bezel and opens what it plays when tapped. Frame deals with
 * the outside: it keeps the data fresh through two hooks, waits with a spinner until the frame is
 * known, and passes model, colour and orientation to the bezel. FrameScreen deals with the inside,
 * where the slideshow lies at the bottom and the welcome picture or a status may cover it. Both
 * read the store through selectors, so each renders only for the values it uses.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { FO_ONBOARDING } from '@/core/featureConstants';
import { FRAME_ORIENTATION } from '@/core/frames/frameConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import {
  selectActiveMobileOnboarding,
  selectCurrentFrame,
  selectCurrentFrameNeedUpdate,
  selectCurrentFramePlayingPlaylistIds,
  selectCurrentFrameSlideshow,
  selectCurrentFrameState,
  selectCurrentFrameStatus,
  selectCurrentFrameThumbs,
  selectHasOwnedNormalPlaylist,
  selectIsCurrentFrameKnown,
  selectIsShowAddPhotoTutorialOverlay,
} from '@/state/selectors';
import { Bezel, type BezelProps } from '../shared/Bezel';
import { PlaceholderScreen } from '../shared/PlaceholderScreen';
import { getStatus } from './getStatus';
import { openPlaying } from './openPlaying';
import { StatusScreen } from './StatusScreen';
import { ThumbScreen } from './ThumbScreen';
import { useFrameStateSubscriber } from './useFrameStateSubscriber';
import { useFreshFrame } from './useFreshFrame';

/**
 * Gathers the facts for getStatus, which returns a new object each time; the caller therefore
 * needs shallowEqual to avoid rendering on every change of the store.
 */
const selectStatus = (state: RootState) =>
  getStatus({
    frameState: selectCurrentFrameState(state),
    frameStatus: selectCurrentFrameStatus(state),
    frameNeedUpdate: selectCurrentFrameNeedUpdate(state),
    thumbs: selectCurrentFrameThumbs(state),
    isWelcome: selectIsShowAddPhotoTutorialOverlay(state),
    playingPlaylistCount: selectCurrentFramePlayingPlaylistIds(state)?.length,
  });

/**
 * The welcome picture is always shown in portrait, whatever the frame reports.
 */
const selectOrientation = (state: RootState) =>
  selectIsShowAddPhotoTutorialOverlay(state)
    ? FRAME_ORIENTATION.PORTRAIT
    : selectCurrentFrameState(state)?.orientation?.value;

/** A new owner is led to a first album before anything else. */
const selectIsLocked = (state: RootState) =>
  selectActiveMobileOnboarding(state) === FO_ONBOARDING && !selectHasOwnedNormalPlaylist(state);

/** Apart from the bezel, so that another album or a sleeping frame renders the screen alone. */
const FrameScreen = memo(function FrameScreen({ frameId }: { frameId: number }) {
  const isFocused = useIsFocused();
  const isWelcome = useSelector(selectIsShowAddPhotoTutorialOverlay);
  const playing = useSelector(selectCurrentFrameSlideshow);
  const thumbs = useSelector(selectCurrentFrameThumbs);
  const { showStatus, statusIcon } = useSelector(selectStatus, shallowEqual);
  // The slideshow stays mounted beneath a cover and is merely paused, so it keeps its place. Its
  // id joins what is playing with the frame: 12 on frame 7 gives "12 7", and another playlist
  // makes a different id, which starts again from the first photo.
  return (
    <>
      <ThumbScreen
        id={`${playing || ''} ${frameId}`}
        thumbs={thumbs}
        autoPlay={isFocused && !isWelcome && !showStatus}
      />
      {isWelcome && <PlaceholderScreen isWelcome />}
      {showStatus && <StatusScreen icon={statusIcon} />}
    </>
  );
});

/** The current frame as it stands in the room, showing what it shows there. */
export const Frame = memo(function Frame({ style }: Pick<BezelProps, 'style'>) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The store itself is taken so that a tap reads the state of that moment, without rendering this
  // component for everything openPlaying looks at.
  const { getState } = useStore<RootState>();
  const entry = useSelector(selectCurrentFrame);
  const isKnown = useSelector(selectIsCurrentFrameKnown);
  const orientation = useSelector(selectOrientation);
  const isLocked = useSelector(selectIsLocked);
  // Both hooks stand above the early return, since hooks must run in the same order on each
  // render, and this way the loading also goes on while the spinner shows. They cope with a
  // missing entry.
  useFrameStateSubscriber();
  useFreshFrame(entry);

  const id = entry?.id;
  if (!isKnown || !id) return <Spinner style={style} />;
  const open = () => {
    openPlaying(getState(), id, navigation);
    analytics.logAction('miniframe_tapped');
  };
  // A locked frame gets no press handler. The key on FrameScreen mounts it anew for another frame;
  // a changed slideshow id alone would leave the previous frame's photo in view until the next one
  // has loaded.
  return (
    <GuardedButton
      testID="framePicture"
      accessibilityLabel={t('frames.frameContents')}
      checkConnection
      throttleTime={800}
      onPress={isLocked ? undefined : open}
      style={style}
    >
      <Bezel model={entry.model} color={entry.color} orientation={orientation}>
        <FrameScreen key={id} frameId={id} />
      </Bezel>
    </GuardedButton>
  );
});
