import type { MembersResponse } from '@/core/records/personRecords';
import { analytics } from '@/platform/analytics';

/** Whether nobody else can be invited: open invitations count like members. */
export function guestsOverLimit(
  { contributors = [], invites = [] }: Pick<MembersResponse, 'contributors' | 'invites'> = {},
  limit: number,
): boolean {
  const isFull = contributors.length + invites.length >= limit;
  if (isFull) analytics.logAction('sp_invite_reached_limit');
  return isFull;
}
