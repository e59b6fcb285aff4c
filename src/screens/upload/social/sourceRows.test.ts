/*
 * The size goes into the library's name alone, where its own title is ignored; an undefined size
 * drops out together with its space, so no double blank is left.
 */
import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import { connectedAlbumName } from './sourceRows';

test.each<[string, PhotoSourceCollection, number | undefined, string]>([
  ['a collection by its title', { type: 'album', title: 'Lake' }, 500, 'Lake'],
  ['the library by what it gives', { type: 'allPhotos', title: 'All' }, 500, 'Most Recent 500 Photos'],
  ['the library before its limit is known', { type: 'allPhotos' }, undefined, 'Most Recent Photos'],
])('names %s', (_name, collection, size, name) => {
  expect(connectedAlbumName(collection, size)).toBe(name);
});
