/*
 * Lays a gradient behind the content of a ButtonCTA by passing it as the first child, ahead of the
 * caller's children, icon and label.
 */
import { memo } from 'react';
import { Gradient } from '@/components/gradients/Gradient';
import type { GradientColor } from '@/components/gradients/gradientColors';
import { ButtonCTA, type ButtonCTAProps } from './ButtonCTA';

interface GradientButtonCTAProps extends ButtonCTAProps {
  gradientColor?: GradientColor;
}

export const GradientButtonCTA = memo(function GradientButtonCTA(props: GradientButtonCTAProps) {
  const { gradientColor, children, ...rest } = props;
  // The rest is spread after type and size, so a caller can replace either.
  return (
    <ButtonCTA type="tonal" size="large" {...rest}>
      <Gradient gradientColor={gradientColor} />
      {children}
    </ButtonCTA>
  );
});
