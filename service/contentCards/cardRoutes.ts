/*
 * Serves a page of photo advice and the pictures it shows. Each row of the advice table becomes a
 * heading, a paragraph and an image, and the scene kind of the row is turned into a number that
 * names the image file. The browser then asks the picture route for that file, which reads the
 * number back and fetches the scene's preview.
 */
import { htmlPage } from '../http/htmlPage';
import { type Call, open, Reply, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { pictureFile } from '../media/pictureFiles';
import { type SceneKind, sceneOf } from '../media/scenes';

const ADVICE: [heading: string, text: string, picture: SceneKind][] = [
  ['Wait for the low sun', 'Long shadows give a landscape depth, and nobody has to squint.', 'dunes'],
  ['Hold still', 'Lean the phone on a wall or a railing when the light is fading.', 'city'],
  ['Go closer', 'One blossom fills a frame better than the whole garden.', 'flowers'],
  ['Look for a mirror', 'Calm water doubles the sky. Early morning is the time for it.', 'lake'],
  ['Match your frame', 'Hold the phone the way your frame stands, and nothing is cut off.', 'mountains'],
];

/** Longer than a screen, so that the card's page has to grow with it. */
const article = () =>
  htmlPage(
    'Better photos',
    ADVICE.map(
      ([heading, text, picture]) =>
        `<h2>${heading}</h2><p>${text}</p><img alt="" src="/cards/pictures/${sceneOf(picture, 1)}.jpg" style="width:100%;aspect-ratio:3/2;object-fit:cover;border-radius:8px">`,
    ).join(''),
  );

async function cardPicture({ world, params }: Call) {
  // parseInt stops at the first character that is no digit, so "12.jpg" gives scene 12. A missing
  // name or one without a leading number gives NaN and is answered as not found.
  const scene = Number.parseInt(params.file ?? '', 10);
  if (Number.isNaN(scene)) throw notFound('Picture');
  const bytes = await pictureFile(world, { key: '', id: scene, scene, orientation: 1 }, 'preview');
  return new Reply(200, bytes, { 'content-type': 'image/jpeg', 'cache-control': 'public, max-age=3600' });
}

export const cardRoutes: Route[] = [
  open('GET /cards/better-photos', article),
  open('GET /cards/pictures/{file}', cardPicture),
];
