import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

interface HeaderActionProps {
  tl: TextKey;
  disabled?: boolean;
  onPress: () => void;
}

/** A word at one end of the header. */
export function HeaderAction({ tl, disabled, onPress }: HeaderActionProps) {
  return (
    <GuardedButton throttleTime={300} disabled={disabled} onPress={onPress} style={styles.action}>
      <NText tl={tl} color={disabled ? 'grey03' : 'blue'} maxFontSizeMultiplier={1} />
    </GuardedButton>
  );
}

interface ShareHeaderProps {
  tl: TextKey;
  left: ReactNode;
  right: ReactNode;
  /** A line under the title, as wide as the screen. */
  children?: ReactNode;
}

/** The stack's own header lets a long title run under the words at its ends; here the title gives way. */
export function ShareHeader({ tl, left, right, children }: ShareHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.end}>{left}</View>
        <NText
          tl={tl}
          typeScale="heading4"
          align="center"
          numberOfLines={2}
          maxFontSizeMultiplier={1}
          accessibilityRole="header"
          style={styles.title}
        />
        <View style={[styles.end, styles.right]}>{right}</View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 12, paddingBottom: 6, borderBottomWidth: 1, borderBottomColor: color.grey01 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  end: { minWidth: 56, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
  action: { minHeight: 44, justifyContent: 'center' },
});
