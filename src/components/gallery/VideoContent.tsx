import { useIsFocused } from '@react-navigation/native';
import { shallowEqual } from 'fast-equals';
import { type ComponentType, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { PlayButton } from '@/assets/pictures/PlayButton';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import type { GalleryItem, LoadedPicture, VideoPageHandle } from './galleryItem';
import { PhotoContent } from './PhotoContent';
import { VideoControl } from './VideoControl';
import { VideoLayer, type VideoLayerHandle } from './VideoLayer';

export interface VideoContentProps {
  item: GalleryItem;
  index: number;
  isFocus?: boolean;
  onImageLoad?: (picture: LoadedPicture) => void;
  BrokenComponent?: ComponentType | undefined;
  onVideoPause?: () => void;
  onVideoError?: (error: unknown) => void;
  ref?: Ref<VideoPageHandle> | undefined;
}

const preview = { started: false, buffering: false, readyForDisplay: false, paused: true };

/** A video behind its preview picture. The player exists from the first play until the user pages away. */
export function VideoContent(props: VideoContentProps) {
  const {
    item,
    index,
    isFocus = false,
    onImageLoad,
    BrokenComponent,
    onVideoPause,
    onVideoError,
    ref,
  } = props;
  const { width, height } = useSafeAreaFrame();
  const isScreenFocused = useIsFocused();
  const [previewLoaded, setPreviewLoaded] = useState(false);
  const [playback, setPlayback] = useState(preview);
  const { started, buffering, readyForDisplay, paused } = playback;
  const player = useRef<VideoLayerHandle>(null);
  // The player reports many times a second that all is as before.
  const change = (changes: Partial<typeof preview>) =>
    setPlayback(before => {
      const after = { ...before, ...changes };
      return shallowEqual(before, after) ? before : after;
    });

  const isShown = isFocus && isScreenFocused;
  useEffect(() => (isShown ? () => setPlayback(preview) : undefined), [isShown]);
  useImperativeHandle(
    ref,
    () => ({
      pauseVideo: isPaused => setPlayback(now => (now.started ? { ...now, paused: isPaused } : now)),
    }),
    [],
  );

  const play = () => change({ started: true, paused: false });
  function pause() {
    change({ paused: true, buffering: false });
    onVideoPause?.();
  }
  const size = { width, height };
  const address = item.videoUrl || item.uri;
  return (
    <View style={[styles.page, size]}>
      <View style={readyForDisplay && styles.hidden}>
        <PhotoContent
          item={item}
          index={index}
          BrokenComponent={BrokenComponent}
          onImageLoad={picture => {
            setPreviewLoaded(true);
            onImageLoad?.(picture);
          }}
        />
      </View>
      {isShown && started && address && (
        <VideoControl
          label={i18n.t('contents.pauseVideo')}
          onPress={pause}
          disabled={paused}
          style={[styles.layer, size]}
          testID="videoPlayer"
        >
          <VideoLayer
            ref={player}
            uri={address}
            paused={paused}
            style={size}
            onBuffer={isBuffering => change({ buffering: isBuffering })}
            onProgress={() => change({ buffering: false, readyForDisplay: true })}
            onEnd={() => {
              player.current?.seek(0);
              change({ paused: true, buffering: false });
            }}
            onError={error => onVideoError?.(error)}
          />
        </VideoControl>
      )}
      {paused && previewLoaded && (
        <VideoControl
          label={i18n.t('contents.playVideo')}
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
          <ActivityIndicator size="large" color={color.blue} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', backgroundColor: '#00000000' },
  hidden: { opacity: 0 },
  control: { position: 'absolute', width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
