import { act } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import appState, { leaveApplication, returnToApplication } from './standIns/appState';
import { callsOf, device } from './standIns/device';
import { pressButton, tapPush } from './standIns/notifications';
import { arriveAt, eventually, press, runApplication, settle, signIn } from './support/application';

device.hasPushService = false;
runApplication();

test('a phone that could not reach its push service at the start gets pushes after the sign-in', async () => {
  await press('Skip');
  device.hasPushService = true;
  await signIn('hannah');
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

onIPhone('the buttons of an upload reminder put it off, drop it and lead to its settings', async () => {
  await act(async () => frontNavigation.navigate('UploadReminders'));
  await press('swtUploadReminders');
  await eventually(() => expect(callsOf('notifications.schedule')).toHaveLength(1));
  await act(async () => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');

  await act(async () => leaveApplication());
  await act(async () => pressButton('ignore'));
  await settle();
  expect(callsOf('notifications.schedule')).toHaveLength(1);
  await act(async () => pressButton('remind_me_in_an_hour'));
  await settle();
  expect(callsOf('notifications.schedule').at(-1)).toEqual([
    expect.objectContaining({ trigger: { type: 'timeInterval', seconds: 3600 } }),
  ]);
  expect(callsOf('picker.open')).toEqual([]);
  expect(currentRouteName()).toBe('Photos');

  await act(async () => pressButton('change_upload_prompt_settings'));
  await arriveAt('UploadReminders');
  expect(appState.currentState).toBe('active');
});

onIPhone('a tapped notification about a shared frame leaves the planned reminder alone', async () => {
  const cancelled = callsOf('notifications.cancelAll').length;
  const payload = { zyrObject: 'sharedFrames', details: { action: 'shared-frame-invite-accepted' } };
  await act(async () => tapPush({ title: 'Lumora', body: '', data: { zyrEvent: 'zyrDataUpdate', payload } }));
  await arriveAt('Frames');
  expect(callsOf('notifications.cancelAll')).toHaveLength(cancelled);
});
