import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import {
  Backdrop,
  Badge,
  Confetti,
  Person,
  PhotoCard,
  PhotoFrame,
  Picture,
  Plant,
  tone,
} from './pictureParts';

const square = [120, 120] as const;
const plus = <Path d="M-5 0H5M0-5V5" />;

export function AllEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <Confetti />
      <PhotoCard x={18} y={22} scale={0.75} angle={-14} mood="evening" />
      <PhotoCard x={52} y={20} scale={0.75} angle={12} mood="morning" />
      <Rect x={24} y={50} width={72} height={54} rx={6} fill={tone.white} />
      <Rect x={22} y={45} width={76} height={54} rx={6} fill={tone.teal} />
      <Path d="M28 45h5v54h-5a6 6 0 0 1-6-6V51a6 6 0 0 1 6-6z" fill={tone.water} />
      <PhotoCard x={41} y={53} scale={0.72} />
      <Badge x={97} y={97}>
        {plus}
      </Badge>
    </Picture>
  );
}

export function StandardEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <Rect x={32} y={26} width={56} height={8} rx={4} fill={tone.water} />
      <Rect x={26} y={32} width={68} height={10} rx={5} fill={tone.sky} />
      <PhotoCard x={20} y={38} scale={1.18} />
      <Badge x={96} y={94}>
        {plus}
      </Badge>
    </Picture>
  );
}

export function DynamicEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <PhotoCard x={12} y={52} angle={-6} />
      <Path
        d="M66 46a12 12 0 0 1-1-24 17 17 0 0 1 32-2 13.5 13.5 0 0 1 1 26z"
        fill={tone.white}
        stroke={tone.teal}
        strokeWidth={2.5}
      />
      <Badge x={90} y={84}>
        <Path d="M-5-1.5a5.5 5.5 0 0 1 9.5-2M5 1.5a5.5 5.5 0 0 1-9.5 2M5-6.5v3.2H1.8M-5 6.5V3.3h3.2" />
      </Badge>
    </Picture>
  );
}

export function SharedEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <PhotoCard x={26} y={16} angle={-4} />
      <Person x={10} y={56} scale={1.25} longHair hair="#8A5A44" shirt={tone.sun} />
      <Person x={58} y={56} scale={1.25} />
    </Picture>
  );
}

export function EventEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop fill={tone.sand} />
      <Confetti />
      <Path
        d="M40 48c2 12 12 20 18 34M60 40c0 16 0 26-1 42M82 50c-2 12-16 18-22 32"
        stroke={tone.slate}
        strokeWidth={1.5}
      />
      <Path d="M40 50c-9 0-15-8-15-17s6-15 15-15 15 6 15 15-6 17-15 17z" fill={tone.water} />
      <Path d="M82 52c-9 0-14-8-14-16s6-14 14-14 14 6 14 14-5 16-14 16z" fill={tone.blush} />
      <Path d="M60 42c-9 0-15-8-15-17s6-15 15-15 15 6 15 15-6 17-15 17z" fill={tone.teal} />
      <PhotoCard x={35} y={70} scale={0.75} />
    </Picture>
  );
}

export function LegacyEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop fill={tone.sand} />
      <Path
        d="M60 34C48 26 32 25 18 28v58c14-3 30-2 42 6 12-8 28-9 42-6V28c-14-3-30-2-42 6z"
        fill={tone.teal}
      />
      <Path
        d="M60 32C49 25 35 23 22 25v56c13-2 27 0 38 7 11-7 25-9 38-7V25c-13-2-27 0-38 7z"
        fill={tone.white}
      />
      <Path d="M60 32v56" stroke={tone.line} strokeWidth={2} />
      <PhotoCard x={26} y={36} scale={0.42} mood="evening" angle={4} />
      <PhotoCard x={27} y={60} scale={0.42} angle={4} />
      <PhotoCard x={65} y={36} scale={0.42} mood="morning" angle={-4} />
      <Path
        d="M68 66c8-3 15-4 23-4M68 73c8-3 12-4 18-4"
        stroke={tone.sky}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Picture>
  );
}

export function OfferEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop fill={tone.sand} />
      <Confetti />
      <GiftBox x={28} y={28} />
    </Picture>
  );
}

/** 64 by 68. */
export function GiftBox({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path
        d="M32 18C22 18 14 12 17 5c3-6 13-2 15 13 2-15 12-19 15-13 3 7-5 13-15 13z"
        stroke={tone.sun}
        strokeWidth={4.5}
        strokeLinejoin="round"
      />
      <Rect x={5} y={30} width={54} height={38} rx={4} fill={tone.teal} />
      <Rect y={18} width={64} height={15} rx={4} fill={tone.water} />
      <Path d="M27 18h10v50H27z" fill={tone.sun} />
    </G>
  );
}

export function FrameEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <Rect x={6} y={97} width={108} height={5} rx={2.5} fill={tone.sun} />
      <PhotoFrame x={8} y={37} />
      <Plant x={102} y={97} scale={0.9} />
    </Picture>
  );
}

export function ActivityEmptyIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <PhotoCard x={14} y={46} angle={-5} scale={1.1} mood="morning" />
      <Path
        d="M72 18h26a8 8 0 0 1 8 8v14a8 8 0 0 1-8 8H86l-9 9v-9h-5a8 8 0 0 1-8-8V26a8 8 0 0 1 8-8z"
        fill={tone.teal}
      />
      <Path
        d="M85 42c-8-5-10-8-10-11.5A5 5 0 0 1 85 29a5 5 0 0 1 10 1.5C95 34 93 37 85 42z"
        fill={tone.white}
      />
    </Picture>
  );
}

export function PrintIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop />
      <PhotoCard x={26} y={14} mood="evening" />
      <Rect x={16} y={50} width={88} height={36} rx={8} fill={tone.slate} />
      <Circle cx={92} cy={61} r={3} fill={tone.sun} />
      <Rect x={24} y={70} width={72} height={5} rx={2.5} fill="#363B42" />
      <PhotoCard x={28} y={72} scale={0.94} />
    </Picture>
  );
}
