import { sceneFormat } from './scenes';

/** Draws a scene upright as a PNG file. */
export async function drawScene(scene: number, longestSide: number): Promise<Buffer> {
  const sharp = (await import('sharp')).default;
  const [width, height] = sceneFormat(scene);
  const scale = longestSide / Math.max(width, height);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}"><rect width="100%" height="100%" fill="hsl(${scene * 47},50%,60%)"/></svg>`;
  return sharp(Buffer.from(svg)).png().toBuffer();
}
