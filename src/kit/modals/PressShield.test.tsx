import 'react-native-gesture-handler/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { ModalHandle } from './KitModal';
import { PressShield, raisePageShield, raisePressShield, SLOW_TAP_MS, useClosingShield } from './PressShield';
import { SwipeableModal } from './SwipeableModal';

function Window({ isOpen }: { isOpen: boolean }) {
  useClosingShield(isOpen);
  return null;
}
function closeWindow() {
  const { rerender } = render(<Window isOpen />);
  rerender(<Window isOpen={false} />);
}
function closeSheet() {
  const sheet = createRef<ModalHandle>();
  render(<SwipeableModal ref={sheet} label="Comments" />);
  act(() => sheet.current?.open());
  act(() => jest.advanceTimersByTime(1000));
  act(() => sheet.current?.close());
}
const openPage = () => raisePageShield();
const uncoverPage = () => raisePageShield(SLOW_TAP_MS);

test.each<[string, (() => void)[], number]>([
  ['a window that has closed', [closeWindow], 400],
  ['a sheet that still slides away', [closeSheet], 400],
  ['a dialog that has closed over its page', [uncoverPage, raisePressShield], 400],
  ['one whose page was told first', [raisePressShield, uncoverPage], 400],
  ['a page that has opened, which may be swiped at once', [openPage], 250],
  ['a page that a window has opened', [closeWindow, openPage], 250],
])('after %s, presses count again in time', (_what, steps, durationMs) => {
  jest.useFakeTimers();
  for (const step of steps) step();
  render(<PressShield />);
  act(() => jest.advanceTimersByTime(durationMs - 50));
  expect(screen.toJSON()).not.toBeNull();
  act(() => jest.advanceTimersByTime(60));
  expect(screen.toJSON()).toBeNull();
});
