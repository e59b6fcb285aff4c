import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { timeFormat } from '@/core/appUtils';
import type { PickedAsset } from '@/core/records/assetRecords';
import i18n from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { PictureView } from '@/kit/image/PictureView';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { fontSizes } from '@/kit/theme/fontSizes';
import { isIOS } from '@/platform/os';
import { useVideoStill } from './useVideoStill';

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

const videoTypes = ['video/mp4', 'video', 'video/quicktime'];

/** The length of the part that will be sent, when the whole video is longer than allowed. */
function overlongPart(item: PickedAsset, maxVideoLength: string | number): string | undefined {
  const { duration = 0, startTime = 0, endTime = startTime + Number(maxVideoLength) } = item;
  if (Math.trunc(Number(duration)) <= Number(maxVideoLength)) return undefined;
  return timeFormat(Math.round(endTime - startTime), true);
}

/** One picked photo or video in the strip below the upload preview. */
export function AssetThumbnail(props: AssetThumbnailProps) {
  const { item, index, selected = false, thumbPressHandle, broken = false, maxVideoLength = 0 } = props;
  const isVideo = videoTypes.includes(item.type ?? '');
  const address = isIOS && props.fromSocial ? item.uri : (item.fullFilePath ?? item.uri);
  const still = useVideoStill(isVideo && !props.fromSocial ? address : undefined);
  const uri = isVideo && !props.fromSocial ? still : address;
  const part = isVideo ? overlongPart(item, maxVideoLength) : undefined;
  return (
    <TouchableOpacity
      style={styles.cell}
      onPress={() => thumbPressHandle?.(index)}
      role="button"
      aria-label={`${i18n.t('contents.Photo')} ${index + 1}`}
      aria-selected={selected}
      testID={`thumb${index}`}
    >
      <PictureView
        source={uri ? { uri } : undefined}
        resizeMode="cover"
        style={[styles.picture, selected && styles.selected]}
      />
      {isVideo && (
        <View style={styles.video}>
          <LumoraIcon name="video-solid" color="textGrey" size={fontSizes.small} style={styles.shadow} />
          {part && (
            <KitText textStyle={props.mobileLegibilityDisabled ? 'caption2' : 'callout'} color="red">
              {part}
            </KitText>
          )}
        </View>
      )}
      {broken && (
        <View style={styles.broken}>
          <LumoraIcon name="invalid" color="white" size={24} />
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { width: 68, height: 68, marginRight: 8 },
  picture: { width: 68, height: 68, borderRadius: 8, backgroundColor: 'black' },
  selected: { borderWidth: 2, borderColor: color.blue },
  video: {
    position: 'absolute',
    left: 5,
    bottom: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.2)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 1,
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
