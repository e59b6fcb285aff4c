import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GalleryPager, type GalleryPagerProps } from '@/components/gallery/GalleryPager';
import { useIsAfterFirstFrame } from '@/components/useIsAfterFirstFrame';
import { contentViewerStyles } from './contentViewerStyles';

interface ViewerPageProps extends GalleryPagerProps {
  /** What lies over the pictures; the first picture does not wait for it. */
  children: ReactNode;
}

/** The base of every viewer: photos and videos to swipe through on a black screen. */
export function ViewerPage({ children, ...pager }: ViewerPageProps) {
  const hasControls = useIsAfterFirstFrame();
  return (
    <View style={contentViewerStyles.container}>
      {pager.photos.length > 0 && <GalleryPager {...pager} />}
      {hasControls && children}
    </View>
  );
}
