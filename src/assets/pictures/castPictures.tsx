import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { Landscape, Picture, Plant, tone } from './pictureParts';

const DARK = '#363B42';

/** Looks like a QR code and holds nothing; 21 by 21. */
function Code({ x, y, scale }: { x: number; y: number; scale: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Rect x={-2} y={-2} width={25} height={25} rx={2} fill={tone.white} />
      <Path d="M.6.6h5.8v5.8H.6zM14.6.6h5.8v5.8h-5.8zM.6 14.6h5.8v5.8H.6z" stroke={DARK} strokeWidth={1.2} />
      <Path
        d="M2 2h3v3H2zM16 2h3v3h-3zM2 16h3v3H2zM9 0h2v3H9zM10 5h2v4h-2zM0 9h3v2H0zM5 9h3v3H5zM10 11h4v2h-4zM15 9h2v2h-2zM19 9h2v4h-2zM9 15h2v3H9zM13 15h3v2h-3zM18 15h3v2h-3zM11 19h3v2h-3zM16 18h3v3h-3z"
        fill={DARK}
      />
    </G>
  );
}

export function TvBroadcastPicture(props: SvgProps) {
  return (
    <Picture size={[288, 180]} {...props}>
      <Path
        d="M150 4c70-3 126 30 126 86 0 58-58 88-134 86C66 174 10 144 12 88 14 36 76 7 150 4z"
        fill={tone.haze}
      />
      <Rect x={84} y={146} width={194} height={7} rx={3.5} fill={tone.sun} />
      <Path d="M126 130l-7 15M216 130l7 15" stroke={DARK} strokeWidth={4} strokeLinecap="round" />
      <Rect x={98} y={22} width={146} height={110} rx={8} fill={DARK} />
      <Landscape x={102} y={26} scale={2.3} />
      <Plant x={260} y={146} scale={1.15} />
      <G transform="rotate(-10 50 126)">
        <Rect x={26} y={82} width={50} height={90} rx={9} fill={tone.slate} />
        <Rect x={29.5} y={85.5} width={43} height={83} rx={6} fill={tone.white} />
        <Rect x={44} y={89} width={14} height={3} rx={1.5} fill={tone.slate} />
        <Landscape x={33} y={99} scale={0.6} />
        <Landscape x={33} y={128} scale={0.28} mood="evening" />
        <Landscape x={52.2} y={128} scale={0.28} mood="morning" />
        <Rect x={36} y={151} width={30} height={9} rx={4.5} fill={tone.teal} />
      </G>
      <G stroke={tone.teal} strokeWidth={3.5} strokeLinecap="round">
        <Path d="M58 61a11 11 0 0 1 11 11" />
        <Path d="M58 51a21 21 0 0 1 21 21" opacity={0.7} />
        <Path d="M58 41a31 31 0 0 1 31 31" opacity={0.4} />
      </G>
      <Circle cx={59} cy={71} r={3} fill={tone.teal} />
    </Picture>
  );
}

const scanGuideSize = [226, 201] as const;

/** The ground of the scan guide: a TV that shows its code. */
export function TvCodePicture(props: SvgProps) {
  return (
    <Picture size={scanGuideSize} {...props}>
      <Path d="M116 6c60-2 106 36 106 94s-46 97-110 95C50 193 2 156 4 98 6 44 54 8 116 6z" fill={tone.haze} />
      <Rect x={14} y={146} width={198} height={7} rx={3.5} fill={tone.sun} />
      <Path d="M60 130l-7 15M166 130l7 15" stroke={DARK} strokeWidth={4} strokeLinecap="round" />
      <Rect x={26} y={28} width={174} height={104} rx={8} fill={DARK} />
      <Rect x={30} y={32} width={166} height={96} rx={5} fill={tone.teal} />
      <Code x={92} y={59} scale={2} />
    </Picture>
  );
}

/** A phone to look through, in the place where it frames the code of `TvCodePicture`. */
export function ScanningPhonePicture(props: SvgProps) {
  return (
    <Picture size={scanGuideSize} {...props}>
      <Rect x={73} y={18} width={80} height={148} rx={13} fill={tone.white} opacity={0.3} />
      <Rect x={73} y={18} width={80} height={148} rx={13} stroke={tone.white} strokeWidth={9} />
      <Rect x={73} y={18} width={80} height={148} rx={13} stroke={tone.slate} strokeWidth={5} />
      <Rect x={102} y={24} width={22} height={4} rx={2} fill={tone.slate} />
      <Path
        d="M83 62V50h12M131 50h12v12M143 98v12h-12M95 110H83V98"
        stroke={tone.sun}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Picture>
  );
}

/** The mark on that phone once the code is read. */
export function CodeReadPicture(props: SvgProps) {
  return (
    <Picture size={scanGuideSize} {...props}>
      <Circle cx={113} cy={138} r={17} fill={tone.white} />
      <Circle cx={113} cy={138} r={14} fill={tone.teal} />
      <Path
        d="M106.5 138l4.5 4.5 8.5-9"
        stroke={tone.white}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Picture>
  );
}
