import type { Locator, Page } from '@playwright/test';
import { announceContent, feedOf } from '../service/activity/feed';
import { createGift, inviteHelper } from '../service/gifts/gifts';
import { invite } from '../service/members/memberships';
import type { Service } from '../service/startService';
import { announceLike } from '../service/viewer/announceLike';
import { seedPlaylist } from '../service/world/seedRecords';
import { expect, quit, test } from './lumoraTest';
import { arrive, type Look, looks, sees, shown } from './people';
import { seededIn } from './routes/seeded';

/**
 * Without a `zyrObject` the key is undefined, and `JSON.stringify` leaves it out of a notification
 * that starts the application.
 */
const push = (zyrEvent: string, zyrObject?: unknown, details: object = {}) => ({
  title: 'The title',
  body: 'The message',
  data: { zyrEvent, payload: { zyrObject, details } },
});
/**
 * `update('like', 'item-like', { playlistId: 7 })` gets the details `{ action: 'item-like',
 * playlistId: 7 }`. An `action` among the given details would replace the one before it.
 */
const update = (kind: string, action: string, details: object = {}) =>
  push('zyrDataUpdate', kind, { action, ...details });

/** A link or a notification, and what its screen shows. */
type Row = [name: string, cause: string | ReturnType<typeof push>, screen: Locator];

/**
 * Changes the world as well as describing it, so call it once per service, or the announcements,
 * the gift and the invitations are made again. The screens are locators and may be built before
 * the page shows anything.
 */
