import { rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { format } from 'node:util';
import { act, fireEvent, render, screen } from '@testing-library/react-native/pure';
import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';
import { startApplication } from '@/app/startApplication';
import { currentRouteName } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { askedSeed } from '../../service/http/slowLine';
import { type Service, startService } from '../../service/startService';
import { leaveApplication, returnToApplication } from '../standIns/appState';
import { pluginOptions } from '../standIns/builtConfig';
import * as phone from '../standIns/device';
import { device } from '../standIns/device';
import { beginProcess, endProcess } from '../standIns/runtime';
import { doWindowsMove, loseWindows } from '../standIns/windows';
import type { Element } from './element';
import { findDrawingFaults } from './findDrawingFaults';

const STEP_MS = 50;
/** Only what never comes takes so long; a busy machine may need most of it. */
const PATIENCE_MS = 120_000;
/** A screen that has just opened takes no touches, so that a double tap does not reach it. */
const NEW_PAGE_MS = 300;
const ANSWER_MS = 1000;
const layout = { x: 0, y: 0, width: 390, height: 600 };

const laidOut = new WeakSet<Element>();

/** Lets time pass, and the application render what comes of it. */
export const pass = (ms: number) => act(() => new Promise<void>(resolve => setTimeout(resolve, ms)));

/** Lets a moment pass, gives new views a size, as native layout would, and looks at what is rendered. */
async function step() {
  await pass(STEP_MS);
  const elements: Element[] = screen.UNSAFE_root.findAll(() => true);
  for (const fault of findDrawingFaults(elements)) device.faults.add(fault);
  const fresh = elements.filter(
    view => typeof view.type === 'string' && view.props.onLayout && !laidOut.has(view),
  );
  act(() => {
    for (const view of fresh) {
      laidOut.add(view);
      view.props.onLayout({ persist() {}, nativeEvent: { layout } });
    }
  });
  return { isQuiet: fresh.length === 0 && device.requestsUnderWay === 0 && !doWindowsMove() };
}

/** A failed query prints every view of the application after its first sentence. */
function withoutTree(error: unknown) {
  const isQuery = error instanceof Error && /^(Unable to find|Found multiple)/.test(error.message);
  return isQuery ? new Error(`${error.message.split('\n')[0]} on ${currentRouteName()}`) : error;
}

/** Waits until the check no longer throws. */
export async function eventually<Result>(check: () => Result): Promise<Result> {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    await step();
    try {
      return check();
    } catch (error) {
      if (Date.now() > end) throw withoutTree(error);
    }
  }
}

/** Waits until nothing more is being loaded or laid out. */
export async function settle() {
  const end = Date.now() + PATIENCE_MS;
  for (let quietSteps = 0; quietSteps < 2; ) {
    if (Date.now() > end) throw new Error(`${currentRouteName()} does not come to rest`);
    quietSteps = (await step()).isQuiet ? quietSteps + 1 : 0;
  }
}

export async function arriveAt(name: RouteName) {
  await eventually(() => expect(currentRouteName()).toBe(name));
  await settle();
}

function isDisabled({ props, parent }: Element): boolean {
  return !!props.accessibilityState?.disabled || (parent !== null && isDisabled(parent));
}

/** Presses the foremost control with this test id or, failing that, this text or spoken name, once it can be pressed. */
export async function press(name: string | RegExp) {
  const find = () => {
    const control =
      screen.queryAllByTestId(name).at(-1) ??
      screen.queryAllByText(name).at(-1) ??
      screen.queryAllByLabelText(name).at(-1);
    if (!control) throw new Error(`${currentRouteName()} shows no "${name}"`);
    if (isDisabled(control)) throw new Error(`${currentRouteName()} has "${name}" disabled`);
    return control;
  };
  await eventually(find);
  await pass(NEW_PAGE_MS);
  await eventually(() => expect(doWindowsMove()).toBe(false));
  fireEvent.press(await eventually(find));
}

/** Types into the foremost field with this test id or, failing that, this spoken name. */
export async function type(field: string, text: string) {
  const input = await eventually(() => {
    const found = screen.queryAllByTestId(field).at(-1) ?? screen.queryAllByLabelText(field).at(-1);
    if (!found) throw new Error(`${currentRouteName()} has no field "${field}"`);
    return found;
  });
  fireEvent.changeText(input, text);
}

/** What the system knows of the page in front. */
export function frontPage() {
  const pages: Element[] = screen.UNSAFE_root.findAll(
    ({ type, props }: Element) => String(type) === 'RNSScreen' && props.stackPresentation === 'push',
  );
  return pages.at(-1)?.props ?? {};
}

/** Swipes to the right as far as an iPhone needs to go back; where it may begin is up to the screen. */
export async function swipeBack(from: 'the edge' | 'the middle') {
  await settle();
  const { gestureEnabled, fullScreenSwipeEnabled, onDismissed } = frontPage();
  const isHeard = gestureEnabled !== false && (from === 'the edge' || fullScreenSwipeEnabled !== 'false');
  if (Platform.OS === 'ios' && isHeard) act(() => onDismissed({ nativeEvent: { dismissCount: 1 } }));
  await settle();
}

