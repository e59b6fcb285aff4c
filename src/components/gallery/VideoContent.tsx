import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import type { GalleryItem, LoadedPicture, VideoPageHandle } from './galleryItem';
import { PhotoContent } from './PhotoContent';
import { VideoPlayback } from './VideoPlayback';

interface VideoContentProps {
  item: GalleryItem;
  index: number;
  isFocus: boolean;
  onImageLoad: (picture: LoadedPicture) => void;
  ref: Ref<VideoPageHandle> | undefined;
}

/** A video of the pager. Its player exists from the first play until the user pages away. */
export function VideoContent({ item, index, isFocus, onImageLoad, ref }: VideoContentProps) {
  const t = useTranslate();
  const isScreenFocused = useIsFocused();
  const isConnected = useSelector(selectIsConnected);
  const toast = useToast();
  const [previewLoaded, setPreviewLoaded] = useState(false);
  const isOutOfReach = !isConnected && !!item.videoUrl;
  return (
    <VideoPlayback
      ref={ref}
      url={item.videoUrl || item.uri}
      isShown={isFocus && isScreenFocused}
      isFocus={isFocus}
      canPlay={previewLoaded}
      onError={() => toast.fail(t(isOutOfReach ? 'common.noInternetConnection' : 'common.errorOccured'))}
    >
      <PhotoContent
        item={item}
        index={index}
        onImageLoad={picture => {
          setPreviewLoaded(true);
          onImageLoad(picture);
        }}
      />
    </VideoPlayback>
  );
}
