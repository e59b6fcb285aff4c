/*
 * Builds a table that holds, under a client group and a method name, a pair: a function that makes
 * the request, and the value or matcher expected of its result. Building the table sends no
 * request, since tokens, albums and playlists are looked up inside the functions, at the moment
 * one is called. Where a call needs the result of an earlier one, its function makes that earlier
 * call itself, through `linkedTv`, `receivers` or an inline step, so the row does not lean on
 * another row having run first. The expected shapes at the top are created once and shared by
 * several rows.
 */
import { Lumora } from '../lumora';
import {
  album,
  anything,
  ask,
  flag,
  found,
  frame,
  having,
  listOf,
  number,
  picture,
  playlist,
  type Rows,
  slideOf,
  text,
  token,
  url,
} from './serviceUnderTest';

/**
 * Kept as a plain object, not wrapped in `having`, so that rows can spread it and tighten one
 * field. The later key wins: `{ ...cloudAlbum, count: 16 }` expects exactly 16 where the shared
 * shape has `number`, and `createAlbum` pins `name` to 'New' in the same way.
 */
const cloudAlbum = { id: number, name: text, type: text, count: number };
/**
 * Describes one entry of `slides` in a playlist page. `orientation` is left to `anything`, so a
 * row using this shape says nothing about a particular orientation.
 */
const slide = { mediaItemId: number, playlistItemId: text, thumbnailUrl: text, orientation: anything };
/**
 * Serves both `getPlaylistContent` and `getFramePlaylistContent`. Those calls differ only in the
 * frame id passed last, so a change here alters what both rows demand.
 */
const page = having({ slides: listOf(slide), offset: number, hasNext: flag, count: number });
/**
 * Already wrapped by `listOf`, so it goes straight into a `mediaItems` field. Four Google rows
 * share it: categories, photo library, album content and category content. The MIME type is a
 * literal, which means an item of another type would fail them all.
 */
const mediaItems = listOf({ id: text, baseUrl: url, mimeType: 'image/jpeg' });
/**
 * Goes to the Google calls in place of `token()`, which the calls to the service itself use. The
 * `upload` row needs it too, because its photo comes out of the Google library.
 */
const google = 'google-token';

/**
 * Returns the promise of the client call, so callers await it. It has three uses: the
 * `getReceiversToken` row takes the function itself as its request, `checkStatus` reads a tracker
 * id from the answer, and `upload` reads the receivers token. Exactly one playlist is requested
 * and `friends` is empty, and the row expects trackers of type 'playlist'.
 */
const receivers = () =>
  Lumora.receivers.getReceiversToken(token(), {
    albumId: 0,
    playlistIds: [playlist('Empty for Now').id],
    friends: [],
  });

/**
 * Prepares a linked television for the four TV rows, which each call it anew and take a different
 * part of the result. `getTvSessions` needs only the side effect: the returned object is always
 * truthy, so `&&` there simply runs the listing after the link is made.
 */
async function linkedTv() {
  // The login token comes from the television's side, through `ask` and a raw path instead of a
  // `Lumora` method. It has to be fetched first because the link request below carries it.
  const { token: tvLoginToken } = await ask('/smart-tv-host/v1/televisions');
  // Links the default playlist, as `playlist()` is called without a name. Awaiting here means that
  // a caller which goes on to list, read or quit the session does so only after the link request
  // has been answered.
  const response = await Lumora.playlists.linkPlaylistToTv(token(), {
    tvLoginToken,
    playlistId: playlist().id,
  });
  // Both parts are returned because the rows differ in need: `linkPlaylistToTv` checks `response`,
  // `getTvSessionSettings` passes `tvLoginToken`, and `quitTvSession` hands over the whole object
  // as its argument.
  return { tvLoginToken, response };
}

