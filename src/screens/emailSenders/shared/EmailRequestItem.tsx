/*
 * Draws a waiting sender as a row that can be tapped or swiped to the left. The rows of a list
 * share currentIndex, which works as a lock: a swipe claims it, other rows ignore taps and swipes
 * while it is held, and the end of the swipe or the removal of the row releases it. The gestures
 * run on the UI thread and hand over to the callbacks on the JavaScript thread.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  LinearTransition,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { NText } from '@/components/text/NText';
import type { EmailSenderRequest } from '@/core/records/emailSenderRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

const itemHeight = 40;
/**
 * The value of currentIndex while no row is being swiped. It is no valid index, and the list has
 * to start with it, or no row would react.
 */
export const NO_ROW = -1;

/** The width of the red area; a swipe beyond it asks to delete. */
const REVEALED = 50;

interface EmailRequestItemProps {
  item: EmailSenderRequest;
  index: number;
  /** The row that is being swiped; the others keep still meanwhile. */
  currentIndex: SharedValue<number>;
  onPressItem: (item: EmailSenderRequest) => void;
  onRemoveItem: (item: EmailSenderRequest) => void;
}

/** A waiting sender: a tap shows the photos, a swipe to the left deletes the request. */
export function EmailRequestItem(props: EmailRequestItemProps) {
  const t = useTranslate();
  const { item, index, currentIndex, onPressItem, onRemoveItem } = props;
  const translateX = useSharedValue(0);
  /** Where the finger would stand with the row at rest. */
  const origin = useSharedValue(0);
  // A plain function that the gesture callbacks, being worklets, may not call directly; they go
  // through scheduleOnRN.
  const press = () => onPressItem(item);
  const remove = () => onRemoveItem(item);

  useEffect(
    () => () => {
      // A row that disappears or changes its index in mid-swipe would otherwise hold the lock for
      // good. The comparison keeps it from releasing another row's swipe.
      if (currentIndex.value === index) currentIndex.value = NO_ROW;
    },
    [currentIndex, index],
  );

  const tap = Gesture.Tap()
    .maxDistance(25)
    .onStart(() => {
      // A tap during another row's swipe is ignored.
      if (currentIndex.value === NO_ROW) scheduleOnRN(press);
    });
  const pan = Gesture.Pan()
    .activeOffsetX([-15, 15])
    .onBegin(({ absoluteX }) => {
      // Subtracting the present shift lets a row be caught while it slides back without jumping.
      // Touched at 300 with a shift of -20, the origin is 320, so the shift still works out at
      // -20.
      origin.value = absoluteX - translateX.value;
    })
    .onStart(() => {
      // Only a free lock is taken, so with two fingers on two rows the first swipe wins.
      if (currentIndex.value === NO_ROW) currentIndex.value = index;
    })
    .onUpdate(({ absoluteX }) => {
      if (currentIndex.value !== index) return;
      // Capped at 0, so the row never moves to the right of its resting place.
      const way = Math.min(0, absoluteX - origin.value);
      // Past the red area the row follows at a tenth of the finger's speed. A pull of -30 moves it
      // by -30, while -150 gives (-150 + 50) / 10 - 50 = -60.
      translateX.value = way < -REVEALED ? (way + REVEALED) / 10 - REVEALED : way;
    })
    .onFinalize(() => {
      // This also runs for a touch that never became a swipe or belongs to a row without the lock;
      // neither may release it or delete anything.
      if (currentIndex.value === index) {
        currentIndex.value = NO_ROW;
        // The test must precede the animation below, which changes translateX. At exactly -50 the
        // row only slides back; a shift of -60 deletes.
        if (translateX.value < -REVEALED) scheduleOnRN(remove);
      }
      translateX.value = withTiming(0);
    });

  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.value }] }));
  // The red area is hidden at rest, so it cannot show around the card's edges.
  const revealed = useAnimatedStyle(() => ({ opacity: translateX.value === 0 ? 0 : 1 }));
  // Exclusive gives the tap priority, so the swipe takes over only once the tap has failed. Since
  // a screen reader user cannot swipe easily, deletion is also offered as an accessibility action.
  return (
    <Animated.View layout={LinearTransition}>
      <Animated.View aria-hidden style={[styles.trash, revealed]}>
        <LumoraIcon name="trash" size={18} color="white" />
      </Animated.View>
      <GestureDetector gesture={Gesture.Exclusive(tap, pan)} touchAction="pan-y">
        <View
          accessible
          role="button"
          aria-label={item.senderEmail}
          accessibilityActions={[{ name: 'activate' }, { name: 'delete', label: t('common.delete') }]}
          onAccessibilityAction={({ nativeEvent }) =>
            nativeEvent.actionName === 'delete' ? remove() : press()
          }
        >
          <Animated.View style={[styles.card, shifted]}>
            <NText text={item.senderEmail} typeScale="bodySmall" numberOfLines={1} style={styles.address} />
            <LumoraIcon name="arrow-right-thick" size={12} color="mistBlue04" />
          </Animated.View>
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: itemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    backgroundColor: color.white,
  },
  address: { flex: 1 },
  trash: {
    position: 'absolute',
    top: StyleSheet.hairlineWidth,
    right: 0,
    bottom: StyleSheet.hairlineWidth,
    width: REVEALED,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.red,
  },
});
