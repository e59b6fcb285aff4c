import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { useOpenWork } from '@/components/dialogs/openWork';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { reducer } from '@/state/reducer';
import { AccessCameraPermissionGuide } from './AccessCameraPermissionGuide';
import { AlertDialog } from './AlertDialog';
import { BottomSheet } from './BottomSheet';
import { Dialog } from './Dialog';
import { ExifDetailsDialog } from './ExifDetailsDialog';

const Stack = createNativeStackNavigator();
let isWriting = false;
function Page() {
  useOpenWork(() => isWriting);
  return <Text>page</Text>;
}
const dialogs: Record<string, ComponentType> = {
  AccessCameraPermissionGuide,
  AlertDialog,
  BottomSheet,
  Dialog,
  ExifDetailsDialog,
};

const store = createStore(reducer as never);
const opened = () => navigationRef.getRootState()?.routes.map(route => route.name);

beforeEach(() => {
  // The toolkit warns of functions in route parameters, which are how dialogs answer here.
  jest.spyOn(console, 'warn').mockReturnValue();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Photos" component={Page} />
          <Stack.Screen name="WebView" component={Page} />
          {Object.entries(dialogs).map(([name, dialog]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={dialog}
              options={{ presentation: 'transparentModal' }}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => frontNavigation.push('WebView'));
});

afterEach(() => jest.restoreAllMocks());

const press = (text: string) => fireEvent.press(screen.getByText(text));

describe('two quick presses close only the dialog', () => {
  const own: DialogButton = { tl: 'common.ok', onPress: close => close() };
  test.each([
    ['a plain answer', () => frontNavigation.navigate('Dialog', { buttons: [{ tl: 'common.ok' }] })],
    ['an answer with its own press', () => frontNavigation.navigate('Dialog', { buttons: [own] })],
    ['the row of a sheet', () => frontNavigation.navigate('BottomSheet', { buttons: [{ tl: 'common.ok' }] })],
    ['the answer to a message', () => frontNavigation.navigate('AlertDialog', { confirmTl: 'common.ok' })],
  ])('%s', (_name, open) => {
    act(open);
    const button = screen.getByText('OK');
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(opened()).toEqual(['Photos', 'WebView']);
  });
});

test('an answer with its own press leaves the dialog open until it closes it', () => {
  const onPress = jest.fn();
  act(() => frontNavigation.navigate('Dialog', { buttons: [{ tl: 'common.delete', onPress }] }));
  press('Delete');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(opened()).toContain('Dialog');
  act(() => {
    frontNavigation.navigate('AlertDialog');
    onPress.mock.calls[0]?.[0]();
  });
  expect(opened()).toEqual(['Photos', 'WebView', 'AlertDialog']);
});

test('a caller that takes over dismissing keeps the sheet', () => {
  const onDismiss = jest.fn();
  act(() => frontNavigation.navigate('BottomSheet', { buttons: [{ tl: 'common.edit' }], onDismiss }));
  press('Edit');
  fireEvent.press(screen.getByTestId('dialogBackdrop', { includeHiddenElements: true }));
  expect(onDismiss).toHaveBeenCalledTimes(2);
  expect(opened()).toContain('BottomSheet');
});

describe('the guide to the camera', () => {
  const code = 'android.permission.CAMERA';
  const openGuide = (todo: () => void, origin?: string, status: PermissionStatus = 'denied') =>
    act(() =>
      frontNavigation.navigate('AccessCameraPermissionGuide', {
        permissionStatus: { [code]: status },
        origin,
        todo,
      }),
    );
  afterEach(() => {
    isWriting = false;
  });

  test.each([
    ['to the one who has opened it', 'album_content', false, ['Photos', 'WebView']],
    ['to the albums', undefined, false, ['Photos']],
    ['to what was being written', undefined, true, ['Photos', 'WebView']],
  ])('leads back %s before it runs the interrupted task', async (_name, origin, writes, expected) => {
    isWriting = writes;
    jest.spyOn(permissions, 'requestMultiple').mockResolvedValue({ [code]: 'granted' });
    const todo = jest.fn(() => expect(opened()).toEqual(expected));
    openGuide(todo, origin);
    await act(async () => press('Choose Access'));
    await waitFor(() => expect(todo).toHaveBeenCalledTimes(1), { timeout: 30_000 });
  });

  test('stays when the system refuses, and offers the settings', async () => {
    jest.spyOn(permissions, 'requestMultiple').mockResolvedValue({ [code]: 'blocked' });
    const todo = jest.fn();
    openGuide(todo);
    await act(async () => press('Choose Access'));
    expect(todo).not.toHaveBeenCalled();
    expect(screen.getByText('Open Settings')).toBeTruthy();
  });

  test.each([
    ['the albums', false, ['Photos']],
    ['what was being written', true, ['Photos', 'WebView']],
  ])('leaves %s behind when it leads to the settings', (_name, writes, expected) => {
    isWriting = writes;
    openGuide(jest.fn(), 'album_content', 'blocked');
    press('Open Settings');
    expect(opened()).toEqual(expected);
  });
});

test('photo details wait for the answer and show a dash for what is missing', () => {
  act(() => frontNavigation.navigate('ExifDetailsDialog', { pictureId: 7, userFullName: 'Hanna Berg' }));
  expect(screen.queryByText('Details')).toBeNull();
  const exifData = { sentBy: 'Hanna Berg', imageHeight: 3024, imageWidth: 4032, filename: 'lake.jpg' };
  act(() => void store.dispatch({ type: 'GET_EXIF_DATA_SUCCESS', payload: { pictureId: 7, exifData } }));
  expect(screen.getByText('Sent by Me')).toBeTruthy();
  expect(screen.getByText('lake.jpg')).toBeTruthy();
  expect(screen.getAllByText('-')).toHaveLength(4);
});
