import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { timeFormat } from '@/core/formatNumbers';
import type { PickedAsset } from '@/core/records/assetRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { pictureGround } from '@/platform/mediaPicker/pictureGround';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';
import { isIOS } from '@/platform/os';
import { needsGround } from './galleryItem';
import { useVideoStill } from './useVideoStill';

export const THUMBNAIL_SIZE = 68;
export const THUMBNAIL_STEP = 76;

export interface AssetThumbnailProps {
  item: PickedAsset;
  index: number;
  selected?: boolean;
  thumbPressHandle?: (index: number) => void;
  /** This item could not be made ready for the upload. */
  broken?: boolean;
  /** Seconds. */
  maxVideoLength?: string | number;
  /** The user has turned large text off. */
  mobileLegibilityDisabled?: boolean;
  fromSocial?: boolean;
}

/** The length of the part that will be sent, when the whole video is longer than allowed. */
function overlongPart(item: PickedAsset, maxVideoLength: string | number): string | undefined {
  const { duration = 0, startTime = 0, endTime = startTime + Number(maxVideoLength) } = item;
  if (Math.trunc(Number(duration)) <= Number(maxVideoLength)) return undefined;
  return timeFormat(Math.round(endTime - startTime), true);
}

/** One picked photo or video in the strip below the upload preview. */
export const AssetThumbnail = memo(function AssetThumbnail(props: AssetThumbnailProps) {
  const t = useTranslate();
  const { item, index, selected = false, thumbPressHandle, broken = false, maxVideoLength = 0 } = props;
  const { fromSocial = false, mobileLegibilityDisabled } = props;
  const isVideo = isVideoType(item.type);
  const url = isIOS && fromSocial ? item.uri : (item.fullFilePath ?? item.uri);
  // Outside sources give a picture of each video, the phone's own files have none.
  const needsStill = isVideo && !fromSocial;
  const still = useVideoStill(needsStill ? url : undefined);
  const picture = needsStill ? still : url;
  const part = isVideo ? overlongPart(item, maxVideoLength) : undefined;
  const name = `${index + 1}. ${item.fileName ?? t(isVideo ? 'contents.Video' : 'contents.Photo')}`;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={broken ? `${name}, ${t('common.fileUnsupported')}` : name}
      {...chosenButton(selected, 'aria-current')}
      testID={`thumb${index}`}
      onPress={() => thumbPressHandle?.(index)}
      style={[styles.cell, needsGround(item) && styles.ground]}
    >
      {picture && (
        // An iPhone would decode the whole photo first: 50 MB for each of them.
        <KitImage enforceEarlyResizing source={{ uri: picture }} resizeMode="cover" style={styles.picture} />
      )}
      {selected && <View style={styles.selected} />}
      {isVideo && (
        <View style={styles.video}>
          <LumoraIcon name="video-solid" size={12} color="textGrey" />
          {part && (
            <KitText textStyle={mobileLegibilityDisabled ? 'caption2' : 'callout'} color="red">
              {part}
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
  ground: { backgroundColor: pictureGround },
  picture: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE },
  selected: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: color.blue,
    pointerEvents: 'none',
  },
  video: {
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
