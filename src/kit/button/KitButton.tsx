/*
 * Draws a pressable button and hands its look down to its children. `KitButton` clones each child
 * element with the button's type, scheme name, position and icon size, and the attached text and
 * icon parts turn these into colour, size and margin. The shapes and colours themselves come from
 * `kitButtonLooks`. A child that is not an element, such as a plain string, passes through
 * unchanged.
 */
import { Children, cloneElement, isValidElement } from 'react';
import { type StyleProp, TouchableOpacity, type TouchableOpacityProps, type ViewStyle } from 'react-native';
import { LumoraIcon, type LumoraIconProps } from '@/kit/icons/LumoraIcon';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';
import { setTestID } from '@/kit/testIdentifier';
import { KitText, type KitTextProps } from '@/kit/text/KitText';
import {
  getButtonStyle,
  getChildMargin,
  getTextStyle,
  type KitButtonChild,
  type KitButtonLook,
} from './kitButtonLooks';

/**
 * `size` is what the caller writes on an icon; `iconSize` is what the button passes on after
 * weighing it against its own default.
 */
interface ChildProps extends KitButtonChild {
  size?: number;
  iconSize?: number;
}

export interface KitButtonProps extends Omit<TouchableOpacityProps, 'style' | 'disabled'>, KitButtonLook {
  style?: StyleProp<ViewStyle>;
}

/**
 * Icon edge for each button size; inline buttons do not use this table.
 */
const iconSizes = { default: 24, small: 24, medium: 28, large: 32 };

/**
 * The look props are taken out here so that they do not reach `KitText`. The caller's `style`
 * comes last and wins over the derived one.
 */
function ButtonText({
  type,
  btnColor,
  index,
  color,
  disabled,
  textStyle,
  style,
  ...rest
}: KitTextProps & KitButtonChild) {
  return (
    <KitText
      {...rest}
      textStyle={textStyle ?? (type === 'inline' ? 'footnote' : 'headlineBold')}
      style={[getTextStyle({ type, btnColor, index, color, disabled }), style]}
    />
  );
}

type ButtonIconProps = Omit<LumoraIconProps, 'size'> & ChildProps;

/**
 * `size` is picked out and left unused, because the button has already merged it into `iconSize`.
 * The icon's name serves as test id unless the caller gives one.
 */
function ButtonIcon({
  type,
  btnColor,
  index,
  disabled,
  color,
  size,
  iconSize = 24,
  style,
  ...rest
}: ButtonIconProps) {
  return (
    <LumoraIcon
      testID={rest.name}
      {...rest}
      size={iconSize}
      style={[getTextStyle({ type, btnColor, index, color, disabled }), style]}
    />
  );
}

function ButtonImageIcon({
  type,
  btnColor,
  index,
  disabled,
  color,
  size,
  iconSize = 24,
  ...rest
}: KitImageProps & ChildProps) {
  return (
    <KitImage {...rest} style={[{ width: iconSize, height: iconSize }, getChildMargin({ type, index })]} />
  );
}

/** The kit's pressable shape; its texts and icons take their colours, sizes and distances from it. */
export function KitButton(props: KitButtonProps) {
  const { type = 'primary', color = 'blue', size = 'default', testID = '', style, children } = props;
  // `testID` must leave `rest`, which is spread after the prefixed id and would put the bare one
  // back. `disabled` stays in it, so the touchable itself stops reacting.
  const { colorDisabled, borderColorDisabled, block, shadow, testID: _, ...rest } = props;
  // An inline button gives 18 whatever its size. A child's own `size` goes before this value, so
  // an icon with `size={20}` in a large button is drawn at 20, not 32.
  const childIconSize = type === 'inline' ? 18 : iconSizes[size];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      {...setTestID(`btn${testID}`)}
      {...rest}
      style={[getButtonStyle(props), style]}
    >
      {Children.map(children, (child, index) =>
        isValidElement<ChildProps>(child)
          ? cloneElement(child, { type, btnColor: color, index, iconSize: child.props.size ?? childIconSize })
          : child,
      )}
    </TouchableOpacity>
  );
}

KitButton.Text = ButtonText;
KitButton.Icon = ButtonIcon;
KitButton.ImageIcon = ButtonImageIcon;
