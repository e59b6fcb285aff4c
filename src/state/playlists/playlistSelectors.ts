/*
 * Reads the playlist branch of the store, and a few neighbouring ones, for the rest of the app.
 * The plain selectors hand out stored references, while those built with `createSelector` derive a
 * value and compute it again only when an input changes its identity. They therefore rely on the
 * reducer to keep the instances of whatever did not change. The Photos tab is a chain of two: the
 * ids are put in order first, then the invitations are placed before them.
 */
import { createSelector } from 'reselect';
import { getFeatureFlag } from '@/core/account/accountFeatures';
import { PLAYLIST_MAX_CONTENT } from '@/core/playlists/playlistConstants';
import type { Playlist, PlaylistContentPage } from '@/core/records/playlistRecords';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import { selectUserProfileId } from '../account/accountSelectors';
import { isOnboardingInitialized, selectUserConfig, selectUserFeatures } from '../account/appSelectors';
import { selectUserStandardPlaylistsCount } from '../account/userStatsSelectors';
import type { RootState } from '../rootState';
import { selectIsMobileOnboardingEnabled } from '../settings/abTestingSelectors';

export const selectPlaylists = (state: RootState) => state.playlists.playlists;
export const selectPlaylist = (state: RootState) => state.playlists.playlist;
/** Absent before the first list. */
export const selectPlaylistIds = (state: RootState) => state.playlists.playlistIds;
export const selectPlaylistContent = (state: RootState) => state.playlists.playlistContent;
export const selectPlaylistContentCount = (state: RootState) => state.playlists.playlistContentCount;
export const selectPlaylistFrame = (state: RootState) => state.playlists.playlistFrame;
export const selectPlaylistFrameIds = (state: RootState) => state.playlists.playlistFrameIds;
export const selectPlaylistSharing = (state: RootState) => state.playlists.playlistSharing;
/**
 * Comes from the `sharedPlaylists` branch, not from `playlists` like its neighbours.
 */
export const selectPlaylistMember = (state: RootState) => state.sharedPlaylists.playlistById;
export const selectFavoritePlaylistId = (state: RootState) => state.playlists.favoritePlaylistId;
export const selectEmailPlaylistId = (state: RootState) => state.playlists.emailPlaylistId;
export const selectEmailPlaylistIndex = (state: RootState) => state.playlists.emailPlaylistIndex;
export const selectDynamicPlaylistStatus = (state: RootState) => state.playlists.dynamicPlaylistStatus;
/**
 * These are member ids, not playlist ids, and they are absent until the invitations were first
 * loaded.
 */
export const selectPlaylistInviteIds = (state: RootState) => state.playlists.playlistInviteIds;
export const selectPlaylistInviteCount = (state: RootState) => state.playlists.playlistInviteCount;
export const selectPlaylistInvite = (state: RootState) => state.playlists.playlistInvite;
export const selectPlaylistThumbnail = (state: RootState) => state.playlists.playlistThumbnail;
/**
 * Starts as an empty list, not as undefined, so the derived selectors below can call `find` and
 * `map` on it without a guard.
 */
export const selectNormalPlaylistIds = (state: RootState) => state.playlists.normalPlaylistIds;
export const selectGoogleDynamicPlaylistIds = (state: RootState) => state.playlists.googleDynamicPlaylistIds;
export const selectPlaylistTrackerId = (state: RootState) => state.playlists.playlistTrackerId;
export const selectPlaylistUploading = (state: RootState) => state.playlists.playlistUploading;
/**
 * `||` makes a limit of 0 fall back to the constant too, not just a missing one.
 */
export const selectPlaylistMaxSlides = (state: RootState) =>
  state.playlists.config.maxSlides || PLAYLIST_MAX_CONTENT;
export const selectGetPlaylistContentLoading = (state: RootState) =>
  state.loading.playlists.getPlaylistContent;
export const selectLikedContent = (state: RootState) => state.socialData.likedContent;
/** Absent until the first cast after signing in. */
export const selectTvSession = (state: RootState) => state.playlists.tvSession;
export const selectSharedPlaylistNotOwnedCount = (state: RootState) =>
  state.playlists.sharedPlaylistNotOwnedCount;
export const selectSharedPlaylistNotOwnedId = (state: RootState) => state.playlists.sharedPlaylistIdNotOwned;

/**
 * Searches the list of records and gives undefined for an unknown id. `selectPlaylist` holds
 * records by id and needs no search.
 */
export const selectPlaylistById = (state: RootState, id: number) =>
  state.playlists.playlists.find(playlist => playlist.id === id);

/** What counts for an account without a limit of its own. */
const MOST_GOOGLE_PHOTOS = 1000;

/** The most items of a synced Google playlist, and the most such playlists. */
export const selectUserConfigMaxDynPlaylistItems = (state: RootState) =>
  selectUserConfig(state)?.config?.max_google_photos ?? MOST_GOOGLE_PHOTOS;
/**
 * Has no default, unlike the limit on items: undefined means that the configuration names no
 * limit, and callers must handle it.
 */
export const selectUserConfigMaxDynPlaylists = (state: RootState) =>
  selectUserConfig(state)?.config?.max_google_playlist;

export const selectIsEmailShieldFeatureEnabled = (state: RootState) =>
  getFeatureFlag('email_playlist', selectUserFeatures(state));
/**
 * Either is enough: the mobile onboarding being enabled, which counts for whoever is signed in, or
 * the introduction recorded under this username.
 */
export const selectIsEmailShieldOnboardingInitialized = (state: RootState) =>
  selectIsMobileOnboardingEnabled(state) ||
  isOnboardingInitialized('emailShield', state.user.username, state.onboarding);

