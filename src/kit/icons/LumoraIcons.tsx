import { Platform, type TextProps } from 'react-native';
import { Text } from '@/kit/text/Text';
import { type GlyphName, iconGlyphMap } from './iconGlyphMap';

export interface LumoraIconsProps extends TextProps {
  name: GlyphName;
  size?: number;
  color?: string;
}

/** One glyph of the icon font. */
export function LumoraIcons({ name, size = 24, color, style, ...rest }: LumoraIconsProps) {
  // A browser's screen reader would spell out the private character. On phones, test tools see only what it sees.
  const unspoken = Platform.OS === 'web' && !rest.accessibilityLabel;
  return (
    <Text
      selectable={false}
      allowFontScaling={false}
      aria-hidden={unspoken || undefined}
      {...rest}
      style={[{ fontSize: size, lineHeight: size, color }, style, fontStyle]}
    >
      {name in iconGlyphMap ? String.fromCodePoint(iconGlyphMap[name]) : ''}
    </Text>
  );
}

const fontStyle = { fontFamily: 'LumoraIcons', fontWeight: 'normal', fontStyle: 'normal' } as const;
