import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { expect, test } from './lumoraTest';
import { arrive, button, chooseFor, looks, pressUntil, refuse, secondPhone, sees, shown } from './people';

const openFrames = (page: Page) => page.getByRole('tab', { name: 'Frames' }).click();

/** Sam and Elena come back to this frame. */
function visitedLast({ world }: Service) {
  const frame = world.frames.find(({ name }) => name === 'Sunroom');
  for (const person of world.people.filter(({ lastName }) => lastName === 'Marsh')) {
    person.details.last_accessed_frame = String(frame?.id);
  }
  return frame;
}

async function openMembers(page: Page) {
  await page.getByTestId('frameMembers').click();
  await sees(page, /^Owner$/);
}

for (const look of looks) {
  test(`${look}: an admin clears the invitations of a frame and leaves it`, async ({ page, service }) => {
    const frame = visitedLast(service);
    await arrive(page, service, 'sam', look);
    await openFrames(page);
    await openMembers(page);

    await sees(page, /^Unable to join$/);
    await chooseFor(page, 'George Marsh', /^Remove invitation$/i);
    await button(page, 'Confirm').click();
    await sees(page, 'Member removed');

    await chooseFor(page, 'june.marsh@mail.example', 'Learn more');
    await sees(page, 'Admin of this frame can:');
    await button(page, 'Close').click();
    expect(frame?.members.at(-1)?.role).toBe('member');
    await chooseFor(page, 'june.marsh@mail.example', /^Remove invitation$/i);
    await button(page, 'Confirm').click();
    await sees(page, 'Sharing with 1/20 members');

    await chooseFor(page, 'Sam Marsh', 'Leave Frame');
    await button(page, 'Confirm').click();
    await sees(page, 'Frame removed');
    await expect(page.getByRole('tab', { name: 'Frames' })).toHaveAttribute('aria-selected', 'true');
    expect(frame?.members).toEqual([]);
  });

  test(`${look}: somebody who sees an album on their frame is made a member of it`, async ({
    page,
    service,
  }) => {
    // Only Sam's own album remains on the frame.
    visitedLast(service)?.playlistIds.shift();
    await arrive(page, service, 'sam', look);
    await openFrames(page);
    // Before its album is known and the frame drawn, the picture leads nowhere.
    await pressUntil(
      () => page.getByTestId('framePicture').click({ timeout: 2000 }),
      () => button(page, 'Members').click({ timeout: 3000 }),
    );
    await sees(page, 'Viewers from this frame');
    await button(page, 'Learn more').click();
    await sees(page, 'can be seen by the owner and the admins');
    await button(page, 'Close').click();
    await chooseFor(page, 'Elena Marsh', 'Add to album');
    await sees(page, /^Pending$/);
    await expect(shown(page, 'Viewers from this frame')).toHaveCount(0);
  });
}

test("a frame is shared, its member made admin and removed, and the member's phone follows", {
  tag: '@slowLine',
}, async ({ page, service, browser }) => {
  visitedLast(service);
  const [oliver] = await Promise.all([
    secondPhone(browser, service, 'oliver', 'ios'),
    arrive(page, service, 'elena'),
  ]);
  await Promise.all([openFrames(page), openFrames(oliver)]);
  await openMembers(page);
  await page.getByRole('textbox').fill('oliver');
  await button(page, 'Add').click();
  await sees(page, 'Sharing with 4/20 members');

  await button(oliver, 'Accept').click();
  await sees(oliver, 'Frame joined!');
  await button(oliver, 'Close').click();
  await openMembers(oliver);
  await expect(oliver.getByRole('textbox')).toBeHidden();
  await sees(page, /^oliver@/);

  refuse(service, 'POST', '/members/roles', 'Not today');
  await chooseFor(page, 'Oliver Brooks', /Appoint as admin/);
  await sees(page, 'Not today');
  await chooseFor(page, 'Oliver Brooks', /Appoint as admin/);
  await sees(page, 'Admin appointed');
  await expect(shown(page, /^Admin$/)).toHaveCount(2);
  await expect(oliver.getByRole('textbox')).toBeVisible();

  await chooseFor(page, 'Sam Marsh', 'Remove admin');
  await sees(page, 'Admin removed');
  await chooseFor(page, 'Oliver Brooks', 'Remove');
  await button(page, 'Confirm').click();
  await sees(page, 'Member removed');
  await sees(oliver, /removed/i);
  await oliver.context().close();
});
