/*
 * Gives a screen one function for its playlist and frame actions. A wish first passes a guard
 * against double taps; then the admin information opens a plain alert, while other wishes become a
 * question for the confirmation hook, together with the caller's outcome handlers. The last wish
 * and its time are kept in a ref, so noting them causes no render.
 */
import { useCallback, useRef } from 'react';
import type { ConfirmedRequest } from '@/components/dialogs/confirmAndRun';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import * as types from '@/core/actionTypes';
import { steadyNow } from '@/core/steadyNow';
import i18n from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { type PlaylistRequest, playlistQuestion } from './playlistQuestions';

type Wish = PlaylistRequest | { type: typeof types.APPOINT_FRAME_ADMIN_INFO };
type Outcome = Pick<ConfirmedRequest, 'onSuccess' | 'onError' | 'origin' | 'destination'>;

const DOUBLE_TAP_MS = 500;

/**
 * Logged before the question is put, whatever the answer will be. Types not listed here log
 * nothing.
 */
const openingEvents: Partial<Record<Wish['type'], string>> = {
  [types.DELETE_PLAYLIST]: 'open_playlist_delete',
  [types.DELETE_SHARED_PLAYLIST]: 'open_shared_playlist_delete',
  [types.REMOVE_PLAYLIST_CONTENT]: 'open_playlist_delete_content',
};

const adminRights = [
  'sharedFrame.viewAllAssignedContents',
  'sharedFrame.manageFrameMembers',
  'sharedFrame.accessFrameSettings',
] as const;

function explainAdminRole() {
  frontNavigation.navigate('AlertDialog', {
    titleTl: 'sharedFrame.adminOfThisFrameCan',
    description: adminRights.map(right => `• ${i18n.t(right)}`).join('\n'),
    confirmTl: 'common.close',
  });
}

/**
 * Gives `doAction`, which asks, sends and words a refusal. The question has closed by the time the caller hears of
 * the outcome.
 */
export function usePlaylistActions() {
  const confirm = useConfirmedRequest();
  const last = useRef({ type: '', at: 0 });
  return useCallback(
    function doAction(wish: Wish, outcome: Outcome = {}) {
      const at = steadyNow();
      // Only a repeat of the same type is dropped: a second tap after 300 ms is ignored, one after
      // 500 ms goes through, and another type passes at once. A dropped tap leaves the noted time
      // as it was, so steady tapping does not prolong the pause.
      if (wish.type === last.current.type && at - last.current.at < DOUBLE_TAP_MS) return;
      last.current = { type: wish.type, at };
      if (wish.type === types.APPOINT_FRAME_ADMIN_INFO) return explainAdminRole();
      const event = openingEvents[wish.type];
      if (event) analytics.logAction(event);
      confirm({ ...playlistQuestion(wish), ...outcome });
    },
    [confirm],
  );
}
