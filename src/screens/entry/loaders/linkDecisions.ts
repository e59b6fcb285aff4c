/*
 * Decides where a link leads, given the records that its loader has fetched. Nothing is opened
 * here: the functions return a Destination, a frame or undefined, and the loaders act on it. Album
 * and frame links look for the exact id first and turn to a substitute only if the link's param
 * asks for something that another album or frame can serve.
 */
import type { FrameRecord } from '@/core/records/frameRecords';
import type { GiftInvitation } from '@/core/records/giftRecords';
import type { Playlist, PlaylistInvitation } from '@/core/records/playlistRecords';
import type { RouteName, RouteParams } from '@/navigation/routeParams';
import { getUserFrameRole } from '@/state/selectors';

/** Where a link ends. */
export type Destination = {
  /**
   * Indexing the mapped type with RouteName makes a union with one member for each route, so
   * params are checked against the route they are given with.
   */
  [Name in RouteName]: { name: Name; params?: RouteParams[Name]; keepsParams?: boolean };
}[RouteName];

const sharePrompt = 'shareprompt';
const uploadPrompts = ['fouploadprompt', 'nfouploadprompt'];

/**
 * Gift and event albums can have the type 'normal' too, so their ids have to be ruled out
 * separately.
 */
const isOrdinary = ({ type, giftId, eventHostId }: Playlist) => type === 'normal' && !giftId && !eventHostId;

/** A link that asks for an album and something to do with it falls back on another album that allows it. */
export function playlistDestination(
  playlists: readonly Playlist[],
  { playlistId, param = '' }: { playlistId?: number; param?: string },
): Destination | undefined {
  const prompts = { uploadPrompt: uploadPrompts.includes(param), sharePrompt: param === sharePrompt };
  // A substitute is opened without `more`, so its params have no isAdd at all, whereas a linked
  // album gets true or false.
  const open = (id: number, more?: { isAdd: boolean }): Destination => ({
    name: 'PlaylistContent',
    params: { playlistId: id, ...prompts, ...more },
  });
  // The linked album need only be of type 'normal': gift, event and joined albums open here,
  // though they are no substitutes below. A missing or NaN playlistId matches no album.
  const linked = playlists.find(({ id, type }) => id === playlistId && type === 'normal');
  if (linked) return open(linked.id, { isAdd: param === 'add' });
  if (prompts.uploadPrompt) {
    // Uploading needs an album of the user's own, shared or not. An album shared by somebody else
    // has is_owner false and is passed over.
    const own = playlists.find(item => isOrdinary(item) && (!item.sharing || item.sharing.is_owner));
    if (own) return open(own.id);
    // The tab looks at the filter only when it changes.
    const redirectFilter = `all|${Date.now()}`;
    return { name: 'Photos', params: { redirectFilter, uploadPrompt: true }, keepsParams: true };
  }
  if (prompts.sharePrompt) {
    // Stricter than for uploads: an album that is shared already does not qualify, even if the
    // user owns it. With just a gift album and a shared one the dialog follows.
    const unshared = playlists.find(item => isOrdinary(item) && !item.sharing);
    if (unshared) return open(unshared.id);
    return {
      name: 'AlertDialog',
      params: {
        titleTl: 'playlists.playlistNoLongerExists',
        descriptionTl: 'playlists.pleaseCreatePlaylistToSharePhotos',
      },
    };
  }
  return undefined;
}

export const playlistInviteDestination = (
  invitations: readonly PlaylistInvitation[],
  inviteId: number | undefined,
): Destination =>
  invitations.some(({ memberId }) => memberId === inviteId)
    ? { name: 'Invitation', params: { playlistInviteId: inviteId } }
    : {
        name: 'AlertDialog',
        params: {
          titleTl: 'playlists.playlistNoLongerExists',
          descriptionTl: 'playlists.playlistInviteNoLongerExists',
        },
      };

interface GiftRecipient {
  userProfileId: number | undefined;
  isGiftingEnabled: boolean;
}

/** `invitation` is what the code itself leads to; one that is bound to a person is for that person only. */
export function giftInviteDestination(
  contributorCode: string | undefined,
  own: readonly GiftInvitation[] | undefined,
  invitation: GiftInvitation | undefined,
  { userProfileId, isGiftingEnabled }: GiftRecipient,
): Destination {
  // Comes before all other checks, so with gifting off even an invitation from the own list is
  // turned down.
  if (!isGiftingEnabled) return { name: 'AlertDialog', params: { titleTl: 'common.invalidInvite' } };
  const isOwn = own?.some(entry => entry.contributorCode === contributorCode);
  const isKnown = !!invitation?.contributorCode;
  // This is true as well when there is no invitation, so it means something only together with
  // isKnown. For user 7 and an invitation bound to 8 it is false, which leads to
  // 'common.inviteNotOwned'.
  const isForUser = !invitation?.userProfileId || invitation.userProfileId === userProfileId;
  // An entry in the own list is enough by itself, also when the lookup of the code failed and
  // invitation is undefined.
  if (isOwn || (isKnown && isForUser))
    return { name: 'Invitation', params: { giftInviteId: contributorCode } };
  return {
    name: 'AlertDialog',
    params: {
      titleTl: 'common.invalidInvite',
      descriptionTl: isKnown ? 'common.inviteNotOwned' : 'common.inviteExpiredOrRedeemed',
    },
  };
}

/** The frame that a link is about; one that is gone is replaced only when there is something to share. */
export function linkedFrame(
  frames: readonly FrameRecord[],
  { frameId, param }: { frameId?: number; param?: string },
): FrameRecord | undefined {
  const linked = frames.find(({ id }) => id === frameId);
  // A frame that was found is returned whatever the user's role in it. Without the share prompt a
  // missing one stays undefined.
  if (linked || param !== sharePrompt) return linked;
  const own = frames.filter(frame => getUserFrameRole(frame) === 'owner');
  // An unshared frame is preferred, then the first one owned. If the user owns none, own[0] is
  // undefined and the caller shows its dialog.
  return own.find(({ sharing }) => !sharing) ?? own[0];
}

export const asksToShare = (param: string | undefined) => param === sharePrompt;
