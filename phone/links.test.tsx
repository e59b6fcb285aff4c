import { act } from '@testing-library/react-native/pure';
import { frontNavigation } from '@/navigation/navigation';
import { openLink } from './standIns/linking';
import { arriveAt, eventually, press, runApplication, submitSignIn } from './support/application';

runApplication();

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
