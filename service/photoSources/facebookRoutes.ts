/*
 * Answers in the shape of Facebook's Graph API from the shared sample library, so that photo
 * import can run against it. A request passes the token check in connected, then reads albums or
 * pictures from the world's store, and photo and photosResponse turn them into Graph fields.
 * Uploaded and tagged photos are two separate stretches of one list sorted by date.
 */
import { type Call, open, Reply, type Route } from '../http/routes';
import type { Picture } from '../world/records';
import { outsideAlbums, outsidePictures, outsideToken, pageOf, refusal, sizesOf } from './outsidePhotos';

/**
 * Wraps a handler so that it runs only with a token. outsideToken gives an empty string when there
 * is none, which counts as false here.
 */
const connected = (respond: (call: Call) => unknown) => (call: Call) =>
  outsideToken(call) ? respond(call) : refusal(400, 'An access token is required to request this resource.');

/**
 * The thumbnail is reported at a sixth of each side, so a picture of 4000 by 3000 is listed as 667
 * by 500.
 */
function photo(origin: string, picture: Picture) {
  const { original, thumbnail } = sizesOf(origin, picture);
  const { width, height } = picture;
  return {
    id: String(picture.id),
    name: picture.caption,
    picture: thumbnail,
    images: [
      { source: original, width, height },
      { source: thumbnail, width: Math.round(width / 6), height: Math.round(height / 6) },
    ],
    width,
    height,
    created_time: new Date(picture.takenAt).toISOString(),
  };
}

function photosResponse({ origin, query }: Call, pictures: Picture[]) {
  // A limit that is absent, zero or not a number falls back to 25. The cursor is the start
  // position as text: after 25 of 64 pictures it is "25", and the last page has no cursor.
  const { items, next } = pageOf(pictures, query.get('after'), Number(query.get('limit')) || 25);
  return {
    data: items.map(picture => photo(origin, picture)),
    paging: { cursors: next ? { after: next } : {} },
  };
}

const findAlbum = ({ world, params }: Call) => world.store(outsideAlbums).find(({ id }) => id === params.id);

const ROOT = '/facebook-graph';

export const facebookRoutes: Route[] = [
  open(
    `GET ${ROOT}/me`,
    connected(({ origin }) => ({
      id: '10001',
      name: 'Holiday Photos',
      email: 'holiday.photos@lumora.example',
      picture: { data: { url: `${origin}/initials?name=Holiday%20Photos` } },
    })),
  ),
  open(
    `DELETE ${ROOT}/me/permissions`,
    connected(() => ({ success: true })),
  ),
  open(
    `GET ${ROOT}/me/albums`,
    connected(({ world, origin }) => ({
      data: world.store(outsideAlbums).map(({ id, title, pictures }) => ({
        id,
        name: title,
        count: pictures.length,
        ...(pictures[0] && {
          picture: { data: { url: sizesOf(origin, pictures[0]).thumbnail } },
          photos: { data: pictures.slice(0, 25).map(picture => ({ id: String(picture.id) })) },
        }),
      })),
    })),
  ),
  open(
    `GET ${ROOT}/me/photos/uploaded`,
    connected(call => photosResponse(call, outsidePictures(call.world).slice(0, 40))),
  ),
  open(
    `GET ${ROOT}/me/photos/tagged`,
    connected(call => photosResponse(call, outsidePictures(call.world).slice(40, 52))),
  ),
  open(
    `GET ${ROOT}/{id}/photos`,
    connected(call => {
      const album = findAlbum(call);
      return album ? photosResponse(call, album.pictures) : refusal(404, 'The album does not exist');
    }),
  ),
  // An image element asks for this URL and follows it to the file.
  open(
    `GET ${ROOT}/{id}/picture`,
    connected(call => {
      // The id may name an album or a single picture. An album answers with its first picture;
      // "album-6" is empty, and since Number turns that id into NaN the second lookup finds
      // nothing and the answer is 404.
      const picture = findAlbum(call)?.pictures[0] ?? call.world.pictures.get(Number(call.params.id));
      if (!picture) return refusal(404, 'The picture does not exist');
      return new Reply(302, '', { location: sizesOf(call.origin, picture).thumbnail });
    }),
  ),
];
