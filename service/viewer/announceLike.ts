/*
 * Writes a feed entry and a notification for each person whom new likes in a playlist concern. It
 * goes through everybody in the world, gathers the liked pictures that matter to each and passes
 * over those with none.
 */
import { addFeedEntry, photoCount, pictureFields } from '../activity/feed';
import { notify } from '../notifications/notify';
import { fullName, playlistsOf } from '../world/findRecords';
import type { Person, Playlist, PlaylistItem } from '../world/records';
import type { World } from '../world/world';

/** The owner of a playlist hears of every like in it, a member of those for the photos they added. */
export function announceLike(world: World, liker: Person, playlist: Playlist, items: PlaylistItem[]) {
  const { id: playlistId, name: playlistName } = playlist;
  const actorName = fullName(liker);
  for (const person of world.people) {
    // If the owner added one of the liked photos and a member two, the owner hears of three and
    // the member of two. Items whose picture is gone don't count.
    const pictures = items
      .filter(({ addedBy }) => [addedBy, playlist.ownerId].includes(person.id))
      .flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);
    const [first] = pictures;
    // Likers don't hear of their own likes, nor do people who added photos but no longer have the
    // playlist among theirs.
    if (!first || person === liker || !playlistsOf(world, person).includes(playlist)) continue;
    // The escaped names stay in the template as placeholders with their values in data, while the
    // count is written in at once.
    const { notificationId } = addFeedEntry(world, person, {
      type: 'shared-playlist-like',
      template: `\${actorName} liked ${photoCount(pictures.length)} in \${playlistName}`,
      actorId: liker.id,
      pictureId: first.id,
      data: { actorName, playlistId, playlistName, ...pictureFields(pictures) },
    });
    notify(world, person, {
      title: playlistName,
      body: `${actorName} liked ${photoCount(pictures.length)} in ${playlistName}`,
      event: 'zyrDataUpdate',
      object: 'like',
      details: { action: 'item-like', playlistId },
      notificationFeedId: notificationId,
    });
  }
}
