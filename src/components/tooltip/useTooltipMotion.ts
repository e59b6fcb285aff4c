import { useEffect, useLayoutEffect, useRef } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { isUpright } from './tooltipPlace';
import type { TargetPosition, TooltipAnchor } from './tooltipRegistry';

/** How much closer to the target a bubble begins. */
const START = 8;

/** Lets what is rendered fade in on its way from the target, and glide to a new place of the target. */
export function useTooltipMotion(side: TargetPosition, pos: TooltipAnchor) {
  const isVertical = isUpright(side);
  const place = isVertical ? pos.y : pos.x;
  const lastPlace = useRef(place);
  const drift = useSharedValue(side === 'top' || side === 'right' ? START : -START);
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(1);
    drift.value = withTiming(0);
  }, [opacity, drift]);
  useLayoutEffect(() => {
    const distance = lastPlace.current - place;
    if (distance === 0) return;
    lastPlace.current = place;
    drift.value += distance;
    drift.value = withTiming(0);
  }, [place, drift]);
  return useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [isVertical ? { translateY: drift.value } : { translateX: drift.value }],
  }));
}
