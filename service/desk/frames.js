import { aboutPerson, call, chosenUsername, element, make } from './controls.js';

const REFRESH_MS = 1000;
const UPRIGHT = 1;
const SIDEWAYS = 2;

const change = ({ frameId }, changeDetails) => call('/desk/frame-change', { frameId, changeDetails });

/** For each button of a frame: its title as the frame is now, and what it does. */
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

const describe = ({ online, power, orientation, playing = 'all albums', lastKey }) =>
  [online ? 'online' : 'offline', power, orientation === UPRIGHT ? 'upright' : 'sideways', `plays ${playing}`]
    .concat(lastKey ? `last key: ${lastKey}` : [])
    .join(', ');

const makeRow = frame =>
  make(
    'li',
    { id: frame.frameId },
    make('details', {}, make('summary', {}, make('b'), ' ', make('span')), make('p')),
    make('div', { className: 'line' }, ...actionsOf(frame).map(() => make('button', { type: 'button' }))),
  );

function setText(target, text) {
  if (target.textContent !== text) target.textContent = text;
}

/** Rows are filled in place, so that an open one stays open and a button keeps the focus. */
function fillRow(frame) {
  const row = element(frame.frameId);
  const settings = Object.entries(frame.settings).map(([name, value]) => `${name}:\u00a0${value}`);
  setText(row.querySelector('b'), frame.name);
  setText(row.querySelector('span'), describe(frame));
  setText(row.querySelector('p'), settings.join(' · '));
  for (const [index, [title, act]] of actionsOf(frame).entries()) {
    const button = row.querySelectorAll('button')[index];
    setText(button, title);
    button.onclick = () => act().then(showFrames);
  }
}

export async function showFrames() {
  const username = chosenUsername();
  const frames = await aboutPerson('/desk/frames').catch(() => undefined);
  if (!Array.isArray(frames) || username !== chosenUsername()) return;
  const list = element('frames');
  const isSame =
    [...list.children].map(({ id }) => id).join() === frames.map(({ frameId }) => frameId).join();
  if (!isSame) list.replaceChildren(...frames.map(makeRow));
  frames.forEach(fillRow);
}

const foundChecks = () => [...element('found').querySelectorAll('input')];

export function showFoundFrames(foundFrames = []) {
  for (const check of foundChecks())
    check.checked = foundFrames.some(({ txt }) => txt?.model === check.value);
}

element('found').addEventListener('change', () =>
  call('/desk/found-frames', {
    models: foundChecks()
      .filter(({ checked }) => checked)
      .map(({ value }) => value),
  }),
);

setInterval(() => document.hidden || showFrames(), REFRESH_MS);
