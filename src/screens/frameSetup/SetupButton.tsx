import { StyleSheet } from 'react-native';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton, type KitButtonProps } from '@/kit/button/KitButton';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';

interface SetupButtonProps extends Omit<KitButtonProps, 'children' | 'onPress'> {
  tl: TextKey;
  icon?: GlyphName;
  onPress: () => void;
}

export function SetupButton({ tl, icon, onPress, style, ...rest }: SetupButtonProps) {
  const t = useTranslate();
  const label = t(tl);
  return (
    <KitButton
      accessibilityLabel={label}
      {...rest}
      onPress={() => onPress()}
      style={[rest.type !== 'inline' && styles.growing, style]}
    >
      {icon && <KitButton.Icon name={icon} />}
      <KitButton.Text style={[styles.label, !icon && styles.alone]}>{label}</KitButton.Text>
    </KitButton>
  );
}

const styles = StyleSheet.create({
  // Some languages need a second line.
  growing: { height: 'auto', minHeight: 44, paddingVertical: 4 },
  alone: { marginLeft: 0 },
  label: { flexShrink: 1 },
});
