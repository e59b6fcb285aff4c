import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';

interface OptionPageHeaderProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  icon?: GlyphName;
  onClose: () => void;
}

export function OptionPageHeader({ title, titleStyle, icon = 'close', onClose }: OptionPageHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={onClose}
        style={styles.end}
      >
        <LumoraIcon name={icon} testID="Close" color="grey900" />
      </TouchableOpacity>
      <KitText
        textStyle="headlineBold"
        color="grey900"
        textAlign="center"
        numberOfLines={1}
        accessibilityRole="header"
        style={[styles.title, titleStyle]}
      >
        {title}
      </KitText>
      <View style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  end: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 18, lineHeight: 24 },
});
