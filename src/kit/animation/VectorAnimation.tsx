/*
 * Plays a vector animation through the native Lottie view, either by itself or held at the moment
 * that a shared value gives.
 */
import LottieView, { type LottieViewProps } from 'lottie-react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { VectorAnimationProps } from './types';

const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

export function VectorAnimation({ source, progress, loop = false, style }: VectorAnimationProps) {
  // Without `progress` the object stays empty, so nothing competes with the view's own playback.
  const moment = useAnimatedProps(() => (progress ? { progress: progress.value } : {}));
  return (
    <AnimatedLottie
      source={source as LottieViewProps['source']}
      autoPlay={!progress}
      loop={loop}
      animatedProps={moment}
      style={style}
    />
  );
}
