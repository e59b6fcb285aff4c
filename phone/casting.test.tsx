import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { frontNavigation } from '@/navigation/navigation';
import { showCode } from './standIns/camera';
import { callsOf } from './standIns/device';
import { reportAudioStatus } from './standIns/players';
import { allowAccess, arriveAt, eventually, press, runApplication, signIn } from './support/application';

const service = runApplication();

test('the camera reads a code and the options of that TV appear', async () => {
  await press('Skip');
  await signIn('hannah');
  act(() => frontNavigation.navigate('TvScan', { playlistId: service().world.playlists[0]?.id }));
  await press('Okay, I can see the QR code');
  await press('OK');
  await allowAccess();
  await eventually(() => screen.getByTestId('codeCamera'));
  act(() => showCode('tv.example/link?token=den'));
  fireEvent.press(await eventually(() => screen.getByLabelText('Shuffle')));
  expect(screen.getByLabelText('Shuffle').props.accessibilityState.checked).toBe(true);
});

test('an excerpt waits for its file, plays from its start to its end, and frees its player', async () => {
  await press('Music');
  await arriveAt('TvMusicPicker');
  await press('Happy jazz');
  expect(callsOf('audio.play')).toHaveLength(0);
  await act(async () => reportAudioStatus({ isLoaded: true }));
  expect(callsOf('audio.seekTo')).toEqual([[22.6]]);
  expect(callsOf('audio.play')).toHaveLength(1);

  act(() => reportAudioStatus({ isLoaded: true, currentTime: 34.1 }));
  expect(callsOf('audio.pause')).toHaveLength(0);
  act(() => reportAudioStatus({ isLoaded: true, currentTime: 34.2 }));
  expect(callsOf('audio.pause')).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('Close'));
  await arriveAt('TvScan');
  expect(callsOf('audio.remove')).toHaveLength(1);
});
