import type { CallApi } from './callApi';
import { createFacebookMember } from './facebookApi';
import { createGoogleMember } from './googleApi';
import type { Path } from './path';

type Params = Record<string, unknown>;

/** Answers each request by its path and the rest of what it says. */
function answering(respond: (path: string, said: Params) => unknown) {
  const asked: [string, Params][] = [];
  const callApi = async (
    _method: string,
    path: Path,
    { params, data }: { params?: object; data?: object },
  ) => {
    const said = { ...params, ...data } as Params;
    asked.push([String(path), said]);
    return respond(String(path), said);
  };
  return { callApi: callApi as CallApi, asked };
}

const item = (id: string, mimeType = 'image/jpeg') => ({ id, mimeType, baseUrl: `at/${id}` });

describe('Google Photos', () => {
  test('joins all pages of own and shared albums by title', async () => {
    const pages: Record<string, object> = {
      '/v1/albums': { albums: [{ id: '1', title: 'b' }], nextPageToken: 'more' },
      '/v1/albums more': { albums: [{ id: '2', title: 'C' }, { id: '3' }] },
      '/v1/sharedAlbums': {
        sharedAlbums: [
          { id: '1', title: 'b' },
          { id: '4', title: 'a' },
        ],
      },
    };
    const { callApi } = answering((path, { pageToken }) => pages[pageToken ? `${path} ${pageToken}` : path]);
    expect(await createGoogleMember(callApi).getAlbums('T')).toEqual([
      { id: '2', title: 'C' },
      { id: '4', title: 'a', shared: true },
      { id: '1', title: 'b', shared: true },
    ]);
  });

  test('keeps the categories that have photos, in their order', async () => {
    const { callApi } = answering((_path, { filters }) => {
      const [category = ''] = (filters as { content_filter: { included_content_categories: string[] } })
        .content_filter.included_content_categories;
      return ['PETS', 'ARTS'].includes(category) ? { mediaItems: [item(category)] } : {};
    });
    const categories = await createGoogleMember(callApi).getCategories('T');
    expect(categories.map(({ id, title }) => [id, title])).toEqual([
      ['ARTS', 'Arts'],
      ['PETS', 'Pets'],
    ]);
  });

  test.each([
    ['an album', 'album-1', { albumId: 'album-1' }],
    ['a category', 'SELFIES', { filters: { contentFilter: { includedContentCategories: ['SELFIES'] } } }],
  ])('reads on in %s and drops what is no photo', async (_name, id, source) => {
    const { callApi, asked } = answering(() => ({ mediaItems: [item('v', 'video/mp4'), item('p')] }));
    const page = await createGoogleMember(callApi).getGoogleAlbumContent('T', id, 'next');
    expect(asked[0]?.[1]).toEqual({ pageToken: 'next', pageSize: 50, ...source });
    expect(page).toMatchObject({
      id,
      mediaItems: [item('p')],
      coverPhotoBaseUrl: 'at/v',
      mediaItemsCount: 2,
    });
  });

  test.each([
    [
      'the last page tells how many there are',
      { mediaItems: [item('a')] },
      { nextPageToken: '', mediaItemsCount: 1 },
    ],
    [
      'an earlier page does not',
      { mediaItems: [item('a')], nextPageToken: 'n' },
      { nextPageToken: 'n', mediaItemsCount: null },
    ],
    ['an empty page has no fields', {}, {}],
  ])('library: %s', async (_name, respond, expected) => {
    const page = await createGoogleMember(answering(() => respond).callApi).getPhotoLibrary('T');
    expect(page).toEqual(Object.keys(expected).length ? expect.objectContaining(expected) : {});
  });
});

describe('Facebook and Instagram', () => {
  test('a page of an album leads to the next', async () => {
    const photos = [
      { id: '1', images: [{ source: 'large' }], picture: 'small' },
      { id: '2', images: [] },
    ];
    const { callApi, asked } = answering(() => ({ data: photos, paging: { cursors: { after: 'b' } } }));
    const page = await createFacebookMember(callApi).getFacebookAlbumContent('T', '7');
    expect(asked[0]).toEqual(['/7/photos', expect.objectContaining({ limit: 50, after: '' })]);
    expect(page).toMatchObject({
      id: '7',
      nextPageToken: 'b',
      mediaItems: [{ baseUrl: 'large', thumbnailUrl: 'small' }, { baseUrl: null }],
    });
  });

  test('Instagram answers the photos only, those inside carousels included', async () => {
    const image = (id: string) => ({ id, media_type: 'IMAGE' });
    const video = { id: 'v', media_type: 'VIDEO' };
    const { callApi } = answering(path =>
      path === '/me/media'
        ? { data: [{ id: 'c', media_type: 'CAROUSEL_ALBUM' }, video, image('1')], paging: {} }
        : { data: [image('2'), video] },
    );
    expect(await createFacebookMember(callApi).getInstagramMediaItems('T')).toEqual({
      data: [image('1'), image('2')],
      paging: {},
    });
  });
});
