/*
 * Checks which sections stand before the full list for a device's country code, and that each
 * country is found by its own code in every language.
 */
import { getLocationSectionOptions } from './countryChoices';
import { countryTable } from './countryTable';
import i18n, { loadLanguage } from './i18n';

// "XX" belongs to no country, so its section is left out just as without a code.
test.each([
  [undefined, ['Popular Location: United States, United Kingdom']],
  ['US', ['Current Location: United States', 'Popular Location: United Kingdom']],
  // The United States are also known as "USA", which must not make them Saudi Arabia.
  ['SA', ['Current Location: Saudi Arabia', 'Popular Location: United States, United Kingdom']],
  ['XX', ['Popular Location: United States, United Kingdom']],
])('a device in %s is offered its own country first', (code, first) => {
  const [sections] = getLocationSectionOptions(code);
  // Takes the full list off the array, so that only the sections before it are compared next.
  const all = sections.pop();
  expect(sections.map(({ key, data }) => `${key}: ${data.map(({ value }) => value).join(', ')}`)).toEqual(
    first,
  );
  expect(all).toMatchObject({ key: 'Full List', data: { length: 249 } });
  // The first two letters of the search text are the code; as all 249 differ, a code can match one
  // country at most.
  expect(new Set(all?.data.map(({ searchKeys }) => searchKeys.slice(0, 2))).size).toBe(249);
});

test.each(['en', 'de', 'es', 'fr', 'it', 'ja'] as const)(
  'in %s every country finds its own row',
  async language => {
    await loadLanguage(language);
    i18n.locale = language;
    const labels = new Set<string>();
    for (const [name, words] of countryTable) {
      // The code is cut from the table's words, and the section it leads to has to come first with
      // this country alone.
      const [[here], chosen] = getLocationSectionOptions(words.slice(0, 2), name);
      expect(here).toEqual({ key: 'Current Location', data: [expect.objectContaining({ value: name })] });
      expect(chosen.label).not.toContain('countries.');
      labels.add(chosen.label);
    }
    // Two countries with the same label could not be told apart in the list.
    expect(labels.size).toBe(249);
  },
);
