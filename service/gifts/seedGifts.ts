import { addPictures } from '../playlists/playlistItems';
import type { Person, Picture } from '../world/records';
import type { World } from '../world/world';
import { createGift, type GiftRecord, inviteHelper } from './gifts';

/** A gift in the making: photos and a greeting are there, and somebody is asked to add more. */
export function seedGift(world: World, owner: Person, helper: Person, pictures: Picture[]): GiftRecord {
  const gift = createGift(world, owner, {
    recipientName: 'Margaret Doyle',
    recipientEmail: 'margaret.doyle@mail.example',
    relationship: 'Grandma',
    occasion: 'Birthday',
    occasionTimezone: 'America/Chicago',
  });
  const message = 'Happy birthday, Grandma! Here is a year of us, one picture at a time.';
  gift.greetings.push({ id: world.nextId(), authorId: owner.id, message });
  const playlist = world.playlists.find(({ id }) => id === gift.playlistId);
  if (playlist) addPictures(world, owner, playlist, pictures);
  inviteHelper(world, gift, helper.email, helper);
  return gift;
}
