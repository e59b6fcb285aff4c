/*
 * Turns fetched lists into the fields of the frames state that they replace. The held ids and
 * records go into each fold, so that what did not change can keep its instance and screens need
 * not render again. Counts are taken from the same lists that are returned, so the two cannot
 * drift apart.
 */
import { deepEqual } from 'fast-equals';
import type { FrameInvitation, FrameRecord, RemovedFrame } from '@/core/records/frameRecords';
import { foldFetchedList } from '../foldFetchedList';
import { keepUnchanged, keepUnchangedList } from '../keepUnchanged';
import type { FramesState } from './framesState';

/**
 * Compared with `===`, so only plain values belong here. A field that is neither listed nor
 * compared below does not count as a change.
 */
const COMPARED = [
  'userProfileId',
  'spaceFree',
  'spaceTotal',
  'name',
  'location',
  'softwareVersion',
  'timezone',
  'model',
  'color',
] as const;

/**
 * The nested values need a deep comparison, since equal content in two responses is still two
 * objects.
 */
const isSameFrame = (held: FrameRecord, fetched: FrameRecord) =>
  COMPARED.every(field => held[field] === fetched[field]) &&
  deepEqual(
    [held.sharing, held.scheduledPlaylists, held.campaigns],
    [fetched.sharing, fetched.scheduledPlaylists, fetched.campaigns],
  );

export function processFetchedFrames(state: FramesState, fetched: FrameRecord[] | undefined) {
  const { ids, byId } = foldFetchedList(
    { ids: state.frameIds, byId: state.frame },
    fetched,
    ({ id }) => id,
    isSameFrame,
  );
  const frames = fetched ?? [];
  const idsWhere = (held: number[], test: (role: string | undefined) => boolean) =>
    keepUnchanged(
      held,
      frames.filter(({ sharing }) => test(sharing?.role)).map(({ id }) => id),
    );
  const userSharedFrame = idsWhere(state.userSharedFrame, role => role === 'owner');
  const adminSharedFrame = idsWhere(state.adminSharedFrame, role => role === 'admin');
  // Admins have joined too, so their frames stand in both lists. With frames 1, 2 and 3 of no
  // role, owner and admin, the owner's list is [2], the admin's and the joined one are [3], and 3
  // - 1 = 2 frames count as paired.
  const joinedSharedFrame = idsWhere(state.joinedSharedFrame, role => role !== undefined && role !== 'owner');
  return {
    frames: keepUnchangedList(state.frames, frames, ({ id }) => id),
    frameIds: ids,
    frame: byId,
    frameCount: ids.length,
    pairedFrameCount: frames.length - joinedSharedFrame.length,
    userSharedFrame,
    userSharedFrameCount: userSharedFrame.length,
    joinedSharedFrame,
    joinedSharedFrameCount: joinedSharedFrame.length,
    adminSharedFrame,
    adminSharedFrameCount: adminSharedFrame.length,
  };
}

export function processUnsharedFrames(state: FramesState, fetched: RemovedFrame[] | undefined) {
  const held = { ids: state.unsharedFrameIds, byId: state.unsharedFrame };
  const { ids, byId } = foldFetchedList(held, fetched, ({ id }) => id, deepEqual);
  return { unsharedFrameIds: ids, unsharedFrame: byId, unsharedFrameCount: ids.length };
}

export function processFrameInvites(state: FramesState, fetched: FrameInvitation[] | undefined) {
  const held = { ids: state.frameInviteIds, byId: state.frameInvite };
  // Keyed by the frame and not by the membership, so that `selectFrameListIds` can match
  // invitations with frames.
  const { ids, byId } = foldFetchedList(held, fetched, ({ framePk }) => framePk, deepEqual);
  return { frameInviteIds: ids, frameInvite: byId, frameInviteCount: ids.length };
}
