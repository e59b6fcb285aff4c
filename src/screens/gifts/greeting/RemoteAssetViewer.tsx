/*
 * Shows a greeting's stored media in the gallery pager, as its only page, with a close button on
 * top. `pageOf` turns the greeting from the route parameters into the item that the pager takes.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/components/buttons/CloseButton';
import { GalleryPager } from '@/components/gallery/GalleryPager';
import type { GalleryItem } from '@/components/gallery/galleryItem';
import type { Greeting } from '@/core/records/giftRecords';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/**
 * The same `image` serves as thumbnail, preview and original. The defaults also cover a route
 * without an `asset`. Spreading `false` adds nothing, so a photo has no `videoUrl` key at all.
 */
const pageOf = ({ imageS3Key = '', image = '', video = '', isVideo }: Greeting = {}): GalleryItem => ({
  uniqueHtmlId: imageS3Key,
  thumbnailUrl: image,
  previewUrl: image,
  originalUrl: image,
  ...(!!isVideo && { videoUrl: video }),
});

/** The stored photo or video of a greeting on the full screen. */
export function RemoteAssetViewer() {
  const { asset } = useRouteParams<'RemoteAssetViewer'>();
  const { top } = useSafeAreaInsets();
  const close = useCloseScreen();
  // Keeps the same array until `asset` changes, so other renders do not hand the pager a new list.
  const photos = useMemo(() => [pageOf(asset)], [asset]);
  return (
    <View style={styles.page}>
      <GalleryPager photos={photos} initialIndex={0} />
      <CloseButton
        iconName="close-thick-small"
        iconSize={32}
        color={color.white}
        onPress={close}
        style={[styles.close, { top: top + 8 }]}
      />
    </View>
  );
}

/**
 * The icon's 32 points and 6 of padding on each side make 44, so a radius of 22 gives a circle.
 * Its `top` is set during the render, as it depends on the safe area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  close: {
    position: 'absolute',
    left: 12,
    padding: 6,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
