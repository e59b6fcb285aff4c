/*
 * Draws a scrolling picker in which the row resting in the middle is the choice. The scroll offset
 * is a shared value: it scales the rows and is turned into a row number, which goes to the parent
 * whenever it changes. Control runs from scrolling to the parent, so a later change of the index
 * prop does not move the wheel. Spoken steps scroll as well and so report by the same path.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { NText } from '@/components/text/NText';
import { adjustable } from '@/kit/spoken/adjustable';
import { color } from '@/kit/theme/colorPalette';
import { isBrowser } from '@/platform/os';
import { wheelSnap } from './wheelSnap';

/**
 * Offsets and rows are converted by this number, so the row style, the snapping and the padding
 * have to keep to it.
 */
const ROW_HEIGHT = 42;
const hidden = { importantForAccessibility: 'no-hide-descendants' } as const;

interface WheelProps {
  label: string;
  /**
   * Each text is also its row's key, so no two may be equal.
   */
  items: readonly string[];
  /** The row in the middle. */
  index: number;
  onIndexChange: (index: number) => void;
}

function WheelRow({ text, index, offset }: { text: string; index: number; offset: SharedValue<number> }) {
  const scaled = useAnimatedStyle(() => {
    const rowsFromMiddle = Math.abs(offset.value / ROW_HEIGHT - index);
    // The middle row has scale 1, the next ones 0.6, and a row two away 0.2. From two and a half
    // rows on, the result would be negative and flip the text, so it is held at 0.
    return { transform: [{ scale: Math.max(0, 1 - 0.4 * rowsFromMiddle) }] };
  });
  return (
    <View aria-hidden style={[styles.row, wheelSnap.row]}>
      <Animated.View style={scaled}>
        <WheelText text={text} />
      </Animated.View>
    </View>
  );
}

export const WheelText = ({ text }: { text: string }) => (
  <NText text={text} typeScale="bodySmall" color="black" align="center" style={styles.text} />
);

/** A window of three rows whose middle one is the choice. */
export function Wheel({ label, items, index, onIndexChange }: WheelProps) {
  const list = useAnimatedRef<Animated.ScrollView>();
  // Kept from the first render: index 7 starts at 7 * 42 = 294. The list jumps there once its
  // content has a size, and using the live index instead would pull the wheel back while it is
  // being scrolled.
  const [startY] = useState(index * ROW_HEIGHT);
  const offset = useSharedValue(startY);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  // Row by row, since a wheel that is let go slowly comes to rest without a momentum that could end.
  const last = items.length - 1;
  // Rounds to the nearest row, so an offset of 100 gives 100 / 42 = 2.38 and thus row 2. The
  // bounds keep a bounce past either end from reporting a row that does not exist.
  useAnimatedReaction(
    () => Math.min(last, Math.max(0, Math.round(offset.value / ROW_HEIGHT))),
    (row, before) => {
      // The first run has no earlier row and reports nothing. The reaction runs on the UI thread,
      // so the callback must be scheduled onto the React Native thread.
      if (before !== null && row !== before) scheduleOnRN(onIndexChange, row);
    },
  );
  const spoken = adjustable({
    label,
    min: 0,
    max: last,
    now: index,
    text: items[index],
    onStep: rows => list.current?.scrollTo({ y: (index + rows) * ROW_HEIGHT }),
  });
  // Android's scroll views drop such actions and move by their height; in a browser the keys work on what scrolls.
  const [around, within] = isBrowser ? [{}, spoken] : [spoken, hidden];
  return (
    <View {...around} style={styles.window}>
      <View style={styles.band} />
      <Animated.ScrollView
        ref={list}
        {...within}
        tabIndex={0}
        onContentSizeChange={() => list.current?.scrollTo({ y: startY, animated: false })}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToInterval={ROW_HEIGHT}
        showsVerticalScrollIndicator={false}
        style={wheelSnap.list}
        contentContainerStyle={styles.rows}
      >
        {items.map((text, row) => (
          <WheelRow key={text} text={text} index={row} offset={offset} />
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: 80, height: 3 * ROW_HEIGHT },
  band: {
    position: 'absolute',
    top: ROW_HEIGHT,
    width: '100%',
    height: ROW_HEIGHT,
    opacity: 0.5,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.teal200,
  },
  // The first and the last row can reach the middle.
  rows: { paddingVertical: ROW_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  text: { fontSize: 20, lineHeight: 28, fontWeight: '600' },
});
