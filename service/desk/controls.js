// @ts-check

/**
 * The element with this id, which has to be of this kind.
 *
 * @template {Element} [Kind=HTMLElement]
 * @param {string} id
 * @param {new () => Kind} [kind]
 */
export function element(id, kind) {
  const found = document.getElementById(id);
  if (!(found instanceof (kind ?? HTMLElement))) throw new Error(`The page has no such element "${id}"`);
  return /** @type {Kind} */ (/** @type {Element} */ (found));
}

/** @param {ParentNode} parent */
export const checkboxesIn = parent => [
  .../** @type {NodeListOf<HTMLInputElement>} */ (parent.querySelectorAll('[type=checkbox]')),
];

/**
 * @template {keyof HTMLElementTagNameMap} Tag
 * @param {Tag} tag
 * @param {Partial<HTMLElementTagNameMap[Tag]>} properties
 * @param {(Node | string)[]} children
 * @returns {HTMLElementTagNameMap[Tag]}
 */
export function make(tag, properties, ...children) {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

/**
 * @param {string} path
 * @param {object} [body]
 */
export async function call(path, body, method = body === undefined ? 'GET' : 'POST') {
  const response = await fetch(path, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return response.json();
}

/**
 * @param {HTMLFormElement} form
 * @param {(values: Record<string, any>) => unknown} send
 */
export function onSubmit(form, send) {
  form.addEventListener('submit', event => {
    event.preventDefault();
    const checks = checkboxesIn(form).map(({ name, checked }) => [name, checked]);
    send({ ...Object.fromEntries(new FormData(form)), ...Object.fromEntries(checks) });
  });
}

/**
 * For the buttons that carry this `data-` attribute, whose value says what they do.
 *
 * @param {string} name
 * @param {(value: string) => unknown} act
 */
export function onPress(name, act) {
  for (const button of document.querySelectorAll(`button[data-${name}]`))
    button.addEventListener('click', () => act(button.getAttribute(`data-${name}`) ?? ''));
}

export const chosenUsername = () => element('person', HTMLSelectElement).value;

/**
 * Asks about the person who is chosen.
 *
 * @param {string} path
 */
export const aboutPerson = path => call(`${path}?${new URLSearchParams({ username: chosenUsername() })}`);
