/*
 * Renders the hook in an otherwise empty screen and counts the requests it sends, with the clock
 * moved to either side of the 50-minute limit, an empty library, and a clock put back by a minute.
 */
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useGoogleSources } from './useGoogleSources';

function Sources() {
  useGoogleSources();
  return null;
}

afterEach(() => jest.useRealTimers());

test.each([
  { minutes: 49, mediaItems: [{ id: 'a' }], categoryLoads: 0 },
  { minutes: 50, mediaItems: [{ id: 'a' }], categoryLoads: 1 },
  { minutes: 1, mediaItems: [], categoryLoads: 1 },
  { minutes: -1, mediaItems: [{ id: 'a' }], categoryLoads: 1 },
])(
  'albums load on every visit; $minutes minutes later with $mediaItems.length photos, categories $categoryLoads times',
  ({ minutes, mediaItems, categoryLoads }) => {
    // The clock has to be fake before the categories are stored, since their age is measured
    // against it.
    jest.useFakeTimers();
    const allPhotos = { id: 'All Photos', mediaItems };
    const { dispatch, sent } = renderScreen('GoogleAlbumsCategories', Sources, {
      given: [{ type: types.GET_GOOGLE_CATEGORIES_SUCCESS, payload: { categories: [], allPhotos } }],
    });
    jest.setSystemTime(Date.now() + minutes * 60_000);
    // Email and token arriving together set off the load, so this must follow the move of the
    // clock.
    dispatch({ type: types.SET_GOOGLE_INFO, payload: { email: 'ann@mail.example', accessToken: 'token' } });

    expect(sent(types.GET_GOOGLE_ALBUMS)).toHaveLength(1);
    expect(sent(types.GET_GOOGLE_CATEGORIES)).toHaveLength(categoryLoads);
  },
);
