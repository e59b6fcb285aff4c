import type { AccessibilityActionEvent } from 'react-native';
import { isRealIPhone } from '@/platform/os';

interface Adjustable {
  label: string;
  min: number;
  max: number;
  now: number;
  /** Spoken in place of the figure. */
  text?: string | undefined;
  /** A swipe up or down on a phone: 1 for more, -1 for less. */
  onStep: (direction: 1 | -1) => void;
}

/** An iPhone sends these by itself, and would offer them in its menu, too, in English. */
const steps = isRealIPhone ? undefined : [{ name: 'increment' }, { name: 'decrement' }];

/** The properties of a view whose value a screen reader tells and changes. An iPhone knows it by this role only. */
export const adjustable = ({ label, min, max, now, text, onStep }: Adjustable) => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  accessibilityLabel: label,
  'aria-valuemin': min,
  'aria-valuemax': max,
  'aria-valuenow': now,
  'aria-valuetext': text,
  accessibilityActions: steps,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
