/*
 * Journeys through an album's member list: inviting, resending, withdrawing, removing, leaving,
 * and the limit on members. Each signs somebody in with `arrive`, reaches the list by
 * `openMembers` or by creating an album, then acts on the page and reads the wording and the
 * member count back. `refuse` and changes to `service.world` prepare what the service will answer,
 * so they come before the press or the sign-in they are meant for. The journeys inside the loop
 * run once for each entry of `looks`.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './lumoraTest';
import {
  arrive,
  button,
  chooseFor,
  goBack,
  looks,
  pressUntil,
  refuse,
  secondPhone,
  sees,
  shown,
} from './people';

/**
 * Starts where the album's button is on the page, and returns only once the label "Owner" is
 * there, so callers find the list already filled.
 */
async function openMembers(page: Page, album: string) {
  await button(page, album).click();
  await button(page, 'Members').click();
  await sees(page, /^Owner$/);
}

for (const look of looks) {
  test(`${look}: the owner invites by name and from her friends, resends and withdraws`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    await openMembers(page, 'Brooks Family');
    await sees(page, 'Sharing with 3/100 members');

    const field = page.getByRole('textbox');
    // The text has 246 characters and looks like markup. The message must give it back letter for
    // letter, which the anchored pattern below checks: a tag taken as markup or a shortened text
    // would fail it.
    await field.fill(`<0><b>${'x'.repeat(235)}@mail`);
    await sees(page, 'Invalid email');
    await sees(page, /^<0><b>x{235}@mail$/);
    await expect(button(page, 'Add')).toBeHidden();
    // Going back here must only put the message away; the heading expected next proves that the
    // members page itself stays open.
    await goBack(page);
    await sees(page, 'Album Members');

    await field.fill('Maya');
    // The refusal is spent by one request: the same press on "Add" succeeds right after it. Until
    // then the field must keep "Maya", so that she need not be typed again; success empties it.
    refuse(service, 'POST', '/members', 'Not today');
    await button(page, 'Add').click();
    await sees(page, 'Not today');
    await expect(field).toHaveValue('Maya');
    await button(page, 'Add').click();
    await sees(page, 'Maya Lindqvist');
    await expect(field).toHaveValue('');

    await button(page, 'Select friends').click();
    await page.getByRole('checkbox', { name: /Katrin/ }).click();
    await page.getByRole('checkbox', { name: /nora.weiss/ }).click();
    await button(page, 'Add').click();
    // Three members at the start, then Maya, Katrin and nora.weiss make 6. Sending an invitation
    // again leaves the count alone, and withdrawing Maya's brings it to 5.
    await sees(page, 'Sharing with 6/100 members');
    await expect(button(page, 'More: nora.weiss@mail.example')).toBeVisible();

    await chooseFor(page, 'Daniel Reyes', 'Resend invitation');
    await sees(page, 'Invitation sent again.');
    await chooseFor(page, 'Maya Lindqvist', 'Withdraw invitation');
    await button(page, 'Confirm').click();
    await sees(page, 'You withdrew the invitation to "Maya Lindqvist".');
    await sees(page, 'Sharing with 5/100 members');
  });

  test(`${look}: a guest asks a member to be a friend and leaves the album`, async ({ page, service }) => {
    await arrive(page, service, 'ruth', look);
    await openMembers(page, 'Brooks Family');
    // A guest gets no field to invite with, and no menu beside her own name.
    await expect(page.getByRole('textbox')).toBeHidden();
    await expect(button(page, 'More: Ruth Brooks')).toBeHidden();
    await chooseFor(page, 'Oliver Brooks', /^Add.* friend$/i);
    await sees(page, 'Your friend request has been sent successfully.');

    await button(page, 'Leave album').click();
    await sees(page, /leave.*Brooks Family/i);
    await button(page, 'Confirm').click();
    await expect(page.getByTestId('tabPhotos')).toBeVisible();
    await expect(shown(page, 'Brooks Family')).toHaveCount(0);
  });

  test(`${look}: a new shared album ends on its invitations, and back leads into it`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    // A screenshot serves as the photo, so the upload gets a real JPEG without a file on disk.
    const photo = {
      name: 'lake.jpg',
      mimeType: 'image/jpeg',
      buffer: await page.screenshot({ type: 'jpeg' }),
    };
    await page.getByTestId('plusButton').click();
    await button(page, /^Shared album/i).click();
    await page.getByRole('textbox').fill('Cousins');
    await page.getByRole('textbox').press('Enter');
    // The wait has to begin before the press, or the event could pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('gallerySource').click();
    await (await chooser).setFiles(photo);
    await page.getByTestId('PhotoSend').click();
    await page.getByTestId('done').click();
    await sees(page, 'Invite Members');
    await page.getByRole('textbox').fill('oliver');
    await button(page, 'Add').click();
    // The one invitation makes the count 1, so the owner herself is not counted.
    await sees(page, 'Sharing with 1/100 members');
    // The album is put beneath once the page has settled.
    await expect(page.getByRole('button', { name: 'Members', includeHidden: true })).toBeAttached();
    // Back must lead into the new album, not to the steps that created it.
    await goBack(page);
    await sees(page, 'You have created a shared album');
    await expect(button(page, 'Members')).toBeVisible();
    await sees(page, 'Cousins');
  });
}

