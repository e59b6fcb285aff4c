/*
 * Turns an invitation's kind and id into the steps a screen needs to answer it: the request to
 * dispatch, the note of what was accepted, the dialog that confirms a decline and the reload
 * afterwards. The gift and frame factories look up their ids in the state when they are called,
 * and the object they return keeps the result, so a later change of state does not reach it. The
 * record of acceptances belongs to the caller and is changed in place; through it the playlist and
 * frame answers on one screen learn of each other.
 */
import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { MOBILE_ONBOARDING_SF_JOIN, MOBILE_ONBOARDING_SP_JOIN } from '@/core/featureConstants';
import type { Navigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectFrameInvite, selectGiftInvite, selectTempGiftInvite } from '@/state/selectors';
import { markJoined } from './markJoined';

export type InvitationKind = 'gift' | 'playlist' | 'frame';

/** What has been accepted on one screen so far; the screen owns the record and reads it when it closes. */
export interface Acceptances {
  hasAcceptedFrameInvite?: boolean;
  hasAcceptedPlaylistInvite?: boolean;
  /**
   * Holds the gift accepted last, and stays undefined when that invitation was not found in the
   * state.
   */
  acceptedGiftId?: number | undefined;
  acceptedGiftCount?: number;
}

/**
 * Spread into an action's payload or a dialog's parameters; the answers below pass these callbacks
 * on and do not call them.
 */
interface Settle {
  resolve: () => void;
  reject: (failure?: unknown) => void;
}

interface InvitationAnswers {
  acceptAction: string;
  declineAction: string;
  /** The workflow of this kind says by itself that a decline was refused. */
  reportsRefusedDecline?: boolean;
  request: (settle: Settle) => Action;
  noteAccepted: (acceptances: Acceptances) => void;
  confirmDecline: (navigation: Navigation, callbacks: Settle & { onStart: () => void }) => void;
  /** Loads what an answer has changed, whether or not the service took it. */
  reload: (isAcceptance: boolean) => void;
}

type AnswersOf = (store: Store<RootState, Action>, inviteId: number | string) => InvitationAnswers;

const gift: AnswersOf = ({ dispatch, getState }, inviteId) => {
  const contributorCode = String(inviteId);
  // The regular gift invites are searched before the temporary ones. The empty object leaves
  // giftId undefined when neither has the invitation, where destructuring undefined would throw.
  const { giftId } =
    selectGiftInvite(getState())[inviteId] ?? selectTempGiftInvite(getState())[inviteId] ?? {};
  // Serves the reload as both resolve and reject, so the gift is marked as last accessed on either
  // outcome. Without a gift id it does nothing.
  const showGift = () => {
    if (!giftId) return;
    const payload = { frameId: giftId, lastAccessedFrameProp: 'last_accessed_frame' };
    dispatch({ type: types.UPDATE_LAST_ACCESSED_FRAME, payload });
  };
  return {
    acceptAction: 'gift_setup_invitation_accept',
    declineAction: 'gift_setup_invitation_decline',
    request: settle => ({
      type: types.ACCEPT_GIFT_INVITE,
      key: `AcceptInvite${inviteId}`,
      payload: { contributorCode, ...settle },
    }),
    noteAccepted(acceptances) {
      // The count is absent at first: one acceptance gives 0 + 1 = 1, a second gives 2, while the
      // id below is overwritten each time.
      acceptances.acceptedGiftCount = (acceptances.acceptedGiftCount ?? 0) + 1;
      acceptances.acceptedGiftId = giftId;
    },
    confirmDecline: ({ push }, callbacks) =>
      push('GiftInviteDeclineDialog', { contributorCode, ...callbacks }),
    reload(isAcceptance) {
      dispatch({ type: types.GET_GIFT_INVITES });
      dispatch({
        type: types.GET_GIFTS,
        payload: isAcceptance ? { resolve: showGift, reject: showGift } : {},
      });
    },
  };
};

const playlist: AnswersOf = ({ dispatch }, inviteId) => {
  // The payloads carry a number, so the id "42" becomes 42. Text that is not a number would give
  // NaN.
  const memberId = Number(inviteId);
  return {
    acceptAction: 'sp_inv_full_accept',
    declineAction: 'sp_inv_full_decline',
    reportsRefusedDecline: true,
    request: settle => ({
      type: types.ACCEPT_SHARED_PLAYLIST_INVITE,
      key: `AcceptInvite${inviteId}`,
      payload: { memberIds: [memberId], invites: [{ memberId }], ...settle },
    }),
    noteAccepted(acceptances) {
      acceptances.hasAcceptedPlaylistInvite = true;
      // The other kind's flag decides what is written: if a frame was accepted earlier with the
      // same record, the mixed flag goes along with the playlist one, otherwise the playlist flag
      // goes alone. The frame answers do the same the other way round, so the order of the two
      // does not matter.
      dispatch(markJoined(MOBILE_ONBOARDING_SP_JOIN, acceptances.hasAcceptedFrameInvite));
    },
    confirmDecline: ({ push }, callbacks) =>
      push('SharedPlaylistDeclineDialog', { memberIds: [memberId], ...callbacks }),
    reload() {
      dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES });
      dispatch({ type: types.GET_PLAYLISTS });
      dispatch({ type: types.GET_FRIENDS });
    },
  };
};

const frame: AnswersOf = ({ dispatch, getState }, inviteId) => {
  // Falls back to 0 when the state has no such invitation; the request and the decline dialog then
  // both carry 0.
  const memberId = selectFrameInvite(getState())[inviteId]?.memberId ?? 0;
  return {
    acceptAction: 'sf_inv_full_accept',
    declineAction: 'sf_inv_full_decline',
    request: settle => ({
      type: types.ACCEPT_FRAME_INVITE,
      key: `InvitationScreen${inviteId}`,
      payload: { memberId, ...settle },
    }),
    noteAccepted(acceptances) {
      acceptances.hasAcceptedFrameInvite = true;
      dispatch(markJoined(MOBILE_ONBOARDING_SF_JOIN, acceptances.hasAcceptedPlaylistInvite));
    },
    confirmDecline: ({ push }, callbacks) => push('FrameInvitationDeclineDialog', { memberId, ...callbacks }),
    reload: () => dispatch({ type: types.GET_FRAME_INVITES }),
  };
};

/** How an invitation of each kind is answered. Its id is a contributor code, a member id or the id of the frame. */
export const invitationAnswers: Record<InvitationKind, AnswersOf> = { gift, playlist, frame };
