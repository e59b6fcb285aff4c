/*
 * Handles likes, the favourites that go with them, and the details and signed links of single
 * pictures. A like in a playlist is kept in two places, the likedBy list of the item and the
 * caller's favourites, and like and unlike have to change both. Without a playlistId a request
 * names pictures and touches only the favourites; with one it names media items. Details and links
 * are given only for pictures that canSeePicture allows.
 */
import { numbersOf, pathNumber, queryList } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { notFound, ServiceError } from '../http/serviceError';
import { digestOf, signedUrl } from '../media/mediaUrls';
import { markPlaylist } from '../notifications/badges';
import { ensureOwnPlaylist } from '../playlists/createPlaylist';
import { addPictures, itemLimit, touch } from '../playlists/playlistItems';
import {
  canSeePicture,
  friendsOf,
  fullName,
  ownPicture,
  personById,
  playlistsOf,
  visiblePlaylist,
} from '../world/findRecords';
import type { Person, Picture, Playlist } from '../world/records';
import type { World } from '../world/world';
import { announceLike } from './announceLike';

const favouritesAreFull = () =>
  new ServiceError(400, 'The favorites playlist is full', { errorType: 'favourite_playlist_is_full' });

const favouritesOf = (world: World, person: Person) => ensureOwnPlaylist(world, person, 'favourite');

function addFavourites(world: World, person: Person, pictures: Picture[]) {
  const favourites = favouritesOf(world, person);
  // Counts the whole request before adding anything, so it is refused as a whole: with a limit of
  // 100 and 98 favourites, three more pictures fail and none is added. Pictures that are
  // favourites already count again here.
  if (favourites.items.length + pictures.length > itemLimit(world, favourites)) throw favouritesAreFull();
  addPictures(world, person, favourites, pictures);
}

function removeFavourites(world: World, person: Person, pictureIds: Set<number>) {
  const favourites = favouritesOf(world, person);
  favourites.items = favourites.items.filter(({ pictureId }) => !pictureIds.has(pictureId));
  touch(favourites);
}

/**
 * Ids that the playlist doesn't hold are passed over without an error, and a repeated id yields
 * its item once.
 */
const likedItems = (playlist: Playlist, mediaItemIds: unknown) => {
  const ids = new Set(numbersOf(mediaItemIds));
  return playlist.items.filter(item => ids.has(item.mediaItemId));
};

function like({ world, person, body }: SignedInCall) {
  if (body.playlistId === undefined) {
    const pictures = numbersOf(body.pictureIds).map(id => ownPicture(world, person, id));
    addFavourites(world, person, pictures);
    return { success: true };
  }
  const playlist = visiblePlaylist(world, person, Number(body.playlistId));
  if (playlist.type === 'favourite') {
    // For the favourites the ids are looked up among all pictures, not among the playlist's items.
    // Unknown pictures and those the caller can't see are dropped silently.
    const pictures = numbersOf(body.mediaItemIds).flatMap(id => world.pictures.get(id) ?? []);
    addFavourites(
      world,
      person,
      pictures.filter(picture => canSeePicture(world, person, picture)),
    );
    return { success: true };
  }
  // Leaves out what the person likes already, so a repeated request neither enters them twice in
  // likedBy nor announces the like again.
  const items = likedItems(playlist, body.mediaItemIds).filter(({ likedBy }) => !likedBy.includes(person.id));
  // Has to come before likedBy changes, because it throws when the favourites are full; the items
  // then stay as they were.
  addFavourites(
    world,
    person,
    items.flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []),
  );
  for (const item of items) item.likedBy.push(person.id);
  const owner = personById(world, playlist.ownerId);
  // The owner's playlist is marked only for new likes by somebody else.
  if (owner && owner !== person && items.length > 0) markPlaylist(world, owner, playlist.id, 'playlistLike');
  announceLike(world, person, playlist, items);
  return { success: true };
}

function unlike({ world, person, body }: SignedInCall) {
  if (body.playlistId === undefined) {
    removeFavourites(world, person, new Set(numbersOf(body.pictureIds)));
    return { success: true };
  }
  const playlist = visiblePlaylist(world, person, Number(body.playlistId));
  const items = likedItems(playlist, body.mediaItemIds);
  // A favourite stands for the likes in all the playlists that hold it.
  for (const origin of playlist.type === 'favourite' ? playlistsOf(world, person) : [playlist]) {
    // Looks the ids up again in each playlist, since every one has item objects and likedBy lists
    // of its own.
    for (const item of likedItems(origin, body.mediaItemIds)) {
      item.likedBy = item.likedBy.filter(id => id !== person.id);
    }
  }
  // Favourites are removed by picture, so the items found in the playlist are turned into picture
  // ids first. Ids that the playlist doesn't hold remove nothing.
  removeFavourites(world, person, new Set(items.map(({ pictureId }) => pictureId)));
  return { success: true };
}

