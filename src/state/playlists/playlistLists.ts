/*
 * Brings the service's lists of playlists and invitations into the state and edits them when a
 * playlist is made or removed on the phone. `processFetchedPlaylists` goes through the fetched
 * list once, folding each playlist into the records, sharings, covers and frames, and derives the
 * special ids from the same list. At each step the new value is compared with the held one, and
 * the held instance stays where they agree. The remaining functions make smaller changes to the
 * same fields.
 */
import {
  EMAIL_PLAYLIST,
  FAVORITE,
  GOOGLE_ALBUM,
  GOOGLE_CATEGORY,
  GOOGLE_LIBRARY,
  GOOGLE_PHOTOS,
  type GoogleCollectionType,
  NORMAL,
} from '@/core/playlists/playlistConstants';
import type {
  GooglePlaylistStatus,
  Playlist,
  PlaylistInvitation,
  PlaylistSharing,
} from '@/core/records/playlistRecords';
import { isSame, keepUnchangedList, withChange } from '../keepUnchanged';
import { isSameRecord, reviseCovers } from './playlistCovers';
import type { PlaylistsState } from './playlistsState';
import { hasSameOrder, Revision, without } from './revision';

/** The identifiers that are worth finding without a search. */
function findSpecial(state: PlaylistsState, list: Playlist[]) {
  const idsOf = (type: string, held?: number[]) => {
    const ids = list.filter(playlist => playlist.type === type).map(({ id }) => id);
    // The held array stays if it has the same ids in the same order.
    return held && hasSameOrder(held, ids) ? held : ids;
  };
  // Only an explicit false makes a playlist somebody else's; one without sharing, or without the
  // flag, does not count.
  const foreign = list.filter(playlist => playlist.sharing?.is_owner === false);
  // Without such a playlist the index is -1, and looking that up in the list gives an undefined
  // id.
  const emailPlaylistIndex = list.findIndex(playlist => playlist.type === EMAIL_PLAYLIST);
  return {
    normalPlaylistIds: idsOf(NORMAL, state.normalPlaylistIds),
    googleDynamicPlaylistIds: idsOf(GOOGLE_PHOTOS, state.googleDynamicPlaylistIds),
    favoritePlaylistId: idsOf(FAVORITE)[0],
    emailPlaylistIndex,
    emailPlaylistId: list[emailPlaylistIndex]?.id,
    sharedPlaylistNotOwnedCount: foreign.length,
    sharedPlaylistIdNotOwned: foreign[0]?.id ?? -1,
  };
}

function reviseFrames(state: PlaylistsState, isRenewed: boolean) {
  const lists = new Revision(state.playlistFrameIds, isRenewed);
  const sets = new Revision(state.playlistFrame, isRenewed);
  // The marks belong to frames, not to single playlists: a frame marked by one assignment is held
  // back in every playlist of the fetched list.
  const isChanging = (frameId: number) => state.framePreventPlaylistAssignChange[frameId];
  return {
    fold({ id, on_frames }: Playlist) {
      // Say frames 1 and 2 are held, 2 and 3 are marked, and the service names 1 and 3. Frame 3 is
      // left out, as it is marked and not held; 2 is put back, as it is marked and held. The
      // result is 1, 2.
      const held = state.playlistFrameIds[id] ?? [];
      const fetched = (on_frames ?? []).map(frame => Number(frame.pk));
      // A switch that was pressed while this list was on its way stays where it is.
      const frameIds = [
        ...fetched.filter(frameId => !isChanging(frameId) || held.includes(frameId)),
        ...held.filter(frameId => isChanging(frameId) && !fetched.includes(frameId)),
      ];
      // List and set always describe the same frames, so one comparison decides for both.
      if (hasSameOrder(lists.map[id] ?? [], frameIds)) return;
      lists.set(id, frameIds);
      sets.set(id, Object.fromEntries(frameIds.map(frameId => [frameId, true])));
    },
    result: () => ({ playlistFrameIds: lists.map, playlistFrame: sets.map }),
  };
}

/**
 * Takes the service's list over the held one. Lists are read again at every focus and after every upload, so
 * whatever did not change keeps its instance, down to single records and thumbnail lists.
 */
