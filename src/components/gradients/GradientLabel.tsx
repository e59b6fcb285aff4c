import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { NText, type NTextProps } from '@/components/text/NText';
import { color as palette } from '@/kit/theme/colorPalette';
import { Gradient } from './Gradient';
import type { GradientColor } from './gradientColors';

interface GradientLabelProps extends ViewProps {
  gradientColor?: GradientColor;
  tl?: NTextProps['tl'];
  color?: NTextProps['color'];
}

export const GradientLabel = memo(function GradientLabel(props: GradientLabelProps) {
  const { gradientColor, tl, color = 'black', style, ...rest } = props;
  return (
    <View {...rest} style={[styles.label, style]}>
      <Gradient gradientColor={gradientColor} />
      <NText typeScale="bodyxss" tl={tl} color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: palette.white,
  },
});