function rows(page: Page, { world, origin }: Service): Row[] {
  const { playlist, frame, album, person } = seededIn(world, origin);
  const family = playlist('Brooks Family');
  const playlistId = family.id;
  const onItsFrame = { playlistId, target: { framePk: frame('Living Room').id } };
  // A picture id that the world lacks gives an empty list, which `flatMap` drops, so `added` holds
  // at most two pictures.
  const added = family.items.slice(0, 2).flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);
  announceContent(world, person('daniel'), family, added);
  announceLike(world, person('daniel'), family, family.items);
  const framePk = frame('Kitchen').id;
  const text = (words: string | RegExp) => shown(page, words);
  const id = (name: string) => page.getByTestId(name).filter({ visible: true });
  // Matches a visible content list only while the body contains the name Brooks Family, so another
  // album's list on a page without that name doesn't pass.
  const anAlbum = id('contentList').and(page.locator('body:has-text("Brooks Family") *'));
  const kitchen = id('framesTab').getByText('Kitchen').filter({ visible: true });
  const feed = feedOf(world, person('hannah'));
  const entry = (type: string) => feed.find(item => item.type === type);
  // A type without an entry raises no error here: the row is built with an undefined id.
  const inFeed = (type: string) => ({ notificationFeedId: entry(type)?.notificationId });
  const actor = (type: string) => ({ username: entry(type)?.data.actorUsername });
  const viewer = id('galleryPager');
  const article = page.frameLocator('iframe').getByText('Hold still');
  // Encoded so that the slashes of the address stay inside one segment of the link. `startWith`
  // encodes the whole link once more for its query.
  const url = encodeURIComponent(`${origin}/cards/better-photos`);
  const { memberId } = invite(world, seedPlaylist(world, person('daniel'), 'Lake Days', []), 'hannah');
  const gift = createGift(world, person('daniel'), {
    recipientName: 'Edith Marsh',
    recipientEmail: 'edith.marsh@mail.example',
    relationship: 'Grandma',
    occasion: 'Birthday',
    occasionTimezone: 'America/Chicago',
  });
  // One code serves two rows: the notification carries it with the gift's id, the `giftinvite/`
  // link alone.
  const { code } = inviteHelper(world, gift, person('hannah').email, person('hannah'));
  const ownAlbum = `playlist/${playlist('Living Room').id}`;
  const sender = 'aunt.june@mail.example';
  // The same event can lead to two screens: a `sharedPlaylists` upload with just a `playlistId`
  // should open the album, and with a `notificationFeedId` as well the viewer. The order of the
  // rows counts too, because the test of starts deals them out by index. A row inserted in the
  // middle hands those after it to the other look.
  return [
    ['photos in an album', update('sharedPlaylists', 'item-upload', { playlistId }), anAlbum],
    [
      'photos by e-mail, with their feed entry',
      push('zyrPhotoReceived', undefined, {
        action: 'email-items-received',
        ...inFeed('email-photo-content'),
      }),
      viewer,
    ],
    ['an invitation to an album', update('sharedPlaylists', 'invite-received'), id('playlistPages')],
    ['a like', update('like', 'item-like', { playlistId }), anAlbum],
    [
      'a new member',
      update('sharedFrames', 'shared-frame-invite-accepted', { target: { framePk } }),
      kitchen,
    ],
    [
      'an album on a frame',
      update('sharedFrames', 'shared-frame-playlist-added', onItsFrame),
      anAlbum.getByRole('img'),
    ],
    ['other news of a frame', update('sharedFrames', 'shared-frame-invite-removed'), id('framesTab')],
    ['a given frame', update('gifting', 'gifting-gift-redeemed-gifter', { target: { framePk } }), kitchen],
    [
      'a given album',
      update('gifting', 'gifting-gift-redeemed-contributor', { target: { playlistId } }),
      anAlbum,
    ],
    [
      'the photo of a friend',
      push('zyrPhotoReceived', actor('friend-content'), {
        action: 'notification-feed-update',
        ...inFeed('friend-content'),
      }),
      viewer,
    ],
    ['a comment', push('zyrFriendComment', actor('friend-comment'), inFeed('friend-comment')), viewer],
    ['a friend request', push('newRequest'), text(/^Friends$/)],
    ['a new transfer', push('zyrDSNewTransfer'), text(/succession/i)],
    [
      'a transfer',
      push('zyrDSTransferComplete', undefined, { albumId: album('Family Archive').id }),
      text('Family Archive'),
    ],
    [
      'news with our own address',
      push('zyrInformationPush', undefined, { redirect_url: 'lumora://frames' }),
      id('framesTab'),
    ],
    ['a deleted album', update('like', 'item-like', { playlistId: 987654 }), text(/no longer/i)],
    [
      'a deleted old album',
      push('zyrDSTransferComplete', undefined, { albumId: 987654 }),
      text(/no longer/i),
    ],
    ['the albums', 'photos', id('playlistPages')],
    ['the frames', 'frames', id('framesTab')],
    ['the feed', 'activity', page.getByRole('heading', { name: 'Activity' })],
    ['casting', 'zyrcast', text(/\bTV\b/)],
    ['an item', `playlist/${playlistId}/item/1`, viewer],
    ['a new album', 'createplaylist', id('tiPlaylistName')],
    ['members of an album', `playlistmembers/${playlistId}`, text('Oliver')],
    ['members of a frame', `framemembers/${frame("Ruth's Bedroom").id}`, text(/^Ruth [A-Z]/)],
    ['a new friend', 'addfriend', text(/add (a )?friend/i)],
    ['tips', 'tips', text(/^Tips/)],
    ['a card page', `brazecontent/none/${url}`, article],
    ['a web page', `webview/${url}`, article],
    ['an album', `playlist/${playlistId}`, anAlbum],
    ['an old album invitation', 'playlistinvite/987654', text(/no longer/i)],
    ['an old gift invitation', 'giftinvite/NOTHING', text(/expired/i)],
    ['a frame', `frame/${framePk}`, kitchen],
    ['a gift', 'giftsetup', text(/gift/i).and(page.locator(':not([role=tablist] *)'))],
    [
      'a request by e-mail',
      update('emailPhotoRequests', 'email-requests-received', { sender, ...inFeed('email-photo-request') }),
      text(/emailed photos from this sender/),
    ],
    [
      'an invitation to a gift',
      update('gifting', 'gifting-invite-contributor', { target: { giftId: gift.id, contributorCode: code } }),
      id('framesTab').getByText(/Edith/),
    ],
    [
      'other news of a friend',
      push('zyrPhotoReceived', { username: person('ruth').username }),
      id('SendPhotos'),
    ],
    ['photos on a frame', update('sharedFrames', 'item-upload', onItsFrame), anAlbum.getByRole('img')],
    [
      'photos in an album, with their feed entry',
      update('sharedPlaylists', 'item-upload', { playlistId, ...inFeed('shared-playlist-content') }),
      viewer,
    ],
    [
      'a like, with its feed entry',
      update('like', 'item-like', { playlistId, ...inFeed('shared-playlist-like') }),
      viewer,
    ],
    [
      'a deleted album of a frame',
      update('sharedFrames', 'shared-frame-playlist-added', { playlistId: 987654, target: { framePk } }),
      text(/no longer/i),
    ],
    ['an open album invitation', `playlistinvite/${memberId}`, id('invitations').getByText(/Lake Days/)],
    ['an open gift invitation', `giftinvite/${code}`, id('invitations').getByText(/Edith/)],
    ['adding to an album', `${ownAlbum}/add`, id('btnPhotos')],
    ['the hint at adding', `${ownAlbum}/fouploadprompt`, text(/Add your own photos/)],
    [
      'the hint at adding, for a deleted album',
      'playlist/987654/nfouploadprompt',
      text(/Add your own photos/),
    ],
    ['the hint at sharing an album', `${ownAlbum}/shareprompt`, text(/Invite your family and friends here/)],
    [
      'the hint at sharing a frame',
      `frame/${frame('Living Room').id}/shareprompt`,
      text(/to assign content for you/),
    ],
  ];
}

