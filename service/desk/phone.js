// @ts-check
import { lendCamera } from './camera.js';
import { call, element } from './controls.js';

const LOOK_MS = 50;

const phone = element('phone', HTMLIFrameElement);
const platform = element('platform', HTMLSelectElement);
const language = element('language', HTMLSelectElement);

/** In a narrow window, desk and phone take turns. */
export function lookAtPhone() {
  if (getComputedStyle(phone).visibility === 'hidden') location.hash = 'phone-side';
}

/**
 * Leaves nothing behind that the browser's back key would bring back.
 *
 * @param {string} url
 */
const openInPhone = url => phone.contentWindow?.location.replace(url);

/** @param {Record<string, string>} parameters */
function startApplication(parameters = {}) {
  const query = new URLSearchParams(location.search);
  const chosen = { platform: platform.value, language: language.value, ...parameters };
  for (const [name, value] of Object.entries(chosen)) query.set(name, value);
  if (!language.value) query.delete('language');
  openInPhone(`/app/?${query}`);
}

/** @param {string} name */
const find = name =>
  /** @type {HTMLElement | null | undefined} */ (
    phone.contentDocument?.querySelector(`[data-testid="${name}"]`)
  );

/**
 * The control, as soon as the phone shows it.
 *
 * @param {string} name
 * @param {AbortSignal} signal
 */
async function shown(name, signal) {
  for (;;) {
    signal.throwIfAborted();
    const control = find(name);
    if (control) return control;
    await new Promise(resolve => setTimeout(resolve, LOOK_MS));
  }
}

/**
 * @param {HTMLElement} field
 * @param {string} text
 */
function write(field, text) {
  // The field's own setter would keep the change from the application.
  Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

/** Takes away what the browser keeps for the application; it has to be closed. */
async function forgetPhone() {
  openInPhone('about:blank');
  await new Promise(resolve => phone.addEventListener('load', resolve, { once: true }));
  localStorage.clear();
  for (const { name = '' } of await indexedDB.databases()) {
    await new Promise(resolve => {
      const request = indexedDB.deleteDatabase(name);
      request.onsuccess = resolve;
      request.onerror = resolve;
      // Another tab runs the application, which says so.
      request.onblocked = resolve;
    });
  }
}

/** @typedef {{ username: string, password: string }} Account */

/** @type {Account | undefined} */
let user;
/** @type {AbortController | undefined} */
let setup;

/**
 * Puts a new phone in the place of this one and signs somebody in. A newer one ends what was begun.
 *
 * @param {Account} [account]
 */
export async function takeNewPhone(account) {
  setup?.abort();
  setup = new AbortController();
  const { signal } = setup;
  user = account;
  lookAtPhone();
  try {
    await forgetPhone();
    signal.throwIfAborted();
    startApplication();
    if (account) {
      (await shown('Login', signal)).click();
      write(await shown('tiUsername', signal), account.username);
      write(await shown('tiPassword', signal), account.password);
      (await shown('login', signal)).click();
    }
    setup = undefined;
  } catch (error) {
    if (!signal.aborted) throw error;
  }
}

/** @param {Record<string, string>} [parameters] */
function restart(parameters) {
  if (setup) {
    takeNewPhone(user);
  } else {
    lookAtPhone();
    startApplication(parameters);
  }
}

const wanted = new URLSearchParams(location.search);
platform.value = wanted.get('platform') === 'ios' ? 'ios' : 'android';
const wantedLanguage = wanted.get('language') ?? '';
language.value = wantedLanguage;
if (language.selectedIndex < 0) language.add(new Option(wantedLanguage, wantedLanguage, true, true));

lendCamera(phone);
startApplication();
platform.addEventListener('change', () => restart());
// The application asks a phone for its language only once.
language.addEventListener('change', () => takeNewPhone(user));
element('restart').addEventListener('click', () => restart());

const share = element('share', HTMLInputElement);
share.addEventListener('change', async () => {
  const images = [...(share.files ?? [])].map(file => {
    const uri = URL.createObjectURL(file);
    return { id: uri, uri, type: file.type, fileName: file.name };
  });
  share.value = '';
  await call('/desk/state', { shared: { images, fileProvider: 'desk' } });
  restart({ share: '' });
});
