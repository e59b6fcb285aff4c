import { SERVICE_HOST } from '@/api/testing/localBuild';
import {
  loseResponse,
  picture,
  playlist,
  startServiceUnderTest,
  stopServiceUnderTest,
  token,
  world,
} from '@/api/testing/serviceUnderTest';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { pictureUrl } from '../../../service/media/mediaUrls';
import { playlistBindings } from '../playlists/playlistSagas';
import { pressTwice } from '../testing/secondTry';
import { uploadBindings } from './uploadSagas';

jest.mock('@/platform/buildConfig', () => jest.requireActual('@/api/testing/localBuild'));
jest.mock('@/platform/connectivity', () => jest.requireActual('@/api/testing/localBuild'));

beforeEach(startServiceUnderTest);
afterEach(stopServiceUnderTest);

const albumsNamed = (wanted: string) => world().playlists.filter(({ name }) => name === wanted).length;
const photosIn = (album: string) => playlist(album).items.length;

const createAlbum = (): Action => ({ type: types.CREATE_PLAYLIST, payload: { name: 'Trip' } });
const connectAlbum = (): Action => ({
  type: types.CREATE_DYNAMIC_PLAYLIST,
  payload: { name: 'Cities', categoryId: 'CITYSCAPES', size: 10 },
});
function importPhoto(): Action {
  const uri = pictureUrl(SERVICE_HOST, picture(), 'original');
  const items = [{ fileName: 'a.jpg', imageUrl: uri, uri }];
  return {
    type: types.UPLOAD_SOCIAL_ASSETS,
    payload: { items: { items, playlistIds: [playlist('Empty for Now').id] } },
  };
}

test.each<[string, () => Action, string, () => number]>([
  ['a new album', createAlbum, '/v3/playlists', () => albumsNamed('Trip')],
  ['a connected album', connectAlbum, '/d/google-photos/playlist', () => albumsNamed('Cities')],
  ['imported photos', importPhoto, '/photos/upload-by-url', () => photosIn('Empty for Now')],
])('another try finds %s, although the first response was lost', async (_what, request, path, count) => {
  const before = count();
  loseResponse(path);
  const google = { auth: { email: 'holiday.photos@lumora.example' } };
  const user = { token: token() };
  const presses = await pressTwice([...playlistBindings, ...uploadBindings], request(), {
    user,
    google,
  } as never);
  expect(presses).toEqual(['refused', 'done']);
  expect(count()).toBe(before + 1);
});
