import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { LikeableSlide } from '@/core/payloads/viewerPayloads';
import { mediaItemIdOf } from '@/core/playlists/mediaItemIdOf';
import type { ContentLike, SocialName } from '@/core/records/socialRecords';
import { keepUnchanged, keepUnchangedMap, withChange } from '../keepUnchanged';

export interface LikedItem extends ContentLike {
  /** The same profile ids, for looking one up. */
  likedByMapped: Record<number, true>;
}

export interface PlaylistLikes {
  /** By media item id. */
  like: Record<string, LikedItem>;
}

export interface SocialDataState {
  /** By playlist id. */
  playlists: Record<number, PlaylistLikes>;
  /** By picture id: the album pictures that the user likes. */
  albums: { pictureIds: Record<number, true> };
  /** By profile id: the people behind the likes. */
  friends: Record<number, SocialName>;
  /**
   * By media item id or picture id: does the signed-in user like it; no entry while that is not known. The marks on
   * thumbnails read this, the heart of a viewer the two above.
   */
  likedContent?: Record<string, boolean>;
}

export const initialState: SocialDataState = { playlists: {}, albums: { pictureIds: {} }, friends: {} };

/** The key under which a slide's likes are kept. */
const likeKeyOf = (slide: LikeableSlide) => slide.mediaItemId ?? mediaItemIdOf(slide);

const without = <Value>(map: Record<string, Value> = {}, keys: (string | number)[]) => {
  const rest = { ...map };
  for (const key of keys) delete rest[key];
  return rest;
};

const marked = <Value>(keys: (string | number)[] = [], value: Value) =>
  Object.fromEntries(keys.map(key => [key, value]));

/** The likes of the slides that were asked for are taken afresh, those of other pages stay. */
function foldPlaylistLikes(
  state: SocialDataState,
  { playlistId, slides = [], data, userProfileId }: ActionOf<'GET_PLAYLIST_LIKES_SUCCESS'>['payload'],
): SocialDataState {
  const keys = slides.map(likeKeyOf);
  const held = state.playlists[playlistId];
  const like = keys.length > 0 ? without(held?.like, keys) : {};
  const likedContent = without(state.likedContent, keys);
  for (const entry of data?.like ?? []) {
    const likedBy = entry.likedBy ?? [];
    like[entry.mediaItemId] = { ...entry, likedByMapped: marked(likedBy, true as const) };
    likedContent[entry.mediaItemId] = userProfileId !== undefined && likedBy.includes(userProfileId);
  }
  const likes = { ...data, like: keepUnchangedMap(held?.like ?? {}, like) };
  return withChange(state, {
    playlists: withChange(state.playlists, { [playlistId]: keepUnchanged(held, likes) }),
    likedContent: keepUnchanged(state.likedContent, likedContent),
  });
}

const markSlides = (state: SocialDataState, slides: LikeableSlide[], isLiked: boolean): SocialDataState => ({
  ...state,
  likedContent: { ...state.likedContent, ...marked(slides.map(likeKeyOf), isLiked) },
});

export function socialData(state: SocialDataState = initialState, action: Action): SocialDataState {
  switch (action.type) {
    case types.GET_PLAYLIST_LIKES_SUCCESS:
      return foldPlaylistLikes(state, action.payload);
    case types.GET_ALBUM_LIKES_SUCCESS: {
      const asked = (action.payload.contents ?? []).map(({ id }) => id);
      const liked = marked(action.payload.data?.pictureIds, true as const);
      const pictureIds = { ...without(state.albums.pictureIds, asked), ...liked };
      return withChange(state, {
        albums: keepUnchanged(state.albums, { pictureIds }),
        likedContent: keepUnchanged(state.likedContent, {
          ...without(state.likedContent, asked),
          ...liked,
        }),
      });
    }
    case types.GET_SOCIAL_NAMES_SUCCESS: {
      const friends = action.payload.data?.friends ?? [];
      const byId = Object.fromEntries(friends.map(friend => [friend.userProfileId, friend]));
      return withChange(state, { friends: keepUnchangedMap(state.friends, byId) });
    }
    case types.LIKE_PLAYLIST_CONTENT_SUCCESS:
      return markSlides(state, action.payload.slides, true);
    case types.UNLIKE_PLAYLIST_CONTENT_SUCCESS:
      return markSlides(state, action.payload.slides, false);
    case types.SUBMIT_LOGIN_SUCCESS:
      // The daily renewal of the session is no new person.
      return action.payload.rawRequest ? initialState : state;
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
