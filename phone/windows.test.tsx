import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { StyleSheet } from 'react-native';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import type { RouteName } from '@/navigation/routeParams';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import { GetHelp } from '@/screens/settings/shared/GetHelp';
import { type Seeded, seededIn } from '../journeys/routes/seeded';
import { MAX_STORAGE_BYTES } from '../service/account/limits';
import { findSender } from '../service/emailSenders/senders';
import { leaveApplication, returnToApplication } from './standIns/appState';
import { callsOf, device } from './standIns/device';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import { deliverPush } from './standIns/notifications';
import { shareFromElsewhere } from './standIns/sharing';
import { doWindowsMove } from './standIns/windows';
import {
  allowAccess,
  arriveAt,
  eventually,
  pass,
  press,
  runApplication,
  settle,
  submitSignIn,
  type,
} from './support/application';
import type { Element } from './support/element';
import { photo } from './support/picks';

device.answers.notifications = 'refuse';
const service = runApplication();
const seeded = () => seededIn(service().world, SERVICE_ORIGIN);

async function acceptTerms() {
  await arriveAt('TermsAndConditionsPrompt');
  await press('agreeToTerms');
  await press('btnConfirm');
}

test('the explanation of refused notifications waits for the new terms, and appears', async () => {
  const hannah = seeded().person('hannah');
  hannah.acceptedTerms = false;
  const sender = findSender(service().world, hannah, 'aunt.june@mail.example');
  if (sender) sender.status = 'allowed';
  // The user refuses once the terms are there, however late they come.
  const { requestNotifications } = permissions;
  let answer = () => {};
  const isAnswered = new Promise<void>(done => {
    answer = done;
  });
  const asked = jest.spyOn(permissions, 'requestNotifications');
  asked.mockImplementationOnce(() => isAnswered.then(requestNotifications));
  await press('Skip');
  await submitSignIn('hannah');
  await arriveAt('TermsAndConditionsPrompt');
  answer();
  await pass(1500);
  await acceptTerms();
  await arriveAt('BlockedNotificationDialog');
  await press('Do it later');
});

/** A control that is pressed, or fields that are filled in. */
type Step = string | RegExp | { [field: string]: string };

interface Way {
  what: string;
  from?: (seeded: Seeded) => void;
  steps: Step[];
  to: RouteName;
}

const { navigate } = frontNavigation;
const inAlbum = (name: string) => (seeded: Seeded) =>
  navigate('PlaylistContent', { playlistId: seeded.playlist(name).id });
function amongMembers({ playlist }: Seeded) {
  // The response comes while the busy card would still fade in.
  service().desk.addFault({ method: 'POST', path: '/members', delay: 300 });
  navigate('PlaylistMembers', { playlistId: playlist('Brooks Family').id });
}
const inCloudAlbum = ({ album }: Seeded) =>
  navigate('AlbumContent', { albumId: album('Summer at Crescent Lake').id });
const inMore = () => navigate('More');
const ofMargaret = ({ gift }: Seeded) => ({
  giftId: gift('Margaret Doyle').id,
  recipientName: 'Margaret Doyle',
});

