import { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { Badge, Person, PhotoCard, Picture, Plant, tone } from './pictureParts';

/** Photos on their way from one generation to the next. */
export function SuccessionBanner(props: SvgProps) {
  return (
    <Picture size={[320, 160]} {...props}>
      <Rect width={320} height={160} fill={tone.haze} />
      <Circle cx={284} cy={30} r={13} fill={tone.sun} opacity={0.8} />
      <Path d="M0 126c46-26 92-22 150-8s112 8 170-16v58H0z" fill={tone.sky} />
      <Path
        d="M78 70C104 20 212 18 240 78"
        stroke={tone.teal}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="1 7"
      />
      <PhotoCard x={104} y={32} scale={0.8} angle={-14} mood="evening" />
      <PhotoCard x={162} y={32} scale={0.8} angle={13} mood="morning" />
      <PhotoCard x={126} y={42} />
      <Badge x={192} y={94} fill={tone.red}>
        <Path d="M0 4.5C-8-1-3.5-7 0-2.5 3.5-7 8-1 0 4.5z" fill={tone.white} strokeWidth={1} />
      </Badge>
      <Person x={24} y={72} scale={2.2} longHair hair="#C9CED3" />
      <Person x={204} y={84} scale={1.9} shirt={tone.sun} hair="#8A5A44" />
      <Person x={258} y={112} scale={1.2} shirt="#E79C8B" longHair hair="#8A5A44" />
      <Plant x={158} y={160} />
    </Picture>
  );
}
