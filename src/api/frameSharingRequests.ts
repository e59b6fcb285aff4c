/*
 * Sends the requests about who shares a frame: members, roles, invitations, and frames no longer
 * shared. Each call carries its own token and nothing is kept between calls. Changes name the
 * action as a key of the body, such as `add` or `promote`, over a list of people. Failures are
 * rethrown with their message, which `inviteFrameAudience` looks for one level deeper first.
 */
import type { FrameInvitation, RemovedFrame } from '@/core/records/frameRecords';
import type { SharableFriend } from '@/core/records/personRecords';
import type { FrameAudience, FrameMembersResponse } from '@/core/records/sharedFrameRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped, wrappedInner } from './failures';
import { path } from './path';
import { requireRecords } from './recordLists';

interface Selection {
  selectedMemberId?: number;
}

function inviteesOf(audience: FrameAudience | undefined) {
  const selected = audience?.allSelected;
  if (!audience?.existingFriend) return [{ email: selected }];
  return Array.isArray(selected) ? selected : [selected];
}

/** The part of the frames member that concerns people: members, their roles, invitations. */
export function createFrameSharingRequests(callApi: CallApi) {
  // The change is the key of the body: promoting member 3 sends `{ promote: [{ memberId: 3 }] }`,
  // demoting the same list under `demote`.
  const changeRole =
    (change: 'promote' | 'demote') => (token: string, selection: Selection, frameId: number | string) =>
      callApi('POST', path`/v3/shared-frames/${frameId}/members/roles`, {
        token,
        data: { [change]: [{ memberId: selection.selectedMemberId }] },
      }).catch(wrapped);
  // The member id alone identifies the invitation; no frame is named.
  const answerInvite = (answer: 'accept' | 'reject') => (token: string, memberId: number) =>
    callApi('POST', path`/v3/shared-frames/invites`, { token, data: { [answer]: [{ memberId }] } }).catch(
      wrapped,
    );

  return {
    // `catch` stands after the check, so an unreadable answer is wrapped just like a failed
    // request.
    getUnsharedFrames: (token: string) =>
      callApi<RemovedFrame[]>('GET', path`/v3/shared-frames/unshared`, { token })
        .then(list => requireRecords(list, 'id'))
        .catch(wrapped),
    // Whatever the service answers is dropped; callers learn only that it succeeded.
    removeUnsharedFrame: (token: string, id: number): Promise<void> =>
      callApi('DELETE', path`/v3/shared-frames/unshared/${id}/`, { token }).then(() => undefined, wrapped),
    getFrameInvites: (token: string) =>
      callApi<FrameInvitation[]>('GET', path`/v3/shared-frames/invites/`, { token })
        .then(list => requireRecords(list, 'framePk'))
        .catch(wrapped),
    acceptFrameInvite: answerInvite('accept'),
    rejectFrameInvite: answerInvite('reject'),
    getFrameMembers: (token: string, frameId: number) =>
      callApi<FrameMembersResponse>('GET', path`/v3/shared-frames/${frameId}/members`, { token })
        .then(requireRecord)
        .catch(wrapped),
    getSharableFrameFriends: (token: string, frameId: number) =>
      callApi<{ friends?: SharableFriend[] }>('GET', path`/v3/shared-frames/${frameId}/friends`, { token })
        .then(requireRecord)
        .catch(wrapped),
    inviteFrameAudience: (token: string, audience: FrameAudience | undefined, frameId: number | string) =>
      callApi('POST', path`/v3/shared-frames/${frameId}/members`, {
        token,
        data: { add: inviteesOf(audience) },
      }).catch(wrappedInner),
    appointFrameAdmin: changeRole('promote'),
    demoteFrameAdmin: changeRole('demote'),
    // Uses the same address as inviting; only the key `remove` in place of `add` tells the two
    // apart.
    removeFrameMember: (token: string, selection: Selection, frameId: number | string) =>
      callApi('POST', path`/v3/shared-frames/${frameId}/members`, {
        token,
        data: { remove: [{ memberId: selection.selectedMemberId }] },
      }).catch(wrapped),
    // The path says `self`, so the selection is not read and nobody else can be removed by it.
    leaveSharedFrame: (token: string, _selection: Selection, frameId: number | string) =>
      callApi('DELETE', path`/v3/shared-frames/${frameId}/members/self`, { token }).catch(wrapped),
  };
}
