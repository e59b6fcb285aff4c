import type { StyleProp, ViewStyle } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { AppIcon } from '@/kit/icons/AppIcon';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { color as palette } from '@/kit/theme/colorPalette';

interface HeaderButtonProps {
  icon: GlyphName;
  label: string;
  onPress: () => void;
  size?: number;
  color?: string;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One glyph of a screen's header, with a touch area that a thumb finds. */
export function HeaderButton(props: HeaderButtonProps) {
  const { icon, label, onPress, size = 24, color = palette.grey900, disabled, testID, style } = props;
  return (
    <GuardedButton
      activeOpacity={1}
      accessibilityLabel={label}
      testID={testID}
      hitSlop={15}
      disabled={disabled}
      onPress={onPress}
      style={style}
    >
      <AppIcon name={icon} size={size} color={disabled ? palette.grey02 : color} />
    </GuardedButton>
  );
}
