import { Circle, ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { Picture, tone } from './pictureParts';

/** Somebody holding up a light bulb; it fills the lower right corner of a card. */
export function TipsIllustration(props: SvgProps) {
  return (
    <Picture size={[182, 120]} {...props}>
      <Defs>
        <ClipPath id="tips-card">
          <Rect y={-12} width={182} height={160} rx={8} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#tips-card)">
        <Path d="M40 120c-4-26 16-34 34-42 22-10 18-56 54-82 16-11 38-12 54-8v132z" fill="#A7DCE8" />
        <Path d="M96 120c0-28 10-38 26-38h8c16 0 26 10 26 38z" fill={tone.teal} />
        <Path d="M145 88c12-6 15-20 15-34" stroke={tone.teal} strokeWidth={13} strokeLinecap="round" />
        <Circle cx={160} cy={48} r={6.5} fill={tone.blush} />
        <Path d="M119 70h14v14a7 7 0 0 1-14 0z" fill={tone.blush} />
        <Circle cx={126} cy={61} r={15} fill={tone.blush} />
        <Path d="M110 63c-4-18 6-25 17-24 12-1 20 8 15 25-3-8-7-11-16-11-8 0-13 3-16 10z" fill={tone.slate} />
        <Path d="M154 38h12v7a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3z" fill={tone.slate} />
        <Path d="M160 10a13 13 0 0 1 7 24c-1 1-1 2-1 4h-12c0-2 0-3-1-4a13 13 0 0 1 7-24z" fill={tone.white} />
        <Path d="M157 37v-9l3 2 3-2v9" stroke={tone.teal} strokeWidth={1.5} strokeLinejoin="round" />
        <Path
          d="M139 22h-4M142 8l-3-2M181 22h-4M178 8l3-2"
          stroke={tone.white}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
      </G>
    </Picture>
  );
}
