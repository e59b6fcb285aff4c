import { drawnOnce } from '../media/drawnOnce';
import { drawScene } from '../media/drawScene';
import { loadSharp } from '../media/loadSharp';
import { SCENE_COUNT, sceneFormat } from '../media/scenes';
import { bezelSvg } from './bezelSvg';
import {
  type BezelOrientation,
  bezelDimensions,
  bezelName,
  type FrameModel,
  frameModels,
} from './frameModels';

const PHOTO_WIDTH = 640;

// Raise it when the drawings change, so that nobody keeps seeing the old ones.
const CACHE_VERSION = 1;

export const bezelPicture = (name: string, model: FrameModel, color: string, orientation: BezelOrientation) =>
  drawnOnce(`bezel-v${CACHE_VERSION}-${name}.png`, async () =>
    (await loadSharp())(Buffer.from(bezelSvg(model, color, orientation)))
      .png()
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
async function drawProductPhoto(name: string, model: FrameModel, color: string) {
  const sharp = await loadSharp();
  const { width, height, left, top } = bezelDimensions(model, 'landscape');
  const screen = await sharp(await drawScene(sceneOnScreen(model, color), 1000))
    .resize(width - 2 * left + 4, height - 2 * top + 4)
    .toBuffer();
  const layers = [
    { input: screen, left: left - 2, top: top - 2 },
    { input: await bezelPicture(name, model, color, 'landscape') },
  ];
  const whole = await sharp({ create: { width, height, channels: 4, background: '#00000000' } })
    .composite(layers)
    .png()
    .toBuffer();
  return sharp(whole).resize(PHOTO_WIDTH).png().toBuffer();
}

/** It goes by the name of the bezel that it shows. */
export const productPhoto = (name: string, model: FrameModel, color: string) =>
  drawnOnce(`product-v${CACHE_VERSION}-${name}.png`, () => drawProductPhoto(name, model, color));

/** Each draws a picture of one frame; together they are all that there are. */
export const frameDrawings = () =>
  Object.entries(frameModels).flatMap(([code, model]) =>
    model.colors.flatMap(color => [
      () => productPhoto(bezelName(code, color, 'landscape'), model, color),
      () => bezelPicture(bezelName(code, color, 'portrait'), model, color, 'portrait'),
    ]),
  );
