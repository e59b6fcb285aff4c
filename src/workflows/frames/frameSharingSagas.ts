import type { SagaIterator } from 'redux-saga';
import { call } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { every, latest, latestByKey, latestPer } from '../binding';
import { errorRecord } from '../errorRecord';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { resolveCallback } from '../sagaCallbacks';
import { lacks, unlessDone } from '../unlessDone';

const getFrameInvites = requestHandler('GET_FRAME_INVITES', {
  send: newest.frameInvites,
  succeeded: invites => ({ type: types.GET_FRAME_INVITES_SUCCESS, payload: { invites } }),
  resolve: invites => ({ invites }),
  failed: error => ({ type: types.GET_FRAME_INVITES_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const hasFrame = async (token: string, frameId: number | undefined) =>
  (await Lumora.frames.getFrames(token))?.some(({ id }) => id === frameId) ?? false;

/** Not the opposite of the above: a response without a list tells nothing. */
export const lacksFrame = async (token: string, frameId: number) =>
  (await Lumora.frames.getFrames(token))?.every(({ id }) => id !== frameId) ?? false;

const acceptFrameInvite = requestHandler('ACCEPT_FRAME_INVITE', {
  send(token, { memberId }, { frames }) {
    const invitation = Object.values(frames.frameInvite).find(invite => invite?.memberId === memberId);
    return unlessDone(Lumora.frames.acceptFrameInvite(token, memberId), () =>
      hasFrame(token, invitation?.framePk),
    );
  },
  succeeded: invite => ({ type: types.ACCEPT_FRAME_INVITE_SUCCESS, payload: { invite } }),
  resolve: invite => ({ invite }),
  failed: error => ({ type: types.ACCEPT_FRAME_INVITE_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const rejectFrameInvite = requestHandler('REJECT_FRAME_INVITE', {
  send: (token, { memberId }) =>
    unlessDone(Lumora.frames.rejectFrameInvite(token, memberId), async () =>
      lacks(await Lumora.frames.getFrameInvites(token), memberId),
    ),
  succeeded: invite => ({ type: types.REJECT_FRAME_INVITE_SUCCESS, payload: { invite } }),
  resolve: invite => ({ invite }),
  failed: error => ({ type: types.REJECT_FRAME_INVITE_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const getFrameMembers = requestHandler('GET_FRAME_MEMBERS', {
  send: newest.frameMembers,
  succeeded: (members, { payload: { frameId } }) => ({
    type: types.GET_FRAME_MEMBERS_SUCCESS,
    payload: { members, frameId },
  }),
  resolve: members => ({ members }),
  failed: error => ({ type: types.GET_FRAME_MEMBERS_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const getSharableFrameFriends = requestHandler('GET_SHARABLE_FRAME_FRIENDS', {
  send: (token, { frameId }) => Lumora.frames.getSharableFrameFriends(token, frameId),
  succeeded: (response, { payload: { frameId } }) => ({
    type: types.GET_SHARABLE_FRAME_FRIENDS_SUCCESS,
    payload: { sharableFrameFriends: response.friends, currentFrameId: frameId },
  }),
  resolve: members => ({ members }),
  failed: error => ({ type: types.GET_SHARABLE_FRAME_FRIENDS_ERROR, payload: errorRecord(error) }),
  answersFirst: 'failure',
  reject: () => undefined,
});

const failureText = (error: unknown) => ({ hasError: messageOf(error) });

const inviteFrameAudienceSaga = requestHandler('SHARED_FRAMES_ADD_AUDIENCE', {
  send: (token, payload) => Lumora.frames.inviteFrameAudience(token, payload, payload.frameId),
  failed: error => ({ type: types.SHARED_FRAMES_ADD_AUDIENCE_ERROR, payload: failureText(error) }),
});

/** A change of role answers a callback of its own. */
function* answerCallback(
  _answer: unknown,
  { payload }: ActionOf<'APPOINT_FRAME_ADMIN' | 'DEMOTE_FRAME_ADMIN'>,
): SagaIterator {
  yield* call(resolveCallback, payload.callback);
}

export const assignFrameAdmin = requestHandler('APPOINT_FRAME_ADMIN', {
  send: (token, payload) => Lumora.frames.appointFrameAdmin(token, payload, payload.frameId),
  after: answerCallback,
  failed: error => ({ type: types.APPOINT_FRAME_ADMIN_ERROR, payload: failureText(error) }),
});

const demoteFrameAdmin = requestHandler('DEMOTE_FRAME_ADMIN', {
  send: (token, payload) => Lumora.frames.demoteFrameAdmin(token, payload, payload.frameId),
  after: answerCallback,
  failed: error => ({ type: types.DEMOTE_FRAME_ADMIN_ERROR, payload: failureText(error) }),
});

export const removeFrameMemberSaga = requestHandler('REMOVE_FRAME_MEMBER', {
  send: (token, payload) =>
    unlessDone(Lumora.frames.removeFrameMember(token, payload, payload.frameId), async () => {
      const { contributors = [], invites = [] } = await Lumora.frames.getFrameMembers(token, payload.frameId);
      return lacks([...contributors, ...invites], payload.selectedMemberId);
    }),
  failed: error => ({ type: types.REMOVE_FRAME_MEMBER_ERROR, payload: failureText(error) }),
});

const leaveSharedFrame = requestHandler('LEAVE_SHARED_FRAME', {
  send: (token, payload) =>
    unlessDone(Lumora.frames.leaveSharedFrame(token, payload, payload.frameId), () =>
      lacksFrame(token, payload.frameId),
    ),
  failed: error => ({ type: types.LEAVE_SHARED_FRAME_ERROR, payload: failureText(error) }),
});

export const frameSharingBindings = [
  latestByKey('GET_FRAME_INVITES', getFrameInvites),
  latestByKey('ACCEPT_FRAME_INVITE', acceptFrameInvite),
  latestByKey('REJECT_FRAME_INVITE', rejectFrameInvite),
  every('GET_FRAME_MEMBERS', getFrameMembers),
  every('GET_SHARABLE_FRAME_FRIENDS', getSharableFrameFriends),
  latest('SHARED_FRAMES_ADD_AUDIENCE', inviteFrameAudienceSaga),
  latestPer(['selectedMemberId'], 'APPOINT_FRAME_ADMIN', assignFrameAdmin),
  latestPer(['selectedMemberId'], 'DEMOTE_FRAME_ADMIN', demoteFrameAdmin),
  latestPer(['selectedMemberId'], 'REMOVE_FRAME_MEMBER', removeFrameMemberSaga),
  latestPer(['frameId'], 'LEAVE_SHARED_FRAME', leaveSharedFrame),
];
