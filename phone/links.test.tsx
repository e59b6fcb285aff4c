import { act, screen } from '@testing-library/react-native/pure';
import { frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { callsOf } from './standIns/device';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import {
  arriveAt,
  changeTextSize,
  eventually,
  press,
  reopen,
  runApplication,
  submitSignIn,
} from './support/application';
import type { Element } from './support/element';

const service = runApplication();

test('a page of a link that waited for the sign-in can be left again', async () => {
  await press('Skip');
  await arriveAt('Login');
  act(() => openLink('com.torvane.lumora://createplaylist'));
  await submitSignIn('hannah');
  await arriveAt('NewPlaylist');

  act(() => void frontNavigation.goBack());
  await arriveAt('Photos');
});

test('a link to an album that the user does not have opens nothing and locks nothing', async () => {
  act(() => openLink('com.torvane.lumora://playlist/999999'));
  await eventually(() => expect(frontNavigation.canGoBack()).toBe(false));
  await arriveAt('Photos');
});

test('a link that has nothing to look up opens its page the second time, too', async () => {
  for (const _time of [1, 2]) {
    act(() => openLink('com.torvane.lumora://giftsetup'));
    await arriveAt('GiftSetupReceiver');
    act(() => void frontNavigation.goBack());
    await arriveAt('Photos');
  }
});

test('of two links on a slow line the later one leads to its page', async () => {
  const { desk, world } = service();
  const { playlist, frame } = seededIn(world, SERVICE_ORIGIN);
  desk.addFault({ path: '/v2/frames/', delay: 2000 });
  act(() => openLink(`com.torvane.lumora://playlist/${playlist('Living Room').id}`));
  act(() => openLink(`com.torvane.lumora://frame/${frame('Kitchen').id}`));
  await arriveAt('Frames');
});

test('a link opens its page when the process has outlived its screens, and none opens twice', async () => {
  await reopen(() => openLink('com.torvane.lumora://addfriend'));
  await arriveAt('AddFriend');
  await reopen();
  await arriveAt('Photos');
});

test('a link opens its page after the user has set another text size', async () => {
  await changeTextSize();
  await arriveAt('Photos');
  act(() => openLink('com.torvane.lumora://addfriend'));
  await arriveAt('AddFriend');
});

test('a web page that cannot be reached says so, and can be asked for again', async () => {
  act(() => frontNavigation.navigate('WebView', { webViewUrl: 'https://nowhere.example/' }));
  const page = await eventually(() =>
    screen.UNSAFE_root.find(({ type }: Element) => String(type) === 'RNCWebView'),
  );
  const noBars = { showsHorizontalScrollIndicator: false, showsVerticalScrollIndicator: false };
  expect(page.props).toMatchObject(noBars);
  expect(screen.queryByLabelText('Loading...')).not.toBeNull();
  act(() => page.props.onError());
  expect(screen.queryByLabelText('Loading...')).toBeNull();
  expect(screen.queryByText('Error loading page')).toBeNull();
  await press('Retry');
  expect(callsOf('webView.reload')).toHaveLength(1);
  expect(screen.queryByText('Retry')).toBeNull();
});
