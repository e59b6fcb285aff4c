/*
 * Sets the children of a step in an evenly spaced column that scrolls and keeps the focused field
 * in sight.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '@/kit/theme/colorPalette';
import { FieldScroll } from './FieldScroll';

/** What a step of a new album asks, from top to bottom. */
export function StepColumn({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is part of the scrolled content, so the last child can be moved clear of the
  // screen's edge: an inset of 34 gives 74 of padding.
  return (
    <FieldScroll contentContainerStyle={[styles.column, { paddingBottom: bottom + 40 }]} style={styles.page}>
      {children}
    </FieldScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  column: { paddingHorizontal: 16, paddingTop: 8, gap: 12 },
});
