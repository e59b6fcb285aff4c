import type { ViewStyle } from 'react-native';
import type { TargetPosition, TooltipAnchor, TooltipSpec } from './tooltipRegistry';

interface Size {
  width: number;
  height: number;
}

/** Between the bubble and the edge of the window, measured along the arrow. */
const MARGIN = 10;

/** Whether the arrow stands upright. */
export const isUpright = (side: TargetPosition) => side === 'top' || side === 'bottom';

export function anchorOf(target: Size & { x: number; y: number }, side: TargetPosition): TooltipAnchor {
  const { x: px, y: py, width, height } = target;
  const isAbove = isUpright(side);
  return {
    x: isAbove ? px + width / 2 : px + (side === 'left' ? width : 0),
    y: isAbove ? py + (side === 'bottom' ? height : 0) : py + height / 2,
    px,
    py,
    width,
    height,
  };
}

/** The box reaches from the target to the edge of the window; its first child lies next to the target. */
export function boxOf(spec: TooltipSpec, side: TargetPosition, { width, height }: Size): ViewStyle {
  const { pos, offsetX = 0, offsetY = 0 } = spec;
  switch (side) {
    case 'top':
      return { flexDirection: 'column-reverse', left: offsetX, width, bottom: height - pos.y + offsetY };
    case 'bottom':
      return { flexDirection: 'column', left: offsetX, width, top: pos.y + offsetY };
    case 'left':
      return { flexDirection: 'row', top: offsetY, height, left: pos.x + offsetX, width: width - pos.x };
    case 'right':
      return {
        flexDirection: 'row-reverse',
        top: offsetY,
        height,
        right: width - pos.x + offsetX,
        width: pos.x,
      };
  }
}

/** The room beside the bubble is shared out so that the arrow touches it where the target is in the window. */
export function gapsOf(spec: TooltipSpec, side: TargetPosition, { width, height }: Size) {
  const { pos, paddingStart = 0, paddingEnd = 0 } = spec;
  const before = isUpright(side) ? pos.x : pos.y - 20;
  const after = isUpright(side) ? width - pos.x : height - pos.y - 20;
  return [Math.max(before + paddingStart, 0), Math.max(after + paddingEnd, 0)] as const;
}

export function largestBubble(spec: TooltipSpec, side: TargetPosition, { width, height }: Size): ViewStyle {
  const padding = (spec.paddingStart ?? 0) + (spec.paddingEnd ?? 0);
  if (isUpright(side)) return { maxWidth: width - padding };
  const room = side === 'left' ? width - spec.pos.x : spec.pos.x;
  return { maxWidth: room - padding - MARGIN, maxHeight: height - padding };
}
