import { fullNameOf } from '@/core/fullNameOf';
import type { EventMember } from '@/core/records/eventRecords';

type Named = Pick<EventMember, 'email' | 'firstName' | 'lastName'>;

/** Guests who joined without an account have only their address. */
export const guestName = ({ email, ...parts }: Named) => fullNameOf(parts) || (email.split('@')[0] ?? '');
