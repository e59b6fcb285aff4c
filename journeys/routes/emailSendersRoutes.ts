/*
 * Opens the e-mail screens for one of two senders: one who appears in their content, and one whose
 * requests are looked up in the world.
 */
import { findSender } from '../../service/emailSenders/senders';
import type { RouteSamples, Seeded } from './seeded';

function waitingSender({ world, person }: Seeded) {
  const email = 'aunt.june@mail.example';
  // Without such a sender requestIds is undefined, not an empty list.
  return { email, requestIds: findSender(world, person('hannah'), email)?.requests.map(({ id }) => id) };
}

const allowedSender = () => ({ email: 'rosa.keller@mail.example' });

export const emailSendersRoutes: RouteSamples = {
  EmailManageSendersContent: allowedSender,
  EmailRequestsAddFriend: allowedSender,
  EmailRequestsContent: waitingSender,
  EmailRequestsContentActivity: waitingSender,
};
