/*
 * Turns a scene number into a PNG: the number decides format, kind and random numbers, a painter
 * returns SVG for it, and sharp renders, trims and grains the result. Drawing happens in units
 * that do not depend on the size asked for, so a thumbnail and a large picture show the same
 * scene.
 */
import { loadSharp } from './loadSharp';
import { type Canvas, type Painters, randomFrom } from './painters/brushes';
import { aurora, balloons, forest, lake, mountains } from './painters/mountainPainters';
import { autumn, flowers, meadow } from './painters/plantPainters';
import { beach, city, dunes, sunset } from './painters/shorePainters';
import { describeScene, sceneFormat } from './scenes';

const painters: Painters = {
  mountains,
  lake,
  forest,
  aurora,
  balloons,
  sunset,
  beach,
  dunes,
  city,
  meadow,
  flowers,
  autumn,
};

/**
 * Length of the longer side in drawing units; a 4000 by 3000 format would be drawn as 1000 by 750.
 */
const DRAWING_SIZE = 1000;
const GRAIN_TILE = 256;
// Blurred shapes fade towards the edge of a drawing; this share of it is cut off on every side.
const TRIM = 0.03;

function sceneSvg(scene: number, longestSide: number): string {
  const [fullWidth, fullHeight] = sceneFormat(scene);
  const longest = Math.max(fullWidth, fullHeight);
  const [width, height] = [fullWidth, fullHeight].map(side => (side / longest) * DRAWING_SIZE) as [
    number,
    number,
  ];
  const definitions: string[] = [];
  const canvas: Canvas = {
    width,
    height,
    random: randomFrom(scene),
    // The slot is taken before element runs, because element may itself call define; otherwise
    // both would get the same id.
    define: element => {
      const id = `d${definitions.length}`;
      definitions.push('');
      definitions[Number(id.slice(1))] = element(id);
      return `url(#${id})`;
    },
  };
  const { kind, variation } = describeScene(scene);
  const drawing = painters[kind](canvas, variation);
  const scale = longestSide / DRAWING_SIZE;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}" viewBox="0 0 ${width} ${height}"><defs>${definitions.join('')}</defs>${drawing}</svg>`;
}

/** Fine film grain, without which wide skies show steps. */
function grainTile(strength: number) {
  // A fixed seed, so the grain is the same in every picture and repeated drawing gives equal
  // pixels.
  const random = randomFrom(7);
  const pixels = Buffer.alloc(GRAIN_TILE * GRAIN_TILE * 4);
  for (let at = 0; at < pixels.length; at += 4) {
    // Red, green and blue get the same value, black or white; the end index is exclusive, so alpha
    // is left to the next line.
    pixels.fill(random() > 0.5 ? 255 : 0, at, at + 3);
    // Storing in a buffer drops the fraction: a strength of 16 gives alpha values from 0 to 15 out
    // of 255.
    pixels[at + 3] = random() * strength;
  }
  return { input: pixels, raw: { width: GRAIN_TILE, height: GRAIN_TILE, channels: 4 as const }, tile: true };
}

/** Draws a scene upright as a PNG file. */
export async function drawScene(scene: number, longestSide: number): Promise<Buffer> {
  const sharp = await loadSharp();
  const [width, height] = sceneFormat(scene).map((side, _, sides) =>
    Math.round((side / Math.max(...sides)) * longestSide),
  ) as [number, number];
  // Drawn larger by what the trim takes away: for 1000 pixels the drawing gets 1064, and the cut
  // starts at 30 and ends at 1030.
  const drawing = sharp(Buffer.from(sceneSvg(scene, Math.ceil(longestSide / (1 - 2 * TRIM)))), {
    unlimited: true,
  });
  const cut = { left: Math.floor(width * TRIM), top: Math.floor(height * TRIM), width, height };
  return drawing
    .extract(cut)
    .flatten()
    .composite([grainTile(longestSide > 500 ? 16 : 7)])
    .png({ compressionLevel: 1 })
    .toBuffer();
}
