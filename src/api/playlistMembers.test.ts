/*
 * Checks what the playlist, album, sharing, social, caption and photo members send and what they
 * make of the answers, without a network. All of them are built over one fake `callApi`, which
 * notes each request as a line of text and lets the test decide the answer. The `sent` table pairs
 * such a line with the call that has to cause it. The tests after it cover the parsing of answers,
 * a change that sends nothing and the form in which a refusal reaches the caller. The last one
 * replaces the global `fetch` instead, because the TV host is not asked through `callApi`.
 */
import { createAlbumsMember } from './albumsApi';
import type { CallApi, CallApiOptions } from './callApi';
import { createCaptionMember } from './captionApi';
import type { Path } from './path';
import { createPhotoMember } from './photoApi';
import { createPlaylistsMember } from './playlistsApi';
import { createSharedPlaylistsMember } from './sharedPlaylistsApi';
import { createSocialDataMember } from './socialDataApi';

/**
 * The six members share one `requests` array, so it holds their calls in the order they were made.
 * `respond` sees the path alone. It runs inside an async function, so whatever it throws becomes a
 * rejected promise, just as a failed request would.
 */
function membersOver(respond: (path: string) => unknown) {
  const requests: string[] = [];
  const callApi = (async (method: string, path: Path, options: CallApiOptions = {}) => {
    const { data, params, token } = options;
    // `data` goes before `params`, so a request that had both would show its data only.
    const body = data ?? params;
    // Joins method, path, the body as JSON if there is one, and the word `open` if no token was
    // passed, as in `GET /tracker?id=tr open`. `JSON.stringify` keeps the order of keys, so the
    // expected lines depend on the order in which a member builds its body. Headers and the base
    // URL are not noted and stay unchecked here.
    requests.push(
      [method, path, ...(body ? [JSON.stringify(body)] : []), ...(token ? [] : ['open'])].join(' '),
    );
    return respond(String(path));
  }) as CallApi;
  return {
    requests,
    playlists: createPlaylistsMember(callApi),
    albums: createAlbumsMember(callApi),
    shared: createSharedPlaylistsMember(callApi),
    social: createSocialDataMember(callApi),
    caption: createCaptionMember(callApi),
    photo: createPhotoMember(callApi),
  };
}

type Members = ReturnType<typeof membersOver>;
/**
 * A function rather than a promise, so that nothing is sent until the test has built its own
 * members and passes them in.
 */
type Call = (members: Members) => Promise<unknown>;

/**
 * One slide has just a `uniqueHtmlId`, the other just a `playlistItemId`. The likes have to name
 * both by the part before the colon: `11:5` becomes 11 and `12:6` becomes 12.
 */
const slides = [{ uniqueHtmlId: '11:5' }, { playlistItemId: '12:6' }];
const google = { name: 'n', playlistName: 'p', size: 5, account: 'a' };
/**
 * The same values as in `google`, but in the order in which `createDynamicPlaylist` writes them.
 * Changing the order there breaks the three rows that use this text.
 */
const googleBody = '"name":"n","account":"a","playlistName":"p","size":5';

/**
 * The expected line doubles as the name of the test. Some rows come in pairs to pin down a choice:
 * a page needs offset and size, so `50` alone adds no query; `delPhoto` appears when true and is
 * left out when false; the caption goes to the picture or to the playlist item depending on the
 * last argument. A login token `a/b?` has to arrive encoded as `a%2Fb%3F`, while the photo key
 * that already contains `%2F` must not be encoded a second time.
 */
