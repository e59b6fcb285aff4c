import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { GiftBox } from './emptyIllustrations';
import {
  Backdrop,
  Badge,
  Confetti,
  Landscape,
  Person,
  PhotoCard,
  PhotoFrame,
  Picture,
  tone,
} from './pictureParts';

const square = [120, 120] as const;
const option = { size: square, width: 72, height: 72 };
const plus = <Path d="M-5 0H5M0-5V5" />;

export function WelcomeBackIllustration(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Backdrop fill={tone.sand} />
      <Confetti />
      <PhotoCard x={10} y={26} angle={-10} mood="evening" />
      <PhotoCard x={42} y={30} angle={9} />
      <PhotoCard x={24} y={50} scale={1.08} mood="morning" />
      <Badge x={94} y={98} fill={tone.red}>
        <Path
          d="M0 5.5C-4.5 2.5-6 .5-6-1.5A3 3 0 0 1 0-2.5a3 3 0 0 1 6 1C6 .5 4.5 2.5 0 5.5z"
          fill={tone.white}
          strokeWidth={0}
        />
      </Badge>
    </Picture>
  );
}

/** An envelope with a photo on its way. */
export function EmailPicture(props: SvgProps) {
  return (
    <Picture size={square} {...props}>
      <Path d="M12 52l48-34 48 34v50a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z" fill={tone.teal} />
      <PhotoCard x={23} y={19} scale={1.08} />
      <Path d="M12 54l48 32 48-32v48a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z" fill={tone.water} />
      <Path d="M14 106l40-28c4-3 8-3 12 0l40 28a6 6 0 0 1-4 2H18a6 6 0 0 1-4-2z" fill={tone.sky} />
    </Picture>
  );
}

export function PairOptionIcon(props: SvgProps) {
  return (
    <Picture {...option} {...props}>
      <PhotoFrame x={6} y={22} scale={1.29}>
        <Rect x={5} y={5} width={74} height={50} rx={3} fill={tone.sky} />
        <Person x={8} y={17} scale={0.95} longHair hair="#8A5A44" shirt={tone.sun} />
        <Person x={39} y={17} scale={0.95} />
      </PhotoFrame>
    </Picture>
  );
}

export function GiftOptionIcon(props: SvgProps) {
  return (
    <Picture {...option} {...props}>
      <Confetti />
      <GiftBox x={22} y={20} scale={1.2} />
    </Picture>
  );
}

export function ShareOptionIcon(props: SvgProps) {
  return (
    <Picture {...option} {...props}>
      <PhotoCard x={26} y={14} scale={1.2} angle={10} mood="evening" />
      <PhotoCard x={8} y={38} scale={1.25} angle={-5} />
    </Picture>
  );
}

function Portrait({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={21} fill={tone.line} />
      <Circle r={18} fill={tone.sand} />
      <Path d="M-12.5 13C-11 4-7 2.5-3 2.5h6c4 0 8 1.5 9.5 10.5a18 18 0 0 1-25 0z" fill={tone.teal} />
      <Circle cy={-4} r={7} fill={tone.blush} />
      <Path
        d="M-7.5-4C-9-12-3-14 1-13.5c5-.5 8 4 6.5 9.5-1.5-3-3-4.5-8-4.5-4 0-6 1.5-7 4.5z"
        fill={tone.slate}
      />
    </G>
  );
}

export function SharedPlaylistIllustration(props: SvgProps) {
  return (
    <Picture size={square} width={160} height={160} {...props}>
      <PhotoCard x={8} y={38} angle={-14} mood="evening" />
      <PhotoCard x={34} y={30} angle={10} mood="morning" />
      <PhotoCard x={12} y={48} scale={1.2} />
      <Portrait x={88} y={38} />
      <Badge x={104} y={54} scale={0.8}>
        {plus}
      </Badge>
    </Picture>
  );
}

export function SharedFrameIllustration(props: SvgProps) {
  return (
    <Picture size={square} width={160} height={160} {...props}>
      <PhotoFrame x={9} y={26} scale={1.22} bezel={tone.slate}>
        <Rect x={5} y={5} width={74} height={50} rx={3} fill={tone.sky} />
        <Landscape x={8} y={8} scale={1.13} />
      </PhotoFrame>
      <Rect x={48} y={26} width={24} height={4} rx={2} fill={tone.sun} />
      <Portrait x={60} y={62} />
      <Badge x={76} y={47} scale={0.8}>
        {plus}
      </Badge>
    </Picture>
  );
}
