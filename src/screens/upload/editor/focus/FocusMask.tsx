import { LinearGradient, Mask, RadialGradient, Rect, Stop } from 'react-native-svg';
import type { CropArea } from '@/platform/photoEditing/types';
import { DEGREES } from '../arithmetic';
import type { Focus } from '../photoMarks';
import type { Spot } from '../spots';

interface FocusMaskProps {
  id: string;
  /** What is masked. */
  area: CropArea;
  shape: Focus['shape'];
  spot: Spot;
}

/** How far out the blur reaches its full strength, in sizes of the focus. */
const REACH = 1.7;

/** Lets through what lies outside the focus. Opaque greys, since Android overlooks how transparent a white is. */
export function FocusMask({ id, area, shape, spot: { x, y, size, angle } }: FocusMaskProps) {
  const gradient = `${id}-edge`;
  const units = 'userSpaceOnUse';
  const reach = size * REACH;
  const across = {
    x: Math.sin(angle / DEGREES) * reach,
    y: -Math.cos(angle / DEGREES) * reach,
  };
  return (
    <>
      {shape === 'circle' ? (
        <RadialGradient id={gradient} gradientUnits={units} cx={x} cy={y} r={reach}>
          <Stop offset={1 / REACH} stopColor="#000" />
          <Stop offset={1} stopColor="#fff" />
        </RadialGradient>
      ) : (
        <LinearGradient
          id={gradient}
          gradientUnits={units}
          x1={x - across.x}
          y1={y - across.y}
          x2={x + across.x}
          y2={y + across.y}
        >
          <Stop offset={0} stopColor="#fff" />
          <Stop offset={0.5 - 0.5 / REACH} stopColor="#000" />
          <Stop offset={0.5 + 0.5 / REACH} stopColor="#000" />
          <Stop offset={1} stopColor="#fff" />
        </LinearGradient>
      )}
      <Mask id={id}>
        <Rect {...area} fill={`url(#${gradient})`} />
      </Mask>
    </>
  );
}
