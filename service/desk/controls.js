export const element = id => document.getElementById(id);

export async function call(path, body, method = body === undefined ? 'GET' : 'POST') {
  const response = await fetch(path, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return response.json();
}

const valuesOf = form => {
  const values = Object.fromEntries(new FormData(form));
  for (const { name, checked } of form.querySelectorAll('[type=checkbox]')) values[name] = checked;
  return values;
};

export function onSubmit(form, send) {
  form.addEventListener('submit', event => {
    event.preventDefault();
    send(valuesOf(form));
  });
}

export const make = (tag, properties, ...children) => {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
};

export const chosenUsername = () => element('person').value;

/** Asks the desk about the person who is chosen. */
export const aboutPerson = path => call(`${path}?${new URLSearchParams({ username: chosenUsername() })}`);
