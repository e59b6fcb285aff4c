/*
 * Provides small icons and logos that stand alone, each with a coordinate size of its own set
 * through `Picture`. Most hand any SVG props on to it; `LegalSVG` and `CopySVG` accept just a
 * colour and a size.
 */
import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { basicColor, color } from '@/kit/theme/colorPalette';
import { Landscape, Picture, tone } from './pictureParts';

/**
 * Without `as const` both values would widen to plain strings, which the stroke props do not
 * accept.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function WarningTriangle(props: SvgProps) {
  // The dot of the exclamation mark is a line only 0.01 long: its round caps turn it into a disc 5
  // across, the width of its stroke.
  return (
    <Picture size={[61, 53]} {...props}>
      <G stroke={basicColor.red} strokeWidth={4} {...round}>
        <Path d="M27 4.5L3 46a4 4 0 0 0 3.5 5h48a4 4 0 0 0 3.5-5L34 4.5a4 4 0 0 0-7 0zM30.5 19v14" />
        <Path d="M30.5 41.5v.01" strokeWidth={5} />
      </G>
    </Picture>
  );
}

/** The bell swings while its tab is open. */
export function RingingBell(props: SvgProps) {
  // The tilt of 30 degrees around the middle of the 26 by 26 drawing is fixed. The picture itself
  // does not animate.
  return (
    <Picture size={[26, 26]} {...props}>
      <G transform="rotate(30 13 13)" fill={color.blue}>
        <Path d="M13 2.5a2 2 0 0 1 2 2v.4a7 7 0 0 1 5 6.7v4.1l1.7 2.8a1 1 0 0 1-.9 1.5H5.2a1 1 0 0 1-.9-1.5L6 15.7v-4.1a7 7 0 0 1 5-6.7v-.4a2 2 0 0 1 2-2zM9.8 21.5h6.4a3.2 3.2 0 0 1-6.4 0z" />
      </G>
    </Picture>
  );
}

/** A light bulb with five rays. */
export function TipsIcon(props: SvgProps) {
  // Outlines only: the bulb is a closed path but stays hollow, because the root of the picture has
  // no fill.
  return (
    <Picture size={[24, 24]} {...props}>
      <G stroke={color.grey900} strokeWidth={1.75} {...round}>
        <Path d="M3 12.5h1M20 12.5h1M12 3.5v1M5.6 6.1l.7.7M18.4 6.1l-.7.7" />
        <Path d="M9 16.5a5 5 0 1 1 6 0c-.7.6-1 1.4-1 2.5a2 2 0 0 1-4 0c0-1.1-.3-1.9-1-2.5zM9.7 17.5h4.6" />
      </G>
    </Picture>
  );
}

/** Stands where a picture has not arrived. */
export function PicturePlaceholder(props: SvgProps) {
  // The landscape of 60 by 44 shrinks to about 17 by 12.5. Placed at 4, 6.5 it leaves nearly equal
  // margins left and right, and above and below.
  return (
    <Picture size={[25, 25]} {...props}>
      <Rect width={25} height={25} rx={4} fill={tone.haze} />
      <Landscape x={4} y={6.5} scale={0.283} />
    </Picture>
  );
}

export function FacebookLogo(props: SvgProps) {
  return (
    <Picture size={[36, 36]} {...props}>
      <Circle cx={18} cy={18} r={18} fill="#3B5998" />
      <Path
        d="M24 12.5h-2.5c-1.3 0-2 .8-2 2V18H24l-.8 4.3h-3.7V34h-4.7V22.3H11V18h3.8v-4c0-3.7 2.3-6 5.8-6H24z"
        fill={tone.white}
      />
    </Picture>
  );
}

export function InstagramLogo(props: SvgProps) {
  // The square and the ring inherit a white line and stay hollow. The small dot is outside that
  // group, otherwise the line would enlarge it.
  return (
    <Picture size={[34, 34]} {...props}>
      <Rect width={34} height={34} rx={9} fill="#D6367B" />
      <G stroke={tone.white} strokeWidth={2.5}>
        <Rect x={7.5} y={7.5} width={19} height={19} rx={6} />
        <Circle cx={17} cy={17} r={4.75} />
      </G>
      <Circle cx={22.4} cy={11.6} r={1.4} fill={tone.white} />
    </Picture>
  );
}

export function GooglePhotosLogo(props: SvgProps) {
  // Four half discs of radius 8, each with its straight side of 16 starting at the middle, 18 18.
  // Moving one breaks the pinwheel.
  return (
    <Picture size={[36, 36]} {...props}>
      <Path d="M10 10a8 8 0 0 1 8 8H2a8 8 0 0 1 8-8z" fill="#FBBC04" />
      <Path d="M26 10a8 8 0 0 1-8 8V2a8 8 0 0 1 8 8z" fill="#EA4335" />
      <Path d="M26 26a8 8 0 0 1-8-8h16a8 8 0 0 1-8 8z" fill="#4285F4" />
      <Path d="M10 26a8 8 0 0 1 8-8v16a8 8 0 0 1-8-8z" fill="#34A853" />
    </Picture>
  );
}

/** An open book. */
export function LegalSVG({ color: stroke = color.grey900, size = 24 }: { color?: string; size?: number }) {
  // The `color` prop is renamed to `stroke` because its default reads the imported palette of the
  // same name; unrenamed, the default would refer to itself. `size` leaves the coordinates at 24,
  // so the line grows too: at 48 it appears 3 wide.
  return (
    <Picture size={[24, 24]} width={size} height={size}>
      <Path
        d="M12 6.5C9.6 4.8 6.4 4.4 3 5v13.5c3.4-.6 6.6-.2 9 1.5 2.4-1.7 5.6-2.1 9-1.5V5c-3.4-.6-6.6-.2-9 1.5zM12 6.5V20"
        stroke={stroke}
        strokeWidth={1.5}
        {...round}
      />
    </Picture>
  );
}

/** A clipboard with an arrow entering its open side. */
export function CopySVG({ color: stroke = color.grey900, size = 24 }: { color?: string; size?: number }) {
  // The drawing is 20 by 21 but is shown in a square. SVG keeps the proportions, so a size of 24
  // scales by 24 / 21 and gives about 22.9 by 24, with a little room left and right.
  return (
    <Picture size={[20, 21]} width={size} height={size}>
      <G stroke={stroke} strokeWidth={1.5} {...round}>
        <Path d="M5.5 3.5H4a2 2 0 0 0-2 2V18a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-1M12.5 3.5H14a2 2 0 0 1 2 2V9" />
        <Path d="M6.5 1.5h5a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1zM19 13H9M12 10l-3 3 3 3" />
      </G>
    </Picture>
  );
}
