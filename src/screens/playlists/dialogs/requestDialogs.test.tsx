/*
 * Renders three request dialogs, presses their buttons and then plays the service's part by
 * calling resolve or reject in the payload of the action that was sent. What is checked afterwards
 * is read from the sent actions and the open routes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { EmailRequestDeleteDialog } from './EmailRequestDeleteDialog';
import { PlaylistCastEndActionSheet } from './PlaylistCastEndActionSheet';
import { PlaylistRemoveContentDialog } from './PlaylistRemoveContentDialog';

// On resolve the dialog leaves and Home remains; on reject it stays open over Home, next to an
// error toast.
test.each([
  ['resolve', ['Home'], types.SHOW_TOAST],
  ['reject', ['Home', 'EmailRequestDeleteDialog'], types.SHOW_TOAST_ERROR],
] as const)('deleting an e-mail request waits for the service: %s', async (outcome, routes, toast) => {
  const { sent, openRoutes } = renderScreen('EmailRequestDeleteDialog', EmailRequestDeleteDialog, {
    params: { email: 'ann@mail.example' },
  });
  fireEvent.press(screen.getByText('Delete'));
  const [request] = sent(types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST);
  expect(request?.payload.email).toBe('ann@mail.example');
  // The press alone must not report success, so there is no toast until the payload's callback has
  // run.
  expect(sent(toast)).toHaveLength(0);
  await act(async () => request?.payload[outcome]?.(undefined));
  expect(sent(toast)).toHaveLength(1);
  expect(openRoutes()).toEqual(routes);
});

// Owner and guest removals go out as different actions. The last column counts the error toasts
// after a reject without a reason: 1 for the owner, 0 for the guest.
test.each([
  [true, types.REMOVE_PLAYLIST_CONTENT, 1],
  [false, types.REMOVE_SHARED_PLAYLIST_CONTENT, 0],
] as const)('a refused removal is said once; owner: %s', async (isOwner, type, toasts) => {
  const playlist = { id: 4, name: 'Trip', sharing: { is_owner: isOwner } };
  const { sent, openRoutes } = renderScreen('PlaylistRemoveContentDialog', PlaylistRemoveContentDialog, {
    params: { playlistId: 4, mode: 'remove', selectedContents: { '7:1': { uniqueHtmlId: '7:1' } } },
    given: [{ type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists: [playlist], userProfileId: 1 } }],
  });
  fireEvent.press(screen.getByText(/^(Remove|Confirm)$/));
  // A guest's workflow has said why by then, and rejects without a reason.
  await act(async () => sent(type)[0]?.payload.reject?.(undefined));
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(toasts);
  expect(openRoutes()).toContain('PlaylistRemoveContentDialog');
});

test('only the cast to the chosen TV ends, and a refusal is said', async () => {
  const { sent, openRoutes } = renderScreen('PlaylistCastEndActionSheet', PlaylistCastEndActionSheet, {
    params: { playlistId: 4 },
    given: [
      {
        type: types.GET_TV_SESSIONS_SUCCESS,
        payload: [
          { token: 'a', playlistId: 4, name: 'Hall' },
          { token: 'b', playlistId: 4, name: 'Kitchen' },
          { token: 'c', playlistId: 5, name: 'Cellar' },
        ],
      },
    ],
  });
  // Cellar plays playlist 5, so the sheet for playlist 4 must not offer it.
  expect(screen.queryByText('Cellar')).toBeNull();
  fireEvent.press(screen.getByText('Kitchen'));
  const requests = sent(types.QUIT_TV_SESSION);
  // toMatchObject also compares array lengths, so a second request, say for Hall's token a, would
  // fail here.
  expect(requests).toMatchObject([{ key: 'b', payload: { tvLoginToken: 'b', playlistId: 4 } }]);
  await act(async () => requests[0]?.payload.reject?.(new Error('Gone')));
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(1);
  expect(sent(types.GET_TV_SESSIONS)).toHaveLength(1);
  expect(openRoutes()).toEqual(['Home']);
});
