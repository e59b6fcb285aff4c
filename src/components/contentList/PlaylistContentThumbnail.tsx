import { memo, useContext, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/components/image/Image';
import { useImageOrientationStyle } from '@/components/image/useImageProperties';
import { type PictureSource, PictureView } from '@/kit/image/PictureView';
import { color } from '@/kit/theme/colorPalette';
import { CellPlace } from './cellPlace';
import { type PicturedItem, useGetContentThumbnailSource } from './contentSources';
import { DraggingIndicator, LikedMark, SelectedIndicator, VideoDuration } from './thumbnailMarks';

export interface ThumbnailItem extends PicturedItem {
  uniqueHtmlId?: string;
  id?: string | number;
  mediaItemId?: string | number;
  orientation?: number;
  caption?: string;
  videoUrl?: string;
  /** Seconds. */
  videoDuration?: number;
}

interface PlaylistContentThumbnailProps {
  item: ThumbnailItem;
  withLiking?: boolean;
  withHeartShadow?: boolean;
  selectMode?: boolean;
  dragMode?: boolean;
  /** Whether it may be chosen. */
  enabled?: boolean;
}

/** What selection and order know an item by. */
export const keyOfItem = ({ uniqueHtmlId, id }: Pick<ThumbnailItem, 'uniqueHtmlId' | 'id'>) =>
  uniqueHtmlId ?? String(id ?? '');

/** One photo or video of a grid. The marks follow the screen's selection themselves; the picture is not re-rendered. */
export const PlaylistContentThumbnail = memo(function PlaylistContentThumbnail(
  props: PlaylistContentThumbnailProps,
) {
  const { item, withLiking = false, selectMode = false, dragMode = false, enabled = true } = props;
  const { withHeartShadow = false } = props;
  const { videoUrl, videoDuration } = item;
  const id = keyOfItem(item);
  const place = useContext(CellPlace);
  return (
    <>
      <View style={[styles.frame, dragMode && styles.small]}>
        <Picture
          source={useGetContentThumbnailSource(item)}
          orientation={item.orientation}
          label={item.caption || place}
        />
      </View>
      {selectMode && <SelectedIndicator id={id} />}
      {!!videoUrl && !!videoDuration && <VideoDuration videoDuration={videoDuration} />}
      {!selectMode && !dragMode && withLiking && (
        <LikedMark mediaItemId={item.mediaItemId ?? id.split(':')[0] ?? ''} withShadow={withHeartShadow} />
      )}
      {selectMode && !enabled && <View style={[StyleSheet.absoluteFill, styles.disabled]} />}
      {dragMode && <DraggingIndicator id={id} />}
    </>
  );
});

interface PictureProps {
  source: PictureSource;
  orientation: number | undefined;
  label: string;
}

function FailedPicture({ source, orientation, label }: PictureProps) {
  const side = useWindowDimensions().width / 3 - 2;
  return (
    // A browser drops a picture that has failed, and with it the name of the cell.
    <View role="img" accessibilityLabel={label}>
      <Image source={source} width={side} height={side} orientation={orientation} isDisplayBroken />
    </View>
  );
}

/** Hundreds of these fly by, so only a picture that fails gets what can mark it and load it again. */
function Picture({ source, orientation, label }: PictureProps) {
  const [failed, setFailed] = useState<PictureSource>();
  const { rotation, orientationStyle } = useImageOrientationStyle(orientation);
  if (failed === source) return <FailedPicture {...{ source, orientation, label }} />;
  return (
    <PictureView
      source={source}
      accessibilityLabel={label}
      cachePolicy="disk"
      onError={() => setFailed(source)}
      style={[styles.picture, rotation ? orientationStyle : undefined]}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    borderWidth: 1,
    borderColor: color.white,
    backgroundColor: color.mistBlue03,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  small: { transform: [{ scale: 0.9 }] },
  disabled: { backgroundColor: '#FFFFFF80' },
});
