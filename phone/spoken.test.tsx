import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { store } from '@/app/store';
import { SET_CURRENT_FRAME, SHOW_TOAST_ERROR } from '@/core/actionTypes';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { actionsBefore, fittingParams } from '../journeys/routes/routesToOpen';
import { seededIn } from '../journeys/routes/seeded';
import { SERVICE_ORIGIN } from './standIns/network';
import { arriveAt, eventually, press, restart, runApplication, settle, signIn } from './support/application';
import { announcements, screenReaderStops, spokenFaults, stopNamed } from './support/screenReader';

const service = runApplication();

let home: ReturnType<typeof navigationRef.getRootState>;

/** Opens a page over the tabs, whatever an earlier test has left open. */
async function open(name: RouteName) {
  const { world } = service();
  act(() => navigationRef.resetRoot(home));
  for (const action of actionsBefore(name, world, SERVICE_ORIGIN)) act(() => void store.dispatch(action));
  const params = fittingParams(name, world, SERVICE_ORIGIN);
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
  await settle();
}

function showFrame(name: string) {
  const { id } = seededIn(service().world, SERVICE_ORIGIN).frame(name);
  act(() => void store.dispatch({ type: SET_CURRENT_FRAME, payload: { id } }));
}

/** A double tap, or an action from the menu of the screen reader. */
const tap = (name: string | RegExp) => fireEvent.press(stopNamed(name).element);
const choose = (name: string | RegExp, actionName: string) =>
  fireEvent(stopNamed(name).element, 'accessibilityAction', { nativeEvent: { actionName } });

const hasNoFaults = () => expect(spokenFaults()).toEqual([]);

test('the sign-in can be used without looking, and a wrong field says so', async () => {
  await press('Skip');
  await arriveAt('Login');
  hasNoFaults();
  await press('createMyAccount');
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiEmail')), 'nobody');
  await press('continue');
  await eventually(() => expect(announcements().join()).toMatch(/e-?mail/i));
  hasNoFaults();
  act(() => frontNavigation.goBack());
  await signIn('hannah');
  home = navigationRef.getRootState();
});

test.each<[RouteName, string | RegExp]>([
  ['Photos', 'Living Room'],
  ['Activity', /Activity/],
  ['Me', /Settings/],
  ['PlaylistContent', /^2 of/],
  ['PlaylistContentViewer', 'Photos'],
  ['UploadPreview', 'Send'],
  ['Destinations', /^Walter's 80th/],
  ['FrameSettings', /^Transition Type/],
  ['EventSetupTitle', 'Next'],
  ['TvMusicPicker', 'Happy jazz'],
  ['Dialog', 'OK'],
])('%s can be used without looking', async (name, stop) => {
  await open(name);
  await eventually(() => stopNamed(stop));
  hasNoFaults();
});

test('a frame can be used without looking', async () => {
  await open('Frames');
  await press('frameTitle');
  await arriveAt('FramesList');
  hasNoFaults();
  await press('Living Room');
  await eventually(() => stopNamed(/^Living Room/));
  hasNoFaults();
});

test('a card says everything that is written on it, in one stop', async () => {
  await open('Photos');
  expect(stopNamed('Living Room').state).toBe('50 photos, On 1 Frame');
  expect(screenReaderStops().filter(({ name }) => name.startsWith('Living Room'))).toHaveLength(2);
});

test('a toast is said', async () => {
  act(() => void store.dispatch({ type: SHOW_TOAST_ERROR, payload: { text: 'Upload Failed.' } }));
  await eventually(() => expect(announcements()).toContain('Upload Failed.'));
});

test('the chosen photos are told from the others', async () => {
  await open('PlaylistContent');
  await press('btnMore');
  await press('RemovePhotos');
  await eventually(() =>
    expect(stopNamed('2 of 50')).toMatchObject({ role: 'checkbox', state: 'not checked' }),
  );
  tap('2 of 50');
  await eventually(() => expect(stopNamed('2 of 50').state).toBe('checked'));
  hasNoFaults();
  await press('btnClose');
});

test('a photo gets another place without being dragged', async () => {
  await open('PlaylistContent');
  await press('btnMore');
  await press('ArrangePhotos');
  await press('SortCustom');
  const pictureAt = (place: string) =>
    stopNamed(place).element.findByProps({ cachePolicy: 'disk' }).props.source;
  const third = await eventually(() => pictureAt('3 of 50'));
  expect(stopNamed('1 of 50').actions).toEqual(['Move later']);
  choose('2 of 50', 'forward');
  await eventually(() => expect(pictureAt('2 of 50')).toEqual(third));
  expect(announcements()).toContain('3 of 50');
  await press('btnClose');
  await press('Discard');
});

test('the comments are said to load, and can be left again', async () => {
  await open('ActivityMediaViewer');
  await eventually(() => stopNamed('Send'));
  const letCome = service().desk.holdBack('/comments');
  act(() => screen.getByTestId('comments').props.refreshControl.props.onRefresh());
  expect(stopNamed('Loading...')).toMatchObject({ role: 'progressbar', state: 'busy' });
  hasNoFaults();
  letCome();
  await settle();
  hasNoFaults();
  tap('Close');
  await eventually(() => expect(() => stopNamed('Send')).toThrow());
});

test("the frame's volume is set without a touch that ends", async () => {
  await open('Frames');
  showFrame('Living Room');
  await open('FrameRemote');
  const { element, state } = stopNamed('Volume');
  expect(state).not.toBe('9');
  fireEvent(element, 'change', { nativeEvent: { value: 9 } });
  await eventually(() => expect(announcements()).toContain('Volume: 90'));
});

test('a page that changes in place says its new heading', async () => {
  await open('PersonalizeFrameWizard');
  await press('Not now');
  await eventually(() => expect(announcements()).toContain('Sleep Schedule'));
  await open('FramePairing');
  await eventually(() => expect(announcements()).toContain('No Frames Found'));
});

test('what a frame is short of is said once its tab is in front', async () => {
  const showTab = (name: RouteName) => act(() => navigationRef.dispatch(CommonActions.navigate(name)));
  const notice = 'Your frame is currently not connected.';
  await open('Frames');
  showFrame('Living Room');
  showTab('Photos');
  showFrame('Kitchen');
  await settle();
  expect(announcements().join()).not.toContain(notice);
  showTab('Frames');
  await eventually(() => expect(announcements().join()).toContain(notice));
});

test('the time of an event is heard and set', async () => {
  await open('HourPicker');
  expect(stopNamed('Hours')).toMatchObject({ role: 'adjustable', state: '18' });
  hasNoFaults();
});

test('after a change of language everything is said as after a restart', async () => {
  const read = async () => {
    const said: Record<string, string[]> = {};
    showFrame('Living Room');
    for (const page of ['Photos', 'Frames', 'Activity', 'Friends', 'Me'] as const) {
      act(() => navigationRef.dispatch(CommonActions.navigate(page)));
      await settle();
      said[page] = screenReaderStops().map(({ name, state, actions }) =>
        [name, state, ...actions].join(', '),
      );
    }
    return said;
  };
  await read();
  await open('LanguageSelection');
  tap('Deutsch');
  await eventually(() => stopNamed('Alben'));
  const changed = await read();
  expect(changed.Photos).toContain('Living Room: Mehr, ');
  await restart();
  await arriveAt('Photos');
  expect(changed).toEqual(await read());
});