/**
 * The service's order, but for the e-mail playlist: until it has been introduced it stands where its introduction
 * is seen, or nowhere when the account does not have the feature.
 */
export const selectOrderedPlaylists = createSelector(
  [
    selectPlaylistIds,
    selectEmailPlaylistIndex,
    selectIsEmailShieldOnboardingInitialized,
    selectIsEmailShieldFeatureEnabled,
  ],
  (ids, emailIndex = -1, isIntroduced, isEnabled) => {
    // An index that is absent becomes -1, and `ids[-1]` is undefined, so a list without an e-mail
    // playlist leaves by the early return below.
    const emailId = ids?.[emailIndex];
    if (!ids || isIntroduced || emailId === undefined) return ids;
    // Removes by position and makes a new array; the stored list must not be changed in place.
    const others = ids.filter((_, index) => index !== emailIndex);
    if (!isEnabled) return others;
    // With a single other playlist the e-mail playlist goes last, otherwise first: [1, 2] with
    // index 1 stays [1, 2], but [1, 2, 3] becomes [2, 1, 3].
    return others.length === 1 ? [...others, emailId] : [emailId, ...others];
  },
  // Returning the stored list itself is what keeps the tab from sorting its pages again.
  { devModeChecks: { identityFunctionCheck: 'never' } },
);

/**
 * The entries of the Photos tab: invitations (by member id), then playlists. Absent until both were loaded once.
 */
export const selectPlaylistItems = createSelector(
  [selectOrderedPlaylists, selectPlaylistInviteIds],
  (playlistIds, inviteIds) => playlistIds && inviteIds && [...inviteIds, ...playlistIds],
);

/**
 * Joins the maps into one record per normal playlist. Later spreads win, so the fields of the
 * content page cover those of the playlist, and the separate count and thumbnails cover both. An
 * id without a record or page still yields an entry, with an empty `thumbs` list and possibly an
 * undefined `count`.
 */
export const selectPrintsNormalPlaylists = createSelector(
  [
    selectNormalPlaylistIds,
    selectPlaylist,
    selectPlaylistContent,
    selectPlaylistContentCount,
    selectPlaylistThumbnail,
  ],
  (ids, playlist, content, count, thumbnail): (Partial<Playlist> & PlaylistContentPage)[] =>
    ids.map(id => ({ ...playlist[id], ...content[id], count: count[id], thumbs: thumbnail[id] ?? [] })),
);

/**
 * The first normal playlist that belongs to the user, in stored order, whether or not it has
 * pictures; undefined when there is none.
 */
export const selectFirstStandardPlaylistId = createSelector(
  [selectPlaylist, selectNormalPlaylistIds, selectUserProfileId],
  (playlist, ids, userProfileId) =>
    ids.find(id => {
      // A playlist without a known owner counts as the user's own, which includes one whose record
      // is not held.
      const owner = playlist[id]?.sharing?.owner;
      return !owner || owner.userProfileId === userProfileId;
    }),
);

/** True while the user has only the playlists that every account gets, without a picture in them. */
export const selectIsEmptyPredefinedPlaylists = createSelector(
  [selectPlaylistIds, selectPlaylistContentCount, selectFavoritePlaylistId, selectEmailPlaylistId],
  (ids, count, favoriteId, emailId) =>
    ids?.length === 0 ||
    (ids?.length === 2 && ids.every(id => (id === favoriteId || id === emailId) && count[id] === 0)),
);

/**
 * Relies on the count in the account's statistics, not on the ids held in this branch, so the two
 * can differ for a while.
 */
export const selectHasOwnedNormalPlaylist = (state: RootState) => selectUserStandardPlaylistsCount(state) > 0;
/**
 * Yields the length itself, not a boolean; test it for truth and do not compare it with `true`.
 */
export const selectHasNormalPlaylist = (state: RootState) => selectNormalPlaylistIds(state)?.length;
export const selectHasGoogleDynamicPlaylist = (state: RootState) =>
  selectGoogleDynamicPlaylistIds(state)?.length > 0;

/**
 * An unknown count is taken as empty here. `selectIsEmptyPredefinedPlaylists` is stricter the
 * other way: it needs a count of exactly 0 before it calls a playlist empty.
 */
const hasContent = (count: Record<number, number>, id: number) => (count[id] ?? 0) > 0;

/**
 * Ownership plays no part here, so the result may be a playlist that someone else shares.
 */
export const selectFirstSPWithContent = createSelector(
  [selectNormalPlaylistIds, selectPlaylistContentCount],
  (ids, count) => ids.find(id => hasContent(count, id)),
);
export const selectFirstNormalPlaylistOwnedWithContent = createSelector(
  [selectPlaylist, selectNormalPlaylistIds, selectPlaylistContentCount],
  (playlist, ids, count) =>
    ids.find(id => {
      // No sharing record means that the playlist is the user's own. Once there is one, `is_owner`
      // must be exactly true; a record that lacks the flag does not qualify.
      const sharing = playlist[id]?.sharing;
      return hasContent(count, id) && (!sharing || sharing.is_owner === true);
    }),
);
/**
 * The very same function under a second name, so whatever changes the onboarding selector changes
 * the button as well.
 */
export const selectIsShowPlusButton = selectIsMobileOnboardingEnabled;

/**
 * Gives an empty text until a time of the last update is held, so the label can be shown without a
 * check.
 */
export function selectGoogleLastUpdate(state: RootState): string {
  const { lastUpdate } = state.google;
  return lastUpdate ? `Last updated: ${dateInLanguage(lastUpdate, 'MMMM DD, YYYY hh:mm A')}` : '';
}
