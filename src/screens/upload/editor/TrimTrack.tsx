/*
 * Draws a video's length as a row of stills and turns drags, arrow keys and spoken steps on it
 * into a new range. Positions are worked out from the film's measured width, so seconds and pixels
 * convert into each other through width and duration. Whatever the input, the result goes through
 * moveRange with the limits and then to onChange. The range itself belongs to the parent: the
 * window and handles only move once it comes back as a prop.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { timeFormat } from '@/core/formatNumbers';
import { useTranslate } from '@/i18n/useTranslate';
import { KitImage } from '@/kit/image/KitImage';
import { adjustable } from '@/kit/spoken/adjustable';
import { color } from '@/kit/theme/colorPalette';
import { takeVideoStill } from '@/platform/videoStill';
import { useDrag } from './hands/useDrag';
import { moveRange, type TrimEdge, type TrimLimits, type TrimRange } from './trimRange';

const HEIGHT = 56;
/**
 * Also the film's margin on both sides, which leaves room for the handles at 0 and at the full
 * duration. Whatever is placed over the film from the track's edge therefore adds HANDLE to its
 * film position.
 */
const HANDLE = 20;
/**
 * The width of a still follows from this as well, so the strip is exactly filled once all have
 * arrived.
 */
const STILLS = 8;

interface TrimTrackProps {
  uri: string;
  range: TrimRange;
  limits: TrimLimits;
  /** The moment that is shown above, in seconds. */
  moment: number;
  onChange: (range: TrimRange, edge: TrimEdge) => void;
}

/** One after the other: a phone decodes few videos at a time. */
function useFilmStrip(uri: string, duration: number) {
  const [stills, setStills] = useState<string[]>([]);
  useEffect(() => {
    // Set to false by the cleanup, which ends the loop when the video changes or the track goes
    // away.
    let isWanted = true;
    async function take() {
      for (let index = 0; index < STILLS && isWanted; index++) {
        // Takes the middle of each eighth rather than its start: with 16 seconds, the stills are
        // from 1, 3, 5 and so on up to 15. They are asked for at twice the height at which they
        // are shown.
        const still = await takeVideoStill(uri, ((index + 0.5) / STILLS) * duration, HEIGHT * 2);
        // Asked again after the wait, because the cleanup may have run while the still was being
        // made.
        if (isWanted) setStills(taken => [...taken, still]);
      }
    }
    // One still that fails ends the loop; those already taken stay, and the rest of the strip
    // keeps its grey background.
    take().catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [uri, duration]);
  return stills;
}

/** The whole video as a film strip, with a window to drag by its edges or as a whole. */
export function TrimTrack({ uri, range, limits, moment, onChange }: TrimTrackProps) {
  const t = useTranslate();
  const { duration } = limits;
  const [width, setWidth] = useState(0);
  // The range as it was when the finger came down. A drag reports its whole way since then, not
  // the latest bit, so adding it to the current range would count the earlier movement again at
  // every update.
  const [held, setHeld] = useState(range);
  const stills = useFilmStrip(uri, duration);
  // Pixels from the film's left edge, not the track's. Until the layout is known, width is 0 and
  // so is every place.
  const place = (seconds: number) => (seconds / duration) * width;

  const dragFrom = useDrag();
  // Each update turns the way into seconds: on a film 300 wide that shows 60 seconds, 50 pixels to
  // the right are 10 seconds later than the held range.
  const drag = (edge: TrimEdge) =>
    dragFrom(
      () => setHeld(range),
      ({ x }) => onChange(moveRange(held, edge, (x / width) * duration, limits), edge),
    );

  function edgeHandle(edge: 'start' | 'end') {
    // A step starts from the current range, since each one is complete in itself and no finger is
    // down to hold an earlier one.
    const step = (seconds: number) => onChange(moveRange(range, edge, seconds, limits), edge);
    // The handles sit outside the window. With a width of 300, 60 seconds and a range from 10 to
    // 40, the first covers 50 to 70, the window 70 to 220, and the last starts at 220. The first
    // needs no HANDLE added, because its own width makes up for the margin.
    const left = edge === 'start' ? place(range.start) : place(range.end) + HANDLE;
    // React Native's types do not know the keyboard of a browser.
    const keys = {
      onKeyDown({ nativeEvent: { key } }: { nativeEvent: { key: string } }) {
        if (key === 'ArrowLeft' || key === 'ArrowRight') step(key === 'ArrowRight' ? 1 : -1);
      },
    };
    return (
      <GestureDetector gesture={drag(edge)}>
        <View
          {...adjustable({
            label: t(edge === 'start' ? 'contents.videoStart' : 'contents.videoEnd'),
            min: 0,
            max: Math.round(duration),
            now: Math.round(range[edge]),
            text: timeFormat(Math.round(range[edge]), false),
            onStep: step,
          })}
          tabIndex={0}
          {...keys}
          hitSlop={12}
          testID={`trim-${edge}`}
          style={[styles.handle, edge === 'start' ? styles.first : styles.last, { left }]}
        >
          <View style={styles.grip} />
        </View>
      </GestureDetector>
    );
  }

  // Later views lie on top, so the handles come after the window and get the touches where their
  // enlarged hit areas overlap it.
  return (
    <View style={styles.track}>
      <View style={styles.film} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {stills.map(still => (
          <KitImage key={still} source={{ uri: still }} resizeMode="cover" style={styles.still} />
        ))}
        <View style={[styles.cut, { left: 0, width: place(range.start) }]} />
        <View style={[styles.cut, { right: 0, width: width - place(range.end) }]} />
      </View>
      <GestureDetector gesture={drag('both')}>
        <View
          style={[
            styles.window,
            { left: HANDLE + place(range.start), width: place(range.end - range.start) },
          ]}
          testID="trimWindow"
        />
      </GestureDetector>
      <View style={[styles.moment, { left: HANDLE + place(moment) }]} />
      {edgeHandle('start')}
      {edgeHandle('end')}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: HEIGHT, marginHorizontal: 16 },
  film: {
    flex: 1,
    flexDirection: 'row',
    marginHorizontal: HANDLE,
    overflow: 'hidden',
    backgroundColor: color.grayDark,
  },
  still: { width: `${100 / STILLS}%`, height: HEIGHT },
  cut: { position: 'absolute', top: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.65)' },
  window: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderTopWidth: 3,
    borderBottomWidth: 3,
    borderColor: color.blue,
  },
  moment: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    width: 2,
    marginLeft: -1,
    borderRadius: 1,
    backgroundColor: color.white,
    pointerEvents: 'none',
  },
  handle: {
    position: 'absolute',
    top: 0,
    width: HANDLE,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blue,
  },
  first: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  grip: { width: 3, height: 18, borderRadius: 2, backgroundColor: color.white },
});
