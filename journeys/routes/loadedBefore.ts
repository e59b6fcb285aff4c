/*
 * Lists, for each route that needs it, the store actions to dispatch before it is opened. The
 * payloads use the same seeded lookups as the route parameters, so a screen finds data under the
 * id it was opened with. Routes without an entry need no action.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RouteName } from '@/navigation/routeParams';
import { ofEvent, type Seeded, somePictures } from './seeded';

const senderPhotos = (): Action[] => [
  { type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER, payload: { email: 'rosa.keller@mail.example' } },
];

const eventGuests = (seeded: Seeded): Action[] => [
  { type: types.LIST_EVENT_MEMBERS, payload: ofEvent(seeded) },
  { type: types.LIST_CENSORED_CONTENTS, payload: ofEvent(seeded) },
];

function picks(seeded: Seeded): Action[] {
  const assets = somePictures(seeded).map(({ previewUrl }) => ({ uri: previewUrl, type: 'image/jpeg' }));
  // Clearing has to come first; in the other order it would drop the pictures just added.
  return [{ type: types.CLEAR_SELECTED_ASSETS }, { type: types.GET_ASSETS_SUCCESS, payload: { assets } }];
}

/** Some screens show what the screen before them has put into the store. */
export const loadedBefore: { [Name in RouteName]?: (seeded: Seeded) => Action[] } = {
  EmailManageSendersContent: senderPhotos,
  EmailSenderContentViewer: senderPhotos,
  EventContributorItems: eventGuests,
  EventContributors: eventGuests,
  EventContributorsAlbum: eventGuests,
  // The frame must be the "Kitchen" one that giftsRoutes opens this screen with, by the same
  // frameId field.
  GiftViewMessages: ({ frame }) => [
    {
      type: types.GET_FRAME_GIFT_GREETINGS_SUCCESS,
      payload: {
        frameId: frame('Kitchen').frameId,
        greetings: [{ greetingId: 1, message: 'Happy birthday!', firstName: 'Ruth' }],
      },
    },
  ],
  // Must name the same playlist as the PlaylistMembers sample in membersRoutes.
  PlaylistMembers: ({ playlist }) => [
    { type: types.SHARED_PLAYLIST_MEMBERS, payload: { playlistId: playlist('Brooks Family').id } },
  ],
  SelectedContentPreview: seeded => [
    { type: types.SET_SELECTED_ALBUM_CONTENT, payload: { selectedContents: somePictures(seeded) } },
  ],
  UploadPreview: picks,
};
