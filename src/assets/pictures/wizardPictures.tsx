/*
 * Draws scenes of a picture frame on a sideboard, by day with a visitor or at night beside a
 * window. `Room` paints wall, floor and furniture and then its children, so whatever a scene adds
 * stands in front. Additions use the room's coordinates of 390 by 220, while anything inside the
 * frame uses the frame's 84 by 60. The exported pictures take no props and fill the space around
 * them.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';
import { Landscape, PhotoFrame, Picture, Plant, tone } from './pictureParts';

const SILVER = '#B9C3C9';
const SKIN = '#F0A594';
/**
 * Every lighting has the same four colours, since `Room` reads them by name.
 */
const lightings = {
  day: { wall: tone.haze, floor: color.gold200, wood: tone.wood, drawer: '#DDA468' },
  night: { wall: '#24434F', floor: '#1A323C', wood: '#6B5340', drawer: '#7D624B' },
};

interface RoomProps {
  lighting?: keyof typeof lightings;
  children: ReactNode;
}

/** A sideboard against a wall; wall and floor reach beyond the drawing, for wide screens. */
function Room({ lighting = 'day', children }: RoomProps) {
  // The percentages replace only the display size; the view box stays 390 by 220. Wall and floor
  // run from -600 to 990, which is 600 more on each side. A space of 1000 by 220 shows 305 extra
  // units left and right, all covered. The legs are painted before the sideboard so that it hides
  // their upper ends.
  const { wall, floor, wood, drawer } = lightings[lighting];
  return (
    <Picture size={[390, 220]} width="100%" height="100%">
      <Rect x={-600} width={1590} height={220} fill={wall} />
      <Rect x={-600} y={200} width={1590} height={20} fill={floor} />
      <Path d="M92 184h8l-5 24h-4zM230 184h8l1 24h-4z" fill={wood} />
      <Rect x={74} y={146} width={182} height={42} rx={4} fill={wood} />
      {[81, 168].map(x => (
        <G key={x}>
          <Rect x={x} y={153} width={81} height={28} rx={2} fill={drawer} />
          <Circle cx={x + 40} cy={167} r={2.5} fill={wood} />
        </G>
      ))}
      <Plant x={234} y={146} scale={1.2} />
      {children}
    </Picture>
  );
}

/**
 * At this scale the frame is 81 high and ends at 65 + 81 = 146, the top of the sideboard. Whoever
 * changes the scale has to adjust y, or the frame floats or sinks in.
 */
const frameSpot = { x: 90, y: 65, scale: 1.35 };

/**
 * Starts just right of the frame, whose edge is at 90 + 84 * 1.35 = 203.4. The arcs fade with
 * distance through their opacity.
 */
const Waves = () => (
  <G stroke={tone.teal} strokeWidth={3} strokeLinecap="round">
    <Path d="M216 68a18 18 0 0 1 0 24" />
    <Path d="M229 60a32 32 0 0 1 3 36" opacity={0.6} />
    <Path d="M243 52a48 48 0 0 1 5 50" opacity={0.3} />
  </G>
);

/** Somebody who walks in from the right. */
function Visitor({ shirt, hair }: { shirt: string; hair: string }) {
  // Limbs are thick lines with round caps. The far arm comes before the shirt and the near one
  // after it, so the body stands between them. All coordinates are those of the room, with the
  // shoes on the floor that begins at 200.
  return (
    <G strokeLinecap="round" strokeLinejoin="round">
      <Path d="M318 138l8 32 14 30" stroke={color.grey700} strokeWidth={13} />
      <Path d="M312 138l-11 31-4 33" stroke={tone.slate} strokeWidth={13} />
      <Path d="M299 206h-13M343 203l-10 4" stroke={color.grey900} strokeWidth={8} />
      <Path d="M324 92l12 22 2 20" stroke={SKIN} strokeWidth={8} />
      <Rect x={310} y={68} width={9} height={16} fill={SKIN} />
      <Path d="M299 95c0-19 31-19 31 0l-1 47h-29z" fill={shirt} />
      <Path d="M307 95l-12 22-15 7" stroke={tone.blush} strokeWidth={8} />
      <Path d="M309 91l-8 15" stroke={shirt} strokeWidth={11} />
      <Circle cx={313} cy={59} r={14} fill={tone.blush} />
      <Path d="M298 57c-1-19 31-21 31 1 0 7-2 12-6 15-5-5-7-11-7-19-6 3-12 4-18 3z" fill={hair} />
    </G>
  );
}

