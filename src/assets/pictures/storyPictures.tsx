/*
 * Composes two illustrations from the shared parts on a square of 120. Both rely on the order of
 * their children, as later ones cover earlier ones.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Backdrop, Badge, Confetti, PhotoCard, Picture, tone } from './pictureParts';

/**
 * `as const` makes this a pair; a plain array of numbers would not fit the `size` of `Picture`.
 */
const square = [120, 120] as const;

export function WelcomeBackIllustration(props: SvgProps) {
  // The heart is a filled shape, so it sets the stroke width to 0; otherwise the line that `Badge`
  // hands down would fatten it.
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
  // The card goes between the back of the envelope and its front. The front dips to 86 in the
  // middle while the card ends at about 75, so only its lower corners disappear inside.
  return (
    <Picture size={square} {...props}>
      <Path d="M12 52l48-34 48 34v50a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z" fill={tone.teal} />
      <PhotoCard x={23} y={19} scale={1.08} />
      <Path d="M12 54l48 32 48-32v48a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z" fill={tone.water} />
      <Path d="M14 106l40-28c4-3 8-3 12 0l40 28a6 6 0 0 1-4 2H18a6 6 0 0 1-4-2z" fill={tone.sky} />
    </Picture>
  );
}
