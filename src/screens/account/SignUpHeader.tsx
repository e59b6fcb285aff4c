import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { HeaderText } from '@/components/text/HeaderText';
import i18n, { type TextKey } from '@/i18n/i18n';

interface SignUpHeaderProps {
  onBack: () => void;
  title: TextKey;
}

export const SignUpHeader = memo(function SignUpHeader({ onBack, title }: SignUpHeaderProps) {
  return (
    <View style={styles.row}>
      <HeaderButton
        icon="arrow-left-thick-small"
        label={i18n.t('common.goBack')}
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