/** Every favourite is liked by its owner, and names the playlists in which that happened. */
function favouriteLike({ world, person }: SignedInCall, mediaItemId: number) {
  // The favourites themselves are left out, so that they are not named as a place where the like
  // happened.
  const origins = playlistsOf(world, person).filter(
    ({ type, items }) =>
      type !== 'favourite' &&
      items.some(item => item.mediaItemId === mediaItemId && item.likedBy.includes(person.id)),
  );
  return { mediaItemId, likedBy: [person.id], playlistIds: origins.map(({ id }) => id) };
}

function playlistLikes(call: SignedInCall) {
  const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
  // An empty set means no filter, and all items are considered then.
  const wanted = new Set(queryList(call, 'mediaItemIds').map(Number));
  const items = playlist.items.filter(({ mediaItemId }) => wanted.size === 0 || wanted.has(mediaItemId));
  return {
    playlistId: playlist.id,
    like: items.flatMap(({ mediaItemId, likedBy }) => {
      // flatMap keeps a returned object as one entry and drops an empty array, which is how items
      // without likes disappear from the answer.
      if (playlist.type === 'favourite') return favouriteLike(call, mediaItemId);
      return likedBy.length > 0 ? { mediaItemId, likedBy } : [];
    }),
  };
}

function albumLikes(call: SignedInCall) {
  const wanted = new Set(queryList(call, 'pictureIds').map(Number));
  // Likes given outside a playlist are kept only as favourites, so the favourites are the source
  // here.
  const liked = favouritesOf(call.world, call.person).items.map(({ pictureId }) => pictureId);
  return { pictureIds: liked.filter(id => wanted.size === 0 || wanted.has(id)) };
}

/** Everybody whose likes the person can come across: friends and the people of shared playlists. */
function likersFor(world: World, person: Person): Person[] {
  const shared = playlistsOf(world, person).flatMap(({ ownerId, members }) => [
    ownerId,
    ...members.map(({ personId }) => personId),
  ]);
  // The set removes people who are both friends and members. The caller is included, because their
  // own likes show up as well.
  const ids = new Set([person.id, ...friendsOf(world, person).map(({ id }) => id), ...shared]);
  return world.people.filter(({ id }) => ids.has(id));
}

function metadata(call: SignedInCall) {
  const { world, person } = call;
  const picture = world.pictures.get(pathNumber(call, 'pictureId'));
  // A missing picture and a hidden one give the same answer, so the caller can't tell which it
  // was.
  if (!picture || !canSeePicture(world, person, picture)) throw notFound('Picture');
  const owner = personById(world, picture.ownerId);
  // takenAt counts milliseconds and the answer whole seconds: 1700000000999 becomes 1700000000. If
  // the owner is not found, name and country are empty.
  return {
    sentBy: owner ? fullName(owner) : '',
    date: Math.floor(picture.takenAt / 1000),
    country: owner?.country ?? '',
    filename: picture.filename,
    fileSize: picture.bytes,
    imageHeight: picture.height,
    imageWidth: picture.width,
  };
}

/** A copy that a friend received carries the same digest, so any copy the person may see opens the file. */
function signOriginal({ world, person, params, origin }: SignedInCall) {
  const digest = digestOf(params.key ?? '');
  // Without a digest nothing may match; otherwise two keys that both lack one would count as
  // equal. The digests are compared first, so canSeePicture is asked only about copies of the
  // wanted file.
  const picture = [...world.pictures.values()].find(
    ({ key, ...other }) =>
      digest && digestOf(key) === digest && canSeePicture(world, person, { key, ...other }),
  );
  if (!picture) throw notFound('Picture');
  const isVideo = params.key?.endsWith('.mp4');
  // Signs the key of the copy that was found, not the one asked for. One record stands for both
  // the still and the video, so the ending is swapped when the request was for .mp4.
  return { signedUrl: signedUrl(origin, isVideo ? picture.key.replace('.jpg', '.mp4') : picture.key) };
}

export const viewerRoutes: Route[] = [
  signedIn('POST /api/v3/social-data/like', like),
  signedIn('POST /api/v3/social-data/unlike', unlike),
  signedIn('GET /api/v3/social-data/playlist/{playlistId}', playlistLikes),
  signedIn('GET /api/v3/social-data/album', albumLikes),
  signedIn('GET /api/v3/social-data/friends', ({ world, person }) => ({
    friends: likersFor(world, person).map(liker => ({ userProfileId: liker.id, name: fullName(liker) })),
  })),
  signedIn('GET /api/v3/photos/{pictureId}/metadata', metadata),
  signedIn('GET /api/v1/signed-url/{bucket}/{key}', signOriginal),
];
