/*
 * Follows new members from their first sign-in through invitations, frame pairing and the
 * checklists that greet them, mostly once for each look. The helpers act on whatever screen is in
 * front, so they work only in the order the tests call them: the album "Our home" made with the
 * first photos is the one that later imports and the frame use. Progress is checked on both sides,
 * as the count on the page and as the marks that the service keeps for the person. Further tests
 * cover lists or gifting switched off, refused or postponed invitations and a cancelled sign-in.
 */
import type { Page } from '@playwright/test';
import { invite } from '../service/members/memberships';
import type { Service } from '../service/startService';
import { documents } from '../service/systemMessages/documents';
import { expect, holdRequests, test } from './lumoraTest';
import { choosePhotos, INVITED, marksOf, signUp } from './newcomer';
import { arrive, button, goBack, looks, sees, shown } from './people';
import { photoCells } from './photoCells';
import { seededIn } from './routes/seeded';

const seeded = ({ world, origin }: Service) => seededIn(world, origin);
/**
 * Screens further down the stack can hold elements with the same test id, so the last visible one
 * is taken as the one in front.
 */
const front = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last();
const isHome = (page: Page) => expect(page.getByTestId('tabPhotos')).toBeVisible();
const hasTitle = (page: Page, name: string) => expect(page.getByRole('heading', { name })).toBeVisible();
/**
 * Turns the reports into one string, so a test can search for an event name without knowing where
 * in a report it stands.
 */
const logged = ({ desk }: Service) => JSON.stringify(desk.reports);

/** Both answers ignore a press for 1200 ms after either was pressed. */
async function respond(page: Page, name: 'Accept' | 'Decline') {
  // A little longer than the block, so a press is not lost right after an earlier answer.
  await page.waitForTimeout(1300);
  await page.getByTestId('invitations').getByRole('button', { name }).click();
}

/**
 * Declining takes two presses, one on the card and one in the question that follows. A test that
 * wants to back out calls respond and cancels the question itself.
 */
async function decline(page: Page) {
  await respond(page, 'Decline');
  await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).click();
}

/**
 * Taps near the right edge of the card, which moves on to the next invitation.
 */
const turnPage = (page: Page) => page.touchscreen.tap(350, 400);

/**
 * Starts from the welcome choice and ends at the checklist. The connection is confirmed inside an
 * iframe, the suggested frame name is accepted, and the two settings offered afterwards are put
 * off.
 */
async function pairOwnFrame(page: Page) {
  await page.getByTestId('pairOption').click();
  await page.getByTestId('btnPairFrame1').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Connect' }).click();
  await expect(page.getByTestId('tiFrameName')).toHaveValue("June's Frame");
  await page.getByTestId('btnContinue').click();
  for (const topic of ['Motion Sensor', 'Sleep Schedule']) {
    await hasTitle(page, topic);
    await button(page, /^Not now/i).click();
  }
}

/**
 * Creates the album "Our home" along with the photos. importTwo and the step that assigns an album
 * to the frame look for that name, so this must run before them.
 */
async function addFirstPhotos(page: Page, { hasVideo = false } = {}) {
  await choosePhotos(page, () => page.getByTestId('addPhotoTodo').click(), { hasVideo });
  await page.getByTestId('tiPlaylistName').fill('Our home');
  await page.getByTestId('Confirm').click();
  await expect(front(page, 'addPhotoTodo')).toContainText(
    `You added 2 photos${hasVideo ? ' and 1 video' : ''}`,
  );
}

/**
 * Takes the first two pictures of the source that is open and sends them to "Our home". It fails
 * if that album has not been made yet.
 */
async function importTwo(page: Page) {
  for (const place of [0, 1]) {
    await photoCells(front(page, 'contentList')).nth(place).click();
  }
  await front(page, 'btnAddPhotos').click();
  await page.getByTestId('PhotoSend').click();
  await page.getByRole('checkbox', { name: /Our home/ }).click();
  await page.getByTestId('Send').click();
}

/**
 * The full name appears only after the user name was found and added, so it confirms the
 * invitation.
 */
async function inviteByName(page: Page, username: string, fullName: string) {
  await page.getByRole('textbox').fill(username);
  await button(page, 'Add').click();
  await sees(page, fullName);
}

/** The list shows that this many steps are done, and the service does not hold it as finished yet. */
async function standsAt(page: Page, progress: string, isFinished: () => unknown) {
  await sees(page, `${progress} steps completed`);
  await expect(front(page, 'finishTodos')).toBeDisabled();
  // The mark may be false or not set at all; either counts as unfinished.
  expect(isFinished()).not.toBe(true);
}

