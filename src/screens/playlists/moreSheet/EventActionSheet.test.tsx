/*
 * Covers a slow answer: the QR code page opens once the details have come, unless the user has
 * left the sheet by then.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { navigationRef } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { EventActionSheet } from './EventActionSheet';

jest.useFakeTimers();

test.each([
  [false, ['Home', 'EventQRCode']],
  [true, ['Home']],
])('the sheet waits for the details of the event (dismissed meanwhile: %s)', (isDismissed, routes) => {
  const { sent, openRoutes } = renderScreen('PlaylistContentActionSheet', EventActionSheet, {
    leadsTo: ['EventQRCode'],
  });
  fireEvent.press(screen.getByText('QR Code and password'));
  // Pressing the row alone leaves the sheet open.
  expect(openRoutes()).toEqual(['Home', 'PlaylistContentActionSheet']);
  if (isDismissed) act(() => navigationRef.goBack());
  act(() => sent(types.SHOW_EVENT_ID)[0]?.payload.resolve?.({ name: 'Wedding' }));
  // The row opens its page from a timeout, so the routes are final after the timers have run.
  act(() => jest.runOnlyPendingTimers());
  expect(openRoutes()).toEqual(routes);
});