export const MotionSensorPicture = () => (
  <Room>
    <PhotoFrame {...frameSpot} bezel={color.grey800} />
    <Waves />
    <Visitor shirt={tone.sun} hair="#8A5A44" />
  </Room>
);

/**
 * `PhotoFrame` takes no mood, so the evening landscape is passed as a child at the same 12 8 as
 * the default one.
 */
export const ActivitySensorPicture = () => (
  <Room>
    <PhotoFrame {...frameSpot} bezel={SILVER}>
      <Landscape x={12} y={8} mood="evening" />
    </PhotoFrame>
    <G stroke={tone.teal} strokeWidth={3} strokeLinecap="round">
      <Path d="M220 72v8M230 65v22M240 56v40M250 63v26M260 58v30M270 65v14M280 68v6" opacity={0.7} />
    </G>
    <Visitor shirt={tone.teal} hair={tone.slate} />
  </Room>
);

/**
 * The touch mark is in the frame's coordinates and moves along with it; 56 34 is about 166 111 in
 * the room.
 */
export const TouchFramePicture = () => (
  <Room>
    <PhotoFrame {...frameSpot} bezel={color.grey800}>
      <Landscape x={12} y={8} mood="morning" />
      <Circle cx={56} cy={34} r={8} stroke={tone.white} strokeWidth={1.2} opacity={0.7} />
      <Circle cx={56} cy={34} r={4} fill={tone.white} />
    </PhotoFrame>
    <Waves />
    <Visitor shirt="#E79C8B" hair={color.grey800} />
  </Room>
);

/**
 * Room coordinates within the window, 284 to 364 across and 32 to 134 down. The x alone is the
 * key, so each star needs a different one.
 */
const stars = [
  [300, 48],
  [344, 92],
  [302, 112],
  [350, 118],
] as const;

function NightRoom({ bezel }: { bezel: string }) {
  // The dark screen starts at 4.5 and is 75 by 51, half a unit more on each side than the white
  // sheet of `PhotoFrame`, so no bright rim shows around it. The window bars follow moon and stars
  // in order to cross in front of them.
  return (
    <Room lighting="night">
      <Rect x={284} y={32} width={80} height={102} rx={4} fill="#12252D" stroke="#5C7A86" strokeWidth={4} />
      <Path d="M338 46a14 14 0 1 0 14 20 12 12 0 0 1-14-20z" fill={tone.sun} />
      {stars.map(([x, y]) => (
        <Circle key={x} cx={x} cy={y} r={1.6} fill={tone.white} />
      ))}
      <Path d="M324 32v102M284 83h80M278 136h92" stroke="#5C7A86" strokeWidth={3} strokeLinecap="round" />
      <PhotoFrame {...frameSpot} bezel={bezel}>
        <Rect x={4.5} y={4.5} width={75} height={51} rx={1.5} fill="#0E1B21" />
        <G stroke={tone.sky} strokeWidth={1.6} strokeLinecap="round">
          <Circle cx={42} cy={30} r={14} />
          <Path d="M42 20v10l-6-4" />
        </G>
      </PhotoFrame>
      <G stroke={tone.sky} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M208 52h8l-8 9h8" opacity={0.6} />
        <Path d="M224 32h12l-12 14h12" />
      </G>
    </Room>
  );
}

export const SleepScheduleRegularPicture = () => <NightRoom bezel={color.grey600} />;
export const SleepScheduleSilverPicture = () => <NightRoom bezel={SILVER} />;
