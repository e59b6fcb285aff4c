/*
 * Draws a tinted panel with an information icon, a header beside it and an optional body below.
 * Both texts come in as nodes, so callers can pass a live countdown as easily as a plain hint.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

/**
 * The body has no icon of its own, so it is indented by icon plus gap, 18 + 8 = 26, to line up
 * with the header.
 */
const ICON = 18;
const GAP = 8;

export function CastInfoLabel({ header, body }: { header?: ReactNode; body?: ReactNode }) {
  return (
    <Animated.View entering={FadeIn.duration(600)} style={styles.panel}>
      <View style={styles.firstRow}>
        <LumoraIcon name="information-circle" size={ICON} color="teal700" style={styles.icon} />
        <View style={styles.header}>{header}</View>
      </View>
      {!!body && <View style={styles.body}>{body}</View>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 4,
    paddingHorizontal: 20,
    paddingVertical: 12,
    marginBottom: 4,
    backgroundColor: color.teal100,
  },
  firstRow: { flexDirection: 'row', alignItems: 'flex-start', gap: GAP },
  icon: { marginTop: 2 },
  header: { flex: 1 },
  body: { marginLeft: ICON + GAP },
});
