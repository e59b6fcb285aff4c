/*
 * Answers the requests about a person's albums and the pictures in them: listing, paging,
 * creating, renaming, captioning and deleting. Each handler first finds the album or picture by
 * the id in the path and the person who is signed in, then reads or changes the shared records of
 * the world directly. Pictures refer to their album by `albumId`, so the contents of an album are
 * gathered by searching the pictures. Two response builders turn the records into the field names
 * that are sent out.
 */
import { pathNumber, queryNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { notAllowed, notFound } from '../http/serviceError';
import { pictureUrl, videoUrl } from '../media/mediaUrls';
import { erasePicture, touch } from '../playlists/playlistItems';
import { ownPicture } from '../world/findRecords';
import type { Album, Picture } from '../world/records';
import type { World } from '../world/world';
import { createAlbum } from './createAlbum';

const PAGE_SIZE = 50;

function picturesOf(world: World, album: Album): Picture[] {
  // Newest first. The id settles ties between pictures taken at the same moment, which keeps the
  // order fixed from one page request to the next.
  return [...world.pictures.values()]
    .filter(picture => picture.albumId === album.id)
    .sort((one, other) => other.takenAt - one.takenAt || other.id - one.id);
}

/** Pictures by album, gathered once for a whole list of albums. */
function picturesByAlbum(world: World) {
  // One pass over the pictures serves all albums of a list, instead of one search for each album.
  // The groups are not sorted; `albumResponse` sorts for itself.
  const groups = new Map<number, Picture[]>();
  for (const picture of world.pictures.values()) {
    const group = groups.get(picture.albumId);
    if (group) group.push(picture);
    else groups.set(picture.albumId, [picture]);
  }
  return groups;
}

function albumResponse(origin: string, album: Album, pictures: Picture[]) {
  // Sorting works on a copy, so the caller's array keeps its order. An empty album gives empty
  // `thumbs` and `cover_urls`.
  const covers = [...pictures].sort((one, other) => other.takenAt - one.takenAt).slice(0, 3);
  return {
    id: album.id,
    title: album.title,
    album_type: album.kind,
    photo_count: pictures.length,
    email: album.email,
    dateCreated: new Date(album.createdAt).toISOString(),
    thumbs: covers.map(picture => ({
      src: pictureUrl(origin, picture, 'preview'),
      orientation: picture.orientation,
    })),
    cover_urls: covers
      .slice(0, 1)
      .map(picture => ({ s3filename: picture.key, url: pictureUrl(origin, picture, 'preview') })),
  };
}

function pictureResponse(origin: string, picture: Picture) {
  const thumbnail = pictureUrl(origin, picture, 'thumbnail');
  // `video` is present only when the duration is above 0; a duration of 12 is sent as 12000
  // milliseconds.
  return {
    id: picture.id,
    caption: picture.caption,
    orientation: picture.orientation,
    thumbnailUrl: thumbnail,
    microThumbnailUrl: thumbnail,
    previewUrl: pictureUrl(origin, picture, 'preview'),
    originalUrl: pictureUrl(origin, picture, 'original'),
    filename: picture.filename,
    s3filename: picture.key,
    ...(picture.duration > 0 && {
      video: { url: videoUrl(origin, picture), duration_in_ms: picture.duration * 1000 },
    }),
  };
}

function ownAlbum(call: SignedInCall): Album {
  const album = call.world.albums.find(({ id }) => id === pathNumber(call, 'albumId'));
  // Somebody else's album gets the same answer as an unknown id, so the reply does not reveal that
  // it exists.
  if (!album || album.ownerId !== call.person.id) throw notFound('Album');
  return album;
}

function editableAlbum(call: SignedInCall) {
  const album = ownAlbum(call);
  // Renaming and deleting pass through here; reading uses `ownAlbum` and stays possible for an
  // album of this kind.
  if (album.kind === 'Email') throw notAllowed('This album cannot be changed');
  return album;
}

function listAlbums({ world, person, origin }: SignedInCall, kind: Album['kind']) {
  const pictures = picturesByAlbum(world);
  return world.albums
    .filter(album => album.ownerId === person.id && album.kind === kind)
    .map(album => albumResponse(origin, album, pictures.get(album.id) ?? []));
}

export const albumRoutes: Route[] = [
  signedIn('GET /api/d/v2/albums/web/json', call => listAlbums(call, 'Web')),
  signedIn('GET /api/d/albums/web/json', call => listAlbums(call, 'Web')),
  signedIn('GET /api/d/v2/albums/email/json', call => listAlbums(call, 'Email')),
  signedIn('GET /api/d/v2/album/{albumId}', call => {
    const album = ownAlbum(call);
    return albumResponse(call.origin, album, picturesOf(call.world, album));
  }),
  signedIn('GET /api/d/album/{albumId}/pictures/json', call => {
    const limit = queryNumber(call, 'limit') ?? PAGE_SIZE;
    // Pages count from 1: page 3 with a limit of 50 starts at 100. A page past the end gives an
    // empty list.
    const start = ((queryNumber(call, 'page') ?? 1) - 1) * limit;
    const pictures = picturesOf(call.world, ownAlbum(call)).slice(start, start + limit);
    return { photos: pictures.map(picture => pictureResponse(call.origin, picture)) };
  }),
  signedIn('POST /api/d/album/create/json', ({ world, person, body, origin }) => [
    albumResponse(origin, createAlbum(world, person, requiredText(body, 'name')), []),
  ]),
  signedIn('POST /api/d/album/rename/{albumId}/json', call => {
    // The album is looked up before the name is read, so a missing or locked album is reported
    // ahead of a missing name.
    editableAlbum(call).title = requiredText(call.body, 'name');
    return { success: true };
  }),
  signedIn('POST /api/d/album/{albumId}/delete/json', call => {
    const album = editableAlbum(call);
    // `picturesOf` returns a new array, so erasing pictures does not disturb the loop.
    for (const picture of picturesOf(call.world, album)) erasePicture(call.world, picture);
    // The album came out of this same array, so `indexOf` finds it by identity.
    call.world.albums.splice(call.world.albums.indexOf(album), 1);
    return { success: true };
  }),
  signedIn('POST /api/d/picture/{pictureId}/delete/json', call => {
    erasePicture(call.world, ownPicture(call.world, call.person, pathNumber(call, 'pictureId')));
    return { success: true };
  }),
  signedIn('POST /api/d/picture/{pictureId}/caption/json', call => {
    const picture = ownPicture(call.world, call.person, pathNumber(call, 'pictureId'));
    picture.caption = textOf(call.body.caption);
    // The caption is stored once, on the picture, while playlists hold only its id. Each playlist
    // that contains the picture is therefore touched, and just once even if the picture is in it
    // twice.
    for (const playlist of call.world.playlists) {
      if (playlist.items.some(item => item.pictureId === picture.id)) touch(playlist);
    }
    return { success: true };
  }),
];