/**
 * Quits first, so that the cause meets a real start and the state is saved before the page goes.
 * The rows rely on this, since they sign in once and start many times.
 */
async function startWith(page: Page, { origin }: Service, look: Look, cause: Row[1]) {
  // A string becomes a link, an object becomes JSON: `frames` ends up as
  // `link=lumora%3A%2F%2Fframes` in the address.
  const [name, value] =
    typeof cause === 'string' ? ['link', `lumora://${cause}`] : ['notification', JSON.stringify(cause)];
  await quit(page);
  await page.goto(`${origin}/app/?platform=${look}&${name}=${encodeURIComponent(value)}`);
}

for (const look of looks) {
  test(`a tapped notification or link shows what it is about (${look})`, async ({ page, service }) => {
    // What happens before the sign-in brings no notifications of its own.
    const all = rows(page, service);
    await arrive(page, service, 'hannah', look);
    for (const [name, cause, screen] of all) {
      // Goes back to the Me tab before each cause. Otherwise the screen of the row before could
      // pass for the next one, as with the friend's photo and the comment, which both expect the
      // viewer.
      service.desk.send('link', { url: 'lumora://me' });
      await expect(page.getByTestId('tabMe')).toHaveAttribute('aria-selected', 'true');
      await expect(page.getByTestId('tabMe')).toBeVisible();
      if (typeof cause === 'string') service.desk.send('link', { url: `lumora://${cause}` });
      else service.desk.send('push', { ...cause, opened: true });
      // A soft check notes the failure under the row's name and goes on, so one wrong row doesn't
      // hide the others.
      await expect.soft(screen.first(), name).toBeInViewport();
    }
  });

  test(`a notification or link that starts the application leads there too (${look})`, async ({
    page,
    service,
  }) => {
    // Triples the time limit, as each row loads the application anew.
    test.slow();
    await arrive(page, service, 'hannah', look);
    // A start is slow, so the two looks share the rows.
    const share = rows(page, service).filter((_, index) => looks[index % looks.length] === look);
    // Index 0 falls to the first look, 1 to the second, 2 to the first again, so the two tests
    // together cover the table.
    for (const [name, cause, screen] of share) {
      await startWith(page, service, look, cause);
      await expect.soft(screen.first(), name).toBeInViewport();
    }
  });

  test(`a tapped upload reminder asks for photos and shows them (${look})`, async ({ page, service }) => {
    await arrive(page, service, 'hannah', look);
    // A browser opens the dialogue only within seconds of a press, and a busy machine takes longer.
    const pressing = setInterval(() => void page.keyboard.press('a').catch(() => {}), 1000);
    // Before the click: the push could otherwise reach the page before the browser watches for the dialogue.
    const chooser = page.waitForEvent('filechooser');
    // This click is the first press that the browser asks for; the key presses renew it each
    // second until the dialogue opens.
    await page.getByTestId('tabPhotos').click();
    service.desk.send('push', { ...push('zyrUploadPrompt', {}), opened: true });
    // `finally` stops the key presses whether the dialogue came or the wait failed.
    await (await chooser.finally(() => clearInterval(pressing))).setFiles({
      name: 'a.png',
      mimeType: 'image/png',
      buffer: await page.screenshot(),
    });
    await expect(page.getByTestId('PhotoSend')).toBeVisible();
  });

  test(`a notification during use says its word and leaves the screen alone (${look})`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    await sees(page, 'Brooks Family');
    const target = { playlistName: 'Lake', friend: { fullName: 'Ann Lee' } };
    // The first two rows expect the notification's own title or message. The last two expect words
    // it doesn't contain, such as the sentence put together from Ann Lee and Lake.
    for (const [notification, toast] of [
      [push('zyrFriendComment'), 'The title'],
      [update('like', 'item-like'), 'The message'],
      [update('sharedFrames', 'shared-frame-invite-received'), 'New Frame Invitation'],
      [update('sharedPlaylists', 'invite-accepted', { target }), 'Ann Lee joined your album Lake.'],
    ] as const) {
      // Sent without `opened: true`, unlike in the tests above, so it counts as received and not
      // as tapped.
      service.desk.send('push', notification);
      await sees(page, toast);
    }
    // The sign-in has told the service the language of this phone.
    const isTold = () =>
      service.desk.requests.some(({ method, url }) => /PUT.*auth.settings/.test(method + url));
    // Must come before the change below: a late report of the phone's language could overwrite
    // `de_DE`, and the German heading might not appear.
    await expect.poll(isTold).toBe(true);
    await page.request.post(`${service.origin}/desk/account`, {
      data: { username: 'hannah', locale: 'de_DE' },
    });
    await sees(page, /^Alben$/);
    // The albums are still on screen after four notifications and a change of language.
    await expect(page.getByTestId('playlistPages')).toBeVisible();
  });
}
