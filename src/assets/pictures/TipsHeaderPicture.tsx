import { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { PhotoCard, PhotoFrame, Picture, Plant, tone } from './pictureParts';

/** A frame on a shelf with an idea above it; the upper corners stay free for a title and a button. */
export function TipsHeaderPicture(props: SvgProps) {
  return (
    <Picture size={[390, 170]} preserveAspectRatio="xMidYMax slice" {...props}>
      <Path
        d="M120 170c-6-52 22-70 52-96 30-27 52-56 98-50 52 7 58 56 82 88 14 19 20 38 20 58z"
        fill={tone.haze}
      />
      <Path d="M0 142c44-20 86-16 128 2l20 26H0z" fill={tone.water} opacity={0.35} />
      <PhotoCard x={104} y={108} scale={0.9} angle={-9} mood="evening" />
      <PhotoFrame x={190} y={84} scale={1.3} />
      <Plant x={330} y={162} scale={1.5} />
      <Path d="M0 162h390v8H0z" fill={tone.teal} />
      <G transform="translate(245 22)">
        <Path d="M0 0a17 17 0 0 1 9 31c-1 1-2 3-2 6H-7c0-3-1-5-2-6A17 17 0 0 1 0 0z" fill={tone.sun} />
        <Path d="M-7 39H7v5a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4z" fill={tone.slate} />
        <Path d="M-4 36V22l4 3 4-3v14" stroke={tone.white} strokeWidth={2} strokeLinejoin="round" />
        <Path
          d="M-25 17h-7M25 17h7M-19-1l-5-5M19-1l5-5M0-8v-7"
          stroke={tone.white}
          strokeWidth={3}
          strokeLinecap="round"
        />
      </G>
      <Circle cx={64} cy={108} r={3} fill={tone.white} />
      <Circle cx={172} cy={62} r={2.5} fill={tone.sun} />
      <Circle cx={340} cy={78} r={3} fill={tone.blush} />
    </Picture>
  );
}
