/*
 * Draws a card of the welcome screen that fades in, rises while it is pressed and sinks back
 * afterwards. One shared value, 0 at rest and 1 when raised, drives the movement, the scale and
 * the shadow together. The press handlers only start animations on that value; the choice itself
 * goes through GuardedButton to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  FadeInUp,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { isIOS } from '@/platform/os';
import { type Choice, enteringDelaysMs } from './welcomeRows';

const ENTER_MS = 800;
const LIFT_MS = 150;
const SETTLE_MS = 400;
const ONE_CHOICE_MS = 2000;

interface LiftingCardProps {
  choice: Choice;
  /** Cards with the same id take one press between them. */
  buttonId: string;
  borderRadius: number;
  style: ViewStyle;
  onPress: () => void;
  children: ReactNode;
}

/** A card that rises under the finger; even the shortest tap lifts it all the way. */
export function LiftingCard({ choice, buttonId, borderRadius, style, onPress, children }: LiftingCardProps) {
  const lift = useSharedValue(0);
  // Fully raised, the card is 8 higher and 1.01 times its size; halfway, at 0.5, it is 4 higher
  // and 1.005 times.
  const raised = useAnimatedStyle(() => ({
    transform: [{ translateY: -8 * lift.value }, { scale: 1 + 0.01 * lift.value }],
  }));
  // The shadow is a view of its own behind the card, so only its opacity has to change from frame
  // to frame.
  const shaded = useAnimatedStyle(() => ({ opacity: lift.value }));

  function rise() {
    lift.value = withTiming(1, { duration: LIFT_MS });
  }
  function settle() {
    // First completes the rise in the share of time that is left, then sinks. Let go at 0.4, the
    // card takes 150 * 0.6 = 90 ms to the top and 400 ms down; at 1 the first step takes no time.
    lift.value = withSequence(
      withTiming(1, { duration: LIFT_MS * (1 - lift.value) }),
      withTiming(0, { duration: SETTLE_MS }),
    );
  }
  // The entering animation and the raised style both set a transform, so each has its own view and
  // neither overwrites the other.
  return (
    <Animated.View entering={FadeInUp.duration(ENTER_MS).delay(enteringDelaysMs[choice])}>
      <Animated.View style={raised}>
        <Animated.View style={[styles.shadow, { borderRadius }, shaded]} />
        <GuardedButton
          testID={`${choice}Option`}
          buttonId={buttonId}
          throttleTime={ONE_CHOICE_MS}
          activeOpacity={1}
          onPressIn={rise}
          onPressOut={settle}
          onPress={onPress}
          style={[styles.card, { borderRadius }, style]}
        >
          {children}
        </GuardedButton>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  shadow: {
    ...StyleSheet.absoluteFill,
    boxShadow: isIOS ? '0 3px 4px rgba(0, 0, 0, 0.3)' : '0 2px 6px rgba(0, 0, 0, 0.26)',
  },
});
