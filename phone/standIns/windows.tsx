import {
  type ComponentProps,
  type ComponentType,
  createContext,
  use,
  useLayoutEffect,
  useState,
} from 'react';
import { type Modal, Platform } from 'react-native';
import { device } from './device';

/** How long an iPhone takes to bring a window or to take it away. */
const MOVING_MS = 400;
/** Without an animation it still takes a moment. */
const LEAST_MS = 20;
const PATIENCE_MS = 1000;

/** What an iPhone presents over all the rest: a route that lies over others, a Modal, a picker of the system. */
interface Window {
  name: string;
  around?: Window | undefined;
  movingMs: number;
  /** Of a route: the navigator that presents it. */
  stack?: Stack;
  /** Of a Modal: whether it is to be seen. */
  isWanted?: boolean;
  state?: 'opening' | 'open' | 'closing';
}

interface Stack {
  around: Window | undefined;
  screens: { window: Window; isPage: boolean }[];
  /** The routes that it has presented. */
  shown: Window[];
  isMoving: boolean;
  isOutdated: boolean;
  isGone: boolean;
}

/** Those that are there, from below. Each lies over the one before, and only one can move at a time. */
let windows: Window[] = [];
/** What was about to change when the system took them all. */
let generation = 0;

export function loseWindows() {
  windows = [];
  generation += 1;
}

const fail = (fault: string) => void device.faults.add(`On an iPhone ${fault}`);
const front = () => windows.at(-1);
/** One without an animation is there, or gone, before anything else can come. */
const isMoving = ({ state, movingMs }: Window) => state !== 'open' && movingMs > LEAST_MS;
const moving = () => windows.find(isMoving);

/** While they do, nobody can press anything. */
export const doWindowsMove = () => !!moving();

/** The one in which something is rendered; undefined beneath them all. */
const groundOf = (around: Window | undefined): Window | undefined =>
  !around || windows.includes(around) ? around : groundOf(around.around);

function open(window: Window, then?: () => void) {
  window.state = 'opening';
  windows.push(window);
  setTimeout(() => {
    if (window.state === 'opening') window.state = 'open';
    then?.();
  }, window.movingMs);
}

/** Takes along what lies over it. */
function close(window: Window, then?: () => void) {
  const leaving = windows.slice(windows.indexOf(window));
  for (const each of leaving) each.state = 'closing';
  setTimeout(() => {
    windows = windows.filter(each => !leaving.includes(each));
    then?.();
  }, window.movingMs);
}

/** Whether the window appears. If it does not, nobody is told. */
function present(window: Window): boolean {
  const other = moving();
  const isCovered = front() !== groundOf(window.around);
  if (other) fail(`"${window.name}" never appears: "${other.name}" is still ${other.state}`);
  else if (isCovered) fail(`"${window.name}" never appears: "${front()?.name}" lies over its page`);
  else open(window);
  return !other && !isCovered;
}

/** A window that is told to close closes what lies over it instead, and does nothing while it is opening. */
function dismiss(window: Window) {
  if (!windows.includes(window) || window.state === 'closing') return;
  if (isMoving(window)) fail(`"${window.name}" stays: it was closed while it was still opening`);
  else if (front() !== window) fail(`"${window.name}" stays: it was closed beneath "${front()?.name}"`);
  close(window);
}

/** Presents the routes of a navigator that lie over others, and takes away those that have gone. */
function follow(stack: Stack) {
  if (stack.isMoving) {
    stack.isOutdated = true;
    return;
  }
  // The first screen is the ground of the others, whatever it is.
  const wanted = stack.screens.slice(1).flatMap(({ window, isPage }) => (isPage ? [] : window));
  const { shown } = stack;
  let kept = 0;
  while (kept < wanted.length && wanted[kept] === shown[kept]) kept += 1;
  if (kept === wanted.length && kept === shown.length) return;

  const fresh = wanted.slice(kept);
  const rest = () => {
    stack.isMoving = false;
    if (!stack.isOutdated) return;
    stack.isOutdated = false;
    follow(stack);
  };
  function showFresh() {
    stack.shown = wanted;
    const other = moving();
    if (fresh.length === 0) rest();
    else if (other) fail(`no dialog opens any more: one came while "${other.name}" was ${other.state}`);
    else for (const route of fresh) open(route, route === fresh.at(-1) ? rest : undefined);
  }

  stack.isMoving = true;
  const ground = shown[kept - 1] ?? groundOf(stack.around);
  const over = windows[ground ? windows.indexOf(ground) + 1 : 0];
  // What other navigators have presented stays.
  if (!over || (over.stack && over.stack !== stack)) return showFresh();
  if (over.state === 'closing') return void setTimeout(showFresh, over.movingMs);
  const other = moving();
  if (other) return fail(`no dialog opens any more: one left while "${other.name}" was ${other.state}`);
  // Whoever opens a dialog over a window that is closed soon after loses nothing with it.
  setTimeout(() => {
    if (over.isWanted) fail(`"${over.name}" went without a word when "${fresh[0]?.name}" opened`);
  }, PATIENCE_MS);
  close(over, showFresh);
}

