/*
 * Opens the full-screen viewers on seeded pictures and on entries of hannah's activity feed. The
 * feed is built anew from the world for each lookup.
 */
import { feedOf } from '../../service/activity/feed';
import { pictureUrl } from '../../service/media/mediaUrls';
import { inPlaylist, type RouteSamples, type Seeded, somePictures } from './seeded';

const SENDER = 'rosa.keller@mail.example';

const entriesOf = ({ world, person }: Seeded) => feedOf(world, person('hannah'));

/**
 * Opens a photo with its comments showing, so it needs a feed entry and a picture that exist
 * together.
 */
function commentedPhoto(seeded: Seeded) {
  const entry = entriesOf(seeded).find(({ type }) => type === 'friend-comment');
  // The fallback to 0 only satisfies the lookup's type; a missing entry is caught by the check
  // that follows.
  const picture = seeded.world.pictures.get(entry?.pictureId ?? 0);
  if (!entry || !picture) throw new Error('Nobody has commented on a photo');
  return {
    content: [
      { id: picture.key, previewUrl: pictureUrl(seeded.origin, picture, 'preview'), caption: 'The pier' },
    ],
    friend: String(entry.data.actorUsername),
    fullName: entry.data.actorName,
    openComments: true,
  };
}

export const viewerRoutes: RouteSamples = {
  // Compares the actor's name with an e-mail address, as this entry comes from a sender by mail.
  // Without a match the id is undefined.
  ActivityFeedContentViewer: seeded => ({
    notificationId: entriesOf(seeded).find(({ data }) => data.actorName === SENDER)?.notificationId,
  }),
  ActivityMediaViewer: commentedPhoto,
  AddOrUpdateCaption: seeded => ({
    content: { ...somePictures(seeded)[0], caption: 'At the lake' },
    contentGroup: 'playlist',
  }),
  AlbumContentViewer: ({ album }) => ({ contentGroupId: album('Summer at Crescent Lake').id }),
  EmailSenderContentViewer: () => ({ email: SENDER }),
  FramePlaylistContentViewer: inPlaylist,
  // The index counts from zero, so the viewer starts at the first item.
  PlaylistContentViewer: seeded => ({ ...inPlaylist(seeded), index: 0 }),
};
