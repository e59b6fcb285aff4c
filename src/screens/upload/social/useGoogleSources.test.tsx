import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useGoogleSources } from './useGoogleSources';

function Sources() {
  useGoogleSources();
  return null;
}

afterEach(() => jest.useRealTimers());

test.each([
  { hours: 23, mediaItems: [{ id: 'a' }], categoryLoads: 0 },
  { hours: 24, mediaItems: [{ id: 'a' }], categoryLoads: 1 },
  { hours: 1, mediaItems: [], categoryLoads: 1 },
])(
  'albums load on every visit; $hours hours later with $mediaItems.length photos, categories $categoryLoads times',
  ({ hours, mediaItems, categoryLoads }) => {
    jest.useFakeTimers();
    const allPhotos = { id: 'All Photos', mediaItems };
    const { dispatch, sent } = renderScreen('GoogleAlbumsCategories', Sources, {
      given: [{ type: types.GET_GOOGLE_CATEGORIES_SUCCESS, payload: { categories: [], allPhotos } }],
    });
    jest.setSystemTime(Date.now() + hours * 3_600_000);
    dispatch({ type: types.SET_GOOGLE_INFO, payload: { email: 'ann@mail.example', accessToken: 'token' } });

    expect(sent(types.GET_GOOGLE_ALBUMS)).toHaveLength(1);
    expect(sent(types.GET_GOOGLE_CATEGORIES)).toHaveLength(categoryLoads);
  },
);