/** Albums, playlists, their pictures, and the photo sources outside the service. */
export const contentRequests: Rows = {
  albums: {
    getAlbums: [() => Lumora.albums.getAlbums(token()), listOf(cloudAlbum)],
    getAlbum: [() => Lumora.albums.getAlbum(token(), album().id), having({ ...cloudAlbum, count: 16 })],
    getAlbumContent: [
      () => Lumora.albums.getAlbumContent(token(), album().id),
      listOf({ id: number, thumbnailUrl: url, originalUrl: url, s3filename: text, rotation: number }),
    ],
    createAlbum: [() => Lumora.albums.createAlbum(token(), 'New'), having({ ...cloudAlbum, name: 'New' })],
    renameAlbum: [() => Lumora.albums.renameAlbum(token(), album().id, 'Garden'), true],
    deleteAlbum: [() => Lumora.albums.deleteAlbum(token(), album().id), true],
    deleteContent: [() => Lumora.albums.deleteContent(token(), [picture().id]), true],
    updateContentCaption: [() => Lumora.albums.updateContentCaption(token(), picture().id, 'Peonies'), true],
  },
  playlists: {
    getPlaylists: [
      () => Lumora.playlists.getPlaylists(token()),
      listOf({ id: number, name: 'Living Room', type: 'normal', picture_count: 50, cover_urls: text }),
    ],
    getPlaylistContent: [() => Lumora.playlists.getPlaylistContent(token(), playlist().id, 0, 10), page],
    getFramePlaylistContent: [
      () => Lumora.playlists.getFramePlaylistContent(token(), playlist().id, 0, 10, frame().id),
      page,
    ],
    getDynamicPlaylists: [
      () => Lumora.playlists.getDynamicPlaylists(token()),
      having({ google: listOf({ playlistId: number, googleId: text, active: flag, sync: flag }) }),
    ],
    getAssignedPlaylists: [
      () => Lumora.playlists.getAssignedPlaylists(token(), picture().id),
      having({ data: listOf({ playlistIds: expect.arrayContaining([number]) }) }),
    ],
    createPlaylist: [
      () => Lumora.playlists.createPlaylist(token(), 'New'),
      having({ id: number, name: 'New', type: 'normal' }),
    ],
    createDynamicPlaylist: [
      () =>
        Lumora.playlists.createDynamicPlaylist(token(), {
          name: 'CITYSCAPES',
          playlistName: 'Cities',
          size: 10,
          categoryId: 'CITYSCAPES',
          account: 'holiday.photos@lumora.example',
        }),
      { playlistId: number },
    ],
    createEmailAndFavorites: [() => Lumora.playlists.createEmailAndFavorites(token('maya')), anything],
    renamePlaylist: [() => Lumora.playlists.renamePlaylist(token(), playlist().id, 'Hall'), true],
    deletePlaylist: [() => Lumora.playlists.deletePlaylist(token(), playlist().id), true],
    addContent: [
      () => Lumora.playlists.addContent(token(), playlist('Empty for Now').id, [String(picture().id)]),
      true,
    ],
    removeContent: [
      () => Lumora.playlists.removeContent(token(), playlist().id, [slideOf().playlistItemId]),
      true,
    ],
    changeSort: [() => Lumora.playlists.changeSort(token(), playlist().id, 'LEAST_RECENTLY_ADDED'), true],
    updateContentSequence: [
      () => Lumora.playlists.updateContentSequence(token(), playlist().id, [slideOf().playlistItemId], 0),
      true,
    ],
    checkStatus: [
      async () => {
        // Tracker ids exist only in the answer to a receivers request, so this row makes one first
        // instead of using a fixed id.
        const { trackerIds } = await receivers();
        // `receivers` asks for a single playlist, so the first tracker is the one to follow.
        // `trackerIds` may be absent by its type, hence the optional access inside `found`.
        return Lumora.playlists.checkStatus({ trackerId: found(trackerIds?.[0]).trackerId });
      },
      { status: text },
    ],
    linkPlaylistToTv: [async () => (await linkedTv()).response, { linkedDevice: text }],
    getTvSessions: [
      async () => (await linkedTv()) && Lumora.playlists.getTvSessions(token()),
      listOf({ token: text, playlistId: number, linkedAt: number, endAt: number, name: text }),
    ],
    getTvSessionSettings: [
      async () => Lumora.playlists.getTvSessionSettings((await linkedTv()).tvLoginToken),
      having({ duration: 300, transitionType: 'crossFade', volume: 100, shuffle: false, musicUrl: url }),
    ],
    quitTvSession: [async () => Lumora.playlists.quitTvSession(token(), await linkedTv()), anything],
  },
  photo: {
    getSignedURL: [
      () => Lumora.photo.getSignedURL(token(), 'original', encodeURIComponent(picture().key)),
      url,
    ],
    getSignedURLs: [
      () => Lumora.photo.getSignedURLs(token(), 'original', [encodeURIComponent(picture().key)]),
      [url],
    ],
  },
  socialData: {
    getPlaylistLikes: [
      () => Lumora.socialData.getPlaylistLikes(token(), playlist().id, [slideOf()]),
      having({ like: listOf({ likedBy: expect.arrayContaining([number]) }) }),
    ],
    getAlbumLikes: [
      () => Lumora.socialData.getAlbumLikes(token(), [{ id: picture().id }]),
      having({ pictureIds: expect.any(Array) }),
    ],
    getSocialNames: [
      () => Lumora.socialData.getSocialNames(token()),
      having({ friends: listOf({ userProfileId: number, name: text }) }),
    ],
    likePlaylistContent: [
      () => Lumora.socialData.likePlaylistContent(token(), playlist().id, [slideOf()]),
      anything,
    ],
    unlikePlaylistContent: [
      () => Lumora.socialData.unlikePlaylistContent(token(), playlist().id, [slideOf()]),
      anything,
    ],
    likeAlbumContent: [() => Lumora.socialData.likeAlbumContent(token(), [{ id: picture().id }]), anything],
    unlikeAlbumContent: [
      () => Lumora.socialData.unlikeAlbumContent(token(), [{ id: picture().id }]),
      anything,
    ],
  },
  caption: {
    udpateUploadContentCaption: [
      () => Lumora.caption.udpateUploadContentCaption(token(), picture().id, 'Peonies', album().id, 'zyr'),
      true,
    ],
    getSNSPhotoComment: [
      () => Lumora.caption.getSNSPhotoComment(token(), playlist().id, slideOf().playlistItemId),
      { caption: '' },
    ],
    getExifData: [
      () => Lumora.caption.getExifData(token(), picture().id),
      having({ sentBy: text, date: number, filename: text, imageWidth: number, imageHeight: number }),
    ],
  },
  receivers: {
    getReceiversToken: [
      receivers,
      { receiversToken: text, trackerIds: listOf({ type: 'playlist', receiver: number, trackerId: text }) },
    ],
    upload: [
      async () => {
        // Takes the first picture of the Google library as the source. The destructured `source`
        // may be undefined when the list is empty, which is why the next line reads it with `?.`.
        const [source] = found((await Lumora.google.getPhotoLibrary(google)).mediaItems);
        // The address is the `baseUrl` the library has just returned, so the upload refers to a
        // picture that was really listed.
        const photo = { fileCaption: '', fileName: 'a.jpg', imageUrl: found(source?.baseUrl) };
        // Renames `receiversToken` to the field name the upload payload uses. The default applies
        // only when the field is undefined, and gives `uploadToken` a plain string type.
        const { receiversToken: uploadToken = '' } = await receivers();
        // Sends one photo, and the row accordingly expects `photos` to hold one entry. Adding a
        // second photo here means extending that expected array as well.
        return Lumora.receivers.upload(token(), { uploadToken, photos: [photo] });
      },
      having({ success: true, photos: [anything] }),
    ],
    complete: [() => Lumora.receivers.complete(token()), anything],
  },
  uploadToken: {
    getUploadToken: [
      () => Lumora.uploadToken.getUploadToken(token(), { albumId: 1 }),
      having({ albumId: 1 }),
    ],
  },
  google: {
    getAlbums: [
      () => Lumora.google.getAlbums(google),
      listOf({ id: text, title: text, coverPhotoBaseUrl: url, shared: true }),
    ],
    getCategories: [
      () => Lumora.google.getCategories(google),
      listOf({ id: 'LANDSCAPES', title: 'Landscapes', mediaItems }),
    ],
    getPhotoLibrary: [
      () => Lumora.google.getPhotoLibrary(google),
      having({ mediaItems, nextPageToken: text, mediaItemsCount: null }),
    ],
    getGoogleAlbumContent: [
      () => Lumora.google.getGoogleAlbumContent(google, 'album-2'),
      having({ id: 'album-2', mediaItems, mediaItemsCount: 18 }),
    ],
    getGoogleCategoriesContent: [
      () => Lumora.google.getGoogleCategoriesContent(google, 'FLOWERS'),
      having({ id: 'FLOWERS', mediaItems }),
    ],
  },
  facebook: {
    getAlbums: [
      () => Lumora.facebook.getAlbums('facebook-token'),
      {
        albums: listOf({ id: text, name: text, count: number, picture: { data: { url } } }),
        photos: { uploaded: listOf({ picture: url }), tagged: listOf({ picture: url }) },
      },
    ],
    getFacebookAlbumContent: [
      () => Lumora.facebook.getFacebookAlbumContent('facebook-token', 'album-1'),
      having({ mediaItems: listOf({ baseUrl: url, thumbnailUrl: url }), nextPageToken: '50' }),
    ],
    getInstagramMediaItems: [
      () => Lumora.facebook.getInstagramMediaItems('instagram-token'),
      having({ data: listOf({ media_type: 'IMAGE', media_url: url, timestamp: text }) }),
    ],
  },
};
