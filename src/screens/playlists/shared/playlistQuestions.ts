/*
 * Turns a wish, such as deleting a playlist or removing a member, into a question: text keys,
 * their parameters and a `request` function that builds the action to send. `playlistQuestion`
 * chooses by the wish's type and leaves the wording of content and member removals to two helpers.
 * Nothing is dispatched here; the action comes into being when `request` is called with its
 * callbacks. Words and action are drawn from the same wish, so they speak of the same playlist,
 * frame or person.
 */
import type { Question } from '@/components/dialogs/confirmAndRun';
import * as types from '@/core/actionTypes';
import type { PlaylistSlide } from '@/core/records/playlistRecords';

interface Ending {
  type:
    | typeof types.DELETE_PLAYLIST
    | typeof types.DELETE_SHARED_PLAYLIST
    | typeof types.LEAVE_SHARED_PLAYLIST;
  playlistId: number;
  name: string | undefined;
}

interface ItemRemoval {
  type: typeof types.REMOVE_PLAYLIST_CONTENT;
  playlistId: number;
  itemIds: string[];
  /** Deletes the pictures themselves, not only their place in this playlist. */
  delPhoto?: boolean;
  /** In somebody else's playlist, where the user takes away what is their own: its pictures that are deleted, too. */
  asGuest?: { pictureIds: number[] } | undefined;
  /** Other people see the playlist, too. */
  shared?: boolean;
  /** How many other playlists hold the picture. */
  affectedPlaylistsCount?: number;
  /** Asked over a viewer, which may be turned. */
  isRotateEnabled?: boolean;
  /** Chosen in a grid, of whose `slides` a select-all takes `count`. */
  isMultiple?: boolean;
  selectAll?: boolean;
  count?: number;
  slides?: PlaylistSlide[];
}

interface Member {
  selectedMemberId: number;
  contributorName: string | undefined;
  /** The person has not joined yet. */
  isWithdrawInvite?: boolean;
}

/**
 * `type` tells the wishes apart and is also the type of the action sent, except when a guest
 * removes content.
 */
export type PlaylistRequest =
  | Ending
  | ItemRemoval
  | ({ type: typeof types.REMOVE_SHARED_PLAYLIST_AUDIENCE; playlistId: number } & Member)
  | ({ type: typeof types.REMOVE_FRAME_MEMBER; frameId: number } & Member)
  | { type: typeof types.LEAVE_SHARED_FRAME; frameId: number };

type Wording = Omit<Question, 'request'>;

/**
 * The order of the checks decides the words. Deleting the pictures comes before sharing, so a
 * shared playlist gets the permanent-deletion text when `delPhoto` is set. Within a deletion, a
 * choice made in a grid comes before the number of other playlists.
 */
function removalWording(removal: ItemRemoval): Wording {
  const { itemIds, delPhoto, shared, affectedPlaylistsCount, isMultiple, selectAll, count } = removal;
  if (delPhoto) {
    const deletion = { titleTl: 'common.permanentDelete', confirmTl: 'common.delete' } as const;
    if (isMultiple) {
      // With one id and a `count` of 70 the text names 1; with `selectAll` as well it names 70.
      const descriptionParam = { count: selectAll ? count : itemIds.length };
      return { ...deletion, descriptionTl: 'playlists.permanentDeletePlaylistItem', descriptionParam };
    }
    // Zero and absent are treated alike: the text then mentions no other playlists.
    if (!affectedPlaylistsCount) return { ...deletion, descriptionTl: 'common.deletePermanentConfirmation' };
    const descriptionParam = { count: affectedPlaylistsCount };
    return { ...deletion, descriptionTl: 'common.thisPhotoWillAlsoBeDeleted', descriptionParam };
  }
  const confirmTl = 'common.remove';
  if (shared) {
    return {
      titleTl: 'contents.removeContent',
      descriptionTl: 'contents.removeSelectedSharedPlaylistItem',
      confirmTl,
    };
  }
  // Two ids or more get the plural; an empty list would get the singular.
  return itemIds.length > 1
    ? { titleTl: 'contents.removeItems', descriptionTl: 'contents.removeSelectedItemsConfirm', confirmTl }
    : { titleTl: 'contents.removeItem', descriptionTl: 'contents.removeSelectedItemConfirm', confirmTl };
}

