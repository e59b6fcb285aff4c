/*
 * Checks that both identifier fields are cut at the first colon.
 */
import { mediaItemIdOf } from './mediaItemIdOf';

test.each([
  [mediaItemIdOf({ uniqueHtmlId: '11:5:2' }), '11'],
  [mediaItemIdOf({ playlistItemId: '12:6' }), '12'],
])('%p', (actual, expected) => expect(actual).toBe(expected));
