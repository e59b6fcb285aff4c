/*
 * Draws one square picture for each kind of occasion, from flat shapes over a layer of confetti.
 * Every picture starts with Confetti, so the motif covers whatever falls behind it. Depth comes
 * from the order of the elements alone, and several joins are hidden by a later shape. Callers'
 * props come after `size` and reach Picture unchanged.
 */
import { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { Confetti, Landscape, Picture, tone } from './pictureParts';

const square = [120, 120] as const;
const coral = '#E79C8B';
const pumpkin = '#EE9A4D';
const leaf = '#4F9A7D';
/**
 * Spread into strokes. On filled shapes it goes with a stroke in the fill's own colour, which
 * rounds their sharp corners.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Two rings under a heart; it also stands for any occasion without a picture of its own. */
export function AnniversaryPicture(props: SvgProps) {
  // The short arc makes the rings look linked. The teal ring is painted over the yellow one at
  // both crossings, then this piece of the yellow ring is repeated over the upper crossing near
  // (60, 58.8). Both its ends lie on the circle around (47, 74) with radius 20, so it must be
  // worked out anew if that ring moves.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M60 47C42 36 44 22 53 22c3 0 6 2 7 5 1-3 4-5 7-5 9 0 11 14-7 25z" fill={coral} />
      <Circle cx={47} cy={74} r={20} stroke={tone.sun} strokeWidth={7} />
      <Circle cx={73} cy={74} r={20} stroke={tone.teal} strokeWidth={7} />
      <Path d="M53.8 55.2A20 20 0 0 1 65.1 65.5" stroke={tone.sun} strokeWidth={7} />
      <Path
        d="M29 66a20 20 0 0 1 7-8.5M91 82a20 20 0 0 1-7 8.5"
        stroke={tone.white}
        strokeWidth={2}
        opacity={0.7}
        {...round}
      />
    </Picture>
  );
}

export function BirthdayPicture(props: SvgProps) {
  // The candles reach down to y 58 and the cake starts at 56, so painting the cake later hides
  // their feet. The icing has four drips of 16 units, which add up to the cake's width of 64.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      {[44, 60, 76].map(x => (
        <G key={x} transform={`translate(${x} 0)`}>
          <Rect x={-2.5} y={38} width={5} height={20} rx={2} fill={tone.teal} />
          <Path d="M0 23c3 4 4.5 6 4.5 8.5a4.5 4.5 0 0 1-9 0C-4.5 29-3 27 0 23z" fill={tone.sun} />
        </G>
      ))}
      <Rect x={28} y={56} width={64} height={40} rx={6} fill={coral} />
      <Rect x={28} y={82} width={64} height={5} fill={tone.blush} />
      <Path
        d="M34 55h52a6 6 0 0 1 6 6v7a8 8 0 0 1-16 0 8 8 0 0 1-16 0 8 8 0 0 1-16 0 8 8 0 0 1-16 0v-7a6 6 0 0 1 6-6z"
        fill={tone.white}
      />
      <Rect x={21} y={93} width={78} height={6} rx={3} fill={tone.water} />
    </Picture>
  );
}

/**
 * Position and colour of each ball. They are painted over the tree with no clipping, so each has
 * to lie inside its outline.
 */
const baubles = [
  [54, 46, tone.blush],
  [68, 63, tone.sun],
  [48, 68, tone.white],
  [58, 83, tone.sun],
  [78, 85, tone.blush],
  [39, 87, tone.blush],
] as const;

export function ChristmasPicture(props: SvgProps) {
  // The trunk comes before the tree, which hides its upper end, and the star comes last to cover
  // the tip at y 28.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Rect x={54} y={90} width={12} height={14} rx={2} fill={tone.wood} />
      <Path
        d="M60 28l18 24h-8l16 21h-9l16 19H27l16-19h-9l16-21h-8z"
        fill={leaf}
        stroke={leaf}
        strokeWidth={3}
        {...round}
      />
      {baubles.map(([x, y, fill]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={3.5} fill={fill} />
      ))}
      <Path
        d="M60 14l3 6.5 7 1-5 5 1 7-6-3.5-6 3.5 1-7-5-5 7-1z"
        fill={tone.sun}
        stroke={tone.sun}
        strokeWidth={1.5}
        {...round}
      />
    </Picture>
  );
}

