/*
 * Lays out a scrolling page with a title, a progress line, the caller's rows and one button
 * beneath them. The progress text is used twice: shown under the title and, translated, handed to
 * the heading hook.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { NText } from '@/components/text/NText';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import { TitleText } from '@/components/wizard/TitleText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';

interface Line {
  tl: TextKey;
  tp?: TextOptions;
}

interface ChecklistPageProps {
  title: Line;
  /** Says how many steps are done. */
  counter: Line;
  button: PrimaryButtonProps;
  /** The `SetupStep` rows. */
  children: ReactNode;
}

export function ChecklistPage({ title, counter, button, children }: ChecklistPageProps) {
  const t = useTranslate();
  // The inset is added to the button's own margin of 20, so an inset of 34 leaves 54 below it.
  const { bottom } = useSafeAreaInsets();
  useNewHeading(t(counter.tl, counter.tp));
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.column}>
      <View style={styles.heading}>
        <TitleText {...title} />
        <NText {...counter} color="grey700" align="center" mt={12} />
      </View>
      <View style={styles.rows}>{children}</View>
      <PrimaryButton {...button} style={{ marginTop: 20, marginBottom: bottom + 20 }} />
    </ScrollView>
  );
}

/**
 * The column and the rows both grow, so a short list still pushes the button to the bottom, and a
 * long one scrolls. The heading's margins are computed once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  column: { flexGrow: 1, paddingHorizontal: 16 },
  heading: { marginTop: screenHeight * 0.01, marginBottom: screenHeight * 0.03 },
  rows: { flexGrow: 1 },
});
