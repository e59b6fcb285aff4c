import { useIsFocused } from '@react-navigation/native';
import { useReducer } from 'react';
import { TooltipTarget } from './TooltipTarget';
import type { TooltipSpec } from './tooltipRegistry';

interface HintTooltipProps extends Omit<TooltipSpec, 'pos' | 'onPressBackground'> {
  /** Asked again each time the screen comes to the front, and after a dismissal. */
  isDue: () => boolean;
  /** Has to end what made it due. */
  onDismiss: () => void;
}

/** A tooltip that shows on each visit of its screen until the user touches anything. */
export function HintTooltip({ isDue, onDismiss, ...spec }: HintTooltipProps) {
  const isFocused = useIsFocused();
  const [, askAgain] = useReducer((times: number) => times + 1, 0);
  if (!isFocused || !isDue()) return null;
  const dismiss = () => {
    onDismiss();
    askAgain();
  };
  return <TooltipTarget {...spec} onPressBackground={dismiss} />;
}
