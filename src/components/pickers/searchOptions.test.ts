/*
 * Writes what searchSections leaves of two sections that share an option as "title: labels", one
 * string per section, so that dropped titles and the kept order show too.
 */
import { searchSections } from './searchOptions';

const sections = [
  { key: 'Near you', data: [{ value: 'DE', label: 'Germany' }] },
  {
    key: 'All',
    data: [
      { value: 'DE', label: 'Germany' },
      { value: 'United Kingdom', label: 'Großbritannien', searchKeys: 'GB, Scotland, Wales' },
    ],
  },
];

// '(' finds nothing rather than throwing, since the query is plain text and not a pattern.
test.each([
  ['SCOT', ['All: Großbritannien']],
  ['kingdom', ['All: Großbritannien']],
  ['ger', ['Near you: Germany', 'All: Germany']],
  ['(', []],
  ['', ['Near you: Germany', 'All: Germany, Großbritannien']],
])('"%s" leaves %j', (query, left) => {
  const found = searchSections(sections, query);
  expect(found.map(({ key, data }) => `${key}: ${data.map(({ label }) => label).join(', ')}`)).toEqual(left);
});
