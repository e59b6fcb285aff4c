import type { TextProps } from 'react-native';
import { silent } from '@/kit/spoken/silent';
import { Text } from '@/kit/text/Text';
import { isBrowser } from '@/platform/os';
import { type GlyphName, iconGlyphMap } from './iconGlyphMap';

export interface LumoraIconsProps extends TextProps {
  name: GlyphName;
  size?: number;
  color?: string;
  /** No test tool looks for it. Hidden wholly it stays out of the name of the control around it, too. */
  isDecoration?: boolean;
}

/** One glyph of the icon font. */
export function LumoraIcons({
  name,
  size = 24,
  color,
  style,
  isDecoration = true,
  ...rest
}: LumoraIconsProps) {
  // A screen reader would spell out the private character.
  const spoken = rest.accessibilityLabel
    ? ({ role: 'img' } as const)
    : { ...silent, 'aria-hidden': isDecoration || isBrowser || undefined };
  return (
    <Text
      selectable={false}
      allowFontScaling={false}
      {...spoken}
      {...rest}
      style={[{ fontSize: size, lineHeight: size, color }, style, fontStyle]}
    >
      {name in iconGlyphMap ? String.fromCodePoint(iconGlyphMap[name]) : ''}
    </Text>
  );
}

const fontStyle = { fontFamily: 'LumoraIcons', fontWeight: 'normal', fontStyle: 'normal' } as const;