const sent: [string, Call][] = [
  ['GET /v6/playlists/', m => m.playlists.getPlaylists('t')],
  ['GET /v4/playlists/7?offset=0&size=50', m => m.playlists.getPlaylistContent('t', 7, 0, 50)],
  ['GET /v4/playlists/7', m => m.playlists.getPlaylistContent('t', 7, 50)],
  [
    'GET /v3/shared-frames/3/playlists/7/slides?offset=50&size=50',
    m => m.playlists.getFramePlaylistContent('t', 7, 50, 50, 3),
  ],
  ['GET /v1/dynamic-playlists/', m => m.playlists.getDynamicPlaylists('t')],
  ['GET /v3/picture/assigned?id=9', m => m.playlists.getAssignedPlaylists('t', 9)],
  ['POST /d/slideshow/rename/json/ {"id":7,"name":"a/b"}', m => m.playlists.renamePlaylist('t', 7, 'a/b')],
  ['DELETE /v1/playlists/7/', m => m.playlists.deletePlaylist('t', 7)],
  ['POST /d/slideshow/7/photos/ {"picture_ids":"[\\"1:1\\"]"}', m => m.playlists.addContent('t', 7, ['1:1'])],
  ['DELETE /v3/playlists/7/items {"id":["1:1"]}', m => m.playlists.removeContent('t', 7, ['1:1'], false)],
  [
    'DELETE /v3/playlists/7/items {"id":["1:1"],"delPhoto":true}',
    m => m.playlists.removeContent('t', 7, ['1:1'], true),
  ],
  ['POST /v3/playlists/7/items/sort {"order":"CUSTOM"}', m => m.playlists.changeSort('t', 7, 'CUSTOM')],
  [
    'POST /v3/playlists/7/items/seq {"items":["2:1"],"moveToIndex":4}',
    m => m.playlists.updateContentSequence('t', 7, ['2:1'], 4),
  ],
  [
    `POST /d/google-photos/playlist/ {${googleBody},"filters":{"mediaTypeFilter":{"mediaTypes":["PHOTO"]}}}`,
    m => m.playlists.createDynamicPlaylist('t', { ...google, categoryId: 'All Photos', albumId: 'x' }),
  ],
  [
    `POST /d/google-photos/playlist/ {${googleBody},"albumId":"x"}`,
    m => m.playlists.createDynamicPlaylist('t', { ...google, categoryId: '', albumId: 'x' }),
  ],
  [
    `POST /d/google-photos/playlist/ {${googleBody},"filters":{"contentFilter":{"includedContentCategories":["PETS"]}}}`,
    m => m.playlists.createDynamicPlaylist('t', { ...google, categoryId: 'PETS' }),
  ],
  ['GET /tracker?id=tr open', m => m.playlists.checkStatus({ trackerId: 'tr' })],
  ['POST /v3/users/resources/init', m => m.playlists.createEmailAndFavorites('t')],
  [
    'POST /v3/users/link-smart-tv {"tvLoginToken":"c","playlistId":7,"duration":300,"transitionType":"crossFade",' +
      '"transitionInterval":10,"musicUrl":"ambient-piano","volume":100,"shuffle":false}',
    m => m.playlists.linkPlaylistToTv('t', { tvLoginToken: 'c', playlistId: 7 }),
  ],
  [
    'DELETE /v3/users/smart-tv-sessions/a%2Fb%3F',
    m => m.playlists.quitTvSession('t', { tvLoginToken: 'a/b?' }),
  ],
  ['POST /d/album/rename/5/json/ {"name":"n"}', m => m.albums.renameAlbum('t', 5, 'n')],
  ['POST /d/album/5/delete/json/', m => m.albums.deleteAlbum('t', 5)],
  ['POST /d/picture/8/caption/json/ {"caption":""}', m => m.albums.updateContentCaption('t', 8, '')],
  ['GET /v3/shared/playlists/7/friends', m => m.shared.getSharableFriends('t', 7)],
  ['GET /v3/shared/playlists/7/members', m => m.shared.getSharedPlaylistMembers('t', 7)],
  ['GET /v3/shared/playlists/invites', m => m.shared.getSharedPlaylistInvites('t')],
  [
    'POST /v3/shared/playlists/invites {"reject":[{"memberId":1},{"memberId":2}]}',
    m => m.shared.rejectSharedPlaylistInvite('t', { invites: [{ memberId: 1 }, { memberId: 2 }] }),
  ],
  [
    'POST /v3/shared/playlists/7/members/2/resend',
    m => m.shared.resendSharedPlaylistInvite('t', { playlistId: 7, memberId: 2 }),
  ],
  [
    'POST /v3/shared/playlists/7/member/add {"key":"a@b.example"}',
    m => m.shared.addPlaylistMember('t', { playlistId: 7, userId: 'a@b.example' }),
  ],
  [
    'POST /v3/shared/playlists/7/members {"remove":[{"memberId":2}]}',
    m => m.shared.removeSharedPlaylistAudience('t', { playlistId: 7, selectedMemberId: 2 }),
  ],
  ['DELETE /v3/shared/playlists/7/members/self', m => m.shared.leaveSharedPlaylist('t', 7)],
  ['GET /v3/social-data/playlist/7?mediaItemIds=11,12', m => m.social.getPlaylistLikes('t', 7, slides)],
  ['GET /v3/social-data/playlist/7', m => m.social.getPlaylistLikes('t', 7, [])],
  ['GET /v3/social-data/album?pictureIds=8,9', m => m.social.getAlbumLikes('t', [{ id: 8 }, { id: 9 }])],
  [
    'POST /v3/social-data/like/ {"playlistId":7,"mediaItemIds":["11","12"]}',
    m => m.social.likePlaylistContent('t', 7, slides),
  ],
  ['POST /v3/social-data/unlike {"pictureIds":[8]}', m => m.social.unlikeAlbumContent('t', [{ id: 8 }])],
  [
    'POST /d/picture/8/caption/json/ {"caption":"c"}',
    m => m.caption.udpateUploadContentCaption('t', 8, 'c', 7, 'sns', '1:1', 'album'),
  ],
  [
    'PATCH /v3/playlists/7/items/caption/ {"caption":"c","playlistItemId":"1:1"}',
    m => m.caption.udpateUploadContentCaption('t', 8, 'c', 7, 'sns', '1:1'),
  ],
  ['GET /v3/photos/8/metadata', m => m.caption.getExifData('t', 8)],
  ['GET /v1/signed-url/original/1%2F2_a.jpg', m => m.photo.getSignedURL('t', 'original', '1%2F2_a.jpg')],
];