const ways: Way[] = [
  {
    what: 'the gallery opens over the guide to the permission, which leaves after it',
    from: ({ person }) => navigate('FriendActivities', { friend: { username: person('ruth').username } }),
    steps: ['SendPhotos', 'Photos'],
    to: 'UploadPreview',
  },
  {
    what: 'the camera opens behind the sheet of the plus',
    steps: ['plusButton', 'TakeAPhoto'],
    to: 'UploadPreview',
  },
  {
    what: 'the gallery opens behind the sheet of an album',
    from: inAlbum('Empty for Now'),
    steps: ['btnAddPhotosAndVideos', 'btnPhotos'],
    to: 'UploadPreview',
  },
  {
    what: 'the gallery opens behind the sheet of a cloud album',
    from: inCloudAlbum,
    steps: ['btnAddPhotos', 'Photos'],
    to: 'UploadPreview',
  },
  {
    what: 'the gallery opens behind the sheet of an event',
    from: inAlbum("Walter's 80th"),
    steps: ['More', 'EditAlbumCover'],
    to: 'EventAlbumCoverMessage',
  },
  {
    what: 'the gallery opens behind the busy card of a new album',
    from: ({ frame }) => navigate('FrameCreatePlaylist', { frameId: frame('Kitchen').id }),
    steps: [{ tiPlaylistName: 'For the Kitchen' }, 'Confirm'],
    to: 'UploadPreview',
  },
  {
    what: 'the list of friends closes with its busy card',
    from: amongMembers,
    steps: ['Select friends', /^Katrin/, 'Add'],
    to: 'PlaylistMembers',
  },
  {
    what: 'the list of helpers closes with its busy card',
    from: seeded => navigate('GiftContributors', ofMargaret(seeded)),
    steps: ['Select friends', /^Ruth/, 'Add(1)'],
    to: 'GiftContributors',
  },
  {
    what: 'a busy card leaves with what was typed',
    from: amongMembers,
    steps: [{ 'Add member': 'new@mail.example' }, 'Add'],
    to: 'PlaylistMembers',
  },
  {
    what: 'a busy card leaves together with its page',
    from: () => navigate('AddFriend'),
    steps: [{ tiCustomEmail: 'someone@mail.example' }, 'Add Friend'],
    to: 'Photos',
  },
  {
    what: 'a busy card follows a question',
    from: inAlbum('This Week'),
    steps: ['More', 'DeletePlaylist', 'Delete'],
    to: 'Photos',
  },
  {
    what: 'a photo is saved behind a dialogue, which follows the guide to the permission',
    from(seeded) {
      device.access.clear();
      inAlbum('Living Room')(seeded);
    },
    steps: [/^1 of /, 'Download'],
    to: 'PlaylistContentViewer',
  },
  {
    what: 'a question opens behind a sheet',
    from: inCloudAlbum,
    steps: ['More', 'DownloadAlbum', 'Confirm', 'OK'],
    to: 'AlbumContent',
  },
  {
    what: 'a form opens behind a sheet',
    from: inCloudAlbum,
    steps: ['More', 'RenameAlbum', { 'Album name': 'Renamed' }, 'Submit'],
    to: 'AlbumContent',
  },
  {
    what: 'a page closes with its notice',
    from: inMore,
    steps: [
      'Digital Succession',
      'BeneficiaryAdd',
      { tiFirstName: 'Ada', tiLastName: 'Lee', tiEmail: 'ada@mail.example' },
      'AddBeneficiaryRequest',
      'OK',
    ],
    to: 'DigitalSuccession',
  },
  {
    what: 'a question opens behind the sheet of a page',
    from: inMore,
    steps: ['Digital Succession', 'More', 'WithdrawPlan', 'Confirm'],
    to: 'DigitalSuccession',
  },
  {
    what: 'one question follows the other',
    from: () => navigate('EmailManageSendersContent', { email: 'aunt.june@mail.example' }),
    steps: ['More', 'Block', 'Block', 'Keep'],
    to: 'Photos',
  },
];

async function goHome() {
  act(() => navigate('Photos'));
  await arriveAt('Photos');
}

async function walk({ from, steps, to }: Omit<Way, 'what'>) {
  await goHome();
  device.picks = [await photo('New.jpg')];
  act(() => from?.(seeded()));
  for (const step of steps) {
    await settle();
    if (typeof step === 'string' || step instanceof RegExp) await press(step);
    else for (const [field, text] of Object.entries(step)) await type(field, text);
    await allowAccess();
  }
  await arriveAt(to);
}

test.each(ways)('$what', walk);

/** That of a route which lies over the pages, or the one beneath them all. */
const windowOf = (view: Element): Element =>
  !view.parent || view.props.stackPresentation?.includes('Modal') ? view : windowOf(view.parent);
const takesAllPresses = ({ type, props }: Element) =>
  typeof type === 'string' &&
  !props.onClick &&
  !!props.onStartShouldSetResponder?.() &&
  StyleSheet.flatten(props.style)?.position === 'absolute';

/** Presses a control soon after another one, unless something keeps the press off it by then. */
async function pressAfter(pauseMs: number, name: string) {
  await pass(pauseMs);
  const everywhere = { includeHiddenElements: true };
  const control: Element =
    screen.queryAllByTestId(name, everywhere).at(-1) ?? screen.getByLabelText(name, everywhere);
  if (!doWindowsMove() && windowOf(control).findAll(takesAllPresses).length === 0) fireEvent.press(control);
}

test('the gallery comes although the camera is pressed right after it', async () => {
  await goHome();
  device.access.clear();
  device.access.set('ios.permission.PHOTO_LIBRARY', 'granted');
  device.picks = [await photo('New.jpg')];
  act(() => navigate('NewPlaylist'));
  await press('gallerySource');
  await pressAfter(300, 'cameraSource');
  await arriveAt('UploadPreview');
});

test.each([300, 850])(
  'the gallery comes although its guide is closed %s ms after the answer',
  async pauseMs => {
    await goHome();
    device.access.clear();
    device.picks = [await photo('New.jpg')];
    act(() => navigate('FriendActivities', { friend: { username: seeded().person('ruth').username } }));
    await press('SendPhotos');
    await press('Photos');
    await allowAccess();
    await eventually(() => expect(device.access.get('ios.permission.PHOTO_LIBRARY')).toBe('granted'));
    await pressAfter(pauseMs, 'Close');
    await arriveAt('UploadPreview');
  },
);

