import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { anchorOf } from './tooltipPlace';
import { removeTooltip, setTooltip, type TooltipAnchor, type TooltipSpec } from './tooltipRegistry';

interface TooltipTargetProps extends Omit<TooltipSpec, 'pos'> {
  /** Follows a control that moves without being laid out anew, as in a list that scrolls. */
  isContainerDynamic?: boolean;
}

/** Sheets and screens have slid in by then. */
const MEASURE_PAUSE_MS = 300;

/** Fills the control that it is placed in, unseen, and lets a speech bubble point at it for as long as it is there. */
export function TooltipTarget({ isContainerDynamic = true, ...spec }: TooltipTargetProps) {
  const { id, targetPosition = 'top' } = spec;
  const view = useRef<View>(null);
  const [pos, setPos] = useState<TooltipAnchor>();

  const measure = useCallback(() => {
    const place = view.current?.getBoundingClientRect();
    // A screen that lies hidden has no size.
    if (!place?.width) return;
    setPos(known =>
      known?.px === place.x && known.py === place.y ? known : anchorOf(place, targetPosition),
    );
  }, [targetPosition]);

  const isFollowing = isContainerDynamic && pos !== undefined;
  useEffect(() => {
    if (!isFollowing) return;
    const timer = setInterval(measure, MEASURE_PAUSE_MS);
    return () => clearInterval(timer);
  }, [isFollowing, measure]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: handlers made anew at each render would re-render the bubble
  useEffect(() => {
    if (pos) setTooltip({ ...spec, pos });
  }, [id, pos]);
  useEffect(() => () => removeTooltip(id), [id]);

  return <View ref={view} style={styles.marker} onLayout={() => setTimeout(measure, MEASURE_PAUSE_MS)} />;
}

const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
});
