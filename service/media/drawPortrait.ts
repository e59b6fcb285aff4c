/*
 * Looks up a portrait by name, composes it as an SVG from paths and circles, and has sharp turn
 * that into a JPEG, which drawnOnce keeps. Hair comes in two parts, one placed behind the
 * shoulders and head and one over the finished face. Later elements cover earlier ones, so the
 * order of the strings decides what is visible.
 */
import { drawnOnce } from './drawnOnce';
import { loadSharp } from './loadSharp';
import { dot, mix, oval, repeat } from './painters/brushes';
import { type Portrait, portraits } from './portraits';

// Raise it when the drawings change, so that nobody keeps seeing the old ones.
const CACHE_VERSION = 1;

const INK = '#33262a';

const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;

/** What is drawn for the left half of the face, and its mirror image. */
const bothSides = (left: string) => `${left}<g transform="translate(200 0) scale(-1 1)">${left}</g>`;

/**
 * Nine dots on a half circle over the head: the angle runs from pi to two pi, and y grows
 * downwards in SVG. With a reach of 37 they go from (63, 80) over (100, 43) to (137, 80).
 */
const curls = (hair: string, reach: number, size: number) =>
  repeat(9, index => {
    const angle = Math.PI * (1 + index / 8);
    return dot(100 + Math.cos(angle) * reach, 80 + Math.sin(angle) * reach, size, hair);
  });

/** The hair behind the head and the hair in front of it. */
function hairOf({ cut, hair }: Portrait): [behind: string, inFront: string] {
  // The hair behind the head is 15 percent darker, which sets it off from the parting in front.
  const shaded = mix(hair, '#000000', 0.15);
  const parting = shape(
    'M61 96C54 56 76 38 102 38C130 38 147 60 139 96C134 80 126 70 116 62C102 76 78 80 66 84Z',
    hair,
  );
  // Each case returns the part behind first; an empty string means that nothing is drawn there.
  switch (cut) {
    case 'long':
      return [
        shape(
          'M100 35C62 35 53 66 53 100C53 126 46 140 50 166H150C154 140 147 126 147 100C147 66 138 35 100 35Z',
          shaded,
        ),
        parting,
      ];
    case 'bob':
      return [
        shape(
          'M100 35C62 35 52 66 52 100C52 122 56 136 72 138H128C144 136 148 122 148 100C148 66 138 35 100 35Z',
          shaded,
        ),
        parting,
      ];
    case 'bun':
      // The knot lies behind, so the head and the front hair cover its lower edge.
      return [
        dot(100, 34, 18, shaded),
        shape('M62 94C55 58 74 40 100 40S145 58 138 94C132 74 116 70 100 58C84 70 68 74 62 94Z', hair),
      ];
    case 'short':
      return [
        '',
        shape(
          'M63 92C54 62 66 42 88 40C110 30 148 44 137 92C134 78 130 70 126 64C110 70 88 68 75 64C69 72 66 80 63 92Z',
          hair,
        ),
      ];
    case 'curls':
      return [curls(shaded, 37, 13), curls(hair, 30, 10)];
    case 'bald':
      // Drawn for the left temple and mirrored: x becomes 200 - x, so 63 turns up again at 137.
      return ['', bothSides(shape('M63 94C58 80 61 68 68 61C70 72 68 84 63 94Z', hair))];
  }
}

function faceOf({ skin, hair, beard, glasses }: Portrait) {
  // One shadow tone derived from the skin serves both ears and nose, so they suit any skin colour.
  const shadow = mix(skin, '#6b3420', 0.28);
  // Painted from back to front: ears, head, beard, cheeks with eyes and brows, nose, mouth, teeth,
  // glasses. The beard has to come before the mouth or it would hide it. A portrait without beard
  // or glasses leaves a falsy entry, which the filter drops before joining.
  return [
    bothSides(oval(63, 97, 6, 9, mix(skin, shadow, 0.4))),
    shape('M64 86C64 58 78 46 100 46S136 58 136 86C136 116 122 136 100 136S64 116 64 86Z', skin),
    beard &&
      shape(
        'M64 96C66 128 80 144 100 144S134 128 136 96C131 110 124 114 116 110C106 105 94 105 84 110C76 114 69 110 64 96Z',
        hair,
      ),
    bothSides(
      oval(77, 104, 7, 4.5, '#e2685c', 'opacity="0.22"') +
        oval(85, 92, 3, 3.6, INK) +
        dot(86, 90.8, 0.9, '#ffffff') +
        line('M78 83Q84 79.5 91 82', mix(hair, INK, 0.4), 2.4),
    ),
    line('M96 104Q100 107.5 104 104', shadow, 2.2),
    shape('M87 114Q100 117 113 114Q110 126 100 126T87 114Z', '#8e3b3b'),
    shape('M89 115Q100 117.6 111 115L109.5 119Q100 121 90.5 119Z', '#ffffff'),
    glasses &&
      bothSides(
        dot(84, 92, 11, 'none', `stroke="${INK}" stroke-width="1.8"`) +
          line('M95 91Q98 88.5 100 88.5M73 90L65 88', INK, 1.8),
      ),
  ]
    .filter(Boolean)
    .join('');
}

/** Head and shoulders as a square JPEG file; the face lies within the circle that avatars cut out. */
async function drawPortrait(portrait: Portrait): Promise<Buffer> {
  const { skin, shirt, backdrop } = portrait;
  const [behind, inFront] = hairOf(portrait);
  // The view box shows x from 10 to 190 and y from 8 to 188, so the middle of the face at x = 100
  // is the middle of the picture. One drawing unit becomes 600 / 180, about 3.3 pixels.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="10 8 180 180">
<defs><radialGradient id="light" cx="0.35" cy="0.3" r="0.8"><stop stop-color="${mix(backdrop, '#ffffff', 0.45)}"/><stop offset="1" stop-color="${backdrop}"/></radialGradient></defs>
<rect width="200" height="200" fill="url(#light)"/>${behind}
${shape('M26 200C26 164 56 152 84 148H116C144 152 174 164 174 200Z', shirt)}
${shape('M85 124H115V148C112 166 88 166 85 148Z', mix(skin, '#6b3420', 0.16))}
${line('M83 149C87 169 113 169 117 149', mix(shirt, '#000000', 0.2), 4)}${faceOf(portrait)}${inFront}</svg>`;
  return (await loadSharp())(Buffer.from(drawing)).jpeg({ quality: 88 }).toBuffer();
}

/** The profile picture that goes by this first name, if there is one. */
export async function portraitFile(name: string): Promise<Buffer | undefined> {
  // An unknown name gives undefined before anything is drawn or looked up on the disk.
  const portrait = portraits.get(name);
  return portrait && drawnOnce(`portrait-v${CACHE_VERSION}-${name}.jpg`, () => drawPortrait(portrait));
}
