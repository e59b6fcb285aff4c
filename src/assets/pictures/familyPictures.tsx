/*
 * Draws half-length portraits of family members, each as one SVG picture. Portrait paints the
 * shared body, head, ears, eyes and mouth in a fixed order, and the exported pictures add hair,
 * clothes and accessories through its `behind` and `children` slots. The order of painting decides
 * what covers what, as nothing else sets depth. Callers' SVG props pass through Portrait to
 * Picture.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, type SvgProps } from 'react-native-svg';
import { Picture, tone } from './pictureParts';

const hair = { brown: '#8A5A44', dark: '#3F4650', fair: '#D9A25A', grey: '#B9C0CA' };
const shade = '#F0A594';
/**
 * Sets no fill, so a closed shape drawn with it takes the fill it inherits.
 */
const line = { stroke: hair.dark, strokeWidth: 1.8, strokeLinecap: 'round' } as const;

interface PortraitProps extends SvgProps {
  shirt: string;
  /**
   * Gives narrower shoulders and shrinks the whole figure, including what the caller passes in, so
   * callers draw in the full 120 by 120 units.
   */
  isChild?: boolean;
  /** Hair behind the head; the children lie over the face. */
  behind?: ReactNode;
}

/** Head and shoulders that stand on the lower edge. */
function Portrait({ shirt, isChild, behind, children, ...rest }: PortraitProps) {
  // The child's transform keeps the middle and the lower edge in place: x 60 becomes 7.2 + 0.88 ×
  // 60 = 60, and y 120 becomes 14.4 + 105.6 = 120. The mouth comes after `children`, so beards and
  // moustaches can't hide it.
  return (
    <Picture size={[120, 120]} {...rest}>
      <G transform={isChild ? 'translate(7.2 14.4) scale(0.88)' : undefined}>
        {behind}
        <Path
          d={
            isChild
              ? 'M28 120c0-20 11-31 26-32h12c15 1 26 12 26 32z'
              : 'M18 120c0-21 14-31 34-32h16c20 1 34 11 34 32z'
          }
          fill={shirt}
        />
        <Path d="M52 74h16v14a8 8 0 0 1-16 0z" fill={shade} />
        <Circle cx={37} cy={57} r={5} fill={shade} />
        <Circle cx={83} cy={57} r={5} fill={shade} />
        <Ellipse cx={60} cy={54} rx={23} ry={26} fill={tone.blush} />
        <Circle cx={46} cy={64} r={4} fill={shade} opacity={0.6} />
        <Circle cx={74} cy={64} r={4} fill={shade} opacity={0.6} />
        <Circle cx={51} cy={55} r={2.2} fill={hair.dark} />
        <Circle cx={69} cy={55} r={2.2} fill={hair.dark} />
        {children}
        <Path d="M54 68c3 4 9 4 12 0" {...line} />
      </G>
    </Picture>
  );
}

/**
 * The bridge and the arms start at the rims: 50.5 + 7 = 57.5 and 50.5 - 7 = 43.5. A fill on the
 * lenses would hide the eyes, which are painted earlier.
 */
const glasses = (
  <G {...line}>
    <Circle cx={50.5} cy={55} r={7} />
    <Circle cx={69.5} cy={55} r={7} />
    <Path d="M57.5 54h5M43.5 53l-6-1M76.5 53l6-1" />
  </G>
);

export function DaughterPicture(props: SvgProps) {
  const pigtails = (
    <Path
      d="M38 38C20 32 14 54 18 72c12-3 19-14 20-34zM82 38c18-6 24 16 20 34-12-3-19-14-20-34z"
      fill={hair.fair}
    />
  );
  // `props` is spread first here and in the other portraits, so a caller can't replace the shirt,
  // the size or the hair.
  return (
    <Portrait {...props} isChild shirt="#E79C8B" behind={pigtails}>
      <Path d="M36 54C31 33 44 23 60 23s29 10 24 31c-11-1-20-7-24-15-4 8-13 14-24 15z" fill={hair.fair} />
      <Circle cx={35} cy={39} r={4} fill={tone.teal} />
      <Circle cx={85} cy={39} r={4} fill={tone.teal} />
      <Path d="M60 96c-3 8-16 6-14-6l6-2a8 8 0 0 0 16 0l6 2c2 12-11 14-14 6z" fill={tone.white} />
    </Portrait>
  );
}

