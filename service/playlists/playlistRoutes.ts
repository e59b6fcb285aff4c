/*
 * Offers the playlist API: listing, paging, creating, renaming and deleting playlists, and adding,
 * removing, sorting, moving and captioning their items. Handlers usually find the playlist through
 * visiblePlaylist or, for renaming, deleting and removing items, through ownPlaylist, before they
 * touch anything. Items are named by clients as "mediaItemId:n", the form that uniqueHtmlId
 * builds. Changes to items or name are followed by touch, so that the version moves on.
 */
import { isTrue, listOf, pathNumber, queryList, queryNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound } from '../http/serviceError';
import { ownPlaylist, playlistsOf, visibleFrame, visiblePlaylist } from '../world/findRecords';
import type { Picture, Playlist, SortOrder } from '../world/records';
import { createPlaylist, ensureOwnPlaylist, erasePlaylist } from './createPlaylist';
import { addPictures, erasePicture, orderedItems, touch, uniqueHtmlId } from './playlistItems';
import { pageResponse, playlistResponse, slideResponse } from './playlistResponses';

const ORDERS: SortOrder[] = ['MOST_RECENTLY_ADDED', 'LEAST_RECENTLY_ADDED', 'CUSTOM'];

/**
 * Offset and size come from the query; where they are undefined, the defaults of pageResponse
 * apply and the whole playlist is returned.
 */
const page = (call: SignedInCall, playlist: Playlist) =>
  pageResponse(call.world, call.origin, playlist, queryNumber(call, 'offset'), queryNumber(call, 'size'));

/** Reads picture ids as they stand in an album (numbers) or in a playlist ("mediaItemId:n"). */
export function picturesByIds({ world, person }: SignedInCall, ids: unknown[]): Picture[] {
  // A person may use pictures of their own and those in playlists that playlistsOf gives them. The
  // set is built once, before the ids are walked through.
  const reachable = new Set(
    playlistsOf(world, person).flatMap(({ items }) => items.map(item => item.pictureId)),
  );
  return ids.map(id => {
    // parseInt stops at the colon, so "812:40" and 812 both lead to picture 812. Text without a
    // leading number gives NaN and ends as not found. One bad id fails the whole request.
    const picture = world.pictures.get(Number.parseInt(textOf(id), 10));
    if (!picture || (picture.ownerId !== person.id && !reachable.has(picture.id))) throw notFound('Picture');
    return picture;
  });
}

function addContent(call: SignedInCall) {
  const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
  // Playlists that the service or an outside source fills are closed to photos added by hand.
  if (playlist.type !== 'normal') throw notAllowed('This playlist takes no photos');
  let ids: unknown;
  // The ids arrive as JSON text within the body. A missing field fails inside the same block, so
  // it gets the same message as broken JSON.
  try {
    ids = JSON.parse(requiredText(call.body, 'picture_ids'));
  } catch {
    throw invalid('picture_ids must be a list');
  }
  // The ids are resolved before addPictures starts, so an unknown picture leaves the playlist
  // unchanged.
  addPictures(call.world, call.person, playlist, picturesByIds(call, listOf(ids)));
  return { success: true };
}

function removeContent(call: SignedInCall) {
  const { world, person } = call;
  const playlist = ownPlaylist(world, person, pathNumber(call, 'playlistId'));
  const ids = new Set(queryList(call, 'id'));
  // The removed items are kept aside because their picture ids are still needed below, after the
  // playlist has let go of them.
  const removed = playlist.items.filter(item => ids.has(uniqueHtmlId(item)));
  playlist.items = playlist.items.filter(item => !removed.includes(item));
  touch(playlist);
  if (isTrue(call.query.get('delPhoto'))) {
    for (const { pictureId } of removed) {
      const picture = world.pictures.get(pictureId);
      // With delPhoto, only the person's own pictures are erased, and erasePicture takes them out
      // of every other playlist too. Pictures of other people merely leave this playlist.
      if (picture?.ownerId === person.id) erasePicture(world, picture);
    }
  }
  return { success: true, removed: removed.length };
}

function moveItems(call: SignedInCall) {
  const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
  const wanted = listOf(call.body.items).map(textOf);
  // The move starts from the order that is shown, not the stored one, so items that are not moved
  // keep their places relative to each other.
  const items = orderedItems(playlist);
  const byId = new Map(items.map(item => [uniqueHtmlId(item), item]));
  // Moved items follow the order of the request, and ids that are not in the playlist are dropped
  // silently.
  const moved = wanted.flatMap(id => byId.get(id) ?? []);
  const others = items.filter(item => !moved.includes(item));
  const index = Number(call.body.moveToIndex) || 0;
  // The index counts among the items that stay. With a, b, c, d and a request to move d and a to
  // index 1, b and c stay and the result is b, d, a, c.
  playlist.items = [...others.slice(0, index), ...moved, ...others.slice(index)];
  // Without this switch orderedItems would sort by date again and the move would not show.
  playlist.sortOrder = 'CUSTOM';
  touch(playlist);
  return { success: true };
}

/** The item of a social source that a caption request names, as "mediaItemId:n". */
function socialItem(playlist: Playlist, id: string) {
  const item = playlist.items.find(entry => uniqueHtmlId(entry) === id);
  if (!item) throw notFound('Item');
  return item;
}

