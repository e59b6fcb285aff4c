import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type Ref, useState } from 'react';
import type { GalleryItem, LoadedPicture, VideoPageHandle } from './galleryItem';
import { PhotoContent } from './PhotoContent';
import { VideoPlayback } from './VideoPlayback';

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

/** A video of the pager. Its player exists from the first play until the user pages away. */
export function VideoContent(props: VideoContentProps) {
  const { item, index, isFocus = false, onImageLoad, BrokenComponent } = props;
  const isScreenFocused = useIsFocused();
  const [previewLoaded, setPreviewLoaded] = useState(false);
  return (
    <VideoPlayback
      ref={props.ref}
      address={item.videoUrl || item.uri}
      isShown={isFocus && isScreenFocused}
      isFocus={isFocus}
      canPlay={previewLoaded}
      onPause={props.onVideoPause}
      onError={props.onVideoError}
    >
      <PhotoContent
        item={item}
        index={index}
        BrokenComponent={BrokenComponent}
        onImageLoad={picture => {
          setPreviewLoaded(true);
          onImageLoad?.(picture);
        }}
      />
    </VideoPlayback>
  );
}