export function SonPicture(props: SvgProps) {
  return (
    <Portrait {...props} isChild shirt={tone.sun}>
      <Path
        d="M37 54c-6-18 3-29 17-30l-1-6 8 5 6-5 1 7c14 3 20 13 15 29-3-4-4-8-4-12-10 4-25 4-36-1-1 5-3 9-6 13z"
        fill={hair.brown}
      />
      <Path d="M34 104h52M30 114h60" stroke={tone.white} strokeWidth={4} opacity={0.7} />
    </Portrait>
  );
}

export function MotherPicture(props: SvgProps) {
  // Reaches from about x 30 to 90, wider than the head (37 to 83), so it shows on both sides. The
  // shirt is painted over its lower end.
  const longHair = <Path d="M31 52c-2-42 60-42 58 0 0 14 8 26 1 42H30c-7-16 1-28 1-42z" fill={hair.brown} />;
  return (
    <Portrait {...props} shirt={tone.teal} behind={longHair}>
      <Path d="M35 56c-3-22 10-32 25-32s28 10 25 32c-8-4-13-11-15-19-7 9-21 15-35 19z" fill={hair.brown} />
      <Circle cx={37} cy={65} r={2.5} fill={tone.sun} />
      <Circle cx={83} cy={65} r={2.5} fill={tone.sun} />
    </Portrait>
  );
}

export function FatherPicture(props: SvgProps) {
  // The skin-coloured ellipse opens the beard around the mouth, which Portrait then draws on top.
  return (
    <Portrait {...props} shirt={tone.water}>
      <Path
        d="M37 54c-5-14-1-25 8-27 8-9 30-8 35 2 6 4 6 15 3 25-3-3-4-9-5-14-10 2-24 1-34-2-2 5-4 12-7 16z"
        fill={hair.dark}
      />
      <Path
        d="M37 56c3 7 7 10 12 9 6-4 16-4 22 0 5 1 9-2 12-9 1 17-9 28-23 28S36 73 37 56z"
        fill={hair.dark}
      />
      <Ellipse cx={60} cy={70} rx={9} ry={4.5} fill={tone.blush} />
      <Path d="M51 85l9 11-9 7-7-14zM69 85l-9 11 9 7 7-14z" fill={tone.white} />
    </Portrait>
  );
}

/**
 * Mirrored about x 60. The x values serve as React keys below, so each must stay different.
 */
const pearls = [
  [48, 92],
  [51, 98],
  [57, 101],
  [63, 101],
  [69, 98],
  [72, 92],
] as const;

export function GrandmaPicture(props: SvgProps) {
  // The bun spans y 10 to 32 behind the head, so only the part above the hair at y 24 is seen.
  return (
    <Portrait {...props} shirt="#E79C8B" behind={<Circle cx={60} cy={21} r={11} fill="#A3ABB7" />}>
      <Path d="M36 56c-7-18 6-32 24-32s31 14 24 32c-3-9-18-9-24-20-6 11-21 11-24 20z" fill={hair.grey} />
      {glasses}
      {pearls.map(([x, y]) => (
        <Circle key={x} cx={x} cy={y} r={2.8} fill={tone.white} />
      ))}
    </Portrait>
  );
}

export function GrandpaPicture(props: SvgProps) {
  // `stroke` stands after the spread of `line`, so the wrinkles take the skin shade but keep its
  // width and round ends.
  return (
    <Portrait {...props} shirt={tone.slate}>
      <Path d="M36 55c-5-10-1-20 9-22-1 8-3 16-9 22zM84 55c5-10 1-20-9-22 1 8 3 16 9 22z" fill={hair.grey} />
      <Path d="M53 37c4-2 10-2 14 0M51 42c5-2 13-2 18 0" {...line} stroke={shade} />
      {glasses}
      <Path d="M60 62c-5-2-11 1-13 6 5 1 10 0 13-2 3 2 8 3 13 2-2-5-8-8-13-6z" fill={tone.white} />
      <Path d="M60 98l-11-6v12zM60 98l11-6v12z" fill={tone.sun} />
      <Circle cx={60} cy={98} r={3} fill={tone.sun} />
    </Portrait>
  );
}
