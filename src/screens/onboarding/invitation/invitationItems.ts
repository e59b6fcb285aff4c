import { createSelector } from 'reselect';
import type { InvitationKind } from '@/screens/onboarding/shared/invitationAnswers';
import {
  selectFrameInviteIds,
  selectGiftInviteIds,
  selectIsGiftingEnabled,
  selectIsSharedFrameEnabled,
  selectPlaylistInviteIds,
  selectTempGiftInviteIds,
} from '@/state/selectors';

type InviteId = number | string;

export interface InvitationItem {
  key: string;
  kind: InvitationKind;
  inviteId: InviteId;
}

const prefixes: Record<InvitationKind, string> = { frame: 'fid', gift: 'gid', playlist: 'pid' };

export const invitationKey = (kind: InvitationKind, inviteId: InviteId) => `${prefixes[kind]}${inviteId}`;

const itemsOf = (kind: InvitationKind, ids: readonly InviteId[] = []): InvitationItem[] =>
  ids.map(inviteId => ({ key: invitationKey(kind, inviteId), kind, inviteId }));

/** Every invitation that the account can answer. A gift that a link has fetched may be in the user's own list too. */
export const selectInvitationItems = createSelector(
  [
    selectIsSharedFrameEnabled,
    selectIsGiftingEnabled,
    selectFrameInviteIds,
    selectTempGiftInviteIds,
    selectGiftInviteIds,
    selectPlaylistInviteIds,
  ],
  (hasFrames, hasGifts, frames, linkedGifts = [], gifts = [], playlists = []) => [
    ...itemsOf('frame', hasFrames ? frames : []),
    ...itemsOf('gift', hasGifts ? [...new Set([...linkedGifts, ...gifts])] : []),
    ...itemsOf('playlist', playlists),
  ],
);
