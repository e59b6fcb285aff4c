import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Image } from '@/components/image/Image';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { CachedPicture } from '@/kit/image/CachedPicture';
import type { PictureSource } from '@/kit/image/PictureView';
import { color } from '@/kit/theme/colorPalette';
import { pictureGround } from '@/platform/mediaPicker/pictureGround';
import { isIOS } from '@/platform/os';
import { selectIsConnected } from '@/state/selectors';
import { type GalleryItem, itemIdentity, type LoadedPicture, needsGround } from './galleryItem';
import { useFade } from './useFade';
import { usePagePicture } from './usePagePicture';

export interface PhotoContentProps {
  item?: GalleryItem;
  index: number;
  onImageLoad?: ((picture: LoadedPicture) => void) | undefined;
  /** Leaves room for a caption field and its keyboard. */
  onCaption?: boolean;
  /** Who asked for a caption only; the photo is then a plain, smaller picture. */
  originator?: string;
}

function BrokenPhoto() {
  return (
    <View style={styles.broken}>
      <LumoraIcon name="photo-broken" size={64} color="mistBlue01" testID="PhotoBroken" />
    </View>
  );
}

/** Rounded down, so that no line of the ground shows beside the picture. */
function fitted({ width = 1, height = 1 }: GalleryItem, roomWidth: number, roomHeight: number) {
  const scale = Math.min(roomWidth / width, roomHeight / height);
  return { width: Math.floor(width * scale), height: Math.floor(height * scale) };
}

const SMALL = 0.9;
const nothing: GalleryItem = {};

export const PhotoContent = memo(function PhotoContent(props: PhotoContentProps) {
  const t = useTranslate();
  const { item = nothing, index, onImageLoad, onCaption = false, originator = '' } = props;
  const { width, height } = useSafeAreaFrame();
  const fade = useFade([width, height]);
  const { source, placeholder } = usePagePicture(item);
  const isConnected = useSelector(selectIsConnected);
  const [missing, setMissing] = useState<PictureSource>();
  // Without a connection the small version, which the list has loaded, is better than none.
  const isSmall = !isConnected && placeholder !== undefined && missing === source;
  const loaded = useRef<LoadedPicture>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone measures the picture anew.
  useEffect(() => {
    if (loaded.current) onImageLoad?.(loaded.current);
  }, [width, height]);

  if (originator) {
    return (
      <Animated.View style={[styles.page, { width, height }, fade]}>
        {needsGround(item) && <View style={[styles.ground, fitted(item, width * SMALL, height * SMALL)]} />}
        <CachedPicture source={source} contentFit="contain" style={styles.small} />
      </Animated.View>
    );
  }
  return (
    <Animated.View style={[styles.page, { width, height }, fade]}>
      {needsGround(item) && (
        <View style={[styles.ground, fitted(item, width, height), onCaption && styles.aboveCaption]} />
      )}
      <Image
        // A picture that already stands there as the placeholder would not report that it is loaded.
        key={String(isSmall)}
        width={width}
        height={height}
        source={isSmall ? placeholder : source}
        placeholder={isSmall ? undefined : placeholder}
        orientation={item.orientation}
        resizeMode="contain"
        fast={!(isIOS && item.fileName)}
        // Stays sharp when zoomed; a file straight from the camera would need too much memory for that.
        allowDownscaling={!item.previewUrl}
        isProgress
        isDisplayBroken
        BrokenComponent={BrokenPhoto}
        accessible
        accessibilityLabel={item.caption || t('contents.Photo')}
        style={onCaption && styles.aboveCaption}
        onError={() => !isSmall && setMissing(source)}
        onLoad={picture => {
          if (!isSmall) setMissing(undefined);
          if (!picture.width || !picture.height) return;
          const { width: pictureWidth, height: pictureHeight } = picture;
          const url = item.previewUrl ?? '';
          loaded.current = { width: pictureWidth, height: pictureHeight, index, url, id: itemIdentity(item) };
          onImageLoad?.(loaded.current);
        }}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  small: { width: `${SMALL * 100}%`, height: `${SMALL * 100}%` },
  ground: { position: 'absolute', backgroundColor: pictureGround },
  aboveCaption: { transform: [{ translateY: -40 }, { scale: 0.9 }] },
  broken: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.black,
  },
});
