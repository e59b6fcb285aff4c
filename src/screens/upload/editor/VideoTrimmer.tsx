/*
 * Plays a video within a chosen window and stores that window when the user confirms. The range
 * state is the source for the times, the track and the limits of playback, while moment follows
 * the player for the marker on the track. A change from the track sets the range, then pauses the
 * player at the edge that moved. Time updates carry playback forward until the end of the window,
 * where it goes back to the start. Nothing reaches the store before confirm.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlayButton } from '@/assets/pictures/PlayButton';
import { usePlayingChange } from '@/components/gallery/usePlayingChange';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { VIDEO_NOT_TRIM_ANALYTICS, VIDEO_TRIMMED_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { timeFormat } from '@/core/formatNumbers';
import type { PickedAsset } from '@/core/records/assetRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useUpright } from '@/navigation/useUpright';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/appConfig';
import { useAppDispatch } from '@/state/useAppDispatch';
import { EditorHeader } from './EditorHeader';
import { TrimTrack } from './TrimTrack';
import type { TrimEdge, TrimRange } from './trimRange';

interface VideoTrimmerProps {
  asset: PickedAsset;
  /** The longest window, in seconds. */
  limit: number;
  onClose: () => void;
}

const clock = (seconds: number) => timeFormat(Math.round(seconds), false);

/** Chooses the part of a video that is sent; the cut itself is made with the export. */
export function VideoTrimmer({ asset, limit, onClose }: VideoTrimmerProps) {
  const t = useTranslate();
  // An asset without a duration is taken to be as long as the limit. Without an earlier choice,
  // the window starts at 0 and is as long as allowed: 90 seconds with a limit of 60 give 0 to 60.
  const { duration = limit, startTime = 0, endTime = Math.min(duration, limit), key = '' } = asset;
  // Both lengths are capped at the duration, so that a video shorter than the configured minimum
  // still has a possible window: all of it.
  const limits = {
    duration,
    shortest: Math.min(duration, config.defaultVideoMinLength),
    longest: Math.min(duration, limit),
  };
  const uri = asset.videoFullFilePath ?? asset.fullFilePath ?? asset.uri;
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  // Reads the asset only on the first render; from then on the user's choice counts, even if the
  // asset prop changes.
  const [range, setRange] = useState<TrimRange>({ start: startTime, end: endTime });
  const [moment, setMoment] = useState(startTime);
  const [isPlaying, setIsPlaying] = useState(false);
  const player = useVideoPlayer(uri, created => {
    // In seconds. Updates this frequent keep the marker moving smoothly and let playback stop
    // close to the end of the window, though not exactly on it.
    created.timeUpdateEventInterval = 0.1;
    created.currentTime = startTime;
  });

  useUpright();

  // Stops on one frame. The state is set here as well, because the listener for time updates
  // passes over them while nothing plays.
  function show(seconds: number) {
    player.pause();
    player.currentTime = seconds;
    setMoment(seconds);
    setIsPlaying(false);
  }
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    // Without this, an update that arrives after a pause could pull the marker away from where
    // show has just put it.
    if (!isPlaying) return;
    // Goes back to the start and waits there; the window doesn't loop.
    if (currentTime >= range.end) show(range.start);
    else setMoment(currentTime);
  });
  usePlayingChange(player, setIsPlaying);
  // A window that reaches the end of the video may see the player finish before an update gets to
  // range.end, so this does the same for that case.
  useEventListener(player, 'playToEnd', () => show(range.start));

  function togglePlay() {
    if (isPlaying) player.pause();
    else {
      // Resumes inside the window and otherwise starts it anew. The last tenth of a second counts
      // as the end, since playing from there would stop almost at once: in a window from 5 to 20,
      // 12 resumes and 19.95 goes back to 5.
      if (moment < range.start || moment >= range.end - 0.1) player.currentTime = range.start;
      player.play();
    }
    setIsPlaying(!isPlaying);
  }

  // Shows the frame the user is choosing. When the whole window is dragged, that is its start.
  function change(next: TrimRange, edge: TrimEdge) {
    setRange(next);
    show(edge === 'end' ? next.end : next.start);
  }

  // The only way to keep the choice: cancelling calls onClose alone, and the range is lost with
  // the component.
  function confirm() {
    const isVideoTrimmed = range.start !== asset.startTime || range.end !== asset.endTime;
    analytics.logEvent(isVideoTrimmed ? VIDEO_TRIMMED_ANALYTICS : VIDEO_NOT_TRIM_ANALYTICS);
    const payload = { key, startTime: range.start, endTime: range.end, isVideoTrimmed };
    dispatch({ type: types.TRIMED_VIDEO_LENGTH, payload });
    onClose();
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 24 }]} testID="videoTrimmer">
      <EditorHeader tl="contents.trim" onCancel={onClose} onSave={confirm} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t(isPlaying ? 'contents.pauseVideo' : 'contents.playVideo')}
        onPress={togglePlay}
        style={styles.video}
      >
        <VideoView
          // The browser's types ask for members that its own hook does not name.
          player={player as ComponentProps<typeof VideoView>['player']}
          nativeControls={false}
          contentFit="contain"
          playsInline
          style={styles.fill}
        />
        {!isPlaying && (
          <View style={styles.play}>
            <PlayButton />
          </View>
        )}
      </Pressable>
      <View style={styles.times}>
        <NText color="grey02" typeScale="bodySmall">
          {clock(range.start)}
        </NText>
        <NText color="white" typeScale="heading4" testID="trimLength">
          {clock(range.end - range.start)}
        </NText>
        <NText color="grey02" typeScale="bodySmall">
          {clock(range.end)}
        </NText>
      </View>
      <TrimTrack uri={uri} range={range} limits={limits} moment={moment} onChange={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 10_001, backgroundColor: color.black },
  video: { flex: 1, marginVertical: 16 },
  fill: { width: '100%', height: '100%' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  times: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginBottom: 12,
  },
});
