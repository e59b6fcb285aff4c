// @ts-check
/** @import { DeskState, Fault } from './desk' */
/** @import { Person } from '../world/records' */
import { showAccount } from './account.js';
import { call, chosenUsername, element, make, onPress, onSubmit } from './controls.js';
import { showFoundFrames, showFrames } from './frames.js';
import { logReport, logRequest } from './log.js';
import { lookAtPhone, takeNewPhone } from './phone.js';

// People.

/** @type {Person[]} */
const people = await call('/desk/people');
const person = element('person', HTMLSelectElement);

function selectedPerson() {
  // Searches the loaded list on each call, so callers follow the current choice. It throws when no
  // entry matches, as with an empty list.
  const selected = people.find(({ username }) => username === chosenUsername());
  if (!selected) throw new Error('Nobody is selected');
  return selected;
}

/**
 * Cuts at the first @, so "anna@home" gives "anna"; a username without one stays whole.
 */
const shortName = () => selectedPerson().username.replace(/@.*/, '');

function showPerson() {
  element('sign-in').textContent = `Sign in as ${selectedPerson().firstName}`;
  element('username').textContent = shortName();
  element('password').textContent = selectedPerson().password;
  showAccount();
  showFrames();
}

person.replaceChildren(
  ...people.map(({ firstName, lastName, about, username }) => {
    const name = `${firstName} ${lastName}`;
    return new Option(about ? `${name}: ${about}` : name, username);
  }),
);
person.addEventListener('change', showPerson);
// Filling the select from script fires no change event, so the first person has to be shown by
// hand.
showPerson();

element('sign-in').addEventListener('click', () =>
  takeNewPhone({ username: shortName(), password: selectedPerson().password }),
);

// What can be sent or switched.

onPress('action', path => call(path, {}).then(showPerson));
onSubmit(element('notice', HTMLFormElement), values => call('/desk/service-message', values));
onSubmit(element('link', HTMLFormElement), values => {
  lookAtPhone();
  call('/desk/link', values);
});
onSubmit(element('page', HTMLFormElement), ({ name, params }) => {
  lookAtPhone();
  // Parameters are typed as JSON text. Left blank they become an empty object, because JSON.parse
  // rejects empty text; malformed text throws before anything is sent.
  call('/desk/page', { name, params: params ? JSON.parse(params) : {} });
});

onSubmit(element('badge', HTMLFormElement), async ({ field }) => {
  // The feed badge is a plain switch, while other fields carry a list with one id as text, such as
  // ["17"].
  const value = field === 'unseenNotificationFeed' ? true : [String(await badgeSubject(field))];
  await call('/desk/badge', { username: chosenUsername(), [field]: value });
});

/**
 * A badge about an album names a real one, since the application loads it.
 *
 * @param {string} field
 */
async function badgeSubject(field) {
  // An invitation gets the current time in milliseconds as its number, with no album looked up.
  if (field.endsWith('Invite')) return Date.now();
  /** @type {{ id: number, ownerId: number }[]} */
  const albums = await call('/desk/playlists');
  // Takes the first album that the selected person owns, or 0 when there is none, so the badge is
  // sent either way.
  return albums.find(({ ownerId }) => ownerId === selectedPerson().id)?.id ?? 0;
}

/** @param {Fault} fault */
function describeFault({ path, times = 1, status, delay, notJson, drop }) {
  // The first property that is set decides the text, in the order drop, notJson, delay, status.
  // With status 503 and times 2 the result ends in "503, 2 times"; a delay of 3000 reads "3 s
  // late".
  const what = drop
    ? 'none'
    : notJson
      ? 'a web page'
      : delay
        ? `${delay / 1000} s late`
        : (status ?? 'empty');
  return `${path}: ${what}${times > 1 ? `, ${times} times` : ''}`;
}

/** @param {Fault[]} faults */
const showFaults = faults => {
  element('faults').textContent = faults.map(describeFault).join('; ') || 'All as usual';
};

// The kind is itself JSON text. Its fields are spread last, so one called path or times would
// replace the form's value.
onSubmit(element('fault', HTMLFormElement), async ({ path, kind, times }) =>
  showFaults(await call('/desk/next', { path, times: Number(times), ...JSON.parse(kind) })),
);
element('clear-faults').addEventListener('click', async () =>
  showFaults(await call('/desk/next', undefined, 'DELETE')),
);

/**
 * These keys, like those of the answers below, are the values exchanged with the desk; the texts
 * are for display.
 */
const questions = {
  camera: 'Camera',
  photos: 'Photos',
  location: 'Location',
  notifications: 'Notifications',
};
const answers = {
  granted: 'allowed',
  ask: 'asks first',
  denied: 'refused',
  blocked: 'blocked',
  limited: 'some photos',
};

/**
 * Each select is named after its permission, which lets the state listener below find the matching
 * answer. The selects are kept in an array for that purpose.
 */
const permissionChoices = Object.entries(questions).map(([name, title]) => {
  const choice = make(
    'select',
    { name },
    ...Object.entries(answers).map(([value, text]) => new Option(text, value)),
  );
  choice.addEventListener('change', () => call('/desk/permissions', { [name]: choice.value }));
  element('permissions').append(make('label', { className: 'field' }, title, choice));
  return choice;
});

const offline = element('offline', HTMLInputElement);
offline.addEventListener('change', () => call('/desk/offline', { offline: offline.checked }));

// What happens elsewhere.

const events = new EventSource('/desk/events');

/**
 * @template Data
 * @param {string} name
 * @param {(data: Data) => unknown} react
 */
const listen = (name, react) => events.addEventListener(name, ({ data }) => react(JSON.parse(data)));

listen('request', logRequest);
listen('report', logReport);
listen('faults', showFaults);
listen(
  'state',
  /** @param {DeskState} state */
  state => {
    showFoundFrames(state.foundFrames);
    // Setting checked or value from script fires no change event, so showing the state does not
    // send it back to the desk.
    offline.checked = state.offline;
    // A permission that the state does not mention is shown as granted.
    for (const choice of permissionChoices) choice.value = state.permissions[choice.name] ?? 'granted';
  },
);
// Asks once for the faults already set; later changes arrive through the "faults" event.
call('/desk/next').then(showFaults);
