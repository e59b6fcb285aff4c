/*
 * Draws small outline icons on a 24 by 24 grid. LineIcon sets the stroke once on a group, and the
 * shapes of each icon inherit it, so an icon consists of bare geometry. Colour and size pass
 * straight through from the caller.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { color as palette } from '@/kit/theme/colorPalette';
import { Picture } from './pictureParts';

interface LineIconProps {
  color?: string;
  size?: number;
}

/**
 * `size` changes only the outer width and height, so the line grows with the icon: at 48 the
 * stroke of 1.5 appears 3 wide.
 */
function LineIcon({ color = palette.grey900, size = 24, children }: LineIconProps & { children: ReactNode }) {
  return (
    <Picture size={[24, 24]} width={size} height={size}>
      <G stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </Picture>
  );
}

export const DocumentSearchSVG = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Path d="M10 21H6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v2.5M13 3v5h5M8 12h2M19 19.5l2 2" />
    <Circle cx={16.5} cy={17} r={3.3} />
  </LineIcon>
);

export const UserGroupSVG = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Circle cx={12} cy={8} r={3.2} />
    <Circle cx={4.6} cy={10} r={2} />
    <Circle cx={19.4} cy={10} r={2} />
    <Path d="M6.5 19.5a5.5 5.5 0 0 1 11 0zM1.5 18c0-1.9 1.3-3.3 3.5-3.3M22.5 18c0-1.9-1.3-3.3-3.5-3.3" />
  </LineIcon>
);

export const UserSVG = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Circle cx={9} cy={8} r={3.5} />
    <Path d="M2.5 20a6.5 5.5 0 0 1 13 0zM15.5 5a3.2 3.2 0 0 1 0 6M17.5 14.7c2.5.8 4 2.6 4 5.3h-2.5" />
  </LineIcon>
);

export const ListSVG = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Path d="M4 5h16M4 9.7h16M4 14.3h16M4 19h16" />
  </LineIcon>
);

/**
 * The squares leave a margin of 4 on each side and a gap of 3 between them: 4 + 6.5 = 10.5, the
 * next starts at 13.5 and ends at 20.
 */
export const GridSVG = (props: LineIconProps) => (
  <LineIcon {...props}>
    {[4, 13.5].flatMap(y =>
      [4, 13.5].map(x => <Rect key={`${x} ${y}`} x={x} y={y} width={6.5} height={6.5} rx={1.8} />),
    )}
  </LineIcon>
);
