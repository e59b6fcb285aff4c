/*
 * Keeps the addresses to invite, checks new ones and sends them all in one request. A successful
 * send also merges them into the stored step data for 'addContributor', from which the waiting
 * invitations are shown, before the caller is told through onSent.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { EMAIL_REGEX } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, useCreateSelectStepDataByEventHostId } from '@/state/selectors';
import { useBusyTask } from '../useBusyTask';

/** The addresses that the host has collected, newest first, until they are sent. */
export function useGuestInvitations(
  eventId: number,
  guestEmails: readonly string[],
  onSent: (emails: string[]) => void,
) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const stored = useSelector(
    useCreateSelectStepDataByEventHostId({ eventHostId: eventId, stepKey: 'addContributor' }),
  );
  const [emails, setEmails] = useState<string[]>([]);

  /** False when the text is no address and should stay in its field. */
  function add(text: string) {
    // Checks run on the trimmed text and the first match wins: no address, already collected,
    // already a guest. Only the first returns false; duplicates are reported but count as handled.
    const email = text.trim();
    const isAddress = EMAIL_REGEX.test(email);
    if (!isAddress) toast.fail(i18n.t('playlists.invalidEmail'));
    else if (emails.includes(email)) toast.fail(i18n.t('events.errorInviteAdded', { email }));
    else if (guestEmails.includes(email)) toast.fail(i18n.t('events.errorSentInvite', { email }));
    else setEmails([email, ...emails]);
    return isAddress;
  }

  // Connection is read from the store at the press, not from the last render.
  function remove(email: string) {
    if (!selectIsConnected(getState())) return toast.offline();
    setEmails(collected => collected.filter(other => other !== email));
    toast.say(i18n.t('contents.unshareFriend', { name: email }));
  }

  const [isSending, send] = useBusyTask(async () => {
    await dispatchPromise({ type: types.INVITE_EVENT, payload: { emails, eventId } }, dispatch);
    Keyboard.dismiss();
    toast.say(i18n.t('events.youInvitedGuest', { count: emails.length }), { theme: 'green' });
    // The Set drops repeats and keeps the first place: sending [B, A] with [A, C] stored gives [B,
    // A, C].
    const list = [...new Set([...emails, ...(stored?.list ?? [])])];
    // At once: the service does not tell who was invited, and the application may end now.
    dispatch({
      type: types.UPDATE_PENDING_EVENT,
      payload: { eventHostId: eventId, key: 'addContributor', value: { list, skip: false } },
    });
    // Only the addresses of this request leave the list, so one added while it was running stays
    // for the next send.
    setEmails(collected => collected.filter(email => !emails.includes(email)));
    return () => onSent(emails);
  });

  return { emails, add, remove, isSending, send };
}
