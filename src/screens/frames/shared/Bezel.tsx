/*
 * Draws a frame in perspective-free layers: a shadow, the screen with its children, then the bezel
 * on top. The model, colour and orientation pick an image URL, the file name in that URL picks the
 * bezel's measures, and these, scaled to frameMaxSize, place the screen. The same geometry goes to
 * the children through BezelContext. useBezelReveal governs the opacity of the whole frame and
 * whether the spinner shows.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { PlainBezel } from '@/assets/pictures/framePictures';
import { FRAME_ORIENTATION } from '@/core/frames/frameConstants';
import { Spinner } from '@/kit/display/Spinner';
import { PictureView } from '@/kit/image/PictureView';
import { color as palette } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { selectFrameBezelDimensions, selectFrameSpecs } from '@/state/selectors';
import {
  type BezelGeometry,
  bezelNameOf,
  fallbackBezel,
  getBezel,
  getFrameScreenDimension,
  sideUp,
} from './bezelGeometry';
import { useBezelReveal } from './useBezelReveal';

/** The measures of the nearest bezel; empty outside of one. */
export const BezelContext = createContext<Partial<BezelGeometry>>({});

export interface BezelProps {
  model?: string | undefined;
  color?: string | undefined;
  /**
   * Any value but FRAME_ORIENTATION.LANDSCAPE counts as portrait.
   */
  orientation?: number | undefined;
  /** The length of the frame's long side. */
  frameMaxSize?: number | undefined;
  /**
   * In the units of frameMaxSize, not of the bezel image, as it is subtracted after scaling.
   */
  bezelAllowance?: number | undefined;
  style?: StyleProp<ViewStyle>;
  /** What the frame's screen shows. */
  children?: ReactNode;
}

/** A frame as it stands on a shelf: the bezel of its model and colour around a screen. */
export function Bezel(props: BezelProps) {
  const { model = '', color = '', orientation = FRAME_ORIENTATION.PORTRAIT, style, children } = props;
  // An undefined passed explicitly takes these defaults too, so FrameInviteBezelModel can hand on
  // a height that it was not given.
  const { frameMaxSize = screenHeight / 3, bezelAllowance = 3 } = props;
  const url = getBezel(model, color, orientation, useSelector(selectFrameSpecs));
  const dimensions = useSelector(selectFrameBezelDimensions);
  const fallback = fallbackBezel[sideUp(orientation)];
  // With a URL but no entry for its file name this is undefined, and the geometry becomes a square
  // of frameMaxSize.
  const bezelDimensions = url ? dimensions?.[bezelNameOf(url)] : fallback;
  // The memo keeps the object the same between renders, so readers of the context are not rendered
  // again without a change of measures.
  const geometry = useMemo(
    () => getFrameScreenDimension({ bezelDimensions, orientation, frameMaxSize, bezelAllowance }),
    [bezelDimensions, orientation, frameMaxSize, bezelAllowance],
  );
  const canLoad = !!url && Object.keys(dimensions ?? {}).length > 0;
  // Names the picture both for React and for the reveal: a change of any part mounts a new
  // PictureView and makes a late onLoad of the former one count for nothing.
  const key = `${model}${orientation}${color}`;
  const { isShown, onLoad, fade } = useBezelReveal(key, canLoad);

  const size = { width: geometry.frameWidth, height: geometry.frameHeight };
  const screen = {
    top: geometry.paddingTop,
    left: geometry.paddingLeft,
    width: geometry.frameScreenWidth,
    height: geometry.frameScreenHeight,
  };
  // The spinner stands outside the animated view, or it would be transparent along with the frame.
  return (
    <View style={[styles.box, style]}>
      {!isShown && <Spinner style={StyleSheet.absoluteFill} />}
      <Animated.View testID={`bezel-${sideUp(orientation)}`} style={[size, fade]}>
        <View style={styles.shadow} />
        <View style={[styles.screen, screen]}>
          <BezelContext value={geometry}>{children}</BezelContext>
        </View>
        <View style={styles.bezel}>
          {!url && <PlainBezel dimensions={fallback} {...size} />}
          {canLoad && (
            <PictureView
              key={key}
              testID="bezelImage"
              source={{ uri: url }}
              resizeMode="stretch"
              cachePolicy="memory-disk"
              onLoad={onLoad}
              style={size}
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The bezel covers the whole frame, so without pointerEvents none it would take the touches meant
 * for the children.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // The shape hides behind the frame; only its shadow reaches the shelf.
  shadow: {
    position: 'absolute',
    left: -10,
    right: -10,
    bottom: -15,
    height: 150,
    transform: [{ scale: 0.7 }],
    backgroundColor: palette.white,
    boxShadow: '0 30px 60px rgba(0, 0, 0, 0.3)',
  },
  screen: { position: 'absolute', overflow: 'hidden' },
  bezel: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
