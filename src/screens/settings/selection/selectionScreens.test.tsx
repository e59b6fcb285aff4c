/*
 * Renders the country and album screens, acts on them through the screen as a user would, and
 * compares the actions sent to the store and the routes still open. Connectivity is replaced by a
 * spy, so a test decides what the check answers before it makes its choice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { connectivity } from '@/platform/connectivity';
import { renderScreen } from '@/screens/testing/renderScreen';
import { CountrySelection } from './CountrySelection';
import { PlaylistAssignment } from './PlaylistAssignment';

// The first render compiles the list and the text field.
jest.setTimeout(60_000);

const setReachable = (isReachable: boolean) =>
  jest.spyOn(connectivity, 'isInternetReachable').mockResolvedValue(isReachable);
const search = (text: string) => fireEvent.changeText(screen.getByTestId('tiLocationBar'), text);
/**
 * The press runs inside an async act, so that promises it starts can settle before the next
 * expectation.
 */
const choose = (name: string) => act(async () => fireEvent.press(screen.getByRole('radio', { name })));

test('a country is found by its other names and saved once there is a connection', async () => {
  const { sent, openRoutes } = renderScreen('CountrySelection', CountrySelection);
  search('zzz');
  expect(screen.getByText('No Result')).toBeVisible();
  // The query is longer than the name; "i live in peru" matches because it contains "peru".
  search('I live in Peru');
  expect(screen.getByRole('radio', { name: 'Peru' })).toBeVisible();
  // Lower case leaves the ring on "å", so "aland" has to match through the other spellings.
  search('aland');

  setReachable(false);
  await choose('Åland Islands');
  // The second refusal must not add another error toast.
  await choose('Åland Islands');
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(1);
  expect(openRoutes()).toContain('CountrySelection');

  setReachable(true);
  await choose('Åland Islands');
  expect(sent(types.SUBMIT_CHANGE_USER_SETTINGS)).toMatchObject([
    { payload: { data: { country: 'Åland Islands' } } },
  ]);
  expect(openRoutes()).toEqual(['Home']);
});

// -1 stands for no album. Choosing it when it is the default already sends no request; with 7 as
// the default one request with -1 goes out. Both cases end on Home.
test.each([
  [-1, []],
  [7, [{ payload: { settings: { defaultPlaylistId: -1 } } }]],
])('choosing no album while the default is %i', async (defaultPlaylistId, requests) => {
  setReachable(true);
  const { sent, openRoutes } = renderScreen('PlaylistAssignment', PlaylistAssignment, {
    given: [{ type: types.GET_SETTINGS_SUCCESS, payload: { settings: { defaultPlaylistId } } }],
  });
  await choose('Do not send to any album');
  expect(sent(types.SET_SETTINGS)).toMatchObject(requests);
  expect(openRoutes()).toEqual(['Home']);
});