export function processFetchedPlaylists(state: PlaylistsState, fetched?: Playlist[]): PlaylistsState {
  const list = fetched ?? [];
  // True only if the service really answered with an empty list while playlists were held; a
  // missing answer does not count.
  const isEmptied = fetched?.length === 0 && Boolean(state.playlistIds?.length);
  const covers = reviseCovers(state, isEmptied);
  const frames = reviseFrames(state, isEmptied);
  const records: Record<number, Playlist> = {};
  const sharings: Record<number, PlaylistSharing> = {};
  const ids = list.map(({ id }) => id);
  const isOrderKept = hasSameOrder(state.playlistIds, ids);
  // With an empty list the callback below never runs, so nothing there could report that the
  // sharings are gone.
  let isSharingChanged = isEmptied;
  // A playlist that was dropped changes the ids, and that alone is enough to take the new map,
  // which no longer has its record.
  let isRecordChanged = !isOrderKept;

  const playlists = list.map(playlist => {
    const { id } = playlist;
    const held = state.playlist[id];
    const heldSharing = state.playlistSharing[id];
    // A null becomes undefined, so that it equals the missing entry of a playlist that was not
    // shared before.
    const sharing = playlist.sharing ?? undefined;
    const isSharingKept = isSame(heldSharing, sharing);
    // `isSameRecord` does not look at the sharing, so a record with changed sharing has to be
    // refused here.
    const isKept = isSameRecord(held, playlist) && isSharingKept;
    records[id] = isKept ? held : playlist;
    const kept = isSharingKept ? heldSharing : sharing;
    // Only shared playlists get an entry; for the others the lookup gives undefined.
    if (kept) sharings[id] = kept;
    isRecordChanged ||= !isKept;
    isSharingChanged ||= !isSharingKept;
    // Folding comes before `kept`, which reads the maps that this call has brought up to date.
    covers.fold(playlist);
    frames.fold(playlist);
    return { ...playlist, ...covers.kept(playlist) };
  });

  return withChange(state, {
    ...findSpecial(state, list),
    ...covers.result(),
    ...frames.result(),
    playlists: keepUnchangedList(state.playlists, playlists, ({ id }) => id),
    playlistIds: isOrderKept ? state.playlistIds : ids,
    playlist: isRecordChanged ? records : state.playlist,
    playlistSharing: isSharingChanged ? sharings : state.playlistSharing,
  });
}

export function processPlaylistInvites(
  state: PlaylistsState,
  invitations: PlaylistInvitation[] = [],
): PlaylistsState {
  const ids = invitations.map(({ memberId }) => memberId);
  const isOrderKept = hasSameOrder(state.playlistInviteIds, ids);
  // Starts as true when invitations came, went or moved; the loop adds the case where only the
  // content of one differs.
  let isChanged = !isOrderKept;
  const byId: Record<number, PlaylistInvitation> = {};
  for (const invitation of invitations) {
    const held = state.playlistInvite[invitation.memberId];
    // The check for undefined also narrows the type, so that the held invitation can be stored
    // again.
    const isKept = held !== undefined && isSame(held, invitation);
    byId[invitation.memberId] = isKept ? held : invitation;
    isChanged ||= !isKept;
  }
  return withChange(state, {
    playlistInviteIds: isOrderKept ? state.playlistInviteIds : ids,
    playlistInvite: isChanged ? byId : state.playlistInvite,
    playlistInviteCount: invitations.length,
  });
}

/**
 * Returns just these two fields and not a whole state, so the result has to be spread over one. An
 * id without an invitation changes nothing.
 */
export function removeInvites(state: PlaylistsState, memberIds: number[] = []) {
  const answered = new Set(memberIds);
  return {
    playlistInviteIds: (state.playlistInviteIds ?? []).filter(id => !answered.has(id)),
    playlistInvite: without(state.playlistInvite, ...memberIds),
  };
}

/** The same list when it does not hold the id. */
const dropped = (ids: number[], id: number) => (ids.includes(id) ? ids.filter(held => held !== id) : ids);

export function removePlaylist(state: PlaylistsState, playlistId: number): PlaylistsState {
  // Stays undefined as long as no list has been read, which is different from an empty list.
  const playlistIds = state.playlistIds && dropped(state.playlistIds, playlistId);
  // Asked first because `filter` would make a new array even when nothing is dropped.
  const isListed = state.playlists.some(({ id }) => id === playlistId);
  // The index of the email playlist is looked up again, as positions shift: with ids 4, 7, 9 and 9
  // as the email playlist, removing 4 moves it from 2 to 1. Removing 9 itself gives -1.
  return {
    ...state,
    playlists: isListed ? state.playlists.filter(({ id }) => id !== playlistId) : state.playlists,
    playlistIds,
    normalPlaylistIds: dropped(state.normalPlaylistIds, playlistId),
    googleDynamicPlaylistIds: dropped(state.googleDynamicPlaylistIds, playlistId),
    emailPlaylistIndex:
      state.emailPlaylistIndex === undefined
        ? undefined
        : (playlistIds ?? []).indexOf(state.emailPlaylistId ?? -1),
    playlist: without(state.playlist, playlistId),
  };
}

/** A playlist that was made on the phone stands at the end until the service's next list. */
export function appendPlaylist(state: PlaylistsState, playlist: Playlist): PlaylistsState {
  // A playlist with this id that is already listed gives way, so appending twice does not show it
  // twice.
  const others = state.playlists.filter(({ id }) => id !== playlist.id);
  // Both names are cleared because the album has arrived: `findLostAlbum` compares with `lostName`
  // and would otherwise go on looking for it. The record is merged, so held fields that the new
  // playlist lacks remain.
  return {
    ...state,
    askedName: undefined,
    lostName: undefined,
    playlists: [...others, { ...playlist, meta: { loading: false, error: '' } }],
    playlist: { ...state.playlist, [playlist.id]: { ...state.playlist[playlist.id], ...playlist } },
  };
}

/** @public */
export function getGoogleCollectionType({ filters }: GooglePlaylistStatus): GoogleCollectionType {
  // The category filter decides before anything else, even when other filters are set beside it.
  if (filters?.contentFilter?.includedContentCategories) return GOOGLE_CATEGORY;
  // Any other filter makes it a library; missing or empty filters make it an album.
  return filters && Object.keys(filters).length > 0 ? GOOGLE_LIBRARY : GOOGLE_ALBUM;
}
