/*
 * Frames a picker with a fixed header and a scrolling radio group for the choices. The close
 * button just leaves the screen, so the children have to report a choice themselves. The top inset
 * is handled by the safe area view, while the bottom one is padding inside the scroll area, so the
 * last choice can be scrolled clear of the edge.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/components/buttons/CloseButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';

interface PickerPageProps {
  tl: TextKey;
  /**
   * Goes to the radio group and not to the scroll area, so that a wrapping grid applies directly
   * to the choices.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Side of the square close button and also the header's right padding. The equal space on both
 * sides centres the title on the screen: at a width of 390 it gets 390 - 2 * 52 = 286.
 */
const BAR = 52;

/** A full screen of choices under a title and a close button. */
export function PickerPage({ tl, contentStyle, children }: PickerPageProps) {
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <CloseButton onPress={close} style={styles.close} />
        <NText tl={tl} typeScale="heading4" align="center" accessibilityRole="header" style={styles.title} />
      </View>
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={{ paddingBottom: bottom }}>
        <View role="radiogroup" style={contentStyle}>
          {children}
        </View>
      </ScrollView>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: BAR },
  close: { width: BAR, height: BAR, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
