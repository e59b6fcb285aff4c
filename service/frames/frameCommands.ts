/*
 * Turns a command from the application into a function that the frame runs later. Each category's
 * helper checks its fields at once and returns that function, which sendCommand runs after a delay
 * or once the frame is online. A malformed command therefore fails in the request, even for an
 * offline frame.
 */
import { textOf } from '../http/fields';
import { invalid } from '../http/serviceError';
import type { Frame } from '../world/records';
import type { World } from '../world/world';
import { ALL_PLAYLISTS, changeSettings, changeState, deviceOf, sendCommand } from './frameDevice';

type Fields = Record<string, unknown>;

// The keys that only move through the frame's own menus change nothing the service knows of.
const BUTTONS: Record<string, 'on' | 'off' | undefined> = {
  screenOn: 'on',
  screenOff: 'off',
  slideshow: 'on',
  settings: 'on',
  up: undefined,
  down: undefined,
  left: undefined,
  right: undefined,
  center: undefined,
  back: undefined,
};

function readData(text: unknown): Fields {
  try {
    // Object() turns a JSON null into an empty object, so that the helpers can take fields out of
    // it.
    return Object(JSON.parse(textOf(text))) as Fields;
  } catch {
    throw invalid('data is not valid JSON');
  }
}

function remoteControl({ button }: Fields) {
  const name = textOf(button);
  // Looks for the key rather than its value, because menu keys such as up are known but hold
  // undefined.
  if (!Object.hasOwn(BUTTONS, name)) throw invalid(`Unknown button ${name}`);
  const power = BUTTONS[name];
  return (world: World, frame: Frame) => {
    deviceOf(world, frame).lastKey = name;
    if (power) changeState(world, frame, 'power', power);
  };
}

function play({ playlistId }: Fields) {
  const id = Number(playlistId);
  if (!Number.isInteger(id)) throw invalid('playlistId is required');
  return (world: World, frame: Frame) => {
    // Checked when the command runs, as the playlist may have left the frame by then; the command
    // is then dropped silently.
    if (id > 0 && !frame.playlistIds.includes(id)) return;
    changeState(world, frame, 'slideshow', id > 0 ? id : ALL_PLAYLISTS);
  };
}

function set({ settings }: Fields, group: string) {
  if (group !== 'frame' && group !== 'slideshow') throw invalid(`Unknown settings category ${group}`);
  if (!Array.isArray(settings)) throw invalid('settings is required');
  // Later entries win: volume 5 followed by volume 7 gives 7.
  const changes = Object.assign({}, ...settings) as Fields;
  return (world: World, frame: Frame) => changeSettings(world, frame, group, changes);
}

/** Checks a command as the application sends it and passes it on to the frame. */
export function passOnCommand(world: World, frame: Frame, { category, settingsCategory, data }: Fields) {
  const details = readData(data);
  if (category === 'remoteControl') sendCommand(world, frame, remoteControl(details));
  else if (category === 'carousel') sendCommand(world, frame, play(details));
  else if (category === 'settings') sendCommand(world, frame, set(details, textOf(settingsCategory)));
  else throw invalid(`Unknown command ${textOf(category)}`);
}
