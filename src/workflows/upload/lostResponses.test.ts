import { SERVICE_HOST } from '@/api/testing/localBuild';
import {
  found,
  loseResponse,
  person,
  picture,
  playlist,
  startServiceUnderTest,
  stopServiceUnderTest,
  token,
  world,
} from '@/api/testing/serviceUnderTest';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { connectivity } from '@/platform/connectivity';
import { conversationOf } from '../../../service/friends/conversations';
import { friendshipWith } from '../../../service/friends/friendships';
import { pictureUrl } from '../../../service/media/mediaUrls';
import type { Picture } from '../../../service/world/records';
import { friendBindings } from '../friends/friendSagas';
import { playlistBindings } from '../playlists/playlistSagas';
import { press, pressTwice } from '../testing/secondTry';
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

function sendToFriend(...pictures: Picture[]): Action {
  const photos = { photoIds: pictures.map(({ id }) => id), storageKeys: pictures.map(({ key }) => key) };
  return { type: types.SEND_PHOTO_TO_FRIENDS, payload: { friends: [person('ruth').email], ...photos } };
}
function countSent() {
  const friendship = found(friendshipWith(world(), person(), person('ruth').username));
  return conversationOf(world(), friendship).flatMap(
    ({ exchange }) => exchange?.pictures.get(person().id) ?? [],
  ).length;
}

test.each<[string, () => Action, string, () => number]>([
  ['a new album', createAlbum, '/v3/playlists', () => albumsNamed('Trip')],
  ['a connected album', connectAlbum, '/d/google-photos/playlist', () => albumsNamed('Cities')],
  ['photos for a friend', () => sendToFriend(picture()), '/friends/photos', countSent],
  ['imported photos', importPhoto, '/photos/upload-by-url', () => photosIn('Empty for Now')],
])('another try finds %s, although the first response was lost', async (_what, request, path, count) => {
  const before = count();
  loseResponse(path);
  const google = { auth: { email: 'holiday.photos@lumora.example' } };
  const user = { token: token() };
  const presses = await pressTwice([...playlistBindings, ...uploadBindings, ...friendBindings], request(), {
    user,
    google,
  } as never);
  expect(presses).toEqual(['refused', 'done']);
  expect(count()).toBe(before + 1);
});

test('a new album whose response was lost is found although the next try did not leave the phone', async () => {
  loseResponse('/v3/playlists');
  let state = { user: { token: token() } } as never;
  const outcomes: string[] = [];
  for (const isConnected of [true, false, true]) {
    jest.spyOn(connectivity, 'isConnected').mockResolvedValue(isConnected);
    const pressed = await press(playlistBindings, createAlbum(), state);
    outcomes.push(pressed.outcome);
    state = pressed.state as never;
  }
  expect(outcomes).toEqual(['refused', 'refused', 'done']);
  expect(albumsNamed('Trip')).toBe(1);
});

test('of photos for a friend only those are sent again that have not arrived', async () => {
  const before = countSent();
  const [first, second] = [...world().pictures.values()].filter(({ ownerId }) => ownerId === person().id);
  const phone = { user: { token: token() } } as never;
  loseResponse('/friends/photos');
  // The look at the conversation is lost, too.
  loseResponse('/activities/friend');
  const lost = await pressTwice(friendBindings, sendToFriend(found(first)), phone);
  const both = await pressTwice(friendBindings, sendToFriend(found(first), found(second)), phone);
  expect([...lost, ...both]).toEqual(['refused', 'refused', 'done', 'done']);
  // The last press was on purpose.
  expect(countSent()).toBe(before + 4);
});