function matchingSlides(call: SignedInCall) {
  const { world, person, origin } = call;
  const playlist = visiblePlaylist(world, person, pathNumber(call, 'playlistId'));
  const [keys, mediaItems, pictures] = ['s3Keys', 'mediaItemIds', 'pictureIds'].map(
    name => new Set(queryList(call, name)),
  );
  // A request without any of the three filters gets every item; otherwise an item needs to match
  // just one of them.
  const everything = !keys?.size && !mediaItems?.size && !pictures?.size;
  const items = orderedItems(playlist).filter(
    item =>
      everything ||
      keys?.has(world.pictures.get(item.pictureId)?.key ?? '') ||
      mediaItems?.has(String(item.mediaItemId)) ||
      pictures?.has(String(item.pictureId)),
  );
  const slides = items.flatMap(item => slideResponse(world, origin, item));
  // The slides are not paged here, so there is never a next page.
  return { id: playlist.id, name: playlist.name, type: playlist.type, slides, hasNext: false };
}

/**
 * The last route, resources/init, may be called repeatedly: ensureOwnPlaylist returns the existing
 * playlist if there is one.
 */
export const playlistRoutes: Route[] = [
  signedIn('GET /api/v6/playlists', ({ world, person, origin }) =>
    playlistsOf(world, person).map(playlist => playlistResponse(world, origin, person, playlist)),
  ),
  signedIn('GET /api/v4/playlists/{playlistId}', call =>
    page(call, visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'))),
  ),
  signedIn('GET /api/v3/shared-frames/{frameId}/playlists/{playlistId}/slides', call => {
    const frame = visibleFrame(call.world, call.person, pathNumber(call, 'frameId'));
    const playlist = call.world.playlists.find(({ id }) => id === pathNumber(call, 'playlistId'));
    // Access comes from the frame: a playlist is shown if it lies on a frame the person can see,
    // without a check of the playlist itself. A playlist that does not exist and one that is not
    // on the frame get the same answer.
    if (!playlist || !frame.playlistIds.includes(playlist.id)) throw notFound('Playlist');
    return page(call, playlist);
  }),
  signedIn('GET /api/v1/playlists/{playlistId}', matchingSlides),
  signedIn('GET /api/v3/picture/assigned', call => {
    const pictureId = queryNumber(call, 'id');
    // Only playlists that playlistsOf gives this person are searched. A picture in none of them
    // yields an empty list and no error.
    const holders = playlistsOf(call.world, call.person).filter(playlist =>
      playlist.items.some(item => item.pictureId === pictureId),
    );
    return { data: [{ id: pictureId, playlistIds: holders.map(({ id }) => id) }] };
  }),
  signedIn('POST /api/v3/playlists', ({ world, person, body }) => {
    const playlist = createPlaylist(world, person, requiredText(body, 'name'));
    return { playlistId: playlist.id };
  }),
  signedIn('POST /api/d/slideshow/rename/json', ({ world, person, body }) => {
    const playlist = ownPlaylist(world, person, Number(body.id));
    if (playlist.type === 'email' || playlist.type === 'dropbox')
      throw notAllowed('This playlist keeps its name');
    playlist.name = requiredText(body, 'name');
    touch(playlist);
    return { success: true };
  }),
  signedIn('DELETE /api/v1/playlists/{playlistId}', call => {
    // erasePlaylist also takes the id off every frame, so no frame keeps pointing to a deleted
    // playlist.
    erasePlaylist(call.world, ownPlaylist(call.world, call.person, pathNumber(call, 'playlistId')));
    return { success: true };
  }),
  signedIn('POST /api/d/slideshow/{playlistId}/photos', addContent),
  signedIn('DELETE /api/v3/playlists/{playlistId}/items', removeContent),
  signedIn('POST /api/v3/playlists/{playlistId}/items/sort', call => {
    const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
    // Looking the value up in the list both rejects unknown text and gives it the SortOrder type.
    const order = ORDERS.find(entry => entry === call.body.order);
    if (!order) throw invalid('Unknown order');
    // The order on show is stored before the switch. Going from newest first to CUSTOM therefore
    // keeps what the person sees; the other two orders are sorted again on reading.
    playlist.items = orderedItems(playlist);
    playlist.sortOrder = order;
    touch(playlist);
    return { success: true };
  }),
  signedIn('POST /api/v3/playlists/{playlistId}/items/seq', moveItems),
  signedIn('PATCH /api/v3/playlists/{playlistId}/items/caption', call => {
    const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
    const item = socialItem(playlist, textOf(call.body.playlistItemId));
    // A caption may be changed by whoever added the item and by the owner of the playlist; other
    // members are refused.
    if (item.addedBy !== call.person.id && playlist.ownerId !== call.person.id) throw notAllowed();
    item.caption = textOf(call.body.caption);
    return { success: true };
  }),
  signedIn('GET /api/v3/playlists/{playlistId}/items/caption', call => {
    const playlist = visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
    return { caption: socialItem(playlist, call.query.get('id') ?? '').caption ?? '' };
  }),
  signedIn('POST /api/v3/users/resources/init', ({ world, person }) => ({
    emailPlaylistId: ensureOwnPlaylist(world, person, 'email').id,
    favouritePlaylistId: ensureOwnPlaylist(world, person, 'favourite').id,
  })),
];
