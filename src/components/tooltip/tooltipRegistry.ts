import { useSyncExternalStore } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { LinkTextParam } from '@/components/text/TaggedText';
import type { TextKey } from '@/i18n/i18n';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';

/** "top" and "bottom" say where the bubble lies, "left" and "right" on which of its sides the target is. */
export type TargetPosition = 'top' | 'bottom' | 'left' | 'right';

/** Where the target is in the window, and in x and y the point on its edge that the arrow touches. */
export interface TooltipAnchor {
  x: number;
  y: number;
  px: number;
  py: number;
  width: number;
  height: number;
}

export interface TooltipSpec {
  /** There is one tooltip for each; a new one takes the place of the old. */
  id: string | number;
  text?: string;
  tl?: TextKey;
  linkTextParams?: LinkTextParam | readonly LinkTextParam[];
  pos: TooltipAnchor;
  targetPosition?: TargetPosition;
  /** Keep the bubble from the edges of the window and draw it towards the middle. */
  paddingStart?: number;
  paddingEnd?: number;
  offsetX?: number;
  offsetY?: number;
  textColor?: ColorValueOrName;
  textAlign?: TextStyle['textAlign'];
  backgroundColor?: ColorValueOrName;
  bubbleContainerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  /** Answers a press of the bubble, and one of the target in its place. */
  onPress?: () => void;
  onPressBackground?: () => void;
}

let tooltips: readonly TooltipSpec[] = [];
const listeners = new Set<() => void>();

function publish(next: readonly TooltipSpec[]) {
  tooltips = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function setTooltip(spec: TooltipSpec) {
  const isKnown = tooltips.some(({ id }) => id === spec.id);
  publish(isKnown ? tooltips.map(other => (other.id === spec.id ? spec : other)) : [...tooltips, spec]);
}

export function removeTooltip(id: TooltipSpec['id']) {
  if (tooltips.some(other => other.id === id)) publish(tooltips.filter(other => other.id !== id));
}

export const useTooltips = () => useSyncExternalStore(subscribe, () => tooltips);

/** Tells the owners of all tooltips that something else was touched; the touch itself goes on to its control. */
export function reportTouchOutside(): false {
  for (const { onPressBackground } of tooltips) onPressBackground?.();
  return false;
}
