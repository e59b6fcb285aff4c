import type { Frame } from '../world/records';
import type { World } from '../world/world';

/** Milliseconds until a frame has done what it was told. */
const OBEYING_TIME = 600;
export const ALL_PLAYLISTS = -1;

interface StatePart {
  value: string | number;
  /** When it changed last, in milliseconds. */
  timestamp: number;
}

type Settings = Record<string, unknown>;
export type SettingsGroup = 'frame' | 'slideshow';
export type StateName = 'slideshow' | 'orientation' | 'power';
type Command = (world: World, frame: Frame) => void;

/** The frame itself, as it hangs on somebody's wall. */
export interface FrameDevice {
  online: boolean;
  lastSeen: number;
  state: Record<StateName, StatePart>;
  settings: Record<SettingsGroup, Settings>;
  /** The key of the remote control that reached it last. */
  lastKey?: string;
  /** Commands that came while it was offline. */
  waiting: Command[];
}

const devices = (_world: World) => new Map<number, FrameDevice>();

const firstSettings = (): FrameDevice['settings'] => ({
  frame: {
    alwaysShowRecent: '-1',
    mostRecentTimeSpan: '-1',
    sleepInterval: 'enabled',
    sleepIntervalStartTime: '22:30',
    sleepIntervalEndTime: '06:30',
    sleepWhenNoMotionDetected: '-1',
    soundSensitivity: '210',
    sleepClock: 'disabled',
    customButton: 'browsePlaylists',
    volume: '5',
    brightness: '70',
    saturation: '50',
    contrast: '50',
    hue: '50',
  },
  slideshow: {
    shuffle: 'disabled',
    photoFit: 'fitToScreen',
    transitionType: 'crossFade',
    displayDuration: '15',
    clockSlideshow: 'disabled',
    captions: 'enabled',
    showAlert: 'true',
  },
});

export function deviceOf(world: World, frame: Frame): FrameDevice {
  const known = world.store(devices).get(frame.id);
  if (known) return known;
  const timestamp = Date.now() - 3_600_000;
  const device: FrameDevice = {
    online: !frame.offline,
    lastSeen: timestamp,
    state: {
      slideshow: { value: ALL_PLAYLISTS, timestamp },
      orientation: { value: 2, timestamp },
      power: { value: 'on', timestamp },
    },
    settings: firstSettings(),
    waiting: [],
  };
  world.store(devices).set(frame.id, device);
  return device;
}

function report(world: World, { frameId }: Frame, changeType: string, details: object, changedAt: number) {
  world.events.emit('frameChange', {
    frameId,
    changeType,
    changeDetails: JSON.stringify(details),
    changedAt,
  });
}

export function changeState(world: World, frame: Frame, name: StateName, value: string | number) {
  const { state } = deviceOf(world, frame);
  // Readers take a part only when it is newer than the one they hold.
  const timestamp = Math.max(Date.now(), state[name].timestamp + 1);
  state[name] = { value, timestamp };
  report(world, frame, 'state', { [name]: value }, timestamp);
}

export function changeSettings(world: World, frame: Frame, group: SettingsGroup, changes: Settings) {
  const { name, location, timezone, ...others } = changes;
  if (group === 'frame') {
    const named = Object.entries({ name, location, timezone }).filter(([, value]) => value !== undefined);
    Object.assign(frame, Object.fromEntries(named));
  }
  // The switch alone turns the sensor on with its usual time.
  if (others.sleepWhenNoMotionDetected === 'enabled') others.sleepWhenNoMotionDetected = '300';
  Object.assign(deviceOf(world, frame).settings[group], others);
  for (const live of ['volume', 'shuffle']) {
    if (live in others) report(world, frame, 'settings', { [live]: others[live] }, Date.now());
  }
}

/** Hands a command to the frame, which obeys after a moment, or once it is online again. */
export function sendCommand(world: World, frame: Frame, command: Command) {
  const device = deviceOf(world, frame);
  if (!device.online) {
    device.waiting.push(command);
    return;
  }
  world.later(OBEYING_TIME, () => command(world, frame));
}

export function connectFrame(world: World, frame: Frame, online: boolean) {
  const device = deviceOf(world, frame);
  device.online = online;
  device.lastSeen = Date.now();
  if (online) for (const command of device.waiting.splice(0)) sendCommand(world, frame, command);
}
