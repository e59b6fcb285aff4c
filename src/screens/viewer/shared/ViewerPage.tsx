import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { GalleryPager, type GalleryPagerProps } from '@/components/gallery/GalleryPager';
import { useIsAfterFirstFrame } from '@/components/useIsAfterFirstFrame';
import { systemBars } from '@/platform/systemBars';
import { contentViewerStyles } from './contentViewerStyles';

interface ViewerPageProps extends GalleryPagerProps {
  /** What lies over the pictures; the first picture does not wait for it. */
  children: ReactNode;
}

const setBars = (isLight: boolean) => systemBars.changeBarColors(isLight, '#50000000', 'transparent');

/** The base of every viewer: photos and videos to swipe through on a black screen. */
export function ViewerPage({ children, ...pager }: ViewerPageProps) {
  const hasControls = useIsAfterFirstFrame();
  useEffect(() => {
    setBars(true);
    return () => setBars(false);
  }, []);
  return (
    <View style={contentViewerStyles.container}>
      {pager.photos.length > 0 && <GalleryPager {...pager} />}
      {hasControls && children}
    </View>
  );
}
