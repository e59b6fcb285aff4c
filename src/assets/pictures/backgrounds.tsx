import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';
import { textScale } from '@/kit/text/textScale';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { PhotoCard, PhotoFrame, Picture, Plant, tone } from './pictureParts';

const phone = [390, 844] as const;

/** Fills its parent whatever the window's shape; the lower edge always shows. */
const covering = { width: '100%', height: '100%', preserveAspectRatio: 'xMidYMax slice' } as const;

function Sky({ from, to }: { from: string; to: string }) {
  // A screen behind this one may draw the same picture, and a hidden screen's colours paint nothing.
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect x={-400} y={-400} width={1190} height={1244} fill={`url(#${id})`} />
    </>
  );
}

/** Behind the first seconds of the application and greetings without a picture. */
export function HomeBackground(props: SvgProps) {
  return (
    <Picture size={phone} {...covering} {...props}>
      <Sky from={color.white} to={color.teal200} />
      <Circle cx={290} cy={600} r={110} fill={tone.white} opacity={0.5} />
      <Circle cx={290} cy={600} r={62} fill={color.gold300} />
      <Path d="M-400 720C-200 610 20 590 150 668s240 70 640-40v216H-400z" fill={color.teal300} />
      <Path d="M-400 790c260-130 420-90 560-40s260 30 630-60v154H-400z" fill={color.teal400} />
      <Path d="M-400 830c300-70 420-50 590-20s320 0 600-40v74H-400z" fill={color.teal500} />
    </Picture>
  );
}

/** On a short screen, or with large text, the forms reach down to where the photos stand. */
const hasRoomForPhotos = screenHeight / textScale >= 720;

/** Pale enough for forms and text to lie on it. */
export function SignInBackground(props: SvgProps) {
  return (
    <Picture size={phone} {...covering} {...props}>
      <Sky from={color.white} to={color.teal50} />
      {hasRoomForPhotos && (
        <G opacity={0.55}>
          <PhotoCard x={16} y={618} scale={0.85} angle={-9} mood="evening" />
          <PhotoCard x={62} y={632} scale={0.7} angle={8} mood="morning" />
          <PhotoFrame x={258} y={612} />
          <Plant x={362} y={672} scale={1.2} />
        </G>
      )}
      <Path d="M-400 700c260-50 430-40 570-28s250-6 620-30v202H-400z" fill="#EAF6F8" />
      <Path d="M-400 830c260-50 430-34 570-12s250-6 620-40v66H-400z" fill={tone.haze} />
    </Picture>
  );
}

/** Behind the invitation to send photos by e-mail. */
export function EmailBackground({
  isDeep = false,
  ...props
}: SvgProps & { /** For white texts. */ isDeep?: boolean }) {
  return (
    <Picture size={[343, 400]} {...covering} preserveAspectRatio="xMidYMid slice" {...props}>
      <Rect width={343} height={400} fill={isDeep ? color.teal600 : color.teal100} />
      <Circle cx={300} cy={50} r={120} fill={isDeep ? color.teal400 : color.teal200} />
      <Circle cx={30} cy={370} r={130} fill={isDeep ? color.teal700 : color.gold200} opacity={0.6} />
      <Path
        d="M40 90c60-40 110 20 160-8s40-60 100-52"
        stroke={tone.white}
        strokeWidth={3}
        strokeDasharray="2 10"
        strokeLinecap="round"
      />
    </Picture>
  );
}

/** Dark enough for the white words on the card that offers to send photos by e-mail. */
export function EmailCardBackground(props: SvgProps) {
  return (
    <Picture size={[358, 170]} {...covering} {...props}>
      <Rect width={358} height={170} fill={color.teal700} />
      <Circle cx={340} cy={-10} r={90} fill={color.teal600} opacity={0.45} />
      <Circle cx={10} cy={190} r={100} fill={color.teal900} opacity={0.45} />
      <Path
        d="M24 62c30-34 62 22 108-6M226 52c40-26 62 26 110-8"
        stroke={color.teal300}
        strokeWidth={3}
        strokeDasharray="2 10"
        strokeLinecap="round"
      />
    </Picture>
  );
}