test('the page for a cover comes although another one is pressed while the photo is prepared', async () => {
  await goHome();
  device.access.set('ios.permission.PHOTO_LIBRARY', 'granted');
  device.picks = [await photo('New.jpg')];
  const { event } = seeded();
  act(() => navigate('EventSetupSteps', { eventId: event("Walter's 80th").id }));
  await settle();
  await press(/^Album cover/);
  service().desk.addFault({ method: 'GET', path: `/${event("Walter's 80th").id}`, delay: 2000 });
  await pressAfter(2500, 'headerBack');
  await arriveAt('EventAlbumCoverMessage');
});

test("the system's share sheet opens behind a dialog", async () => {
  await walk({
    from: given => navigate('GiftSetupEmail', ofMargaret(given)),
    steps: [{ tiEmail: 'other@mail.example' }, 'Next', 'Share Now'],
    to: 'GiftSetupEmail',
  });
  await eventually(() => expect(callsOf('share.open')).toHaveLength(1));
});

const pushReminder = () => {
  const data = { zyrEvent: 'zyrUploadPrompt', payload: { zyrObject: {}, details: {} } };
  return act(() => deliverPush({ title: 'Lumora', body: 'Add photos', data }));
};

test('the reminder to add photos waits for an open sheet, and the gallery opens behind it', async () => {
  await goHome();
  device.picks = [await photo('New.jpg')];
  await press('plusButton');
  await settle();
  await pushReminder();
  await settle();
  act(() => frontNavigation.goBack());
  await press('Add Now');
  await allowAccess();
  await arriveAt('UploadPreview');
});

function bringNewTerms() {
  seeded().person('hannah').acceptedTerms = false;
  act(leaveApplication);
  act(returnToApplication);
}

test.each([
  ['new terms', 100, bringNewTerms, acceptTerms],
  ['new terms', 2000, bringNewTerms, acceptTerms],
  ['a reminder', 100, pushReminder, () => press('Dismiss')],
])(
  'the gallery opens although %s came %s ms before, and they come after it',
  async (_, pauseMs, bring, answer) => {
    await goHome();
    device.access.set('ios.permission.PHOTO_LIBRARY', 'granted');
    device.picks = [await photo('New.jpg')];
    device.copyingMs = 1500;
    await press('plusButton');
    const row = await eventually(() => screen.getByTestId('Photos'));
    await settle();
    await bring();
    await pass(pauseMs);
    expect(currentRouteName()).toBe('BottomSheetForm');
    fireEvent.press(row);
    await eventually(() => expect(currentRouteName()).toBe('UploadPreview'));
    device.copyingMs = 0;
    await goHome();
    await answer();
    await settle();
  },
);

test('new terms do not come between the guide to the permission and the gallery', async () => {
  await goHome();
  device.access.clear();
  device.picks = [await photo('New.jpg')];
  const { event } = seeded();
  act(() => navigate('EventSetupSteps', { eventId: event("Walter's 80th").id }));
  await press(/^Album cover/);
  await arriveAt('AccessItemPermissionGuide');
  bringNewTerms();
  await settle();
  const measureDisk = jest.spyOn(deviceInfo, 'freeDiskSpace');
  measureDisk.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 800, 1e12)));
  const shown: unknown[] = [];
  const stopWatching = frontNavigation.addListener('state' as never, () => shown.push(currentRouteName()));
  await press('Choose Access');
  await acceptTerms();
  stopWatching();
  measureDisk.mockRestore();
  expect(shown).toContain('EventAlbumCoverMessage');
  expect(shown.indexOf('EventAlbumCoverMessage')).toBeLessThan(shown.indexOf('TermsAndConditionsPrompt'));
});

test('a dialog that opens by itself leaves a screen that has just closed time to go', async () => {
  let isFree = false;
  const open = jest.fn();
  const stopWaiting = whenFree(open, () => isFree);
  await pass(900);
  isFree = true;
  await pass(300);
  stopWaiting();
  expect(open).not.toHaveBeenCalled();
});

/** From another application, which the user has opened meanwhile. */
async function share() {
  const file = await photo('Shared.jpg');
  act(leaveApplication);
  await act(() => shareFromElsewhere(file));
  act(returnToApplication);
}

async function cancelShare() {
  await eventually(() => screen.getByTestId('tiCaption0'));
  await settle();
  await press('Cancel');
  await settle();
}

async function beginName() {
  await goHome();
  act(() => navigate('AlbumContent', { albumId: seeded().album("Ruth's Garden").id }));
  await press('More');
  await press('RenameAlbum');
  await type('Album name', 'Half a na');
}

test('what is typed in a form is there again after two shares', async () => {
  await beginName();
  await settle();
  await share();
  await share();
  await cancelShare();
  await eventually(() => screen.getByDisplayValue('Half a na'));
  await press('Cancel');
  await arriveAt('AlbumContent');
});

