/*
 * Follows one dialogue from closed to open to busy, with fake timers standing in for its opening
 * time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ToasterService } from '@/core/toasterService';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { Dialogue } from './Dialogue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a dialogue opens on request, keeps the order of its parts and gives way to the busy card', () => {
  const ref = createRef<ModalHandle>();
  const onPress = jest.fn();
  // The parts are out of order on purpose, and there are two titles, to show that the dialogue
  // arranges and selects them itself.
  const draw = (loading: boolean) => (
    <Dialogue ref={ref} loading={loading} text="Removing...">
      <Dialogue.Additional testID="more" />
      <Dialogue.Title>First</Dialogue.Title>
      <Dialogue.Title>Second</Dialogue.Title>
      <Dialogue.Action onPress={onPress}>Remove</Dialogue.Action>
    </Dialogue>
  );
  const { rerender } = render(draw(false));
  // Mounted but not opened, it shows none of its parts.
  expect(screen.queryByText('Second')).toBeNull();

  const opened = jest.fn();
  act(() => ref.current?.open(opened));
  act(() => jest.advanceTimersByTime(500));
  // The callback given to `open` runs once, after the timers have advanced.
  expect(opened).toHaveBeenCalledTimes(1);
  // Of two titles the last one counts.
  expect(screen.queryByText('First')).toBeNull();
  const tree = JSON.stringify(screen.toJSON());
  // `Additional` was written first and still comes after the title.
  expect(tree.indexOf('Second')).toBeLessThan(tree.indexOf('"more"'));

  fireEvent.press(screen.getByTestId('dlgRemove'));
  // No time passes between the two presses, so the second must be swallowed.
  fireEvent.press(screen.getByTestId('dlgRemove'));
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => ToasterService.toast({ text: 'Over the window' }));
  // A toast must remain visible while the dialogue is open.
  expect(screen.getByText('Over the window')).toBeTruthy();

  // Loading replaces the whole card, its actions included.
  rerender(draw(true));
  expect(screen.getByText('Removing...')).toBeTruthy();
  expect(screen.queryByText('Remove')).toBeNull();
});