/** Goes through the page with which an iPhone explains why the system is going to ask for photos or the camera. */
export async function allowAccess() {
  await settle();
  if (/^Access.*Guide$/.test(currentRouteName() ?? '')) await press('Choose Access');
}

/** Sends the sign-in; what opens then is up to the test. */
export async function submitSignIn(username: string) {
  await arriveAt('Login');
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiUsername')), username);
  fireEvent.changeText(screen.getByTestId('tiPassword'), 'lumora123');
  await press('login');
}

export async function signIn(username: string) {
  await submitSignIn(username);
  await eventually(() => screen.getByTestId('tabPhotos'));
  await settle();
}

/** React, the gestures and the workflows tell of what went wrong in this way. */
function listenToConsole() {
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...values) => {
    // Dialogs get their callbacks as parameters, and the navigation's state is never saved.
    if (!String(values[0]).startsWith('Non-serializable values')) warn(...values);
  });
  jest.spyOn(console, 'error').mockImplementation((...values) => {
    const line = format(...values);
    // Within a step of a test React would render on and on, and no other check would have its turn.
    if (line.startsWith('Maximum update depth exceeded')) {
      device.faults.add(line);
      throw new Error(line);
    }
    // Responses and the code of pages arrive when they arrive, also between two steps of a test.
    if (!/(not wrapped in|not configured to support) act|suspended inside an `act` scope/.test(line))
      device.faults.add(line);
  });
}

let Root: ComponentType | undefined;

export function openScreens() {
  if (!Root) throw new Error('The application has registered no root');
  device.hasScreens = true;
  render(<Root />);
}

function launch() {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  startApplication();
  Root = register.mock.calls.findLast(([name]) => name === 'main')?.[1]();
  openScreens();
}

/** Leaves the application; the system takes its screens and lets the process live, as when an upload goes on. */
export async function closeScreens() {
  act(leaveApplication);
  await step();
  screen.unmount();
  loseWindows();
  device.hasScreens = false;
  // Android names the link that opened the screens, an iPhone the one that started the process.
  if (Platform.OS === 'android') device.openedLink = null;
}

/** Does the same, and then the user returns, `meanwhile` perhaps by a notification or a link. */
export async function reopen(meanwhile?: () => void) {
  await closeScreens();
  meanwhile?.();
  act(returnToApplication);
  openScreens();
}

/**
 * Sets another text size, for which Android builds the screens anew at once. Without a patch of ours, Expo ends the old
 * ones after the new ones have begun. An iPhone keeps its screens.
 */
export async function changeTextSize() {
  if (Platform.OS === 'ios') return;
  const endOld = screen.unmount;
  const isInOrder = !!pluginOptions('./native/withScreensInOrder');
  act(leaveApplication);
  if (isInOrder) endOld();
  act(returnToApplication);
  openScreens();
  if (!isInOrder) endOld();
}

/**
 * Leaves the application, has the system end it, and opens it again: all code is loaded anew, and what the phone
 * stores is still there. `meanwhile` the user may tap a notification or follow a link, which then starts it.
 */
export async function restart(meanwhile?: () => void | Promise<void>) {
  act(leaveApplication);
  await step();
  await endProcess();
  await meanwhile?.();
  const kept = phone;
  jest.resetModules();
  jest.doMock('../standIns/device', () => kept);
  beginProcess();
  launch();
}

/** Ends the application and opens it by its icon; nothing may keep the user from the albums. */
export async function startAnew(meanwhile?: () => Promise<void>) {
  await restart(meanwhile);
  await arriveAt('Photos');
}

/** The service does what the task asks for last, but the application ends before it hears of it. */
export async function endDuring(
  { desk }: Service,
  { task, ...request }: { method: string; path: string; task: () => Promise<unknown> },
) {
  desk.addFault({ ...request, delay: ANSWER_MS });
  await task();
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  await startAnew(() => wait(ANSWER_MS));
}

/**
 * Starts a service and the application on a new phone, once for all tests of a file, which go on from one another.
 * Each of them fails with the faults that came up while it ran.
 */
export function runApplication(): () => Service {
  const slowLine = askedSeed();
  let service: Service;
  beforeAll(async () => {
    if (slowLine) console.log(`On a slow line: SLOW_LINE=${slowLine}`);
    service = await startService({ processingTime: 10, slowLine });
    device.serviceOrigin = service.origin;
    listenToConsole();
    launch();
  });
  afterEach(() => {
    const { found } = service.restless;
    const faults = [...device.faults, ...found];
    device.faults.clear();
    found.clear();
    if (faults.length > 0) throw new Error(faults.join('\n\n'));
  });
  afterAll(async () => {
    screen.unmount();
    await endProcess();
    await service.close();
    rmSync(device.folder, { recursive: true, force: true });
  });
  return () => service;
}
