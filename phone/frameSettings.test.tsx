import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { store } from '@/app/store';
import { SET_CURRENT_FRAME } from '@/core/actionTypes';
import { deviceOf } from '../service/frames/frameDevice';
import { arriveAt, eventually, press, runApplication, signIn } from './support/application';

const service = runApplication();

test('the speaker frame takes a setting and is removed', async () => {
  const { world } = service();
  const frame = world.frames.find(({ name }) => name === 'Music Room');
  if (!frame) throw new Error('There is no such frame');
  await press('Skip');
  await signIn('george');
  await press('tabFrames');
  await eventually(() => expect(store.getState().frames.frameSettings[frame.id]).toBeDefined());
  act(() => void store.dispatch({ type: SET_CURRENT_FRAME, payload: { id: frame.id } }));
  fireEvent.press(await eventually(() => screen.getByLabelText('Frame Settings')));
  await eventually(() => screen.getByText('Third Party Music App'));

  await press('swtshuffle');
  await eventually(() => expect(deviceOf(world, frame).settings.slideshow.shuffle).toBe('enabled'));
  await press('displayDuration');
  await press('1 minute intervals');
  await eventually(() => expect(deviceOf(world, frame).settings.slideshow.displayDuration).toBe('60'));

  await press('Remove Frame');
  fireEvent.changeText(await eventually(() => screen.getByPlaceholderText('Password')), 'lumora123');
  await press('Remove');
  await arriveAt('Frames');
  expect(world.frames).not.toContain(frame);
});
