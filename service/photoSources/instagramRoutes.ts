/*
 * Plays the Instagram side of a photo connection: a consent page, the exchange of its code for a
 * token, and the profile, posts and carousel children. The consent page puts a code into a set in
 * the world's store, and the exchange takes it out again, so both must see the same set. After
 * that, the graph routes ask only that some token is present.
 */
import { randomUUID } from 'node:crypto';
import { textOf } from '../http/fields';
import { escapeHtml, htmlPage } from '../http/htmlPage';
import { type Call, open, type Route } from '../http/routes';
import type { Picture } from '../world/records';
import type { World } from '../world/world';
import { outsidePictures, outsideToken, refusal, sizesOf } from './outsidePhotos';

const USER = 'holiday.photos';
const POSTS = 24;
const CAROUSEL_SIZE = 3;

/** Codes that the consent page gave out and nobody has exchanged yet. */
const codes = (_world: World) => new Set<string>();

function consentPage({ world, query, origin }: Call) {
  const target = query.get('redirect_uri') ?? '';
  // Only a target that begins with this service's own closing page gets a code. A request without
  // redirect_uri has an empty target and ends here too.
  if (!target.startsWith(`${origin}/instagram/done`)) {
    return htmlPage('Not possible', '<h1>This application is not known here.</h1>', { status: 400 });
  }
  const code = randomUUID();
  world.store(codes).add(code);
  // The target comes from the request and lands in an attribute, so the whole address is escaped.
  // The answer is joined with a question mark, which expects a target without a query.
  const url = (respond: string) => escapeHtml(`${target}?${respond}`);
  return htmlPage(
    'Connect your photos',
    `<h1>Lumora would like to see your photos</h1><p>You are signed in as <strong>${USER}</strong>.
Lumora can see your profile and your photos, and cannot post anything.</p>
<a class="button" id="allow" href="${url(`code=${code}`)}">Allow</a>
<a class="button plain" id="deny" href="${url('error=access_denied')}">Not now</a>`,
  );
}

function exchange({ world, body }: Call) {
  // Set.delete reports whether the code was there, so checking and using it up are one step, and a
  // second exchange of the same code gets the refusal.
  if (!world.store(codes).delete(textOf(body.code)))
    return refusal(400, 'This authorization code has been used or is not valid');
  return { access_token: `instagram-${randomUUID()}`, user_id: 20002 };
}

function post(origin: string, picture: Picture, type: 'IMAGE' | 'CAROUSEL_ALBUM' | 'VIDEO') {
  const { original, thumbnail } = sizesOf(origin, picture);
  return {
    id: String(picture.id),
    media_type: type,
    media_url: original,
    ...(type === 'VIDEO' && { thumbnail_url: thumbnail }),
    permalink: original,
    timestamp: new Date(picture.takenAt).toISOString(),
    username: USER,
  };
}

const connected = (respond: (call: Call) => unknown) => (call: Call) =>
  outsideToken(call) ? respond(call) : refusal(400, 'The access token is missing');

const ROOT = '/instagram-graph';

export const instagramRoutes: Route[] = [
  open('GET /instagram/oauth/authorize', consentPage),
  open('GET /instagram/done', () => htmlPage('Connected', '<p>You can go back to Lumora.</p>')),
  open('POST /instagram/oauth/access_token', exchange),
  open(
    `GET ${ROOT}/me`,
    connected(() => ({ id: '20002', username: USER, account_type: 'PERSONAL', media_count: POSTS })),
  ),
  open(
    `GET ${ROOT}/me/media`,
    connected(({ world, origin }) => ({
      data: outsidePictures(world)
        .slice(0, POSTS)
        .map((picture, index) => {
          // Fixed positions make the mix of posts repeatable. Among the 24 posts, 3, 11 and 19 are
          // carousels and 6, 14 and 22 are videos, counted from zero; the rest are images. Every
          // third post has a caption, the others an empty one.
          const type = index % 8 === 3 ? 'CAROUSEL_ALBUM' : index % 8 === 6 ? 'VIDEO' : 'IMAGE';
          return { ...post(origin, picture, type), caption: index % 3 === 0 ? 'Worth the early start' : '' };
        }),
    })),
  ),
  open(
    `GET ${ROOT}/{id}/children`,
    connected(({ world, origin, params }) => {
      const pictures = outsidePictures(world);
      const start = pictures.findIndex(({ id }) => id === Number(params.id));
      if (start < 0) return refusal(404, 'The post does not exist');
      // Children are taken from beyond the posts, so they do not repeat a picture of the feed. The
      // carousel at position 3 gets pictures 27 to 29 and the one at 11 gets 35 to 37; with steps
      // of eight and three children they do not overlap.
      const children = pictures.slice(POSTS + start, POSTS + start + CAROUSEL_SIZE);
      return { data: children.map(picture => post(origin, picture, 'IMAGE')) };
    }),
  ),
];
