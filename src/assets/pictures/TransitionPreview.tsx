import { type ReactNode, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { Picture, tone } from './pictureParts';

export const previewSize = [98, 130] as const;

/** The slide that leaves. */
const hills = (
  <G>
    <Rect width={98} height={130} fill={tone.sky} />
    <Circle cx={28} cy={32} r={13} fill={tone.white} />
    <Path d="M0 84c14-24 30-28 44-12s34 8 54-14v72H0z" fill={tone.water} />
    <Path d="M0 106c22-16 40-12 55-4s29 4 43-8v36H0z" fill={tone.teal} />
  </G>
);

/** The slide that comes. */
const boat = (
  <G>
    <Rect width={98} height={130} fill={tone.blush} />
    <Circle cx={74} cy={30} r={12} fill={tone.sun} />
    <Rect y={88} width={98} height={42} fill="#E79C8B" />
    <Path d="M50 38v44H24zM54 50l18 32H54z" fill={tone.white} />
    <Path d="M24 86h52l-9 12H33z" fill={tone.slate} />
    <Path d="M12 110h22M46 118h26M68 107h18" stroke={tone.blush} strokeWidth={2.5} strokeLinecap="round" />
  </G>
);

function Inside({ outline, children }: { outline: string; children: ReactNode }) {
  const id = `clip${useId().replace(/\W/g, '')}`;
  return (
    <G>
      <Defs>
        <ClipPath id={id}>
          <Path d={outline} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </G>
  );
}

/** The coming slide through an opening in the leaving one. */
const through = (outline: string) => (
  <G>
    {hills}
    <Path d={outline} stroke={tone.white} strokeWidth={4} />
    <Inside outline={outline}>{boat}</Inside>
  </G>
);

const moved = (slide: ReactNode, transform: string) => <G transform={transform}>{slide}</G>;
const shadow = (x: number) => <Rect x={x} width={6} height={130} fill={tone.slate} opacity={0.25} />;

function sign(strokes: string, x: number, y: number, angle = 0) {
  return (
    <G transform={`translate(${x} ${y}) rotate(${angle})`}>
      <Circle r={13} fill={tone.white} />
      <Path d={strokes} stroke={tone.teal} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </G>
  );
}

const ARROW = 'M6 0H-6M-1-5l-5 5 5 5';
const CROSSED_ARROWS = 'M-7-4h3l7 8h4M-7 4h3l7-8h4M5-6.5L7.5-4 5-1.5M5 1.5L7.5 4 5 6.5';
const BOLT = 'M2-8l-7 9h5l-2 7 7-9H0z';

/** Each transition halfway through, as layers from the bottom up. */
const layers = {
  crossFade: [
    hills,
    <G key="fading" opacity={0.55}>
      {boat}
    </G>,
  ],
  random: [through('M49-4h53v69H49zM-4 65h53v69H-4z'), sign(CROSSED_ARROWS, 49, 65)],
  jumpCut: [through('M-4 65h106v69H-4z'), sign(BOLT, 18, 65)],
  circle: [through('M13 68a36 36 0 1 0 72 0 36 36 0 1 0-72 0z')],
  wipe: [through('M46-4h56v138H46z'), sign(ARROW, 45, 110)],
  directionWipe: [through('M102 8v126H-4v-12z'), sign(ARROW, 49, 65, 45)],
  slice: [through('M14-4h14v138H14zM42-4h16v138H42zM70-4h18v138H70z')],
  moveIn: [hills, shadow(30), moved(boat, 'translate(36 0)'), sign(ARROW, 36, 110)],
  reveal: [boat, shadow(40), moved(hills, 'translate(-58 0)'), sign(ARROW, 20, 110)],
  push: [moved(hills, 'translate(0 -84)'), moved(boat, 'translate(0 46)'), sign(ARROW, 22, 46, 90)],
  fold: [
    boat,
    <Inside key="pleats" outline="M0 0l14 12 14-12 14 12v106l-14 12-14-12-14 12z">
      {moved(hills, 'scale(0.43 1)')}
      <Path d="M0 0h14v130H0zM28 0h14v130H28z" fill={tone.slate} opacity={0.3} />
    </Inside>,
  ],
};

export function TransitionPreview({ type }: { type: keyof typeof layers }) {
  return (
    <Picture size={previewSize}>
      {layers[type].map((layer, depth) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the layers never change
        <G key={depth}>{layer}</G>
      ))}
    </Picture>
  );
}
