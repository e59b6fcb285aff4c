/*
 * Asks two things at once, the user's own gift invitations and the one that the link's code leads
 * to, and hands both answers to giftInviteDestination. LinkLoader runs the lookup and opens the
 * destination that comes out of it.
 */
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectIsGiftingEnabled, selectUserProfileId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { LinkLoader, openDestination } from './LinkLoader';
import { type Destination, giftInviteDestination } from './linkDecisions';

export function GiftInviteLoader() {
  const dispatch = useAppDispatch();
  const { contributorCode = '' } = useRouteParams<'GiftInviteLoader'>();
  const userProfileId = useSelector(selectUserProfileId);
  const isGiftingEnabled = useSelector(selectIsGiftingEnabled);

  async function look(): Promise<Destination> {
    // With allSettled one failed request does not throw away the answer of the other, as
    // Promise.all would. A failed one becomes undefined below.
    const [own, linked] = await Promise.allSettled([
      dispatchPromise({ type: types.GET_GIFT_INVITES }, dispatch),
      dispatchPromise({ type: types.GET_GIFT_INVITE, payload: { contributorCode } }, dispatch),
    ]);
    const ownInvites = own.status === 'fulfilled' ? own.value?.giftInvites : undefined;
    const invite = linked.status === 'fulfilled' ? linked.value?.giftInvite : undefined;
    // A code that has run out is refused too; only when nothing answers is the connection at fault.
    if (!ownInvites && !invite) throw new Error('No invitation could be read');
    // An empty own list is still an answer: with [] and a refused code the lookup gets this far
    // and ends in a dialog, not in the failure toast.
    return giftInviteDestination(contributorCode, ownInvites, invite, { userProfileId, isGiftingEnabled });
  }
  return (
    <LinkLoader<Destination>
      fetch={(resolve, reject) => look().then(resolve, reject)}
      onResponse={openDestination}
    />
  );
}
