/*
 * Turns playlists and their items into the answers that clients read: single slides, pages of
 * slides, covers, and the summary with sharing and frames. Items hold only a picture id, so slides
 * and covers look the picture up in the world and leave out an item whose picture is gone. Order
 * comes from orderedItems throughout, so covers match the first slides.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { itemUrl, videoUrl } from '../media/mediaUrls';
import { framesOf, fullName, personById } from '../world/findRecords';
import type { Person, Playlist, PlaylistItem } from '../world/records';
import type { World } from '../world/world';
import { orderedItems, uniqueHtmlId } from './playlistItems';

const DEGREES: Record<number, number> = { 3: 180, 4: 180, 5: 90, 6: 90, 7: 270, 8: 270 };
const COVERS = 4;

/**
 * Returns a list of one slide or none, so that callers can use flatMap and missing pictures drop
 * out.
 */
export function slideResponse(world: World, origin: string, item: PlaylistItem) {
  const picture = world.pictures.get(item.pictureId);
  if (!picture) return [];
  const sender = personById(world, item.addedBy);
  // The same id goes out under two names, and removing, moving and captioning items expect it back
  // in this form.
  const id = uniqueHtmlId(item);
  return [
    {
      uniqueHtmlId: id,
      playlistItemId: id,
      mediaItemId: item.mediaItemId,
      dbId: picture.id,
      category: item.category,
      mediaType: picture.duration > 0 ? 'video' : 'photo',
      thumbnailUrl: itemUrl(origin, picture, item.category, 'thumbnail'),
      previewUrl: itemUrl(origin, picture, item.category, 'preview'),
      originalUrl: itemUrl(origin, picture, item.category, 'original'),
      ...(picture.duration > 0 && {
        videoUrl: videoUrl(origin, picture),
        duration: picture.duration,
        videoDuration: picture.duration,
      }),
      orientation: picture.orientation,
      rotation: DEGREES[picture.orientation] ?? 0,
      caption: item.category === 'zyr' ? picture.caption : '',
      username: sender?.username ?? '',
      userProfileId: item.addedBy,
      s3Key: picture.key,
    },
  ];
}

/** Without a size the page holds every item, which select-all relies on. */
export function pageResponse(
  world: World,
  origin: string,
  playlist: Playlist,
  offset = 0,
  size = Number.POSITIVE_INFINITY,
) {
  const items = orderedItems(playlist);
  // With 30 items, offset 20 and size 20, the end is 30 and hasNext is false. The returned offset
  // is this end, ready to be sent as the start of the next page. Positions count items and not
  // slides, so a page may hold fewer slides than its size without upsetting the paging.
  const end = Math.min(offset + size, items.length);
  return {
    id: playlist.id,
    name: playlist.name,
    type: playlist.type,
    slides: items.slice(offset, end).flatMap(item => slideResponse(world, origin, item)),
    offset: end,
    hasNext: end < items.length,
    sortOrder: playlist.sortOrder,
    pictureCount: items.length,
  };
}

export function coversOf(world: World, origin: string, playlist: Playlist) {
  // The cut to four comes before the lookup, so a missing picture leaves fewer covers and no later
  // item moves up.
  return orderedItems(playlist)
    .slice(0, COVERS)
    .flatMap(item => {
      const picture = world.pictures.get(item.pictureId);
      if (!picture) return [];
      return [{ url: itemUrl(origin, picture, item.category, 'preview'), orientation: picture.orientation }];
    });
}

function sharingOf(world: World, origin: string, person: Person, playlist: Playlist) {
  const owner = personById(world, playlist.ownerId);
  // A playlist without members reports null for sharing, as does one whose owner cannot be found.
  if (playlist.members.length === 0 || !owner) return null;
  // A member may have no account yet; then the email address stands in for the name, and username
  // and avatar are left out.
  const listed = playlist.members.map(member => {
    const account = personById(world, member.personId);
    return {
      memberId: member.memberId,
      email: member.email,
      fullName: account ? fullName(account) : member.email,
      ...(account && {
        username: account.username,
        userProfileId: account.id,
        avatar: { url: avatarUrl(origin, account) },
      }),
      ...(member.accepted && { contributorId: member.personId }),
    };
  });
  // The contributorId is set only for members who have accepted, and its presence alone divides
  // the list into contributors and open invites.
  return {
    is_owner: owner.id === person.id,
    owner: {
      userProfileId: owner.id,
      username: owner.username,
      firstName: owner.firstName,
      lastName: owner.lastName,
      avatar: { url: avatarUrl(origin, owner) },
    },
    contributors: listed.filter(entry => entry.contributorId),
    invites: listed.filter(entry => !entry.contributorId),
  };
}

/**
 * The answer depends on who asks: is_owner and on_frames are worked out for the given person, so
 * two members can get different answers for one playlist. The covers are sent as JSON text inside
 * the JSON answer, so a client has to parse that field separately.
 */
export function playlistResponse(world: World, origin: string, person: Person, playlist: Playlist) {
  const { id, name, type, version, updatedAt, giftId, eventHostId } = playlist;
  return {
    id,
    name,
    type,
    version,
    picture_count: playlist.items.length,
    last_updated_date: new Date(updatedAt).toISOString(),
    cover_urls: JSON.stringify(coversOf(world, origin, playlist)),
    sharing: sharingOf(world, origin, person, playlist),
    on_frames: framesOf(world, person)
      .filter(frame => frame.playlistIds.includes(id))
      .map(frame => ({ pk: frame.id, name: frame.name, serial_number: frame.serial })),
    ...(giftId && { giftId }),
    ...(eventHostId && { eventHostId }),
  };
}
