/*
 * Goes through the people of the world and gives each one who has the frame, except the sender, a
 * feed entry and then a notification. The entry comes first because the notification carries its
 * id.
 */
import { addFeedEntry } from '../activity/feed';
import { notify } from '../notifications/notify';
import { framesOf, fullName } from '../world/findRecords';
import type { Frame, Person, Playlist } from '../world/records';
import type { World } from '../world/world';

/** Tells the others of a shared frame that somebody put a playlist on it. */
export function announcePlaylistOnFrame(
  world: World,
  sender: Person,
  frame: Frame,
  { id: playlistId, name: playlistName }: Playlist,
  timestamp = Date.now(),
) {
  const actorName = fullName(sender);
  for (const person of world.people) {
    // Both checks compare objects, not ids, so the sender and the frame must be the world's own
    // records.
    if (person === sender || !framesOf(world, person).includes(frame)) continue;
    // The escaped placeholders stay literal in the template, and data holds their values under the
    // same names.
    const { notificationId } = addFeedEntry(world, person, {
      type: 'shared-frame-playlist',
      template: `\${actorName} added \${playlistName} to \${frameName}`,
      timestamp,
      actorId: sender.id,
      data: { actorName, playlistId, playlistName, framePk: frame.id, frameName: frame.name },
    });
    notify(world, person, {
      title: frame.name,
      body: `${actorName} added ${playlistName} to ${frame.name}`,
      event: 'zyrDataUpdate',
      object: 'sharedFrames',
      details: { action: 'shared-frame-playlist-added', playlistId, target: { framePk: frame.id } },
      notificationFeedId: notificationId,
    });
  }
}
