import { showAccount } from './account.js';
import { lendCamera } from './camera.js';
import { call, element, onSubmit } from './controls.js';
import { showFoundFrames, showFrames } from './frames.js';

// The phone.

const phone = element('phone');

function startApplication() {
  const address = new URLSearchParams(location.search);
  address.set('platform', element('platform').value);
  if (element('language').value) address.set('language', element('language').value);
  phone.src = `/app/?${address}`;
}

function fitPhone() {
  const scale = Math.min(1, (innerHeight - 48) / 844);
  phone.style.setProperty('--scale', scale);
}

addEventListener('resize', fitPhone);
fitPhone();
for (const id of ['platform', 'language']) element(id).addEventListener('change', startApplication);
lendCamera(phone);
element('restart').addEventListener('click', startApplication);
startApplication();

element('share').addEventListener('change', async ({ target }) => {
  const images = [...target.files].map(file => {
    const uri = URL.createObjectURL(file);
    return { id: uri, uri, type: file.type, fileName: file.name };
  });
  target.value = '';
  await call('/desk/state', { shared: { images, fileProvider: 'desk' } });
  phone.src = `/app/?platform=${element('platform').value}&share`;
});

// People and their frames.

const people = await call('/desk/people');

const selectedPerson = () => people.find(({ username }) => username === element('person').value);

function showPerson() {
  const person = selectedPerson();
  element('username').value = person.username.split('@')[0];
  element('password').value = person.password;
  showAccount();
  showFrames();
}

element('person').replaceChildren(
  ...people.map(({ firstName, lastName, about, username }) => {
    const name = `${firstName} ${lastName}`;
    return new Option(about ? `${name}: ${about}` : name, username);
  }),
);
element('person').addEventListener('change', showPerson);
showPerson();

for (const button of document.querySelectorAll('[data-copy]')) {
  button.addEventListener('click', async () => {
    await navigator.clipboard.writeText(element(button.dataset.copy).value);
    button.textContent = 'Copied';
    setTimeout(() => {
      button.textContent = 'Copy';
    }, 1200);
  });
}

const find = name => phone.contentDocument?.querySelector(`[data-testid="${name}"]`);

/** The control, as soon as the phone shows it. */
async function shown(name) {
  while (!find(name)) await new Promise(resolve => setTimeout(resolve, 50));
  return find(name);
}

async function write(name, text) {
  const field = await shown(name);
  // The field's own setter would keep the change from the application.
  const { set } = Object.getOwnPropertyDescriptor(phone.contentWindow.HTMLInputElement.prototype, 'value');
  set.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

/** Takes away what the browser keeps for the application; it has to be closed. */
async function forgetPhone() {
  phone.src = 'about:blank';
  await new Promise(resolve => phone.addEventListener('load', resolve, { once: true }));
  localStorage.clear();
  for (const { name } of await indexedDB.databases()) {
    await new Promise(resolve => {
      const request = indexedDB.deleteDatabase(name);
      request.onsuccess = resolve;
      request.onerror = resolve;
    });
  }
}

element('sign-in').addEventListener('click', async () => {
  const [username, password] = [element('username').value, element('password').value];
  await forgetPhone();
  startApplication();
  (await shown('Login')).click();
  await write('tiUsername', username);
  await write('tiPassword', password);
  find('login').click();
});

// What can be sent or switched.

for (const form of document.querySelectorAll('[data-post]')) {
  onSubmit(form, values => call(form.dataset.post, values));
}

onSubmit(element('page'), ({ name, params }) =>
  call('/desk/page', { name, params: params ? JSON.parse(params) : {} }),
);

onSubmit(element('badge'), async ({ field }) => {
  const { username } = selectedPerson();
  const value = field === 'unseenNotificationFeed' ? true : [String(await badgeSubject(field))];
  await call('/desk/badge', { username, [field]: value });
});

/** A badge about a playlist names a real one, since the application loads it. */
async function badgeSubject(field) {
  return field.endsWith('Invite') ? Date.now() : ownPlaylistId();
}

async function ownPlaylistId() {
  const playlists = await call('/desk/playlists');
  return playlists.find(({ ownerId }) => ownerId === selectedPerson().id)?.id ?? 0;
}

const describeFault = ({ path, times, status, delay, notJson, drop }) => {
  const what = drop
    ? 'no answer'
    : notJson
      ? 'a web page'
      : delay
        ? `${delay / 1000} s late`
        : (status ?? 'empty');
  return `${path}: ${what}${times > 1 ? `, ${times} times` : ''}`;
};

const showFaults = faults => {
  element('faults').value = faults.map(describeFault).join('; ') || 'Everything answers normally';
};

onSubmit(element('fault'), async ({ path, kind, times }) => {
  showFaults(await call('/desk/next', { path, times: Number(times), ...JSON.parse(kind) }));
});
element('clear-faults').addEventListener('click', async () =>
  showFaults(await call('/desk/next', undefined, 'DELETE')),
);

for (const button of document.querySelectorAll('[data-action]')) {
  button.addEventListener('click', () => call(button.dataset.action, {}).then(showPerson));
}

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

for (const [name, title] of Object.entries(questions)) {
  const label = document.createElement('label');
  const select = document.createElement('select');
  select.name = name;
  select.append(...Object.entries(answers).map(([value, text]) => new Option(text, value)));
  select.addEventListener('change', () => call('/desk/permissions', { [name]: select.value }));
  label.append(`${title} `, select);
  element('permissions').append(label);
}

element('offline').addEventListener('change', event =>
  call('/desk/offline', { offline: event.target.checked }),
);

// The log.

const SHOWN_ENTRIES = 300;
const shownLog = () => document.querySelector('[name=log]:checked').value;
const timeOf = at => new Date(at).toLocaleTimeString([], { hour12: false });

function entryFor(log, entry) {
  const line = document.createElement('li');
  if (log === 'requests') {
    const { at, method, address, status, milliseconds } = entry;
    line.textContent = `${timeOf(at)} ${status || '---'} ${method} ${address} ${milliseconds} ms`;
    line.classList.toggle('bad', status === 0 || status >= 400);
  } else {
    const { at, channel, name, data } = entry;
    line.textContent = `${timeOf(at)} ${channel} ${name} ${data === undefined ? '' : JSON.stringify(data)}`;
  }
  return line;
}

function addEntry(log, entry) {
  if (log !== shownLog()) return;
  element('entries').prepend(entryFor(log, entry));
  element('entries').children[SHOWN_ENTRIES]?.remove();
}

const logAddress = () => (shownLog() === 'requests' ? '/desk/requests' : '/desk/log');

async function showLog() {
  const log = shownLog();
  const entries = (await call(logAddress())).slice(-SHOWN_ENTRIES).reverse();
  element('entries').replaceChildren(...entries.map(entry => entryFor(log, entry)));
}

for (const choice of document.querySelectorAll('[name=log]')) choice.addEventListener('change', showLog);
element('clear-log').addEventListener('click', async () => {
  await call(logAddress(), undefined, 'DELETE');
  showLog();
});
showLog();

const events = new EventSource('/desk/events');
const listen = (name, react) => events.addEventListener(name, ({ data }) => react(JSON.parse(data)));
listen('request', entry => addEntry('requests', entry));
listen('report', entry => addEntry('reports', entry));
listen('faults', showFaults);
listen('state', ({ offline, permissions, foundFrames }) => {
  showFoundFrames(foundFrames);
  element('offline').checked = offline;
  for (const select of element('permissions').querySelectorAll('select')) {
    select.value = permissions[select.name] ?? 'granted';
  }
});
call('/desk/next').then(showFaults);
