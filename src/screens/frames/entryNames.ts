import type { FramesListEntry } from '@/core/records/framesListEntry';

/** Whom a gift is for; a gift, one that was just created and an invitation each name them elsewhere. */
export const recipientOf = (entry: FramesListEntry) =>
  (entry.recipientName ?? entry.recipient?.fullName ?? entry.recipientFullName)?.trimEnd();

/** A frame's owner by the name that the user gave them as a friend, else by their own. */
export function ownerOf(entry: FramesListEntry) {
  const { friendName, firstName, lastName } = entry.sharing?.owner ?? {
    friendName: undefined,
    ...entry.owner,
  };
  const fullName = firstName && lastName ? `${firstName} ${lastName}` : undefined;
  return friendName || entry.ownerFriendName || entry.ownerFirstLastName || fullName;
}
