/*
 * Shows the photos of a slideshow in the area that the surrounding bezel measures out.
 * useSlideshow decides which slide is visible and which is on its way; both are mounted here, the
 * coming one fully transparent, so that it loads unseen. Its onLoad reports back to the hook,
 * which can then exchange the two.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import { BezelContext } from '../shared/Bezel';
import { type SlideshowOptions, useSlideshow } from './useSlideshow';

const STEP_MS = 5000;

/** The slideshow on the screen of a bezel. */
export const ThumbScreen = memo(function ThumbScreen(props: Partial<SlideshowOptions>) {
  const { thumbs = [], id = '', autoPlay = true, autoPlayInterval = STEP_MS } = props;
  const { frameScreenWidth, frameScreenHeight } = useContext(BezelContext);
  const createUrlParameter = useRelayedUrl();
  const { shown, coming, onLoad } = useSlideshow({ thumbs, id, autoPlay, autoPlayInterval });
  // Before the first photo is ready there is only a coming slide, and between changes only a shown
  // one.
  const layers = [shown, coming].filter(slide => slide !== undefined);
  // The key belongs to the slide and not to its position, so a slide that turns from coming to
  // shown keeps its mounted, loaded image. The spinner appears only while there is no earlier
  // photo to look at.
  return (
    <View style={styles.ground}>
      {layers.map(slide => (
        <View
          key={slide.key}
          testID={slide === shown ? 'shownSlide' : 'comingSlide'}
          style={[StyleSheet.absoluteFill, slide !== shown && styles.unseen]}
        >
          <Image
            fast
            source={{ uri: createUrlParameter(slide.url) }}
            width={frameScreenWidth}
            height={frameScreenHeight}
            orientation={slide.orientation}
            resizeMode="cover"
            onLoad={() => onLoad(slide)}
          />
        </View>
      ))}
      {coming && !shown && <Spinner style={StyleSheet.absoluteFill} />}
    </View>
  );
});

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: color.black },
  unseen: { opacity: 0 },
});
