// @ts-check
import {
  aboutPerson,
  call,
  checkboxesIn,
  chosenUsername,
  element,
  make,
  onPress,
  onSubmit,
} from './controls.js';

/** @type {Record<string, string>} */
const TITLES = { acceptedTerms: 'Accepted the terms', getsContentCards: 'Content cards' };

const [flags, features, switches] = [element('flags'), element('features'), element('switches')];
const locale = element('locale', HTMLSelectElement);
const push = element('push', HTMLFormElement);
const pushName = element('push-name', HTMLSelectElement);

/**
 * @param {string} path
 * @param {object} body
 */
const post = (path, body) => call(path, { username: chosenUsername(), ...body });

/**
 * @param {HTMLElement} place
 * @param {Record<string, boolean>} values
 * @param {(name: string, checked: boolean) => unknown} send
 */
const showChecks = (place, values, send) =>
  place.replaceChildren(
    ...Object.entries(values).map(([name, checked]) => {
      const check = make('input', { type: 'checkbox', name, checked });
      check.addEventListener('change', () => send(name, check.checked));
      return make('label', { className: 'check' }, check, TITLES[name] ?? name);
    }),
  );

/**
 * Fills the menu of sample pushes for the chosen person. It runs again whenever the pointer enters
 * the form, so it has to leave an unchanged menu alone.
 */
async function showPushes() {
  /** @type {string[]} */
  const names = await aboutPerson('/desk/sample-pushes');
  // The same names in the same order mean there is nothing to rebuild.
  if (names.join() === [...pushName.options].map(({ value }) => value).join()) return;
  const { value } = pushName;
  // The last argument of Option marks it as selected, so the earlier choice survives the rebuild
  // if its name is still in the list.
  pushName.replaceChildren(...names.map(name => new Option(name, name, false, name === value)));
}

export async function showAccount() {
  // Not awaited, so the account is requested without waiting for the list of pushes.
  showPushes();
  const account = await aboutPerson('/desk/account');
  showChecks(flags, account.flags, async (name, checked) => {
    await post('/desk/account', { [name]: checked });
    // Has to follow the finished post, because the service reads the saved flag when it puts the
    // cards together. The empty body leaves the desk's own cards as they are.
    if (name === 'getsContentCards') await call('/desk/cards', {});
  });
  showChecks(features, account.features, () => {
    // The service replaces the whole list of features, so all ticked names are sent and not just
    // the one that changed.
    const chosen = checkboxesIn(features).filter(({ checked }) => checked);
    return post('/desk/account', { features: chosen.map(({ name }) => name) });
  });
  // Switches are sent as 1 or 0 and without a username, unlike the two groups above.
  showChecks(switches, account.switches, (name, checked) =>
    call('/desk/switches', { [name]: Number(checked) }),
  );
  locale.value = account.locale;
}

locale.addEventListener('change', () => post('/desk/account', { locale: locale.value }));
onPress('transfer', status => post('/desk/succession', { status }));

// What happens in the application brings new things to be notified of.
push.addEventListener('pointerenter', showPushes);
onSubmit(push, values => post('/desk/sample-pushes', values));
onSubmit(element('email', HTMLFormElement), values => post('/desk/email', values).then(showPushes));
