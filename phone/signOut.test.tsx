import { act } from '@testing-library/react-native/pure';
import { Image } from 'expo-image';
import { store } from '@/app/store';
import { frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { callsOf, device } from './standIns/device';
import { SERVICE_ORIGIN } from './standIns/network';
import { arriveAt, eventually, press, restart, runApplication, signIn } from './support/application';

const service = runApplication();
const idOf = (username: string) => String(seededIn(service().world, SERVICE_ORIGIN).person(username).id);

async function signOut() {
  await act(async () => frontNavigation.navigate('More'));
  await press('signOut');
  await press('logout');
  await arriveAt('Login');
}

test('after a sign-out nobody is known to the outside services, and no picture is left', async () => {
  const emptied = jest.spyOn(Image, 'clearDiskCache');
  await press('Skip');
  await signIn('hannah');
  await eventually(() => expect(callsOf('analytics.setUserId')).toEqual([[idOf('hannah')]]));
  await signOut();

  await eventually(() => expect(callsOf('analytics.setUserId').at(-1)).toEqual([null]));
  expect(callsOf('braze.wipeData')).toHaveLength(1);
  expect(emptied).toHaveBeenCalled();
});

test('the next person is known by their own name', async () => {
  await signIn('daniel');
  await eventually(() => expect(callsOf('braze.changeUser').at(-1)).toEqual([idOf('daniel')]));
  await eventually(() => expect(callsOf('analytics.setUserId').at(-1)).toEqual([idOf('daniel')]));
});

test('on a full phone, which keeps the state of one person and the token of another, nobody is signed in', async () => {
  device.isFull = true;
  await signOut();
  await signIn('hannah');
  await restart();
  device.isFull = false;
  await arriveAt('Login');
  expect(store.getState().frames.frames).toEqual([]);
});
