import { act } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { feedOf } from '../service/activity/feed';
import { findPerson } from '../service/world/findRecords';
import appState, { leaveApplication, returnToApplication } from './standIns/appState';
import { callsOf, device } from './standIns/device';
import { deliverPush, pressButton, tapPush } from './standIns/notifications';
import {
  arriveAt,
  closeScreens,
  eventually,
  openScreens,
  press,
  reopen,
  restart,
  runApplication,
  settle,
  signIn,
} from './support/application';

device.hasPushService = false;
const service = runApplication();

test('a phone that could not reach its push service at the start gets pushes after the sign-in', async () => {
  await press('Skip');
  device.hasPushService = true;
  await signIn('elena');
  await eventually(() =>
    expect(callsOf('braze.registerPushToken')).toContainEqual([`${Platform.OS}-push-token`]),
  );
});

test('the number on the icon goes when the application is opened', async () => {
  act(leaveApplication);
  const before = callsOf('notifications.setBadge').length;
  act(returnToApplication);
  expect(callsOf('notifications.setBadge').slice(before)).toEqual([[0]]);
  await settle();
});

/** Android phones are reminded by the service. */
const onIPhone = Platform.OS === 'ios' ? test : test.skip;

const plannedTypes = () => [...device.planned.values()].map(({ trigger }) => trigger.type);

onIPhone('the buttons of an upload reminder put it off, drop it and lead to its settings', async () => {
  await act(async () => frontNavigation.navigate('UploadReminders'));
  await press('swtUploadReminders');
  await eventually(() => expect(plannedTypes()).toEqual(['daily']));
  await act(async () => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');

  await act(async () => leaveApplication());
  await act(async () => pressButton('ignore'));
  await settle();
  expect(plannedTypes()).toEqual(['daily']);
  await act(async () => pressButton('remind_me_in_an_hour'));
  await settle();
  expect(plannedTypes()).toEqual(['daily', 'timeInterval']);
  expect(callsOf('picker.open')).toEqual([]);
  expect(currentRouteName()).toBe('Photos');

  await act(async () => pressButton('change_upload_prompt_settings'));
  await arriveAt('UploadReminders');
  expect(appState.currentState).toBe('active');
});

onIPhone('a tapped notification about a shared frame leaves the planned reminder alone', async () => {
  const payload = { zyrObject: 'sharedFrames', details: { action: 'shared-frame-invite-accepted' } };
  await act(async () => tapPush({ title: 'Lumora', body: '', data: { zyrEvent: 'zyrDataUpdate', payload } }));
  await arriveAt('Frames');
  expect(plannedTypes()).toEqual(['daily', 'timeInterval']);
});

test('a tapped notification opens its page when the process has outlived its screens', async () => {
  await reopen(() => tapPush({ title: 'Lumora', body: '', data: { zyrEvent: 'newRequest' } }));
  await arriveAt('Friends');
  await reopen();
  await arriveAt('Photos');
});

test('an application that starts behind others leaves the number and the notifications until it is opened', async () => {
  await closeScreens();
  const before = device.calls.length;
  openScreens();
  await settle();
  const touched = () => device.calls.slice(before).filter(({ name }) => /setBadge|dismissAll/.test(name));
  expect(touched()).toEqual([]);
  act(returnToApplication);
  await eventually(() => expect(touched()).toEqual([{ name: 'notifications.setBadge', values: [0] }]));
  await settle();
});

onIPhone(
  'a reminder that is put off while the application is closed still comes after its next start',
  async () => {
    device.planned.delete('again');
    await restart(async () => {
      pressButton('remind_me_in_an_hour');
      await deliverPush({ title: 'Lumora', body: '', data: { zyrEvent: 'newRequest' } });
    });
    await arriveAt('Photos');
    expect(plannedTypes().sort()).toEqual(['daily', 'timeInterval']);
    expect(callsOf('notifications.dismissAll')).toEqual([]);
  },
);

test('a tapped notification that starts the application opens the photo that it is about', async () => {
  const { world } = service();
  const elena = findPerson(world, 'elena');
  const entry = elena && feedOf(world, elena).find(({ type }) => type === 'shared-playlist-content');
  const details = { action: 'item-upload', notificationFeedId: entry?.notificationId };
  const data = { zyrEvent: 'zyrDataUpdate', payload: { zyrObject: 'sharedPlaylists', details } };
  await restart(() => tapPush({ title: 'Lumora', body: '', data }));
  await arriveAt('ActivityFeedContentViewer');
});
