import type { Page } from '@playwright/test';
import { conversationOf } from '../service/friends/conversations';
import { friendshipWith } from '../service/friends/friendships';
import { findPerson } from '../service/world/findRecords';
import { seedAlbum } from '../service/world/seedRecords';
import { expect, test } from './lumoraTest';
import {
  arrive,
  button,
  goBack,
  looks,
  loseResponse,
  noonZone,
  pressUntil,
  refuse,
  secondPhone,
  sees,
  shown,
} from './people';
import { OFFLINE, personOf } from './viewerSteps';

async function openFriends(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Friends', { exact: true }).click();
}

// What the friends sent in the last hours is today's, also after midnight.
test.use({ timezoneId: noonZone() });

for (const look of looks) {
  test(`${look}: a refused answer to a request leaves it open; an album invitation is accepted`, async ({
    page,
    service,
  }) => {
    const priya = findPerson(service.world, 'priya');
    const ruth = findPerson(service.world, 'ruth');
    if (!priya || !ruth) throw new Error('Somebody is missing');
    priya.lastName = '</0><b>constructor';
    const name = `Priya ${priya.lastName}`;
    const album = service.world.playlists.find(entry => entry.name === 'Island Summers');
    const email = 'hannah.brooks@mail.example';
    album?.members.push({ memberId: service.world.nextId(), email, accepted: false, role: 'member' });
    await arrive(page, service, 'hannah', look);
    await openFriends(page);

    refuse(service, 'PUT', '/friends/invites', 'Not today');
    await button(page, `Accept: ${name}`).click();
    await page.getByTestId('doNotSendToAny').click();
    await button(page, 'Confirm').click();
    await sees(page, 'Not today');

    refuse(service, 'DELETE', '/friends/invites', 'Nor this');
    await button(page, `Decline: ${name}`).click();
    await sees(page, `decline ${name}'s friend request?`);
    await button(page, 'Decline').click();
    await sees(page, 'Nor this');
    await button(page, `Decline: ${name}`).click();
    await button(page, 'Decline').click();
    await expect(shown(page, 'Priya')).toHaveCount(0);

    await sees(page, 'Invited you to 1 album');
    await button(page, 'Accept: Elena Marsh').click();
    await expect(shown(page, 'Invited you to')).toHaveCount(0);
    expect(album?.members.at(-1)?.accepted).toBe(true);
  });

  test(`${look}: a friend is renamed, given an album and removed; a request is withdrawn`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    await openFriends(page);
    await button(page, /^Oliver Brooks New messages/).click();
    await sees(page, /^New messages$/);
    await page.getByTestId('navBtnEdit').click();

    const save = page.getByTestId('SaveChanges');
    await expect(save).toBeDisabled();
    await page.getByTestId('tiFriendName').fill('  Uncle   Olli ');
    await button(page, /^Living Room/).click();
    await page.getByRole('radio', { name: /This Week/ }).click();
    await page.getByTestId('SubmitButton').click();
    refuse(service, 'PUT', '/v1/friends/oliver', 'Not today');
    await save.click();
    await sees(page, 'Not today');
    await expect(page.getByRole('heading', { name: 'Oliver Brooks' })).toBeVisible();
    await pressUntil(
      () => save.click({ timeout: 2000 }),
      () => expect(save).toBeHidden({ timeout: 3000 }),
    );
    await sees(page, "You have successfully changed your friend's name.");
    await expect(page.getByTestId('navBtnEdit')).toContainText(/Uncle Olli.*This Week/);
    await goBack(page);

    await button(page, /^Uncle Olli Is that the pier/).click();
    await page.getByTestId('navBtnEdit').click();
    await button(page, 'Unfriend').click();
    await button(page, 'Remove').click();
    await expect(shown(page, 'Uncle Olli')).toHaveCount(0);

    await button(page, /^nora.weiss/).click();
    await sees(page, 'Waiting for your friend to accept');
    await expect(page.getByTestId('SendPhotos')).toBeDisabled();
    await page.getByTestId('navBtnEdit').click();
    await button(page, /^Withdraw/).click();
    await button(page, 'OK').click();
    await expect(shown(page, 'nora.weiss')).toHaveCount(0);
    await expect(page.getByTestId('AddNewFriend')).toBeVisible();
  });

  test(`${look}: a conversation reaches back when it is scrolled, also after a failure`, async ({
    page,
    service,
  }) => {
    const olderPages = () =>
      service.desk.requests.filter(({ url }) => /activities\/friend.*next=\d/.test(url));
    await arrive(page, service, 'hannah', look);
    await openFriends(page);
    await button(page, /^Ruth Brooks/).click();
    await expect(page.getByText('4 days ago', { exact: true })).toBeInViewport();
    await expect(page.getByText('2+').first()).toBeVisible();
    expect(olderPages()).toEqual([]);

    service.desk.addFault({ path: 'activities/friend*next=', status: 500 });
    await page.getByTestId('conversation').hover();
    await expect(async () => {
      for (const way of [800, -1600]) {
        await page.mouse.wheel(0, way);
        await page.waitForTimeout(200);
      }
      await expect(page.getByText(/accepted (the|your) friend request\./i)).toBeInViewport({ timeout: 500 });
    }).toPass({ intervals: [100] });
    expect(
      olderPages()
        .map(({ status }) => status)
        .slice(0, 2),
    ).toEqual([500, 200]);
  });
}

