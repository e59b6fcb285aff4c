import { shallowEqual } from 'fast-equals';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { PlayButton } from '@/assets/pictures/PlayButton';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import type { VideoPageHandle } from './galleryItem';
import { VideoControl } from './VideoControl';
import { VideoLayer, type VideoLayerHandle } from './VideoLayer';

interface VideoPlaybackProps {
  url: string | undefined;
  /** The picture that covers the video until it moves. */
  children: ReactNode;
  /** The player is taken away while this is false, and the next play starts from the beginning. */
  isShown: boolean;
  /** Whether there is a play button yet. */
  canPlay: boolean;
  isFocus: boolean;
  onPlay?: (() => void) | undefined;
  onPause?: (() => void) | undefined;
  onError?: ((error: unknown) => void) | undefined;
  ref?: Ref<VideoPageHandle> | undefined;
}

const preview = { started: false, buffering: false, readyForDisplay: false, paused: true };

/** A page-sized video behind its preview picture, with a play button; a tap on the moving video pauses it. */
export function VideoPlayback(props: VideoPlaybackProps) {
  const t = useTranslate();
  const { url, children, isShown, canPlay, isFocus, onPlay, onPause, onError, ref } = props;
  const size = useSafeAreaFrame();
  const page = { width: size.width, height: size.height };
  const [playback, setPlayback] = useState(preview);
  const { started, buffering, readyForDisplay, paused } = playback;
  const player = useRef<VideoLayerHandle>(null);
  // The player reports many times a second that all is as before.
  const change = (changes: Partial<typeof preview>) =>
    setPlayback(before => {
      const after = { ...before, ...changes };
      return shallowEqual(before, after) ? before : after;
    });

  useEffect(() => (isShown ? () => setPlayback(preview) : undefined), [isShown]);
  useImperativeHandle(
    ref,
    () => ({
      pauseVideo: isPaused => setPlayback(now => (now.started ? { ...now, paused: isPaused } : now)),
    }),
    [],
  );

  function play() {
    change({ started: true, paused: false, buffering: !readyForDisplay });
    onPlay?.();
  }
  function pause() {
    change({ paused: true, buffering: false });
    onPause?.();
  }

  return (
    <View style={[styles.page, page]}>
      <View style={readyForDisplay && styles.hidden}>{children}</View>
      {isShown && started && url && (
        <VideoControl
          label={t('contents.pauseVideo')}
          onPress={pause}
          disabled={paused}
          style={[styles.layer, page]}
          testID="videoPlayer"
        >
          <VideoLayer
            ref={player}
            uri={url}
            paused={paused}
            style={[page, !readyForDisplay && styles.hidden]}
            onBuffer={isBuffering => change({ buffering: isBuffering })}
            onPlayingChange={isPlaying => change({ paused: !isPlaying })}
            onProgress={() => change({ buffering: false, readyForDisplay: true })}
            onEnd={() => {
              player.current?.seek(0);
              change({ paused: true, buffering: false });
            }}
            onError={error => {
              // The play button is back for another attempt.
              setPlayback(preview);
              onError?.(error);
            }}
          />
        </VideoControl>
      )}
      {paused && canPlay && (
        <VideoControl
          label={t('contents.playVideo')}
          onPress={play}
          disabled={!isFocus}
          style={styles.control}
          testID="playVideo"
        >
          <PlayButton />
        </VideoControl>
      )}
      {buffering && !paused && (
        <View style={[styles.control, styles.untouchable]}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  // Android's video view would report how a touch begins, not that a gesture took it over: the next press would be lost.
  layer: { position: 'absolute', backgroundColor: '#00000000', pointerEvents: 'box-only' },
  hidden: { opacity: 0 },
  control: { position: 'absolute', width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
