/*
 * Publishes the frame models, their bezel dimensions and colour names as JSON, and serves the
 * drawn pictures as PNG. Links, dimension keys and picture lookups all rest on bezelName, so a
 * change to that format moves them together.
 */
import { type Call, open, Reply, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { bezelPicture, productPhoto } from './drawFrame';
import {
  bezelDimensions,
  bezelName,
  colorNames,
  type FrameModel,
  findBezel,
  frameModels,
  orientations,
} from './frameModels';

const MIN_VERSION = '4.0.0';
const LANGUAGES = ['en', 'de', 'es', 'fr', 'it', 'ja'];

const byColor = <Value>({ colors }: FrameModel, value: (color: string) => Value) =>
  Object.fromEntries(colors.map(color => [color, value(color)]));

/**
 * K09C-01 in black, for example, links its photo as /specs/photos/k09c-01-black-landscape.png.
 * Each language gets the same name, since model names are not translated.
 */
function modelResponse(origin: string, code: string, model: FrameModel) {
  const { name, series, colors, features } = model;
  const bezel = (color: string, orientation: (typeof orientations)[number]) =>
    `${origin}/specs/bezels/${bezelName(code, color, orientation)}.png`;
  return {
    name,
    series,
    colors,
    features,
    locales: Object.fromEntries(LANGUAGES.map(language => [language, name])),
    photo: byColor(model, color => `${origin}/specs/photos/${bezelName(code, color, 'landscape')}.png`),
    bezel: byColor(model, color => ({
      portrait: bezel(color, 'portrait'),
      landscape: bezel(color, 'landscape'),
    })),
    minVersionSupported: MIN_VERSION,
  };
}

/**
 * Turns a drawing function into a route handler. Only names that findBezel can build from
 * frameModels get through, so an unknown file ends in a 404 before anything is drawn or a cache
 * name is formed.
 */
const picture = (draw: (name: string, found: NonNullable<ReturnType<typeof findBezel>>) => Promise<Buffer>) =>
  async function servePicture({ params }: Call) {
    const name = params.file?.replace(/\.png$/, '') ?? '';
    const found = findBezel(name);
    if (!found) throw notFound('Picture');
    return new Reply(200, await draw(name, found), {
      'content-type': 'image/png',
      'cache-control': 'public, max-age=3600',
    });
  };

/**
 * A photo asked for under a portrait name is drawn under the landscape one, because the product
 * photo shows the landscape bezel and reuses its cached picture by that name.
 */
export const frameSpecRoutes: Route[] = [
  open('GET /specs/v1/frame-models', ({ origin }) =>
    Object.fromEntries(
      Object.entries(frameModels).map(([code, model]) => [code, modelResponse(origin, code, model)]),
    ),
  ),
  open('GET /specs/v1/frame-bezel-dimensions', () =>
    Object.fromEntries(
      Object.entries(frameModels).flatMap(([code, model]) =>
        model.colors.flatMap(color =>
          orientations.map(orientation => [
            bezelName(code, color, orientation),
            bezelDimensions(model, orientation),
          ]),
        ),
      ),
    ),
  ),
  open('GET /specs/v1/frame-colors', () => colorNames),
  open(
    'GET /specs/bezels/{file}',
    picture((name, { model, color, orientation }) => bezelPicture(name, model, color, orientation)),
  ),
  open(
    'GET /specs/photos/{file}',
    picture((name, { model, color }) => productPhoto(name.replace(/portrait$/, 'landscape'), model, color)),
  ),
];
