import { Circle, Path, type SvgProps } from 'react-native-svg';
import { Picture } from './pictureParts';

/** Lies over videos; the dark disc keeps it visible on bright pictures. */
export function PlayButton(props: SvgProps) {
  return (
    <Picture size={[52, 52]} {...props}>
      <Circle cx={26} cy={26} r={25} fill="#000" fillOpacity={0.45} stroke="#fff" strokeWidth={2} />
      <Path
        d="M21 17.2v17.6a1 1 0 0 0 1.5.9l14.4-8.8a1 1 0 0 0 0-1.8l-14.4-8.8a1 1 0 0 0-1.5.9z"
        fill="#fff"
      />
    </Picture>
  );
}
