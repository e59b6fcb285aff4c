import { memo } from 'react';
import { LumoraIcons, type LumoraIconsProps } from './LumoraIcons';

/** A bare glyph whose line is exactly as high as the glyph. */
export const NIcon = memo(function NIcon({ style, ...rest }: LumoraIconsProps) {
  return <LumoraIcons {...rest} style={[{ lineHeight: rest.size }, style]} />;
});