/**
 * `removal` holds the words for somebody who has joined, which differ between playlist and frame.
 * A withdrawn invitation replaces them with words that are the same for both. A missing name
 * becomes an empty string, so the text always gets its parameter.
 */
function memberWording(member: Member, removal: Pick<Wording, 'titleTl' | 'descriptionTl'>): Wording {
  const withdrawal = {
    titleTl: 'playlists.invitationWithdraw',
    descriptionTl: 'playlists.memberInviteWithdrawMessage',
  } as const;
  return {
    ...(member.isWithdrawInvite ? withdrawal : removal),
    descriptionParam: { name: member.contributorName ?? '' },
    confirmTl: 'common.confirm',
  };
}

/** What the user is asked before a request that cannot be taken back, and the request itself. */
export function playlistQuestion(wish: PlaylistRequest): Question {
  // Each case returns and there is no default, so under strict null checks a type added to the
  // union without a case is reported by the compiler.
  switch (wish.type) {
    case types.DELETE_PLAYLIST:
    case types.DELETE_SHARED_PLAYLIST: {
      const { type, playlistId, name = '' } = wish;
      return {
        titleTl: 'playlists.deletePlaylist',
        descriptionTl:
          type === types.DELETE_PLAYLIST
            ? 'playlists.deleteConfirmText'
            : 'playlists.deleteSharedConfirmText',
        descriptionParam: { playlistName: name },
        confirmTl: 'common.delete',
        // `type` is the wish's own, so this one branch sends either kind of deletion.
        request: callbacks => ({ type, payload: { playlistId, ...callbacks } }),
      };
    }
    case types.LEAVE_SHARED_PLAYLIST: {
      const { type, playlistId, name = '' } = wish;
      return {
        titleTl: 'playlists.exitPlaylist',
        descriptionTl: 'playlists.exitPlaylistDialogue',
        descriptionParam: { playlistName: name },
        confirmTl: 'common.confirm',
        request: callbacks => ({ type, payload: { playlistId, ...callbacks } }),
      };
    }
    case types.REMOVE_PLAYLIST_CONTENT: {
      // What is left in `removal` becomes the payload as it stands. A field added to `ItemRemoval`
      // is therefore sent along unless it is taken out here.
      const { type, isRotateEnabled, asGuest, ...removal } = wish;
      const { playlistId, itemIds } = removal;
      return {
        ...removalWording(wish),
        isRotateEnabled,
        // A guest's removal has its own type and a narrower payload: for playlist 4, item 'a' and
        // picture 3 it carries those ids and the callbacks, but not `delPhoto`, `count` or
        // `slides`.
        request: callbacks =>
          asGuest
            ? {
                type: types.REMOVE_SHARED_PLAYLIST_CONTENT,
                payload: { playlistId, itemIds, ...asGuest, ...callbacks },
              }
            : { type, payload: { ...removal, ...callbacks } },
      };
    }
    case types.REMOVE_SHARED_PLAYLIST_AUDIENCE: {
      const { type, playlistId, selectedMemberId } = wish;
      return {
        ...memberWording(wish, {
          titleTl: 'playlists.memberRemove',
          descriptionTl: 'playlists.memberRemoveMessage',
        }),
        request: callbacks => ({ type, payload: { playlistId, selectedMemberId, ...callbacks } }),
      };
    }
    case types.REMOVE_FRAME_MEMBER: {
      const { type, frameId, selectedMemberId } = wish;
      return {
        ...memberWording(wish, {
          titleTl: 'sharedFrame.removeMembers',
          descriptionTl: 'sharedFrame.allContentsOfTheMemberWillRemoveFromThisFrame',
        }),
        request: callbacks => ({ type, payload: { frameId, selectedMemberId, ...callbacks } }),
      };
    }
    case types.LEAVE_SHARED_FRAME: {
      const { type, frameId } = wish;
      return {
        titleTl: 'sharedFrame.leaveFrame',
        descriptionTl: 'sharedFrame.yourContentWillBeUnassigned',
        confirmTl: 'common.confirm',
        request: callbacks => ({ type, payload: { frameId, ...callbacks } }),
      };
    }
  }
}
