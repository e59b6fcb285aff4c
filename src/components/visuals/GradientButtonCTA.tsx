/*
 * Draws a call-to-action button with a gradient placed before its children, so that they are
 * painted over it.
 */
import { memo } from 'react';
import { ButtonCTA, type ButtonCTAProps } from '@/components/buttons/ButtonCTA';
import { Gradient } from './Gradient';
import type { GradientColor } from './gradientColors';

interface GradientButtonCTAProps extends ButtonCTAProps {
  gradientColor?: GradientColor;
}

export const GradientButtonCTA = memo(function GradientButtonCTA(props: GradientButtonCTAProps) {
  const { gradientColor, children, ...rest } = props;
  // `rest` comes after the defaults, so a caller's `type` or `size` wins.
  return (
    <ButtonCTA type="tonal" size="large" {...rest}>
      <Gradient gradientColor={gradientColor} />
      {children}
    </ButtonCTA>
  );
});