export function FathersDayPicture(props: SvgProps) {
  // Painted from the shirt outwards: the blade of the tie starts at y 47, one unit under the
  // knot's lower edge at 48, so no gap shows. The collar comes last and overlaps the upper corners
  // of the knot.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Rect x={28} y={28} width={64} height={72} rx={8} fill={tone.water} />
      <Rect x={73} y={58} width={13} height={14} rx={2} fill={tone.sky} />
      <Path d="M44 22h32L60 40z" fill={tone.teal} />
      <Path d="M56 47h8l6 36-10 11-10-11z" fill={tone.sun} />
      <Path d="M54 62l11-6M52 75l15-8M55 86l14-8" stroke={tone.white} strokeWidth={2.5} opacity={0.7} />
      <Path d="M53 38h14l-3 10h-8z" fill={pumpkin} />
      <Path
        d="M44 21l16 15-12 12-10-19zM76 21L60 36l12 12 10-19z"
        fill={tone.white}
        stroke={tone.white}
        strokeWidth={1.5}
        {...round}
      />
    </Picture>
  );
}

/**
 * Each entry places the same flower, which is drawn around (0, 0). The translation stands first,
 * so a flower turns about its own centre. The upright one is last and lies in front. The transform
 * is also the React key and must be unique.
 */
const tulips = [
  ['translate(38 48) rotate(-24)', tone.sun],
  ['translate(82 48) rotate(24)', tone.blush],
  ['translate(60 38)', coral],
] as const;

export function MothersDayPicture(props: SvgProps) {
  // The stems run down to y 78 and the vase begins at 74. It is painted after them, so they seem
  // to stand in it.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M60 44v34M41 54l15 24M79 54L64 78" stroke={leaf} strokeWidth={3} {...round} />
      <Path
        d="M54 78C42 78 33 73 29 65c11-1 20 3 25 13zM66 78c12 0 21-5 25-13-11-1-20 3-25 13z"
        fill={leaf}
      />
      {tulips.map(([transform, fill]) => (
        <Path
          key={transform}
          transform={transform}
          d="M-11-15l6 5 5-8 5 8 6-5v13a11 11 0 0 1-22 0z"
          fill={fill}
          stroke={fill}
          strokeWidth={2}
          {...round}
        />
      ))}
      <Path d="M50 74h20v5c9 8 8 20 2 25H48c-6-5-7-17 2-25z" fill={tone.teal} />
      <Path d="M45 91c5-4 10-4 15 0s10 4 15 0" stroke={tone.sky} strokeWidth={2.5} {...round} />
    </Picture>
  );
}

export function ThanksgivingPicture(props: SvgProps) {
  // The ribs are painted from the outside in, each overlapping the last and lighter than it, so
  // only a strip of the outer ones stays visible. The stalk comes earlier, and its foot at y 48
  // vanishes behind the middle rib, whose top is at 44.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M59 48c0-8 1-13 6-18" stroke="#8A5A44" strokeWidth={7} {...round} />
      <Path d="M55 43C44 45 36 39 34 29c11-2 19 3 21 14z" fill={leaf} />
      <Path d="M66 41c8-7 16-2 12 2s-5-8 7-8" stroke={leaf} strokeWidth={2} {...round} />
      <Ellipse cx={41} cy={72} rx={20} ry={25} fill="#DE8438" />
      <Ellipse cx={79} cy={72} rx={20} ry={25} fill="#DE8438" />
      <Ellipse cx={50} cy={72} rx={17} ry={27} fill={pumpkin} />
      <Ellipse cx={70} cy={72} rx={17} ry={27} fill={pumpkin} />
      <Ellipse cx={60} cy={72} rx={13} ry={28} fill="#F5B062" />
    </Picture>
  );
}

