/*
 * Reads the frames slice and joins it with gifts, playlists and account features. Much of it
 * follows one path: the separate lists become one list of ids, its first id stands in until an
 * entry has been accessed, and that current id picks the record and the values in the maps by
 * frame id. Selectors that build an array or object for screens go through `createSelector`;
 * without it each call would return a new instance and make `useSelector` render again.
 */
import { createSelector } from 'reselect';
import { EMAIL_PLAYLIST } from '@/core/playlists/playlistConstants';
import type { FrameRole } from '@/core/records/frameRecords';
import type { FramesListEntry } from '@/core/records/framesListEntry';
import type { Person } from '@/core/records/personRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import { selectIsGiftingEnabled, selectMaxFrames } from '../account/appSelectors';
import { selectIsEmailShieldOnboardingInitialized } from '../playlists/playlistSelectors';
import type { RootState } from '../rootState';
import { selectIsMobileOnboardingEnabled } from '../settings/abTestingSelectors';

export const selectFrames = (state: RootState) => state.frames.frames;
export const selectFrameIds = (state: RootState) => state.frames.frameIds;
/** The map by frame id; `selectFrame` of frameHooks makes the selector of one frame. */
export const selectFrame = (state: RootState) => state.frames.frame;
export const selectFrameCount = (state: RootState) => state.frames.frameCount;
export const selectPairedFrameCount = (state: RootState) => state.frames.pairedFrameCount;
export const selectJoinedFrameIds = (state: RootState) => state.frames.joinedSharedFrame;
export const selectLastAccessedFrameId = (state: RootState) => state.frames.lastAccessedFrame;
export const selectUnsharedFrameIds = (state: RootState) => state.frames.unsharedFrameIds;
export const selectUnsharedFrame = (state: RootState) => state.frames.unsharedFrame;
export const selectUnsharedFrameCount = (state: RootState) => state.frames.unsharedFrameCount;
export const selectFrameInviteIds = (state: RootState) => state.frames.frameInviteIds;
export const selectFrameInvite = (state: RootState) => state.frames.frameInvite;
export const selectFrameInviteCount = (state: RootState) => state.frames.frameInviteCount;
export const selectFrameState = (state: RootState) => state.frames.frameState;
export const selectFrameStatus = (state: RootState) => state.frames.frameStatus;
/** The map by frame id; `selectFrameSettings` of frameHooks makes the selector of one frame. */
export const selectFrameSettings = (state: RootState) => state.frames.frameSettings;
export const selectFrameNeedUpdate = (state: RootState) => state.frames.frameNeedUpdate;
/** The map by model; `selectFrameSpecs` of frameHooks makes the selector of one model. */
export const selectFrameSpecs = (state: RootState) => state.frames.frameSpecs;
export const selectFrameColorSpec = (state: RootState) => state.frames.frameColorSpec;
export const selectFrameStatusLoading = (state: RootState) => state.frames.meta.statusLoading;
export const selectFrameMember = (state: RootState) => state.frames.frameMember;
export const selectFrameMembers = (state: RootState) => state.frames.frameMembers;
export const selectFrameMemberRole = (state: RootState) => state.frames.frameMemberRole;
export const selectFramePlaylistIds = (state: RootState) => state.playlists.framePlaylistIds;
export const selectFramePlaylist = (state: RootState) => state.playlists.framePlaylist;

/** Absent for an invitation and for a removed frame. */
export function getUserFrameRole(entry: FramesListEntry | undefined): FrameRole | undefined {
  if (!entry) return undefined;
  // A frame that was never shared has no `sharing`, so ownership is concluded from what is
  // missing. Invitations and removed frames can lack it as well; `memberId` and `ownerUsername`
  // keep them from passing as the user's own.
  const isOwnFrame = !entry.sharing && !entry.memberId && !entry.ownerUsername;
  return isOwnFrame ? 'owner' : entry.sharing?.role;
}

/** The entries of the frames list, in its order. */
export const selectFrameListIds = createSelector(
  [
    (state: RootState) => state.gifting.giftIds,
    (state: RootState) => state.gifting.giftInviteIds,
    selectFrameInviteIds,
    selectUnsharedFrameIds,
    selectFrameIds,
    selectIsGiftingEnabled,
  ],
  (giftIds, giftInviteIds, inviteIds, removedIds, frameIds, isGiftingEnabled): (number | string)[] => [
    ...(isGiftingEnabled ? [...giftIds, ...giftInviteIds] : []),
    // Whoever is invited to a removed frame again, and joins it, has it once.
    ...inviteIds.filter(id => !frameIds.includes(id)),
    ...removedIds.filter(id => !frameIds.includes(id) && !inviteIds.includes(id)),
    ...frameIds,
  ],
);
export const selectNextFrameId = (state: RootState) => selectFrameListIds(state)[0] ?? 0;
/**
 * `||` lets an id of 0 count as nothing chosen. With an empty list the result is 0 too, so callers
 * get an id in any case and have to expect that no record belongs to it.
 */
