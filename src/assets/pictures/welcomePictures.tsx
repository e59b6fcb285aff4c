/*
 * Puts together the pictures of three options and two larger illustrations about sharing.
 * Backdrop, cards, people and frames come from the shared parts and are placed in a square of 120,
 * whatever the final size. The two presets set that size, and the caller's props are spread after
 * them and can override it.
 */
import { Circle, ClipPath, Defs, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';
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

/** The parts are made for a square of 120. */
const icon = { size: [72, 72], viewBox: '0 0 120 120' } as const;
/**
 * The view box has to be given here, because `Picture` would otherwise derive 600 by 600 from the
 * size and the parts would fill only a fifth of each side. With it, everything is enlarged five
 * times.
 */
const large = { size: [600, 600], viewBox: '0 0 120 120' } as const;

export function PairOptionIcon(props: SvgProps) {
  // The frame is 84 * 1.2 = 100.8 wide, so a left edge of 9.6 centres it. Both people end at 51 in
  // the frame's coordinates (15 + 40 * 0.9 and 13 + 40 * 0.95), exactly where the sky ends, so
  // nothing has to be clipped. A new scale for one of them needs a new y.
  return (
    <Picture {...icon} {...props}>
      <Backdrop />
      <Ellipse cx={60} cy={97} rx={46} ry={3.5} fill={tone.slate} opacity={0.14} />
      <PhotoFrame x={9.6} y={24} scale={1.2}>
        <Rect x={9} y={9} width={66} height={42} rx={1.5} fill={tone.sky} />
        <Person x={12} y={15} scale={0.9} longHair hair="#8A5A44" shirt={tone.sun} />
        <Person x={36} y={13} scale={0.95} />
      </PhotoFrame>
    </Picture>
  );
}

export function GiftOptionIcon(props: SvgProps) {
  return (
    <Picture {...icon} {...props}>
      <Backdrop fill={tone.sand} />
      <Confetti />
      <Path
        d="M12 56l7-4M101 58l8 4M40 12l3 6M82 10l-3 6"
        stroke="#E79C8B"
        strokeWidth={3}
        strokeLinecap="round"
      />
      <GiftBox x={25} y={24} scale={1.1} />
    </Picture>
  );
}

/**
 * Drawn in the coordinates of a `PhotoCard`, over its sky.
 */
const clouds =
  'M10 17a3.5 3.5 0 0 1 1-6.8 5 5 0 0 1 9.6-.7 3.8 3.8 0 0 1 .4 7.5zM43 23a2.5 2.5 0 0 1 .6-4.9 3.6 3.6 0 0 1 6.9-.4 2.7 2.7 0 0 1 .5 5.3z';

export function ShareOptionIcon(props: SvgProps) {
  // Children replace a card's own landscape, so the front card repeats it at the usual 4 4 and
  // adds the clouds on top.
  return (
    <Picture {...icon} {...props}>
      <Backdrop />
      <PhotoCard x={30} y={20} scale={1.15} angle={11} mood="evening" />
      <PhotoCard x={12} y={38} scale={1.25} angle={-7}>
        <Landscape x={4} y={4} />
        <Path d={clouds} fill={tone.white} />
      </PhotoCard>
    </Picture>
  );
}

/** Somebody who is about to be invited: a portrait 44 across around the given point, with a plus at its rim. */
function Invitee({ id, x, y }: { id: string; x: number; y: number }) {
  // The person is 40 * 0.95 = 38 wide, just the diameter of the clip, but reaches down to 22, so
  // the circle cuts the shoulders at 19. The badge stays outside the clipped group because it
  // sticks out over the rim. `id` names the clip path and must differ between invitees shown
  // together, or one could be cut by the other's clip.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Defs>
        <ClipPath id={id}>
          <Circle r={19} />
        </ClipPath>
      </Defs>
      <Circle r={20.5} fill={tone.sand} stroke={tone.line} strokeWidth={3} />
      <G clipPath={`url(#${id})`}>
        <Person x={-19} y={-16} scale={0.95} longHair hair="#8A5A44" />
      </G>
      <Badge x={17} y={-15} scale={0.68}>
        <Path d="M-5 0H5M0-5V5" />
      </Badge>
    </G>
  );
}

export function SharedPlaylistIllustration(props: SvgProps) {
  return (
    <Picture {...large} {...props}>
      <Backdrop />
      <PhotoCard x={9} y={34} angle={-14} mood="evening" />
      <PhotoCard x={36} y={42} angle={12} mood="morning" />
      <PhotoCard x={17} y={48} scale={1.1} />
      <Invitee id="album-invitee" x={89} y={35} />
    </Picture>
  );
}

export function SharedFrameIllustration(props: SvgProps) {
  // This frame is seen at an angle, which moving, turning and scaling a `PhotoFrame` cannot give,
  // so its faces are separate paths. Shadow and stand come first because the front has to cover
  // them.
  return (
    <Picture {...large} {...props}>
      <Backdrop />
      <Path d="M10 99l86 7 22-8-80-5z" fill={tone.slate} opacity={0.14} />
      <Path d="M99 54l15 44-6 1.5-10-20z" fill="#363B42" />
      <Path d="M99 21l4 2-2 78-4 3z" fill="#363B42" />
      <Path d="M12 30l87-9-2 83-87-7z" fill={tone.slate} />
      <Path d="M12 30l87-9 4 2-4.1 1.2L12 32.6z" fill={tone.sun} />
      <Path d="M18 37.5l73.5-6.5-1.5 65-73.5-4.8z" fill={tone.sky} />
      <Path d="M16.8 80c14-10 26-8 38-1s24 4 35.7-6L90 96l-73.5-4.8z" fill={tone.water} />
      <Invitee id="frame-invitee" x={53} y={64} />
    </Picture>
  );
}
