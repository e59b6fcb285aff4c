import { getLocationSectionOptions } from './countryChoices';

test.each([
  [undefined, ['Popular Location: United States, United Kingdom']],
  ['US', ['Current Location: United States', 'Popular Location: United Kingdom']],
  // The United States are also known as "USA", which must not make them Saudi Arabia.
  ['SA', ['Current Location: Saudi Arabia', 'Popular Location: United States, United Kingdom']],
  ['XX', ['Popular Location: United States, United Kingdom']],
])('a device in %s is offered its own country first', (code, first) => {
  const [sections] = getLocationSectionOptions(code);
  const all = sections.pop();
  expect(sections.map(({ key, data }) => `${key}: ${data.map(({ value }) => value).join(', ')}`)).toEqual(
    first,
  );
  expect(all).toMatchObject({ key: 'Full List', data: { length: 249 } });
  expect(new Set(all?.data.map(({ searchKeys }) => searchKeys.slice(0, 2))).size).toBe(249);
});