export const selectCurrentFrameId = (state: RootState) =>
  selectLastAccessedFrameId(state) || selectNextFrameId(state);

/**
 * The id does not tell which list it comes from, so the maps are tried in turn. Frames go first,
 * then invitations, then removed frames, which agrees with the filters of `selectFrameListIds`: a
 * frame that was joined again wins over an old invitation or removal under the same id. An id
 * found in none of the maps gives undefined, not the first entry.
 */
export function selectCurrentFrame(state: RootState): FramesListEntry | undefined {
  const id = selectCurrentFrameId(state);
  const { frames, gifting } = state;
  return (
    frames.frame[id] ??
    frames.frameInvite[id] ??
    frames.unsharedFrame[id] ??
    gifting.gift[id] ??
    gifting.giftInvite[id]
  );
}

/**
 * Takes in frames that were never shared, unlike `userSharedFrame` in the state, which needs the
 * role of owner in `sharing`.
 */
export const selectOwnedFrameIds = createSelector([selectFrameIds, selectFrame], (ids, frame) =>
  ids.filter(id => getUserFrameRole(frame[id]) === 'owner'),
);
export const selectUserCurrentFrameRole = (state: RootState) => getUserFrameRole(selectCurrentFrame(state));

/** The length of each list that the frames list shows; absent until that list has been loaded once. */
function listedCounts(state: RootState) {
  const { frames, gifting } = state;
  // Left out altogether without gifting: a gift count that was never loaded would otherwise keep
  // the list at loading.
  const ofGifts = selectIsGiftingEnabled(state) ? [gifting.giftCount, gifting.giftInviteCount] : [];
  return [frames.frameCount, frames.frameInviteCount, frames.unsharedFrameCount, ...ofGifts];
}

export function selectFrameListState(state: RootState): 'loading' | 'empty' | 'filled' {
  const counts = listedCounts(state);
  // Has to be asked first. With [2, 0, undefined] the list is still loading, although the next
  // line would already call it filled.
  if (counts.includes(undefined)) return 'loading';
  return counts.some(Boolean) ? 'filled' : 'empty';
}

/**
 * A count that is not loaded yet is taken as 0. The limit itself counts as reached: with a maximum
 * of 5, the fifth frame is the last.
 */
export const selectIsFrameLimitReached = (state: RootState) =>
  (selectFrameCount(state) ?? 0) >= selectMaxFrames(state);

/** With the getting-started lists on, the first frame is added from there. */
export function selectIsShowFramePlusButton(state: RootState): boolean {
  // Counts that are still missing are taken as empty here, so with the lists on, the button stays
  // away until some entry is known.
  return !selectIsMobileOnboardingEnabled(state) || listedCounts(state).some(Boolean);
}

/** Looks the current entry up in a map by frame id. */
const ofCurrentFrame =
  <Value>(selectMap: (state: RootState) => Record<string, Value>) =>
  (state: RootState): Value | undefined =>
    selectMap(state)[selectCurrentFrameId(state)];

/**
 * Like the others made by `ofCurrentFrame`, it reads the current id anew on each call. The result
 * is undefined when the map has nothing under that id, as can be the case for an invitation or a
 * gift.
 */
export const selectCurrentFrameState = ofCurrentFrame(selectFrameState);
export const selectCurrentFrameSlideshow = (state: RootState) =>
  selectCurrentFrameState(state)?.slideshow?.value;
export const selectCurrentFramePower = (state: RootState) => selectCurrentFrameState(state)?.power?.value;
export const selectCurrentFrameStatus = ofCurrentFrame(selectFrameStatus);
/** Both responses are there: whether the frame is online, and whether it is switched on. */
export const selectIsCurrentFrameKnown = (state: RootState) =>
  selectCurrentFrameStatus(state) !== undefined && selectCurrentFramePower(state) !== undefined;
