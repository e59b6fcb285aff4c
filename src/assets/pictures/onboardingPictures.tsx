/*
 * Draws the tall pictures that fill the onboarding pages. Each one lays a Dusk background first,
 * then scenery from far to near, and closes with a dark foreground that covers the lower ends of
 * what stands behind it. All use the same `page` settings, which a caller's props can replace.
 */
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';
import { Person, PhotoCard, PhotoFrame, Picture, tone } from './pictureParts';

/**
 * Fills the view and crops at the top or the sides, so the foreground at the lower edge is kept.
 */
const page = {
  size: [390, 844],
  width: '100%',
  height: '100%',
  preserveAspectRatio: 'xMidYMax slice',
} as const;

const night = '#0E3F4C';

/** Dark at the top, where the white words of the screen stand. */
function Dusk({ id, haze, horizon }: { id: string; haze: string; horizon: string }) {
  // The offsets count from the top of the rectangle at y -400, not from the page. Offset 0.6 is
  // -400 + 0.6 × 1244 = 346.4, and 0.86 is about 670, below which the colour stays the same. The
  // rectangle and the hills reach 400 units past both sides, so there is colour there if a caller
  // fits the page instead of cropping it. Each picture passes its own `id`, since the colours
  // differ.
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={night} />
          <Stop offset="0.6" stopColor={color.teal800} />
          <Stop offset="0.74" stopColor={haze} />
          <Stop offset="0.86" stopColor={horizon} />
        </LinearGradient>
      </Defs>
      <Rect x={-400} y={-400} width={1190} height={1244} fill={`url(#${id})`} />
    </>
  );
}

/** Photos on their way over the hills. */
export function SharingPicture(props: SvgProps) {
  // Dashes of 1 with round ends and gaps of 11 make a dot every 12 units. The nearest hill is
  // painted after the photos.
  return (
    <Picture {...page} {...props}>
      <Dusk id="dusk-sharing" haze="#5FA9B5" horizon="#FAD9BF" />
      <Circle cx={196} cy={668} r={58} fill={tone.sun} />
      <Path d="M-400 720c200-90 330-110 480-50s230 20 710-70v244H-400z" fill={color.teal700} />
      <Path
        d="M20 700c40-130 110-80 170-170s90-90 170-110"
        stroke={tone.white}
        strokeWidth={3}
        strokeDasharray="1 11"
        strokeLinecap="round"
        opacity={0.7}
      />
      <PhotoCard x={28} y={560} scale={1.35} angle={-12} mood="evening" />
      <PhotoCard x={150} y={470} scale={1.6} angle={6} />
      <PhotoCard x={288} y={420} scale={1.1} angle={-8} mood="morning" />
      <Path d="M-400 800c260-110 420-90 570-40s260 10 620-60v144H-400z" fill={color.teal900} />
    </Picture>
  );
}

/** A family with its photos, in the evening. */
export function FamilyPicture(props: SvgProps) {
  // The child comes after both adults and so stands in front. The last hill covers the lower edge
  // of all three.
  return (
    <Picture {...page} {...props}>
      <Dusk id="dusk-family" haze="#5FA9B5" horizon="#FAE3C4" />
      <Circle cx={186} cy={540} r={44} fill={tone.sun} />
      <Path d="M-400 640c220-110 350-90 500-40s250 10 690-70v314H-400z" fill={color.teal600} />
      <Path d="M-400 700c260-80 420-70 570-30s260 0 620-50v224H-400z" fill={color.teal700} />
      <PhotoCard x={24} y={430} scale={0.95} angle={-12} mood="evening" />
      <PhotoCard x={300} y={420} scale={0.9} angle={10} mood="morning" />
      <Person x={8} y={526} scale={5} angle={2} longHair hair="#8A5A44" shirt={tone.sun} />
      <Person x={178} y={512} scale={5.4} angle={-2} shirt={color.teal400} />
      <Person x={116} y={574} scale={3.9} hair="#C98A4B" shirt="#E79C8B" />
      <Path d="M-400 736c200-60 420-50 595-30s320 0 595-30v168H-400z" fill={color.teal900} />
    </Picture>
  );
}

/** The frame in its place at home. */
export function HomePicture(props: SvgProps) {
  // With `haze` equal to the colour of the stop above it, the background hardly changes and reads
  // as a wall. The shelf at y 684 is painted after the lamp, whose foot ends at 685, so the two
  // touch.
  return (
    <Picture {...page} {...props}>
      <Dusk id="dusk-home" haze={color.teal800} horizon={color.teal700} />
      <Circle cx={330} cy={500} r={150} fill={tone.sun} opacity={0.16} />
      <Circle cx={330} cy={500} r={90} fill={tone.sun} opacity={0.2} />
      <G>
        <Path d="M330 520v160" stroke={tone.slate} strokeWidth={7} />
        <Path d="M304 466h52l22 62h-96z" fill={color.gold300} />
        <Rect x={300} y={676} width={60} height={9} rx={4.5} fill={tone.slate} />
      </G>
      <PhotoFrame x={48} y={528} scale={2.6} />
      <Rect x={-400} y={684} width={1190} height={18} fill="#C98A4B" />
      <Rect x={-400} y={702} width={1190} height={142} fill={night} />
    </Picture>
  );
}
