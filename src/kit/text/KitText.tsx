/*
 * Turns a style name and a palette colour into a concrete text style, and derives the test id from
 * the text itself. The look also goes down to nested KitText children, each of which passes it on
 * in the same way when it renders.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useEffect, useRef } from 'react';
import type { TextProps } from 'react-native';
import { markViewAsSensitive } from '@/kit/functionsService';
import { getFormattedName, setTestID } from '@/kit/testIdentifier';
import { Text } from '@/kit/text/Text';
import { type ColorValueOrName, color as palette, resolveColor } from '@/kit/theme/colorPalette';
import { type TextStyleName, textStyles } from '@/kit/theme/textStyles';

export interface KitTextProps extends Omit<TextProps, 'textAlign'> {
  textStyle?: TextStyleName | undefined;
  color?: ColorValueOrName | undefined;
  textSize?: 'default' | 'small' | undefined;
  textAlign?: 'left' | 'center' | 'right' | undefined;
  isSensitive?: boolean;
}

type Inherited = Pick<KitTextProps, 'textStyle' | 'color' | 'textSize'>;

/**
 * Reaches direct children alone, and just those that are KitText; others pass through unchanged.
 * The values handed down are the ones the parent was given, so a parent without a colour leaves
 * the child to its own default.
 */
function inheritLook(children: ReactNode, inherited: Inherited): ReactNode {
  return Children.map(children, child => {
    if (!isValidElement<KitTextProps>(child) || child.type !== KitText) return child;
    return cloneElement(child, {
      textStyle: child.props.textStyle ?? inherited.textStyle,
      color: child.props.color ?? inherited.color,
      textSize: child.props.textSize ?? inherited.textSize,
    });
  });
}

/**
 * Every text of the kit: a named text style and a palette colour, which nested kit texts take over.
 * @deprecated New screens take `NText`, which follows the large-text setting by itself.
 */
export function KitText(props: KitTextProps) {
  const { textStyle, color, textSize, textAlign = 'left', style, children, isSensitive, ...rest } = props;
  const view = useRef<Text>(null);
  // Without a dependency list this runs after every render, so the current native view is marked
  // again each time.
  useEffect(() => {
    if (isSensitive) markViewAsSensitive(view.current);
  });
  // The test id follows the spread and replaces one passed in: "Got it!" gives 'txtGotIt'. The
  // caller's `style` comes last and can override colour and alignment.
  return (
    <Text
      ref={view}
      {...rest}
      {...setTestID(getFormattedName(`txt_${children ?? null}`))}
      style={[
        textStyles[textStyle ?? 'body'] ?? textStyles.body,
        { color: color ? resolveColor(color) : palette.textGrey, textAlign },
        style,
      ]}
    >
      {inheritLook(children, { textStyle, color, textSize })}
    </Text>
  );
}

KitText.textStyles = textStyles;
