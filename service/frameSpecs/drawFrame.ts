import { drawScene } from '../media/drawScene';
import { loadSharp } from '../media/loadSharp';
import { SCENE_COUNT, sceneFormat } from '../media/scenes';
import { type BezelOrientation, bezelDimensions, type FrameModel, frameModels } from './frameModels';

const PHOTO_WIDTH = 640;

/** Light and shaded tone of the outer frame, and the strength of its grain. */
const materials: Record<string, [light: string, dark: string, grain: number]> = {
  black: ['#3a3d40', '#17191b', 0],
  white: ['#ffffff', '#dfe2e3', 0],
  walnut: ['#7d5538', '#4a2f1e', 0.35],
  oak: ['#d3ad7c', '#a77f50', 0.3],
};

const ring = (width: number, height: number, outer: number, inner: number) =>
  `M${outer} ${outer}H${width - outer}V${height - outer}H${outer}Z M${inner} ${inner}V${height - inner}H${width - inner}V${inner}Z`;

/** The border of a frame with nothing where its screen is. */
function bezelSvg(model: FrameModel, color: string, orientation: BezelOrientation) {
  const { width, height } = bezelDimensions(model, orientation);
  const { border, mount } = model;
  const [light, dark, grain] = materials[color] ?? ['#888888', '#555555', 0];
  const rail = border * (1 - mount);
  const bevel = 5;
  // Each side is a mitred board of its own tone, as if lit from the upper left.
  const boards: [points: string, shade: number][] = [
    [`0,0 ${width},0 ${width - rail},${rail} ${rail},${rail}`, 0],
    [`${width},0 ${width},${height} ${width - rail},${height - rail} ${width - rail},${rail}`, 0.16],
    [`0,${height} ${width},${height} ${width - rail},${height - rail} ${rail},${height - rail}`, 0.22],
    [`0,0 0,${height} ${rail},${height - rail} ${rail},${rail}`, 0.06],
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<defs><linearGradient id="tone" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
<filter id="grain" x="0" y="0" width="1" height="1"><feTurbulence type="fractalNoise" baseFrequency="0.004 0.09" numOctaves="3" seed="4"/>
<feColorMatrix values="0 0 0 0 0.1 0 0 0 0 0.05 0 0 0 0 0.02 1.6 0 0 0 -0.5"/></filter>
<clipPath id="rails"><path clip-rule="evenodd" d="${ring(width, height, 0, rail)}"/></clipPath></defs>
<path fill="url(#tone)" fill-rule="evenodd" d="${ring(width, height, 0, rail)}"/>
${grain ? `<g clip-path="url(#rails)" opacity="${grain}"><rect width="${width}" height="${height}" filter="url(#grain)"/></g>` : ''}
${boards.map(([points, shade]) => `<polygon points="${points}" fill="#000" opacity="${shade}"/>`).join('')}
${mount ? `<path fill="#f6f3ec" fill-rule="evenodd" d="${ring(width, height, rail, border)}"/><path fill="#000" opacity="0.12" fill-rule="evenodd" d="${ring(width, height, rail, rail + 7)}"/>` : ''}
<path fill="${mount ? '#d9d3c6' : '#000'}" opacity="${mount ? 1 : 0.45}" fill-rule="evenodd" d="${ring(width, height, border - bevel, border)}"/></svg>`;
}

const remember = <Key extends unknown[]>(make: (...key: Key) => Promise<Buffer>) => {
  const made = new Map<string, Promise<Buffer>>();
  return (name: string, ...key: Key) => {
    const known = made.get(name) ?? make(...key);
    made.set(name, known);
    return known;
  };
};

export const bezelPicture = remember(
  async (model: FrameModel, color: string, orientation: BezelOrientation) =>
    (await loadSharp())(Buffer.from(bezelSvg(model, color, orientation)))
      .png({ palette: true })
      .toBuffer(),
);

const wideScenes = Array.from({ length: SCENE_COUNT }, (_, scene) => scene).filter(scene => {
  const [width, height] = sceneFormat(scene);
  return width > height;
});

/** Every model shows another picture in each of its colours, so that frames in a list can be told apart. */
function sceneOnScreen(model: FrameModel, color: string) {
  const place = Object.values(frameModels)
    .flatMap(other => other.colors.map(otherColor => other === model && otherColor === color))
    .indexOf(true);
  return wideScenes[place] ?? 0;
}

/** A product photo: the frame lying on its long side with a picture on its screen. */
export const productPhoto = remember(async (model: FrameModel, color: string) => {
  const sharp = await loadSharp();
  const { width, height, left, top } = bezelDimensions(model, 'landscape');
  const screen = await sharp(await drawScene(sceneOnScreen(model, color), 1000))
    .resize(width - 2 * left + 4, height - 2 * top + 4)
    .toBuffer();
  const layers = [
    { input: screen, left: left - 2, top: top - 2 },
    { input: Buffer.from(bezelSvg(model, color, 'landscape')) },
  ];
  const whole = await sharp({ create: { width, height, channels: 4, background: '#00000000' } })
    .composite(layers)
    .png()
    .toBuffer();
  return sharp(whole).resize(PHOTO_WIDTH).png().toBuffer();
});