for (const look of looks) {
  test(`${look}: a new owner pairs a frame and does every step of the list`, async ({ page, service }) => {
    // Triples the time limit, as the whole list is worked through in one run.
    test.slow();
    const june = await signUp(page, service, look);
    // Reads the mark afresh on every call, so the same function serves both the checks in between
    // and the final poll.
    const isFinished = () => marksOf(june).foDoneWithOnboarding;
    await sees(page, 'Welcome June');
    await sees(page, 'What would you like to do next?');
    await pairOwnFrame(page);
    await expect(page.getByTestId('pairFrameTodo')).toContainText('Your frame is good to go!');
    await standsAt(page, '1 of 5', isFinished);
    // The list cannot be closed before the first photos are in. The same button must be visible
    // after the second step.
    await expect(button(page, 'Close')).toBeHidden();

    await addFirstPhotos(page);
    await standsAt(page, '2 of 5', isFinished);
    await expect(button(page, 'Close')).toBeVisible();

    await page.getByTestId('addSocialMediaPhotosTodo').click();
    await page.getByTestId('connectGooglePhotosTodo').click();
    await button(page, /^Balloon Festival/).click();
    await page.getByTestId('Change').click();
    await page.getByTestId('done').click();
    await expect(front(page, 'connectGooglePhotosTodo')).toContainText(/1 album with \d+ photos? added/);
    // Goes back from the photo sources to the main list, where a single connected source completes
    // the whole step.
    await goBack(page);
    await expect(front(page, 'addSocialMediaPhotosTodo')).toContainText('Google Photos');
    await standsAt(page, '3 of 5', isFinished);

    await front(page, 'sharePlaylistTodo').click();
    await sees(page, 'You can invite up to 100 people');
    await button(page, 'Try it now').click();
    await button(page, /^(Members|Share)/).click();
    // Adding one person is enough for this step; the invitation need not be answered.
    await inviteByName(page, 'maya', 'Maya Lindqvist');
    await goBack(page);
    await expect(front(page, 'sharePlaylistTodo')).toContainText(/invited/i);
    await standsAt(page, '4 of 5', isFinished);

    await front(page, 'sharedFrameTodo').click();
    await sees(page, 'You can invite up to 50 people');
    await button(page, 'Try it now').click();
    await page.getByTestId('frameMembers').click();
    await inviteByName(page, 'priya', 'Priya');
    await goBack(page);
    await sees(page, "You're all set!");
    // The service holds the list as finished when the fifth step is done, before the button that
    // leaves it is pressed.
    await expect.poll(isFinished).toBe(true);
    await front(page, 'finishTodos').click();
    await isHome(page);
    await expect(page.getByTestId('gettingStarted')).toBeHidden();
  });

  test(`${look}: an invited newcomer answers every invitation and does every step of the list`, async ({
    page,
    service,
  }) => {
    test.slow();
    const unwanted = seeded(service).playlist('Brooks Family');
    // Adds a fourth invitation to the three that this address otherwise has, and does so before
    // the sign-up, so that it is among the first cards.
    invite(service.world, unwanted, INVITED);
    const june = await signUp(page, service, look, INVITED);
    const isFinished = () => marksOf(june).mixInvitedDoneWithOnboarding;

    await hasTitle(page, 'Invitations 1/4');
    await sees(page, 'Elena Marsh invited you to join "Sunroom"');
    // Holds the answer back to make the time between press and reply visible: a progress bar
    // shows, and the other answer is locked.
    const acceptance = await holdRequests(page, '**/shared-frames/invites');
    await respond(page, 'Accept');
    await expect(page.getByTestId('invitations').getByRole('progressbar').last()).toBeVisible();
    await expect(button(page, 'Decline')).toBeDisabled();
    acceptance.letGo();
    // An answered card leaves the pile, so the total falls from 4 to 3 and then to 2, while the
    // next card moves up to place 1.
    await hasTitle(page, 'Invitations 1/3');
    await respond(page, 'Accept');
    await hasTitle(page, 'Invitations 1/2');

    await expect(page.getByText('"Brooks Family"')).toBeInViewport();
    await respond(page, 'Decline');
    // Backing out of the question must leave the invitation where it was, so the title is
    // unchanged.
    await button(page, 'Cancel').click();
    await hasTitle(page, 'Invitations 1/2');
    await decline(page);
    await hasTitle(page, 'Album Invitation');
    // A declined invitation is taken out of the album's members and does not stay there as
    // refused.
    expect(unwanted.members.filter(({ email }) => email === INVITED)).toEqual([]);
    await respond(page, 'Accept');

    // Joining through the invitation already counts, so the list opens with one of five steps
    // done.
    await expect(page.getByTestId('joinFrameTodo')).toContainText('Frame joined');
    await sees(page, 'Join a frame');
    await standsAt(page, '1 of 5', isFinished);
    await addFirstPhotos(page);
    await standsAt(page, '2 of 5', isFinished);

    await page.getByTestId('addSocialMediaPhotosTodo').click();
    await page.getByTestId('facebookImportTodo').click();
    await button(page, /^Harbor Lights/).click();
    await importTwo(page);
    await expect(front(page, 'facebookImportTodo')).toContainText('You added 2 photos');
    await front(page, 'instagramImportTodo').click();
    await page.frameLocator('iframe').getByText('Allow').click();
    await importTwo(page);
    await expect(front(page, 'instagramImportTodo')).toContainText('You added 2 photos');
    // Facebook and Instagram belong to one step. Two imports therefore raise the count by one,
    // from 2 to 3.
    await goBack(page);
    await standsAt(page, '3 of 5', isFinished);

    await front(page, 'sharedFrameAddPlaylistTodo').click();
    await page.getByTestId('assignPlaylists').click();
    await page.getByRole('switch', { name: 'Our home' }).click();
    // Waits until the service has recorded the album for the frame before leaving the page that
    // set it.
    await expect.poll(() => marksOf(june).firstAssignedPlaylistToFrame).toBe(true);
    await goBack(page);
    await standsAt(page, '4 of 5', isFinished);

    await front(page, 'likeTodo').click();
    await page.getByTestId('likeButton').click();
    await expect(page.getByTestId('likeLine')).toContainText('Me');
    // The like is given in the viewer, which has to be closed before the finished list can be
    // seen.
    await page.getByTestId('contentOverlay').getByTestId('navBtnxclose').click();
    await sees(page, "You're all set!");
    await expect.poll(isFinished).toBe(true);
  });

  test(`${look}: the one accepted gift opens its checklist`, async ({ page, service }) => {
    await signUp(page, service, look, INVITED);
    await hasTitle(page, 'Invitations 1/3');
    await turnPage(page);
    await hasTitle(page, 'Invitations 2/3');
    await respond(page, 'Accept');
    // The second of three cards was accepted. The third moves up into its place, so the title
    // reads 2/2 and not 1/2.
    await hasTitle(page, 'Invitations 2/2');
    await decline(page);
    await hasTitle(page, 'Frame Invitation');
    await decline(page);
    // With both other invitations declined, only the gift is left. It brings a checklist of its
    // own, without the button that finishes the other lists.
    await sees(page, '2 steps to complete');
    await expect(page.getByTestId('finishTodos')).toBeHidden();
  });

  test(`${look}: invitations are leafed through and left for later; a tapped notification then opens`, async ({
    page,
    service,
  }) => {
    await signUp(page, service, look, INVITED);
    await hasTitle(page, 'Invitations 1/3');
    await page.mouse.move(350, 400);
    await page.mouse.down();
    // Moves in eight steps, so the page receives a drag with positions in between and not a single
    // jump.
    await page.mouse.move(60, 400, { steps: 8 });
    await page.mouse.up();
    await hasTitle(page, 'Invitations 2/3');
    await page.getByTestId('decideLater').click();
    await isHome(page);
    await expect.poll(() => logged(service)).toContain('gift_setup_invitation_later');
    // Putting the invitations off leads to the tabs and must not open a checklist.
    await expect(page.getByTestId('finishTodos')).toBeHidden();

    // The notification arrives as already tapped. It must take effect although the invitations
    // were left unanswered, and it leads to the tab for frames.
    const payload = { zyrObject: 'gifting', details: { action: 'gifting-invite-contributor' } };
    const data = { zyrEvent: 'zyrDataUpdate', payload };
    service.desk.send('push', { title: 'Gift', opened: true, data });
    await expect(page.getByTestId('tabFrames')).toHaveAttribute('aria-selected', 'true');
  });

  test(`${look}: who shares photos cannot leave the list before the first, and may skip the rest`, async ({
    page,
    service,
  }) => {
    const june = await signUp(page, service, look);
    await page.getByTestId('shareOption').click();
    await expect(page.getByTestId('finishTodos')).toBeDisabled();
    await expect(button(page, 'Close')).toBeHidden();
    // The browser's own way back must not get around the missing Close button; the next step needs
    // the list still open.
    await page.goBack();
    await addFirstPhotos(page, { hasVideo: true });
    await button(page, 'Close').click();

    // One of three steps is done, so the reminder on the home screen counts 2 open ones.
    await expect(page.getByTestId('gettingStarted').locator('..')).toContainText('2');
    await page.getByTestId('gettingStarted').click();
    await button(page, 'Skip').click();
    await sees(page, 'Skipped');
    // A skipped step is not counted as completed, and one more is still open. Only when that is
    // skipped too can the list be finished.
    await standsAt(page, '1 of 3', () => marksOf(june).nfoDoneWithOnboarding);
    await button(page, 'Skip').click();
    await page.getByTestId('finishTodos').click();
    await sees(page, 'Our home');
    await expect(page.getByTestId('gettingStarted')).toBeHidden();
    await expect.poll(() => marksOf(june).nfoDoneWithOnboarding).toBe(true);
  });

  test(`${look}: the gift choice takes no second choice, and going back leads to the tabs`, async ({
    page,
    service,
  }) => {
    await signUp(page, service, look);
    await expect(page.getByTestId('shareOption')).toBeVisible();
    // In one turn of the page's event loop, however busy the machine is.
    await page.getByTestId(/^(gift|share)Option$/).evaluateAll((options: HTMLElement[]) => {
      // The first click has not been drawn when the second comes, so the page itself has to refuse
      // it. The gift choice must win, and the report of the other choice must be absent.
      for (const option of options) option.click();
    });
    await expect(page.getByTestId('giftOption')).toHaveCount(0);
    await expect(page.getByRole('textbox').first()).toBeVisible();
    await goBack(page);
    await isHome(page);
    expect(logged(service)).not.toContain('frame_onboarding_share_photos');
  });

  test(`${look}: without gifting there are two choices, and the list opens over the tabs`, async ({
    page,
    service,
  }) => {
    // Replaces the answer about features for ten requests, as the app may ask more than once.
    // Gifting is missing from it, so the third choice must not be offered.
    service.desk.addFault({ path: '/v1/features', body: { features: ['shared_frame'] }, times: 10 });
    await signUp(page, service, look);
    await sees(page, 'Hi, June');
    await expect(page.getByTestId('shareOption')).toBeVisible();
    await expect(page.getByTestId('giftOption')).toHaveCount(0);
    await page.getByTestId('shareOption').click();
    await expect(page.getByTestId('addPhotoTodo')).toBeVisible();
    // The tabs lie beneath the list and need not be visible; it is enough that they exist.
    await expect(page.getByTestId('tabPhotos')).toBeAttached();
    await expect(page.getByTestId('shareOption')).toHaveCount(0);
  });

  test(`${look}: with the lists switched off, a bubble shows where the first photos go`, async ({
    page,
    service,
  }) => {
    // Turns off the three checklists before the sign-up, so pairing ends on the home screen with
    // its hint.
    service.world.store(documents).switches = {
      fo_mobile_onboarding: 0,
      nfo_mobile_onboarding: 0,
      nfo_invited_mobile_onboarding: 0,
    };
    await signUp(page, service, look);
    await pairOwnFrame(page);
    await sees(page, 'Start by adding your photos here.');
    const chooser = page.waitForEvent('filechooser');
    // The bubble's cover lies over the button and takes the tap.
    await page.getByTestId('plusButton').tap({ force: true });
    // The tap on the covered button must still open the file chooser, and it must close the hint
    // as well.
    await chooser;
    await expect(shown(page, 'Start by adding your photos here.')).toBeHidden();
  });
}

