/*
 * Offers the desk a choice of push notifications for one person and sends the chosen one. The
 * samples are pairs of name and content, built afresh on each request from the person's feed,
 * playlists, frames and gifts, with a few fixed ones after them. The GET route answers with the
 * names alone. The POST route builds the list again and looks up the posted name, so the name is
 * the key between the two requests, and one whose record has gone meanwhile is not found.
 */
import { type FeedEntry, feedOf } from '../activity/feed';
import { gifts, helperPerson } from '../gifts/gifts';
import { isTrue, requiredText, textOf } from '../http/fields';
import { type Call, open, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { digestOf } from '../media/mediaUrls';
import { openInvitation } from '../members/memberships';
import { type Notice, notify } from '../notifications/notify';
import { framesOf, playlistsOf } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';
import { namedPerson } from './namedPerson';

/**
 * The title is left out because sendSample fills title and body with the same text; without a
 * body, the sample's name serves.
 */
type Content = Omit<Notice, 'title' | 'body'> & { body?: string };
type Sample = [name: string, content: Content];

/**
 * Puts the action beside the other details: update('like', 'item-like', { playlistId: 7 }) has the
 * details { action: 'item-like', playlistId: 7 }.
 */
const update = (object: string, action: string, details: object = {}): Content => ({
  event: 'zyrDataUpdate',
  object,
  details: { action, ...details },
});

/** What the service sends along with each kind of feed item. */
function feedSample({ type, data }: FeedEntry): Sample | undefined {
  // The whole table is built for each entry though one row is used, so fields that this kind of
  // entry lacks are simply undefined in the other rows.
  const { actorName, actorUsername, playlistId, framePk, albumId, s3Keys } = data;
  const friend = { username: actorUsername, fullName: actorName };
  const samples: Record<string, Sample> = {
    'friend-content': [
      'Photos from a friend',
      { event: 'zyrPhotoReceived', object: friend, details: { action: 'notification-feed-update' } },
    ],
    'friend-comment': [
      'Comment',
      { event: 'zyrFriendComment', object: friend, md5: digestOf(String(s3Keys)) },
    ],
    'email-photo-content': [
      'Photos by e-mail',
      { event: 'zyrPhotoReceived', details: { action: 'email-items-received', playlistId } },
    ],
    'email-photo-request': [
      'E-mail request',
      update('emailPhotoRequests', 'email-requests-received', { sender: actorName }),
    ],
    'shared-playlist-content': [
      'Photos in an album',
      update('sharedPlaylists', 'item-upload', { playlistId }),
    ],
    'shared-playlist-like': ['Like', update('like', 'item-like', { playlistId })],
    'shared-frame-playlist': [
      'Album on a frame',
      update('sharedFrames', 'shared-frame-playlist-added', { playlistId, target: { framePk } }),
    ],
    'digital-succession-transfer-complete': [
      'Transfer complete',
      { event: 'zyrDSTransferComplete', details: { albumId } },
    ],
  };
  // A type without a row gives undefined, and feedSamples then leaves the entry out.
  return samples[type];
}

const feedSamples = (world: World, person: Person) =>
  feedOf(world, person).flatMap((entry): Sample[] => {
    // The empty array lets the destructuring succeed for an entry without a sample; content is
    // then undefined and the entry is dropped below.
    const [name, content] = feedSample(entry) ?? [];
    // Fills the marks of the template from the entry's data: "${actorName} sent you a photo" with
    // the actorName Ann becomes "Ann sent you a photo".
    const body = entry.template.replace(/\$\{(\w+)\}/g, (_, field) => textOf(entry.data[field]));
    // The suffix keeps these names apart from the other samples, and the id ties the notification
    // to its feed entry. Two entries of one kind share a name, so samplesFor keeps the earlier.
    return content
      ? [[`${name}, with its feed item`, { ...content, body, notificationFeedId: entry.notificationId }]]
      : [];
  });

const frameSamples = (world: World, person: Person): Sample[] => [
  ...world.frames
    .filter(frame => openInvitation(world, person, frame))
    .map(
      ({ id, name }): Sample => [
        `Invitation to the frame ${name}`,
        update('sharedFrames', 'shared-frame-invite-received', { target: { framePk: id } }),
      ],
    ),
  ...framesOf(world, person).map(
    ({ id, name }): Sample => [
      `Somebody joined the frame ${name}`,
      update('sharedFrames', 'shared-frame-invite-accepted', { target: { framePk: id } }),
    ],
  ),
];

const giftSamples = (world: World, person: Person) =>
  world.store(gifts).flatMap((gift): Sample[] => {
    // A gift refers to its frame by frameId, but the notification carries the frame's id. No
    // matching frame leaves this undefined, which the choices below read as a gift not yet
    // redeemed.
    const framePk = world.frames.find(({ frameId }) => frameId === gift.frameId)?.id;
    // Compares the person objects themselves, so helperPerson has to return the record held by the
    // world and not a copy.
    const helper = gift.helpers.find(entry => helperPerson(world, entry) === person);
    const target = { giftId: gift.id, playlistId: gift.playlistId, contributorCode: helper?.code, framePk };
    const sample = (name: string, action: string): Sample[] => [
      [`${name} (${gift.occasion})`, update('gifting', action, { target })],
    ];
    // The owner is handled first and gets exactly one sample, which depends on whether the gift
    // has its frame.
    if (gift.ownerId === person.id)
      return framePk
        ? sample('Gift redeemed', 'gifting-gift-redeemed-gifter')
        : sample('Gift invitation accepted', 'gifting-invite-accepted');
    // A helper who accepted hears of the redeeming once there is a frame. One who has neither
    // accepted nor declined gets the invitation. Somebody who declined, who accepted while there
    // is no frame, or who is no helper gets nothing.
    if (helper?.acceptedAt && framePk) return sample('Gift redeemed', 'gifting-gift-redeemed-contributor');
    return helper && !helper.acceptedAt && !helper.declinedAt
      ? sample('Invitation to a gift', 'gifting-invite-contributor')
      : [];
  });

function playlistSamples(world: World, person: Person): Sample[] {
  // One normal playlist is enough for both samples; without one there are none.
  const playlist = playlistsOf(world, person).find(({ type }) => type === 'normal');
  if (!playlist) return [];
  return [
    [`Photos in ${playlist.name}`, update('sharedPlaylists', 'item-upload', { playlistId: playlist.id })],
    [`Like in ${playlist.name}`, update('like', 'item-like', { playlistId: playlist.id })],
  ];
}

/** Notifications about records that the person really has, so that a tap leads somewhere; the first of each name. */
function samplesFor(call: Call): Sample[] {
  const person = namedPerson(call);
  const samples: Sample[] = [
    ...[feedSamples, playlistSamples, frameSamples, giftSamples].flatMap(make => make(call.world, person)),
    ['Friend request', { event: 'newRequest' }],
    ['Upload reminder', { event: 'zyrUploadPrompt' }],
    [
      'News from Lumora',
      { event: 'zyrInformationPush', details: { redirect_url: `${call.origin}/pages/news` } },
    ],
  ];
  // Keeps an entry only at the first position of its name: A, B, A leaves the first two.
  // sendSample searches by name, so a later duplicate could not be chosen anyway.
  return samples.filter(([name], index) => samples.findIndex(([other]) => other === name) === index);
}

function sendSample(call: Call) {
  const name = requiredText(call.body, 'name');
  const [, content] = samplesFor(call).find(([sampleName]) => sampleName === name) ?? [];
  if (!content) throw notFound('Notification');
  // A fixed sample has no body, so "Friend request" becomes both its title and its text.
  const body = content.body ?? name;
  notify(
    call.world,
    namedPerson(call),
    { ...content, title: body, body },
    { opened: isTrue(call.body.opened) },
  );
  return { success: true };
}

/**
 * Both routes take the person from the username in the request, as namedPerson reads it.
 */
export const samplePushRoutes: Route[] = [
  open('GET /desk/sample-pushes', call => samplesFor(call).map(([name]) => name)),
  open('POST /desk/sample-pushes', sendSample),
];
