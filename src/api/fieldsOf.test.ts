/*
 * Checks that `readFields` keeps fields of the declared kind, drops others and refuses what is no
 * record.
 */
import { type Fields, readFields } from './fieldsOf';

interface Profile {
  id?: number;
  name?: string;
  isNew?: boolean;
  stats?: { photos: number };
  features?: string[];
}
const fields: Fields<Profile> = {
  id: 'number',
  name: 'string',
  isNew: 'boolean',
  stats: { photos: 'number' },
  features: 'list',
};

// The text '7' is read as the number 7, but the number 7 is no name and is dropped. A nested
// record loses only its bad field, and the undeclared `other` stays.
test.each<[unknown, unknown]>([
  [
    { id: 7, name: 'Ann', isNew: false, stats: { photos: 3 }, features: [], other: 1 },
    { id: 7, name: 'Ann', isNew: false, stats: { photos: 3 }, features: [], other: 1 },
  ],
  [{ id: '7', name: 7, isNew: 'yes', stats: 'none', features: {} }, { id: 7 }],
  [{ stats: { photos: 'many' } }, { stats: {} }],
])('a field of another kind counts as missing: %j', (response, expected) => {
  expect(readFields(response as Profile, fields)).toEqual(expected);
});

test.each(['', undefined])('%j is no record', response => {
  expect(() => readFields(response as Profile, fields)).toThrow();
});