/** What React changes reaches the windows after the task of the script, what the script asks of the system before. */
function afterTask(change: () => void) {
  const asked = generation;
  setImmediate(() => asked === generation && change());
}

const Around = createContext<Window | undefined>(undefined);
const Within = createContext<Stack | undefined>(undefined);

type ModalProps = ComponentProps<typeof Modal>;

const withWindow = (Preset: ComponentType<ModalProps>) =>
  function Modal(props: ModalProps) {
    const { visible = true, animationType = 'none', accessibilityLabel = 'Modal' } = props;
    const around = use(Around);
    const [window] = useState((): Window => ({ name: accessibilityLabel, around, movingMs: 0 }));
    window.movingMs = animationType === 'none' ? LEAST_MS : MOVING_MS;
    useLayoutEffect(() => {
      if (!visible) return;
      window.isWanted = true;
      afterTask(() => present(window));
      return () => {
        window.isWanted = false;
        afterTask(() => dismiss(window));
      };
    }, [visible, window]);
    return (
      <Around value={window}>
        <Preset {...props} />
      </Around>
    );
  };

interface StackProps {
  children?: React.ReactNode;
}

const withStack = (Native: ComponentType<StackProps>) =>
  function RNSScreenStack(props: StackProps) {
    const around = use(Around);
    const [stack] = useState(
      (): Stack => ({ around, screens: [], shown: [], isMoving: false, isOutdated: false, isGone: false }),
    );
    useLayoutEffect(() => {
      stack.isGone = false;
      return () => {
        stack.isGone = true;
        afterTask(() => stack.shown.forEach(dismiss));
      };
    }, [stack]);
    return (
      <Within value={stack}>
        <Native {...props} />
      </Within>
    );
  };

interface ScreenProps {
  screenId?: string;
  stackPresentation?: string;
  stackAnimation?: string;
  children?: React.ReactNode;
}

const withRoute = (Native: ComponentType<ScreenProps>) =>
  function RNSScreen(props: ScreenProps) {
    const { screenId = '', stackPresentation = 'push', stackAnimation } = props;
    const around = use(Around);
    const stack = use(Within);
    const [window] = useState(
      (): Window => ({ name: screenId.split('-')[0] ?? '', around, movingMs: 0, ...(stack && { stack }) }),
    );
    window.movingMs = stackAnimation === 'none' ? LEAST_MS : MOVING_MS;
    useLayoutEffect(() => {
      if (!stack) return;
      const screen = { window, isPage: stackPresentation === 'push' };
      const change = (screens: Stack['screens']) => {
        stack.screens = screens;
        afterTask(() => stack.isGone || follow(stack));
      };
      change([...stack.screens, screen]);
      return () => change(stack.screens.filter(other => other !== screen));
    }, [stack, stackPresentation, window]);
    return (
      <Around value={window}>
        <Native {...props} />
      </Around>
    );
  };

/** For what the system itself presents. One that has not appeared, or went with another, never answers. */
export async function withSystemWindow<Result>(name: string, use: () => Promise<Result>): Promise<Result> {
  if (Platform.OS !== 'ios') return use();
  const window: Window = { name, around: front(), movingMs: MOVING_MS };
  const never = new Promise<never>(() => {});
  if (!present(window)) return never;
  await new Promise(resolve => setTimeout(resolve, MOVING_MS));
  try {
    const answer = await use();
    return window.state === 'open' ? answer : await never;
  } finally {
    // It leaves behind its answer.
    if (window.state === 'open') close(window);
  }
}

/** Android's windows are independent of one another. */
function onIPhone<Props>(module: string, wrap: (Native: ComponentType<Props>) => ComponentType<Props>) {
  const actual = jest.requireActual(module);
  return Platform.OS === 'ios' ? { __esModule: true, default: wrap(actual.default) } : actual;
}

const fabric = 'react-native-screens/lib/commonjs/fabric';
export const modal = onIPhone('@react-native/jest-preset/jest/mocks/Modal', withWindow);
export const screen = onIPhone(`${fabric}/ScreenNativeComponent`, withRoute);
export const modalScreen = onIPhone(`${fabric}/ModalScreenNativeComponent`, withRoute);
export const screenStack = onIPhone(`${fabric}/ScreenStackNativeComponent`, withStack);
