/*
 * Renders the kit's text with the defaults of a form: body font, base size, black. Later styles
 * win, so the family chosen here replaces the one from `fontMaker`, and the caller's `style` can
 * override both. A weight other than `Normal` takes the bold family, and an unknown colour name
 * falls back to black.
 */
import type { TextProps } from 'react-native';
import { Text } from '@/kit/text/Text';
import { color as palette, paletteEntry } from '@/kit/theme/colorPalette';
import { type FontSizeName, fontSizes } from '@/kit/theme/fontSizes';
import { FONT_FAMILY_BODY, FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { type FontStyleName, type FontWeightName, fontMaker } from './fontMaker';

export interface FormKitTextProps extends TextProps {
  fontWeight?: FontWeightName | undefined;
  fontStyle?: FontStyleName | undefined;
  fontSize?: FontSizeName;
  color?: string;
}

export function FormKitText(props: FormKitTextProps) {
  const { fontWeight = 'Normal', fontStyle, fontSize = 'base', color = 'black', style, ...rest } = props;
  return (
    <Text
      {...rest}
      style={[
        fontMaker({ weight: fontWeight, style: fontStyle }),
        {
          fontFamily: fontWeight === 'Normal' ? FONT_FAMILY_BODY : FONT_FAMILY_BODY_BOLD,
          fontSize: fontSizes[fontSize],
          color: paletteEntry(color) ?? palette.black,
          backgroundColor: 'transparent',
        },
        style,
      ]}
    />
  );
}
