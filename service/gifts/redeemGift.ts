/*
 * Carries out the handover of a gift in one pass: it copies the photos, links gift and frame, lets
 * the sender in and tells everybody who took part. Gift, recipient and frame are taken as the
 * caller found them.
 */
import { hasReachedFrameLimit } from '../account/limits';
import { invite } from '../members/memberships';
import { createPlaylist } from '../playlists/createPlaylist';
import { personById } from '../world/findRecords';
import type { Frame, Person, Playlist } from '../world/records';
import type { World } from '../world/world';
import { type GiftRecord, helperPerson, notifyAboutGift } from './gifts';

/**
 * Puts the gift's photos on the recipient's frame. The sender joins that frame, to which their notification
 * leads, and keeps the photos with the helpers as an ordinary playlist.
 */
export function redeemGift(world: World, gift: GiftRecord, recipient: Person, frame: Frame): Playlist {
  const content = world.playlists.find(({ id }) => id === gift.playlistId);
  const received = createPlaylist(world, recipient, content?.name ?? 'Gift');
  // Copies get ids of their own and start without likes, so both playlists can change
  // independently. If the gift's playlist is gone, the recipient gets an empty one.
  received.items = (content?.items ?? []).map(item => ({ ...item, id: world.nextId(), likedBy: [] }));
  frame.playlistIds.push(received.id);
  gift.frameId = frame.frameId;
  delete content?.giftId;

  const sender = personById(world, gift.ownerId);
  // A sender who unpacks their own gift needs no invitation. One who has reached the frame limit
  // does not join, but is still notified below.
  if (sender && sender !== recipient && !hasReachedFrameLimit(world, sender))
    Object.assign(invite(world, frame, sender.email), { accepted: true, personId: sender.id });
  const sentence = `${gift.recipientName} unpacked your gift`;
  const target = { framePk: frame.id };
  notifyAboutGift(world, sender, gift, 'gifting-gift-redeemed-gifter', sentence, target);
  // Open invitations are left out, as those people had no part in the gift.
  for (const helper of gift.helpers.filter(({ acceptedAt }) => acceptedAt)) {
    const person = helperPerson(world, helper);
    notifyAboutGift(world, person, gift, 'gifting-gift-redeemed-contributor', sentence, target);
  }
  return received;
}