test.each(sent)('%s', async (expected, call) => {
  // One answer serves all rows, so it has to pass whatever check a member makes on it. A rejection
  // would fail the test before the comparison.
  const members = membersOver(() => []);
  await call(members);
  // Compares the whole array, so a second request fails the row as surely as a wrong one.
  expect(members.requests).toEqual([expected]);
});

test('a caption of a synced item sends nothing and still succeeds', async () => {
  const { caption, requests } = membersOver(() => ({}));
  await expect(caption.udpateUploadContentCaption('t', 8, 'c', 7, 'google')).resolves.toBe(true);
  // The result `true` alone would not show that the service was left out; the empty list does. The
  // same method called with `sns` in the table above does send a request.
  expect(requests).toEqual([]);
});

test('the answers become the records of the application', async () => {
  const album = {
    id: 5,
    title: 'Mail',
    album_type: 'Email',
    photo_count: 2,
    cover_urls: [{ s3filename: 'k' }],
  };
  // Orientation 8 has to become a rotation of 270. The second photo has no orientation and gets 0,
  // and its 1500 milliseconds of video are expected as a duration of 2.
  const photos = [
    { id: 1, orientation: 8 },
    { id: 2, video: { url: 'v', duration_in_ms: 1500 } },
  ];
  // Chooses the answer by path, and the first match wins. The last line has no condition, so the
  // album list is what any other path gets.
  const members = membersOver(path => {
    if (path.includes('/web/')) return [];
    if (path.includes('pictures')) return { photos };
    if (path.startsWith('/v4')) return { pictureCount: 4, slides: [] };
    // This answer has no `playlistId`, which is why the created playlist is expected with id 0.
    if (path === '/v3/playlists') return '';
    return [{ ...album, thumbs: [6, 1, 1, 1].map(orientation => ({ src: 's', orientation })) }];
  });
  const [mail] = await members.albums.getAlbums('t');
  expect(mail).toMatchObject({
    name: 'Mail',
    count: 2,
    cover: { s3filename: 'k' },
    feature: { rename: false },
  });
  // Four thumbs go in and three come out. The first has orientation 6 and is turned by 90, the
  // others have orientation 1 and stay at 0.
  expect(mail?.thumbs.map(thumb => thumb.rotation)).toEqual([90, 0, 0]);
  await expect(members.albums.getAlbumContent('t', 5)).resolves.toEqual([
    { id: 1, orientation: 8, rotation: 270 },
    { ...photos[1], rotation: 0, videoUrl: 'v', videoDuration: 2 },
  ]);
  await expect(members.playlists.getPlaylistContent('t', 7)).resolves.toMatchObject({ count: 4 });
  await expect(members.playlists.createPlaylist('t', 'New')).resolves.toMatchObject({
    id: 0,
    name: 'New',
    type: 'normal',
    thumbs: [],
    feature: { addContent: true, shareable: true },
  });
});

/**
 * A plain object and not an `Error`, so the comparison can tell an answer passed on as it came
 * from one turned into an error.
 */
const refusal = { name: 'ReachMaxSharedPlaylistLimit', message: 'Too many' };
/**
 * `deletePlaylist` hands its failures to `wrapped`, so an `Error` with the service's message is
 * expected. `inviteAudience` and `likePlaylistContent` have no such handler, so the object itself
 * has to come through.
 */
const failures: [string, unknown, Call][] = [
  ['an error with the message', new Error('Too many'), m => m.playlists.deletePlaylist('t', 7)],
  [
    'the service’s answer itself',
    refusal,
    m => m.shared.inviteAudience('t', { playlistId: 7, allSelected: [] }),
  ],
  ['the service’s answer itself', refusal, m => m.social.likePlaylistContent('t', 7, slides)],
];

test.each(failures)('a refusal reaches the caller as %s', async (_form, expected, call) => {
  const members = membersOver(() => {
    throw refusal;
  });
  // Turns the rejection into a value to compare. A call that succeeded by mistake would yield its
  // result here and fail the comparison.
  const failure = await call(members).catch((reason: unknown) => reason);
  expect(failure).toEqual(expected);
});

test('an error answer of the TV host is not taken for its settings', async () => {
  const fetchSpy = jest.spyOn(globalThis, 'fetch');
  // The body can be read without trouble, so nothing but the status tells that this is an error.
  // The fake `callApi` would have answered `{}`, so the 404 can come from this response alone.
  fetchSpy.mockResolvedValue({ ok: false, status: 404, json: async () => ({ message: 'gone' }) } as Response);
  await expect(membersOver(() => ({})).playlists.getTvSessionSettings('code')).rejects.toThrow('404');
  fetchSpy.mockRestore();
});
