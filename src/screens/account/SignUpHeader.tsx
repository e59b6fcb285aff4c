/*
 * Shows the top row of a sign-up step, a back button beside a title that takes the remaining
 * width.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { HeaderText } from '@/components/text/HeaderText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';

interface SignUpHeaderProps {
  onBack: () => void;
  /**
   * A translation key, not finished text; HeaderText receives it as its tl.
   */
  title: TextKey;
}

/**
 * Memoized, so typing in the form below does not redraw it as long as the parent passes the same
 * onBack and title.
 */
export const SignUpHeader = memo(function SignUpHeader({ onBack, title }: SignUpHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <HeaderButton
        icon="arrow-left-thick-small"
        label={t('common.goBack')}
        testID="headerBack"
        onPress={onBack}
      />
      <View style={styles.title}>
        <HeaderText tl={title} accessibilityRole="header" />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16, gap: 12 },
  title: { flex: 1 },
});
