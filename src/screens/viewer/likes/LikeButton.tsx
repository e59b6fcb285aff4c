import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import heart from '@/assets/animations/like.json';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { VectorAnimation } from '@/kit/animation/VectorAnimation';
import { haptics } from '@/platform/haptics';

interface LikeButtonProps {
  /** A run ends with its item. */
  contentId: string | number;
  isLiked: boolean;
  enabled: boolean;
  onLikeChange: (isLiked: boolean) => void;
  onPressDisabled?: (() => void) | undefined;
}

const RUN_MS = 500;
/** Moments of the animation; each run ends on the frame at which the heart then rests. */
const LIKING = { from: 0.1, to: 0.5 };
const UNLIKING = { from: 0.6, to: 1 };

const restOf = (isLiked: boolean) => (isLiked ? LIKING : UNLIKING).to;

/** The heart. It takes no press while it moves, and afterwards shows what became of the like. */
export function LikeButton({ contentId, isLiked, enabled, onLikeChange, onPressDisabled }: LikeButtonProps) {
  const t = useTranslate();
  const progress = useSharedValue(restOf(isLiked));
  const [runningFor, setRunningFor] = useState<string | number>();
  const isRunning = runningFor === contentId;
  // The end of a touch may be reported after its press, and before the next render.
  const hasJustStarted = useRef(false);

  useEffect(() => {
    if (!isRunning) progress.value = restOf(isLiked);
  }, [isRunning, isLiked, progress]);
  useEffect(() => {
    if (runningFor === undefined) return;
    const timer = setTimeout(() => setRunningFor(undefined), RUN_MS);
    return () => clearTimeout(timer);
  }, [runningFor]);

  function press() {
    if (isRunning) return;
    const { from, to } = isLiked ? UNLIKING : LIKING;
    progress.value = withSequence(
      withTiming(from, { duration: 0 }),
      withTiming(to, { duration: RUN_MS, easing: Easing.linear }),
    );
    hasJustStarted.current = true;
    setRunningFor(contentId);
    onLikeChange(!isLiked);
    haptics.trigger('selection');
  }

  return (
    <GuardedButton
      accessibilityLabel={t(isLiked ? 'contents.unlike' : 'contents.like')}
      testID="likeButton"
      hitSlop={25}
      disabled={!enabled}
      onPress={press}
      onPressDisabled={onPressDisabled}
      onPressIn={() => {
        hasJustStarted.current = false;
        if (!isRunning && !isLiked) progress.value = LIKING.from;
      }}
      onPressOut={() => {
        if (!isRunning && !hasJustStarted.current) progress.value = isLiked ? UNLIKING.from : UNLIKING.to;
      }}
    >
      <VectorAnimation source={heart} progress={progress} style={styles.heart} />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({ heart: { width: 76, height: 76 } });