export const selectCurrentFrameSettings = ofCurrentFrame(selectFrameSettings);
export const selectCurrentFrameNeedUpdate = ofCurrentFrame(selectFrameNeedUpdate);
export const selectCurrentFrameMember = ofCurrentFrame(selectFrameMember);
export const selectCurrentFrameMemberRole = ofCurrentFrame(selectFrameMemberRole);
export const selectCurrentFramePlaylistIds = ofCurrentFrame(selectFramePlaylistIds);
/**
 * Specs are kept by model and not by frame id, so the way leads through the record of the current
 * entry instead of `ofCurrentFrame`.
 */
export const selectCurrentFrameSpecs = (state: RootState) =>
  selectFrameSpecs(state)[selectCurrentFrame(state)?.model ?? ''];
/**
 * Gives the string 'touch' or undefined, not a boolean, so test it for truth and do not compare it
 * with `true`.
 */
export const selectIsCurrentFrameTouchFrame = (state: RootState) =>
  selectCurrentFrameSpecs(state)?.features?.find(feature => feature === 'touch');

/**
 * Matches the playlist that the frame reports with those assigned to it. With [5, 6] assigned, a
 * report of 6 gives [6], and -1 gives both. A report of 9, which is not assigned, also gives both,
 * since it does not tell which of them plays.
 */
export const selectCurrentFramePlayingPlaylistIds = createSelector(
  [selectCurrentFrameSlideshow, selectCurrentFramePlaylistIds],
  (playing, assigned) => {
    // Comes before the report is looked at: with one playlist assigned there is no choice, so [5]
    // is the answer even when the frame has reported nothing.
    if (assigned?.length === 1) return assigned;
    if (!playing) return undefined;
    if (playing < 0) return assigned;
    // Without this, an empty list would come back from the last line as [] instead of undefined.
    if (!assigned?.length) return undefined;
    return assigned.includes(playing) ? [playing] : assigned;
  },
);

/**
 * A playlist without thumbnails adds nothing, so the result can be shorter than the ids and must
 * not be matched with them by position.
 */
export const selectCurrentFrameThumbs = createSelector(
  [selectCurrentFramePlayingPlaylistIds, (state: RootState) => state.playlists.playlistThumbnail],
  (ids, thumbnails) => ids?.flatMap(id => thumbnails[id] ?? []),
);

export const selectCurrentFramePlaylists = createSelector(
  [selectCurrentFramePlaylistIds, (state: RootState) => state.playlists.playlists],
  (ids, playlists) => {
    // Undefined means that the answer is not known yet, as with no playlists in the store; an
    // empty array means that none of the assigned ones was found.
    if (!ids || playlists.length === 0) return undefined;
    // Keeps the order in which the playlists are assigned. Ids without a stored playlist are
    // dropped.
    return ids.map(id => playlists.find(playlist => playlist.id === id)).filter(found => found !== undefined);
  },
);

/** The e-mail playlist stays out until its introduction has been seen. */
export const selectCurrentFramePlaylistsFiltered = createSelector(
  [selectCurrentFramePlaylists, selectIsEmailShieldOnboardingInitialized],
  (playlists, isIntroduced): Playlist[] | undefined => {
    // Where nothing has to be left out, the list is passed on as the same instance.
    const emailPlaylist = playlists?.find(({ type }) => type === EMAIL_PLAYLIST);
    return isIntroduced || !emailPlaylist
      ? playlists
      : playlists?.filter(playlist => playlist !== emailPlaylist);
  },
);

export interface FrameOwner extends Person {
  firstLastName?: string;
}

/** A removed frame carries its owner's fields itself, each with a prefix. */
export const selectCurrentFrameOwner = createSelector(
  [selectCurrentFrame],
  (entry): FrameOwner | undefined => {
    if (!entry) return undefined;
    // The owner stands in `sharing`, in `owner`, or in the entry itself. In the last case the
    // entry is read as the person, and the prefixed fields fill in what it lacks.
    const person: FrameOwner = entry.sharing?.owner ?? entry.owner ?? (entry as FrameOwner);
    // Settled before the result is built, because the full name needs both parts: Ann and Lee give
    // "Ann Lee", while one of them alone gives no full name.
    const firstName = person.firstName ?? entry.ownerFirstName;
    const lastName = person.lastName ?? entry.ownerLastName;
    // The person is spread last, so its own fields win over the prefixed ones. This goes by key: a
    // field that is present but undefined also replaces the value above it.
    return {
      friendName: entry.ownerFriendName,
      firstName,
      lastName,
      firstLastName:
        entry.ownerFirstLastName ?? (firstName && lastName ? `${firstName} ${lastName}` : undefined),
      email: entry.ownerEmail,
      username: entry.ownerUsername,
      ...person,
    };
  },
);
