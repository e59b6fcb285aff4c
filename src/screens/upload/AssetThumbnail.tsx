import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useVideoStill } from '@/components/gallery/useVideoStill';
import { timeFormat } from '@/core/appUtils';
import type { PickedAsset } from '@/core/records/assetRecords';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';
import { isIOS } from '@/platform/os';
import { isOverLength, windowLength } from './videoLength';

export const THUMBNAIL_SIZE = 68;
export const THUMBNAIL_STEP = 76;

interface AssetThumbnailProps {
  item: PickedAsset;
  index: number;
  selected?: boolean;
  thumbPressHandle: (index: number) => void;
  /** The item could not be made ready for the upload. */
  broken?: boolean;
  /** Seconds. */
  maxVideoLength: number;
  mobileLegibilityDisabled?: boolean;
  fromSocial?: boolean;
}

/** One cell of the strip under the preview. */
export const AssetThumbnail = memo(function AssetThumbnail(props: AssetThumbnailProps) {
  const { item, index, selected, thumbPressHandle, broken, maxVideoLength } = props;
  const isVideo = isVideoType(item.type);
  const file = isIOS && props.fromSocial ? item.uri : (item.fullFilePath ?? item.uri);
  const still = useVideoStill(isVideo ? file : undefined);
  const picture = isVideo ? still : file;
  const isLong = isVideo && isOverLength(item, maxVideoLength);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${index + 1}. ${item.fileName}`}
      aria-current={selected}
      testID={`thumb${index}`}
      onPress={() => thumbPressHandle(index)}
      style={styles.cell}
    >
      {picture && <KitImage source={{ uri: picture }} resizeMode="cover" style={styles.picture} />}
      {selected && <View style={styles.selected} />}
      {isVideo && (
        <View style={styles.badge}>
          <LumoraIcon name="video-solid" size={12} color="textGrey" />
          {isLong && (
            <KitText textStyle={props.mobileLegibilityDisabled ? 'caption2' : 'callout'} color="red">
              {timeFormat(windowLength(item) ?? maxVideoLength, true)}
            </KitText>
          )}
        </View>
      )}
      {broken && (
        <View style={styles.broken} testID={`broken${index}`}>
          <LumoraIcon name="invalid" size={24} color="white" />
        </View>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  cell: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    marginRight: THUMBNAIL_STEP - THUMBNAIL_SIZE,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: color.black,
  },
  picture: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE },
  selected: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: color.blue,
    pointerEvents: 'none',
  },
  badge: {
    position: 'absolute',
    left: 5,
    bottom: 5,
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: color.white,
  },
  broken: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: color.red,
  },
});
