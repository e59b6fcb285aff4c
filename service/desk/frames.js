// @ts-check
/** @import { FrameView } from './deskFrameRoutes' */
import { aboutPerson, call, checkboxesIn, chosenUsername, element, make } from './controls.js';

const REFRESH_MS = 1000;
const UPRIGHT = 1;
const SIDEWAYS = 2;

const list = element('frames');
const found = element('found');

/**
 * @param {FrameView} frame
 * @param {object} changeDetails
 */
const change = ({ frameId }, changeDetails) => call('/desk/frame-change', { frameId, changeDetails });

/**
 * For each button of a frame: its title as the frame is now, and what it does.
 *
 * @param {FrameView} frame
 * @returns {[title: string, act: () => Promise<unknown>][]}
 */
const actionsOf = frame => [
  frame.power === 'on'
    ? ['Turn off', () => change(frame, { power: 'off' })]
    : ['Turn on', () => change(frame, { power: 'on' })],
  ['Rotate', () => change(frame, { orientation: frame.orientation === UPRIGHT ? SIDEWAYS : UPRIGHT })],
  [
    frame.online ? 'Disconnect' : 'Connect',
    () => call('/desk/frame-connection', { frameId: frame.frameId, online: !frame.online }),
  ],
];

/** @param {FrameView} frame */
const describe = ({ online, power, orientation, playing = 'all albums', lastKey }) =>
  [online ? 'online' : 'offline', power, orientation === UPRIGHT ? 'upright' : 'sideways', `plays ${playing}`]
    .concat(lastKey ? `last key: ${lastKey}` : [])
    .join(', ');

/** @param {FrameView} frame */
function makeRow(frame) {
  const [name, state, settings] = [make('b', {}), make('summary', {}), make('p', {})];
  const buttons = actionsOf(frame).map(() => make('button', { type: 'button' }));
  const row = make(
    'li',
    { id: frame.frameId },
    name,
    make('div', { className: 'actions' }, ...buttons),
    make('details', {}, state, settings),
  );
  return { row, name, state, settings, buttons };
}

/** @type {Map<string, ReturnType<typeof makeRow>>} */
let rows = new Map();

/**
 * @param {HTMLElement} target
 * @param {string} text
 */
function setText(target, text) {
  if (target.textContent !== text) target.textContent = text;
}

/**
 * Rows are filled in place, so that an open one stays open and a button keeps the focus.
 *
 * @param {FrameView} frame
 */
function fillRow(frame) {
  const row = rows.get(frame.frameId);
  if (!row) return;
  const settings = Object.entries(frame.settings).map(([name, value]) => `${name}:\u00a0${value}`);
  setText(row.name, frame.name);
  setText(row.state, describe(frame));
  setText(row.settings, settings.join(' · '));
  for (const [index, [title, act]] of actionsOf(frame).entries()) {
    const button = row.buttons[index];
    if (!button) continue;
    setText(button, title);
    button.onclick = () => act().then(showFrames);
  }
}

export async function showFrames() {
  const username = chosenUsername();
  /** @type {FrameView[] | undefined} */
  const frames = await aboutPerson('/desk/frames').catch(() => undefined);
  if (!Array.isArray(frames) || username !== chosenUsername()) return;
  if ([...rows.keys()].join() !== frames.map(({ frameId }) => frameId).join()) {
    rows = new Map(frames.map(frame => [frame.frameId, makeRow(frame)]));
    list.replaceChildren(...[...rows.values()].map(({ row }) => row));
  }
  frames.forEach(fillRow);
}

/** @param {{ txt?: Record<string, string> }[]} foundFrames */
export function showFoundFrames(foundFrames = []) {
  for (const check of checkboxesIn(found))
    check.checked = foundFrames.some(({ txt }) => txt?.model === check.value);
}

found.addEventListener('change', () =>
  call('/desk/found-frames', {
    models: checkboxesIn(found)
      .filter(({ checked }) => checked)
      .map(({ value }) => value),
  }),
);

setInterval(() => document.hidden || showFrames(), REFRESH_MS);
