import { aboutPerson, call, chosenUsername, element, make, onSubmit } from './controls.js';

const FLAG_TITLES = { acceptedTerms: 'Accepted the terms', getsContentCards: 'Content cards' };

const post = (path, body) => call(path, { username: chosenUsername(), ...body });

const showChecks = (id, values, titles = {}) =>
  element(id).replaceChildren(
    ...Object.entries(values).map(([name, checked]) =>
      make(
        'label',
        { className: 'check' },
        make('input', { type: 'checkbox', name, checked }),
        titles[name] ?? name,
      ),
    ),
  );

async function showPushes() {
  const choice = element('push').elements.name;
  const names = await aboutPerson('/desk/sample-pushes');
  if (names.join() === [...choice.options].map(({ value }) => value).join()) return;
  choice.replaceChildren(...names.map(name => new Option(name, name, false, name === choice.value)));
}

export async function showAccount() {
  showPushes();
  const { flags, features, switches, locale } = await aboutPerson('/desk/account');
  showChecks('flags', flags, FLAG_TITLES);
  showChecks('features', features);
  showChecks('switches', switches);
  element('locale').value = locale;
}

element('flags').addEventListener('change', async ({ target: { name, checked } }) => {
  await post('/desk/account', { [name]: checked });
  if (name === 'getsContentCards') await call('/desk/cards', {});
});
element('features').addEventListener('change', () => {
  const features = [...element('features').querySelectorAll(':checked')].map(({ name }) => name);
  post('/desk/account', { features });
});
element('switches').addEventListener('change', ({ target: { name, checked } }) =>
  call('/desk/switches', { [name]: Number(checked) }),
);
element('locale').addEventListener('change', ({ target }) => post('/desk/account', { locale: target.value }));

for (const button of document.querySelectorAll('[data-transfer]')) {
  button.addEventListener('click', () => post('/desk/succession', { status: button.dataset.transfer }));
}

// What happens in the application brings new things to be notified of.
element('push').addEventListener('pointerenter', showPushes);
onSubmit(element('push'), values => post('/desk/sample-pushes', values));
onSubmit(element('email'), values => post('/desk/email', values).then(showPushes));