test("an album is shared and taken away again, and the member's phone follows", async ({
  page,
  service,
  browser,
}) => {
  // Both phones are signed in before the album is shared, so whatever Oliver sees next has to
  // reach a page that is already open.
  const [oliver] = await Promise.all([
    secondPhone(browser, service, 'oliver', 'ios'),
    arrive(page, service, 'hannah'),
  ]);
  await openMembers(page, 'This Week');
  await page.getByRole('textbox').fill('oliver');
  await button(page, 'Add').click();
  await sees(page, /^Pending$/);

  await button(oliver, 'Accept').click();
  await sees(oliver, 'Join an album');
  await button(oliver, 'Close').click();
  await expect(button(oliver, 'This Week')).toBeVisible();
  // Accepting replaces "Pending" with the address on the owner's page, which nobody reloads.
  await sees(page, /^oliver@/);

  refuse(service, 'POST', '/members', 'Not today');
  await chooseFor(page, 'Oliver Brooks', /^Remove/);
  await button(page, 'Confirm').click();
  await sees(page, 'Not today');
  // After the refusal the removal begins again from the member's menu, as the first confirmation
  // is used up.
  await chooseFor(page, 'Oliver Brooks', /^Remove/);
  await button(page, 'Confirm').click();
  await sees(page, 'You removed "Oliver Brooks".');
  await expect(button(oliver, 'This Week')).toBeHidden();
  await oliver.context().close();
});

test('friends can be ticked up to the limit, and a full album invites nobody', async ({ page, service }) => {
  const { people, playlists } = service.world;
  // Without the features that end in `members_100` the limit falls from 100 to 10. This happens
  // before sign-in, so the page never starts with the higher one.
  for (const person of people)
    person.features = person.features.filter(name => !name.endsWith('members_100'));
  const album = playlists.find(({ name }) => name === 'Brooks Family');
  // One invitation for each of the six letters: 3 members become 9, which leaves a single place.
  for (const name of 'abcdef') {
    const email = `${name}@mail.example`;
    album?.members.push({ memberId: service.world.nextId(), email, accepted: false, role: 'member' });
  }
  await arrive(page, service, 'hannah');
  await openMembers(page, 'Brooks Family');
  await button(page, 'Select friends').click();
  const [katrin, nora] = [
    page.getByRole('checkbox', { name: /Katrin/ }),
    page.getByRole('checkbox', { name: /nora/ }),
  ];
  // Katrin takes the tenth place, so the tick for nora has to be refused with a word.
  await katrin.click();
  await nora.click();
  await sees(page, 'You reached the maximum number of 10 members.');
  await expect(nora).not.toBeChecked();

  await button(page, 'Cancel').click();
  // "Cancel" must drop the choice, so Katrin is unticked when the list opens again. Both steps
  // have a short timeout of their own, so that a press without effect is soon repeated.
  await pressUntil(
    () => button(page, 'Select friends').click({ timeout: 2000 }),
    () => expect(katrin).not.toBeChecked({ timeout: 2000 }),
  );
  await nora.click();
  await button(page, 'Add').click();
  await sees(page, 'Sharing with 10/10 members');
  // The earlier message must be gone first, or the next check could be met by the old one.
  await expect(shown(page, 'maximum number')).toHaveCount(0);
  await button(page, 'Invite Members').click();
  await sees(page, 'You reached the maximum number of 10 members.');
  await sees(page, 'Album Members');
});