for (const look of looks) {
  test(`${look}: what a friend gets arrives once, although responses are lost, and is in the conversation at once`, async ({
    page,
    service,
  }) => {
    const { world } = service;
    const [hannah, ruth] = [personOf(service, 'hannah'), personOf(service, 'ruth')];
    const friendship = friendshipWith(world, hannah, ruth.username);
    const since = Date.now();
    const sent = () =>
      (friendship ? conversationOf(world, friendship) : [])
        .filter(({ timestamp }) => timestamp > since)
        .map(({ exchange, remark }) => remark?.text ?? exchange?.pictures.get(hannah.id)?.length)
        .reverse();
    seedAlbum(world, hannah, { title: 'Attic', daysAgo: 1, count: 3, kinds: ['meadow'] });
    await arrive(page, service, 'hannah', look);
    await openFriends(page);
    await button(page, /^Ruth Brooks/).click();

    await page.getByTestId('SendPhotos').click();
    await page.getByTestId('PhotosLumora').click();
    await button(page, /^Attic/).click();
    for (const place of [0, 1]) await page.getByTestId(`thumb${place}`).click();
    await button(page, '2 Photos Selected').click();
    await page.route('**/friends/photos/', loseResponse, { times: 1 });
    await button(page, 'Send').click();
    await sees(page, OFFLINE);
    await pressUntil(
      () => button(page, 'Send').click({ timeout: 2000 }),
      () => expect(page.getByTestId('SendPhotos')).toBeVisible({ timeout: 3000 }),
    );
    await button(page, 'Photo 1/2').click();

    await page.getByTestId('btnComment').click();
    const field = page.getByTestId('tiComment');
    // The thread cannot be read either.
    const lost: Promise<void>[] = [];
    await page.route('**/sent/comments*', route => void lost.push(loseResponse(route)));
    await field.fill('The meadow');
    await button(page, 'Send').click();
    await expect(field).toHaveValue('The meadow');
    await page.waitForTimeout(1500);
    await Promise.all(lost);
    await page.unroute('**/sent/comments*');
    await field.fill('The meadow behind the house');
    await button(page, 'Send').click();
    await expect(page.getByTestId('comments').getByText('behind the house')).toBeVisible();
    await expect(field).toHaveValue('');
    expect(sent()).toEqual([2, 'The meadow', 'behind the house']);

    await page.keyboard.press('Escape');
    await page.getByTestId('btnBack').click();
    await expect(page.getByTestId('conversation').getByText('behind the house')).toBeVisible();
  });
}

test('two people become friends; one sends a photo and the other comments on it', async ({
  page,
  service,
  browser,
}) => {
  const [oliver] = await Promise.all([
    secondPhone(browser, service, 'oliver', 'ios'),
    arrive(page, service, 'katrin'),
  ]);
  await Promise.all([openFriends(page), openFriends(oliver)]);

  await page.getByTestId('AddNewFriend').click();
  const field = page.getByTestId('tiCustomEmail');
  await field.fill('nobody');
  await button(page, 'Add Friend').click();
  await sees(page, 'Username not found');
  await expect(field).toHaveValue('nobody');
  await field.fill('oliver');
  await button(page, /^Wohnzimmer/).click();
  await page.getByTestId('addNewPlaylist').click();
  await page.getByTestId('tiPlaylistName').fill('From Oliver');
  await page.getByTestId('Confirm').click();
  await expect(page.getByRole('radio', { name: /^From Oliver.*On 1 Frame/ })).toBeChecked();
  await page.getByTestId('SubmitButton').click();
  await expect(button(page, /^From Oliver.*On 1 Frame/)).toBeVisible();
  await pressUntil(
    () => button(page, 'Add Friend').click({ timeout: 2000 }),
    () => expect(field).toBeHidden({ timeout: 3000 }),
  );
  await sees(page, 'You sent a request to Oliver Brooks');

  await button(oliver, 'Accept: Katrin Vogel').click();
  await oliver.getByTestId('doNotSendToAny').click();
  await button(oliver, 'Confirm').click();
  await button(page, /^Oliver Brooks.*Accepted your friend request/).click();

  await button(oliver, /^Katrin Vogel/).click();
  await oliver.getByTestId('SendPhotos').click();
  const chooser = oliver.waitForEvent('filechooser');
  await oliver.getByTestId('Photos').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'lake.jpg', mimeType: 'image/jpeg', buffer });
  await oliver.getByTestId('PhotoSend').click();

  await button(page, 'Photo 1/1').click();
  await page.getByTestId('btnComment').click();
  await page.getByTestId('tiComment').fill('What a <b>view</b>');
  await button(page, 'Send').click();
  await expect(oliver.getByTestId('conversation').getByText('What a <b>view</b>')).toBeVisible();
  await expect(button(oliver, 'Photo 1/1')).toBeVisible();
  await oliver.context().close();
});