/** A big top. */
export function FestivalPicture(props: SvgProps) {
  // The roof is 76 wide at its lower edge and divided into five parts of 15.2. The coral stripes
  // take the first, third and fifth, and each scallop below has the same width, so stripes and
  // scallops meet. Changing the roof's width means changing both.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M60 16v16" stroke={tone.slate} strokeWidth={2.5} {...round} />
      <Path d="M60 16l15 5-15 5z" fill={coral} stroke={coral} strokeWidth={1.5} {...round} />
      <Rect x={30} y={62} width={60} height={38} fill={tone.white} />
      <Path d="M30 62h12v38H30zM78 62h12v38H78z" fill={tone.water} />
      <Path d="M60 66c-2 14-6 25-12 34h24c-6-9-10-20-12-34z" fill={tone.slate} />
      <Path d="M60 32L22 62h76z" fill={tone.white} />
      <Path d="M60 32L22 62h15.2zM60 32l-7.6 30h15.2zM60 32l22.8 30H98z" fill={coral} />
      <Path
        d="M22 62h76a7.6 7.6 0 0 1-15.2 0 7.6 7.6 0 0 1-15.2 0 7.6 7.6 0 0 1-15.2 0 7.6 7.6 0 0 1-15.2 0 7.6 7.6 0 0 1-15.2 0z"
        fill={tone.sun}
      />
      <Path d="M18 101h84" stroke={leaf} strokeWidth={4} {...round} />
    </Picture>
  );
}

/** A board with a rising line, and who listens to it. */
export function CorporatePicture(props: SvgProps) {
  // The bars share a base at y 63: 52 + 11, 46 + 17 and 41 + 22. The listeners are one figure
  // drawn around (0, 0) and moved into place, so the circle of the head needs no centre.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M46 72l-6 12M74 72l6 12" stroke={tone.wood} strokeWidth={4} {...round} />
      <Rect x={28} y={24} width={64} height={48} rx={4} fill={tone.slate} />
      <Rect x={32} y={28} width={56} height={40} rx={2} fill={tone.white} />
      <Path d="M40 52h7v11h-7zM53 46h7v17h-7zM66 41h7v22h-7z" fill={tone.sky} />
      <Path d="M40 47l14-9 10 4 16-10M73 31.5l7.5.5-2 7" stroke={tone.teal} strokeWidth={3} {...round} />
      {[
        ['translate(36 86)', coral],
        ['translate(60 86)', tone.sun],
        ['translate(84 86)', tone.teal],
      ].map(([transform, fill]) => (
        <G key={transform} transform={transform}>
          <Circle r={6} fill="#8A5A44" />
          <Path d="M-10 18c0-7 4-10 10-10s10 3 10 10z" fill={fill} />
        </G>
      ))}
    </Picture>
  );
}

/** A framed picture under a lamp, behind a rope. */
export function ExhibitionPicture(props: SvgProps) {
  // The frame's stroke of 5 is centred on its edge, so its inner side is at x 35.5 and y 34.5. The
  // landscape starts half a unit further out, at 35 and 34, and leaves no gap. The rope ends at x
  // 26 and 94 and meets in the middle at 60, where the posts are painted over it.
  return (
    <Picture size={square} {...props}>
      <Confetti />
      <Path d="M60 24L36 68h48z" fill={tone.sun} opacity={0.3} />
      <Path d="M53 17h14l4 9H49z" fill={tone.slate} />
      <Landscape x={35} y={34} scale={0.83} mood="evening" />
      <Rect x={33} y={32} width={54} height={41} rx={2} stroke={tone.wood} strokeWidth={5} />
      <Path d="M26 84c10 12 24 12 34 0 10 12 24 12 34 0" stroke={coral} strokeWidth={4} {...round} />
      {[26, 60, 94].map(x => (
        <G key={x}>
          <Path d={`M${x} 84v16M${x - 5} 101h10`} stroke={tone.sun} strokeWidth={4} {...round} />
          <Circle cx={x} cy={82} r={4} fill={tone.sun} />
        </G>
      ))}
    </Picture>
  );
}
