import type { ReactNode } from 'react';
import { getFormattedName, setTestID } from '@/kit/testIdentifier';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import { LumoraIcons, type LumoraIconsProps } from './LumoraIcons';

export interface LumoraIconProps extends Omit<LumoraIconsProps, 'color'> {
  color?: ColorValueOrName | undefined;
  /** Renders a badge beside the glyph; it positions itself. */
  renderRedDot?: () => ReactNode;
}

/** A glyph in a palette colour. */
export function LumoraIcon({ color = 'black', testID = '', renderRedDot, ...rest }: LumoraIconProps) {
  return (
    <>
      <LumoraIcons
        {...setTestID(getFormattedName(`ico_${testID}`))}
        {...rest}
        isDecoration={!testID}
        color={resolveColor(color)}
      />
      {renderRedDot?.()}
    </>
  );
}
