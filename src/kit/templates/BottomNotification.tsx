/*
 * Shows a strip that slides open, folds to a thin line and can vanish. The props are gathered into
 * a wish, and `firstStrip` and `nextStrip` turn it into the state that holds phase, theme and
 * progress. The phase then drives everything else: one effect animates the height, another moves a
 * self-hiding strip on to its next phase, and the screen reader is told the message while the
 * strip is open.
 */
import { shallowEqual } from 'fast-equals';
import { memo, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressBar } from '@/kit/display/ProgressBar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAnnouncement } from '@/kit/spoken/announce';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { firstStrip, nextStrip, type Strip, type StripTheme } from './notificationStrip';

export interface BottomNotificationProps {
  enabled?: boolean;
  theme?: StripTheme;
  elapsed?: number;
  total?: number;
  progressMessage?: string;
  /** Stands in blue right after the message. */
  linkMessage?: string;
  onProgressViewTapped?: () => void;
  /** Leaves by itself after a warning; it has no arrow then. */
  autoHide?: boolean;
  /**
   * The height while open, 48 by default; in other phases the strip shrinks to 1.
   */
  progressHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds. The timer that changes the phase counts this in, so that a slide can finish
 * first.
 */
const slide = { duration: 500 };
const SHOWN_FOR = 3000;

/**
 * Makes an updater for `setStrip` that changes the phase alone. The wish is kept, so the next
 * render finds it unchanged and does not work out a new strip that might undo the folding.
 */
const inPhase = (phase: Strip['phase']) => (strip: Strip) => ({ ...strip, phase });

/** A strip above the tabs: how far something is, or a warning. */
export const BottomNotification = memo(function BottomNotification(props: BottomNotificationProps) {
  const t = useTranslate();
  const { enabled = false, theme = 'normal', autoHide = false, elapsed = 0, total = 1 } = props;
  const { progressMessage = '', linkMessage = '', onProgressViewTapped, progressHeight = 48 } = props;
  // Filled with the defaults, so that leaving a prop out and passing its default compare as equal.
  const wish = { enabled, theme, autoHide, elapsed, total };
  const [strip, setStrip] = useState(() => firstStrip(wish));
  // Setting state while rendering makes React discard this pass and render again at once, so an
  // outdated strip is not shown. The wish is a new object each time and must be compared by its
  // fields; by identity this would never end.
  if (!shallowEqual(strip.wish, wish)) setStrip(nextStrip(strip, wish));

  const { phase, hidesItself, progress } = strip;
  const height = useSharedValue(2);
  useEffect(() => {
    height.value = withTiming(phase === 'open' ? progressHeight : 1, slide);
  }, [phase, progressHeight, height]);
  // A self-hiding strip folds after 500 + 3000 = 3500 ms and is hidden another 500 ms later, once
  // the fold has run. Progress and message are not dependencies, so a change in them alone does
  // not restart the timer.
  useEffect(() => {
    if (!hidesItself || phase === 'hidden') return undefined;
    const isOpen = phase === 'open';
    const timer = setTimeout(
      () => setStrip(inPhase(isOpen ? 'folded' : 'hidden')),
      slide.duration + (isOpen ? SHOWN_FOR : 0),
    );
    return () => clearTimeout(timer);
  }, [hidesItself, phase]);
  const animated = useAnimatedStyle(() => ({ height: height.value }));

  const isNormal = strip.theme === 'normal';
  // While uploading, the fixed text is announced instead of `progressMessage`, so a changing count
  // in that message is not read out again and again.
  const message = isNormal ? t('contents.uploading') : progressMessage;
  useAnnouncement(phase === 'open' ? message : undefined);

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (phase === 'hidden') return null;
  return (
    <Animated.View role="status" style={[styles.strip, isNormal ? styles.normal : styles.alert, animated]}>
      {isNormal && (
        <ProgressBar
          label={t('contents.uploading')}
          progress={progress}
          indeterminate={progress === 0}
          style={styles.progress}
        />
      )}
      <View style={[styles.row, props.style]}>
        <TouchableOpacity
          disabled={!isNormal || !onProgressViewTapped}
          hitSlop={10}
          onPress={onProgressViewTapped}
          style={styles.message}
        >
          <KitText textStyle="footnote" color={isNormal ? 'mistBlue05' : 'white'} numberOfLines={1}>
            {progressMessage}
            {!!linkMessage && (
              <KitText textStyle="footnote" color="blue">
                {linkMessage}
              </KitText>
            )}
          </KitText>
        </TouchableOpacity>
        {isNormal && !autoHide && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('common.close')}
            hitSlop={15}
            onPress={() => setStrip(inPhase('folded'))}
            style={styles.arrow}
          >
            <LumoraIcon name="arrow-down" testID="ArrowDown" size={14} color="mistBlue05" />
          </TouchableOpacity>
        )}
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  strip: { alignItems: 'center', overflow: 'hidden' },
  normal: { backgroundColor: color.mistBlue03 },
  alert: { backgroundColor: transparentize(color.yellow, 30) },
  progress: { width: '100%', marginVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', marginTop: 10 },
  message: { flex: 1, alignItems: 'center', paddingHorizontal: 34 },
  arrow: { position: 'absolute', right: 15 },
});
