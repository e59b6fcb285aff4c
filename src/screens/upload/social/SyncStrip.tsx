/*
 * Draws a bar 32 points high over the top of a list. One flag, `isSyncing`, drives the
 * announcement, the slide, the spinner and whether assistive technology sees the bar.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { NText } from '@/components/text/NText';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';

const HEIGHT = 32;

/** Slides down over a list while that is brought up to date; the rows stay where the finger found them. */
export function SyncStrip({ isSyncing }: { isSyncing: boolean }) {
  const t = useTranslate();
  useFrontAnnouncement(isSyncing ? t('contents.syncInProgress') : '');
  // Shown is an offset of 0, hidden one of -32, the bar's own height. The text stays mounted while
  // the bar slides away; the spinner goes at once.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isSyncing ? 0 : -HEIGHT) }],
  }));
  return (
    <Animated.View role="status" aria-hidden={!isSyncing} style={[styles.strip, sliding]}>
      {isSyncing && <Spinner size="small" color={color.white} />}
      <NText tl="contents.syncInProgress" typeScale="bodySmall" color="white" />
    </Animated.View>
  );
}

/**
 * `pointerEvents: 'none'` lets taps through to the rows that the strip covers.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: color.green,
    pointerEvents: 'none',
  },
});
