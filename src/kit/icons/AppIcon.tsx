import { memo, type ReactNode } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { getFormattedName, setTestID } from '@/kit/testIdentifier';
import { LumoraIcons, type LumoraIconsProps } from './LumoraIcons';

export interface AppIconProps extends Omit<LumoraIconsProps, 'style'> {
  iconStyle?: TextProps['style'];
  variant?: 'default' | 'outlined' | 'contained' | 'rounded';
  renderRedDot?: () => ReactNode;
}

/** A glyph in a container that stands out from a picture below it; its colour is a value, not a palette name. */
export const AppIcon = memo(function AppIcon(props: AppIconProps) {
  const { color = 'black', iconStyle, variant = 'default', testID = '', renderRedDot, ...rest } = props;
  return (
    <View
      style={[styles.container, variant !== 'default' && styles.dark, variant === 'rounded' && styles.round]}
    >
      <LumoraIcons
        {...setTestID(getFormattedName(`ico_${testID}`))}
        {...rest}
        isDecoration={!testID}
        color={color}
        style={iconStyle}
      />
      {renderRedDot?.()}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'black', opacity: 0.8 },
  round: { borderRadius: 100, padding: 4 },
});
