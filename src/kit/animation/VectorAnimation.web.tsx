/*
 * Draws a vector animation in the browser with a player that is loaded on demand. An effect owns
 * the player: it creates one for each source, loop or progress object and destroys it afterwards.
 * Changes of the progress value reach the same player through a reaction, without a new render.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { VectorAnimationProps } from './types';

/**
 * Frames count from 0, hence the minus one: with 61 frames a moment of 0.5 shows frame 30. The
 * `true` says that the number is a frame, not a time.
 */
function show(item: AnimationItem | null, moment: number | undefined) {
  if (item && moment !== undefined) item.goToAndStop(moment * (item.totalFrames - 1), true);
}

export function VectorAnimation({ source, progress, loop = false, style }: VectorAnimationProps) {
  const container = useRef<View>(null);
  const player = useRef<AnimationItem>(null);

  useEffect(() => {
    // The import may finish after the cleanup has run; without this flag a player would then be
    // created that nobody destroys.
    let wanted = true;
    void import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (!wanted) return;
      player.current = lottie.loadAnimation({
        // In a browser the view is the element itself.
        container: container.current as unknown as Element,
        // The player writes into the data that it is given.
        animationData: structuredClone(source),
        renderer: 'svg',
        autoplay: !progress,
        loop,
      });
      // The value may have moved while the player was still loading, when the reaction had nothing
      // to act on.
      show(player.current, progress?.value);
    });
    return () => {
      wanted = false;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, progress]);

  useAnimatedReaction(
    () => progress?.value,
    moment => show(player.current, moment),
  );
  return <View ref={container} aria-hidden style={style} />;
}
