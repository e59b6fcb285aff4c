import type { EventMember } from '@/core/records/eventRecords';

type Named = Pick<EventMember, 'email' | 'firstName' | 'lastName'>;

/** Guests who joined without an account have only their address. */
export const guestName = ({ firstName = '', lastName = '', email }: Named) =>
  `${firstName} ${lastName}`.trim() || (email.split('@')[0] ?? '');