test('a share waits for a response behind a busy card', async () => {
  await goHome();
  act(() => navigate('PlaylistMembers', { playlistId: seeded().playlist('Living Room').id }));
  await press('Select friends');
  await press(/^Katrin/);
  const respond = service().desk.holdBack('/members');
  await press('Add');
  await eventually(() => expect(device.requestsUnderWay).toBeGreaterThan(0));
  await share();
  respond();
  await cancelShare();
  await press('Select friends');
  await press('Cancel');
  await settle();
});

test('a share takes the open gallery away, and its busy card', async () => {
  await goHome();
  device.access.set('ios.permission.PHOTO_LIBRARY', 'granted');
  device.copyingMs = 2000;
  await press('plusButton');
  await press('Photos');
  await eventually(() => screen.getByTestId('loader'));
  await pass(1200);
  await share();
  await cancelShare();
  device.copyingMs = 0;
  expect(screen.queryByTestId('loader')).toBeNull();
});

test('the reminder to add photos waits for the end of a share', async () => {
  await goHome();
  await share();
  await eventually(() => screen.getByTestId('tiCaption0'));
  await pushReminder();
  await pass(1500);
  await press('Cancel');
  await press('Dismiss');
  await settle();
});

test('an open list of friends makes way for a link and keeps its ticks; the new terms wait for it', async () => {
  await goHome();
  act(() => navigate('PlaylistMembers', { playlistId: seeded().playlist('Living Room').id }));
  await press('Select friends');
  await press(/^Ruth/);
  await settle();
  act(() => openLink('com.torvane.lumora://addfriend'));
  await arriveAt('AddFriend');
  act(() => frontNavigation.goBack());
  await press('Select friends');
  await settle();
  bringNewTerms();
  await settle();
  await press('Add');
  await acceptTerms();
  await arriveAt('PlaylistMembers');
});

test('what is typed in a form is still there for whoever follows neither of two links', async () => {
  await beginName();
  await settle();
  for (const page of ['addfriend', 'frames']) {
    act(() => openLink(`com.torvane.lumora://${page}`));
    await eventually(() => screen.getByTestId('Discard'));
    await settle();
  }
  act(() => frontNavigation.goBack());
  await eventually(() => screen.getByDisplayValue('Half a na'));
  await settle();
  act(() => openLink('com.torvane.lumora://addfriend'));
  await press('Discard');
  await arriveAt('AddFriend');
});

test('a list leaves with its row, and opens from none that is about to leave', async () => {
  await goHome();
  act(() => navigate('UploadReminders'));
  const turnOn = async () => {
    await press('swtUploadReminders');
    const row = await eventually(() => screen.getByTestId('UploadRemindersFrequency'));
    await settle();
    return row;
  };
  const row = await turnOn();
  const respond = service().desk.holdBack('/upload-reminders');
  await press('swtUploadReminders');
  await eventually(() => expect(device.requestsUnderWay).toBeGreaterThan(0));
  fireEvent.press(row);
  respond();
  await settle();

  const sameRow = await turnOn();
  fireEvent.press(screen.getByTestId('swtUploadReminders'));
  await pass(250);
  fireEvent.press(sameRow);
  await eventually(() => expect(screen.queryByTestId('UploadRemindersFrequency')).toBeNull());
  await settle();
});

test('a question that follows a response waits for what was opened meanwhile', async () => {
  await goHome();
  act(() => navigate('Feedback'));
  await press('5 of 5 stars');
  await type('tiFeedbackMessage', 'Good');
  const respond = service().desk.holdBack('/feedbacks');
  await press('Send');
  act(() => GetHelp.open());
  await eventually(() => expect(currentRouteName()).toBe('BottomSheet'));
  respond();
  await settle();
  act(() => frontNavigation.goBack());
  await press('No, thanks!');
});

test('the dialog about full storage does not come back when usage grows while it is open', async () => {
  await goHome();
  const { world, person } = seeded();
  const { id } = person('hannah');
  for (const picture of [...world.pictures.values()].filter(({ ownerId }) => ownerId === id).slice(0, 2)) {
    picture.bytes = MAX_STORAGE_BYTES;
    act(leaveApplication);
    act(returnToApplication);
    await arriveAt('StorageFullDialog');
  }
  await pass(2500);
  await press('OK');
  await pass(1500);
  expect(currentRouteName()).toBe('Photos');
});

test('the pages leave with the question that deletes the account', async () => {
  await goHome();
  act(() => navigate('DeleteAccount'));
  await press('deleteAccount');
  await type('Password', 'lumora123');
  await press('Delete');
  await submitSignIn('maya');
  await arriveAt('BlockedNotificationDialog');
});
