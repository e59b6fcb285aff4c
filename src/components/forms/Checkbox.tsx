import { StyleSheet, type TextStyle, TouchableHighlight, type TouchableHighlightProps } from 'react-native';
import { LumoraIcon, type LumoraIconProps } from '@/kit/icons/LumoraIcon';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';

interface CheckboxProps extends TouchableHighlightProps {
  checked?: boolean | undefined;
  onToggle?: ((checked: boolean) => void) | undefined;
  size?: number | undefined;
  color?: ColorValueOrName | undefined;
  checkBoxStyle?: TouchableHighlightProps['style'];
  iconStyle?: TextStyle | undefined;
  iconProps?: Partial<LumoraIconProps> | undefined;
}

/** A round mark that shows what it is told and asks for the opposite when pressed. */
export function Checkbox(props: CheckboxProps) {
  const {
    checked = false,
    onToggle,
    size = 24,
    color = 'black',
    checkBoxStyle,
    iconStyle,
    iconProps,
  } = props;
  const reach = Math.max(0, (44 - size) / 2);
  return (
    <TouchableHighlight
      accessibilityRole="checkbox"
      aria-checked={checked}
      underlayColor="transparent"
      hitSlop={reach}
      onPress={() => onToggle?.(!checked)}
      style={[styles.box, { width: size, height: size }, checkBoxStyle]}
      {...withoutOwn(props)}
    >
      <LumoraIcon
        name={checked ? 'checkbox-circle-on' : 'checkbox-circle-off'}
        testID={checked ? 'CheckboxCircleOn' : 'CheckboxCircleOff'}
        size={size}
        color={checked ? color : 'grayLighter'}
        style={iconStyle}
        {...iconProps}
      />
    </TouchableHighlight>
  );
}

function withoutOwn(props: CheckboxProps): TouchableHighlightProps {
  const { checked, onToggle, size, color, checkBoxStyle, iconStyle, iconProps, ...rest } = props;
  return rest;
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
