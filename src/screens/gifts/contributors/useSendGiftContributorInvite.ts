/*
 * Gives a function that invites people to a gift and reports the result in toasts. A call passes
 * `beforeCall`, which may stop it, then the request, a refetch of the contributors, `afterCall`
 * and last its own `resolve`. The options are read through `latest` at each step, so the function
 * itself never has to be rebuilt.
 */
import { useState } from 'react';
import * as types from '@/core/actionTypes';
import { leadingAndLast } from '@/core/leadingAndLast';
import i18n from '@/i18n/i18n';
import { useLatest } from '@/kit/useLatest';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

export interface ContributorInvite {
  /** Frame addresses of users, or one e-mail address. */
  ids: string[];
  isEmail?: boolean;
  isFromFriends?: boolean;
  /** Runs after the response, whatever it was. */
  resolve?: () => void;
}

interface Options {
  giftId: number;
  /** False stops the invitation. */
  beforeCall: (invite: ContributorInvite) => boolean;
  afterCall: (outcome: { success: boolean }) => void;
}

const PAUSE_MS = 1000;

const refusalOf = (failure: unknown) =>
  (typeof failure === 'object' && failure && 'errorMessage' in failure && failure.errorMessage) ||
  i18n.t('friends.errorReachedLimit');

/** Invites people to contribute to a gift and says what came of it. */
export function useSendGiftContributorInvite(options: Options) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const latest = useLatest(options);

  // The state initialiser runs once, so one wrapped function, and with it one pause, lasts across
  // renders.
  const [invite] = useState(() => {
    async function send({ ids, isEmail }: ContributorInvite) {
      const { giftId } = latest.current;
      const payload = { giftId, ids, isUsername: !isEmail };
      // A response without `contributors`, or no response value at all, counts as an empty list:
      // no toast, and `send` gives false.
      const { contributors = [] } =
        (await dispatchPromise({ type: types.ADD_GIFT_CONTRIBUTOR, payload }, dispatch)) ?? {};
      // People can be refused one by one: of three with one refused for a reason, there is one
      // failure toast and one success toast with a count of 2.
      for (const { success, reason } of contributors) if (!success && reason) toast.fail(reason);
      const count = contributors.filter(({ success }) => success).length;
      if (count > 0) {
        toast.say(i18n.t('gifting.toastInvitedNew', { count }), { theme: 'green' });
      }
      return count > 0;
    }

    return leadingAndLast(async (call: ContributorInvite) => {
      if (!latest.current.beforeCall(call)) return;
      // A failed request becomes `false` instead of a rejection, so the refetch and the closing
      // callbacks still run.
      const success = await send(call).catch(failure => {
        toast.fail(refusalOf(failure));
        return false;
      });
      // Somebody may have been invited although the response was lost.
      dispatch({ type: types.GET_GIFT_CONTRIBUTORS, payload: { giftId: latest.current.giftId } });
      latest.current.afterCall({ success });
      call.resolve?.();
    }, PAUSE_MS);
  });
  return invite;
}