test('a link opens the invitations on its own card; a refused acceptance joins nothing', async ({
  page,
  service,
}) => {
  // The link carries the id of this new membership, which tells the app which card to open.
  const { memberId } = invite(service.world, seeded(service).playlist('Living Room'), 'daniel');
  await arrive(page, service, 'daniel');
  service.desk.send('link', { url: `lumora://playlistinvite/${memberId}` });
  await expect(page.getByTestId('invitations').getByText('album "Living Room"')).toBeInViewport();
  service.desk.addFault({ method: 'POST', path: '/invites', status: 500 });
  await respond(page, 'Accept');
  await sees(page, /An error has occurred/);
  // After the refusal the card must accept another try, so the button may not stay locked.
  await expect(page.getByTestId('invitations').getByRole('button', { name: 'Accept' })).toBeEnabled();
  await page.getByTestId('decideLater').click();
  // Gives a checklist opened by mistake time to appear before its absence is checked.
  await page.waitForTimeout(1000);
  await expect(page.getByTestId('finishTodos')).toBeHidden();
  // The mark for a joined album must not be set, since the service refused the acceptance.
  expect(marksOf(seeded(service).person('daniel')).spSharedPlaylistJoin).toBeUndefined();
});

test('a cancelled sign-in to Facebook opens no albums', async ({ page, service }) => {
  service.desk.state.facebook = null;
  await arrive(page, service, 'hannah');
  service.desk.send('page', { name: 'SocialMediaImport' });
  await page.getByTestId('facebookImportTodo').click();
  // The report shows that the sign-in was really attempted. Without it, the unchanged page below
  // could merely mean that nothing had happened yet.
  await expect.poll(() => logged(service)).toContain('login_to_facebook');
  await page.waitForTimeout(500);
  await expect(page.getByText('Choose your photo source')).toBeVisible();
});
