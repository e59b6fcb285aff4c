import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useLayoutEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePlayingChange } from './usePlayingChange';

export interface VideoLayerHandle {
  seek: (seconds: number) => void;
}

interface VideoLayerProps {
  uri: string;
  paused: boolean;
  style?: StyleProp<ViewStyle>;
  onBuffer: (isBuffering: boolean) => void;
  /** The player has stopped or gone on without being told. */
  onPlayingChange: (isPlaying: boolean) => void;
  /** Called once frames are on the screen, and then while the video moves on. */
  onProgress: () => void;
  onEnd: () => void;
  onError: (error: unknown) => void;
  ref?: Ref<VideoLayerHandle>;
}

/** A player without controls of its own; it lives as long as it is rendered. */
export function VideoLayer(props: VideoLayerProps) {
  const { uri, paused, style, onBuffer, onPlayingChange, onProgress, onEnd, onError, ref } = props;
  const player = useVideoPlayer(uri, created => {
    created.bufferOptions = { preferredForwardBufferDuration: 15, minBufferForPlayback: 2 };
  });

  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError(error);
    else onBuffer(status === 'loading');
  });
  usePlayingChange(player, onPlayingChange);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (currentTime > 0) onProgress();
  });
  useEventListener(player, 'playToEnd', () => onEnd());

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  // The browser's player reports on after it has been taken from the page. On phones its hook has released it by the
  // time that plain effects end, and any use of it would throw.
  useLayoutEffect(() => {
    player.timeUpdateEventInterval = 0.1;
    return () => {
      player.timeUpdateEventInterval = 0;
    };
  }, [player]);

  useImperativeHandle(
    ref,
    () => ({
      seek: seconds => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );

  return (
    <VideoView
      // The browser's types ask for members that its own hook does not name.
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit="contain"
      // The other kind of surface neither moves nor scales with its page.
      surfaceType="textureView"
      playsInline
      style={style}
    />
  );
}
