import { friendsOf } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';
import { GIGABYTE, MAX_FRAMES, MAX_STORAGE_BYTES } from './limits';

export function profileResponse(world: World, person: Person) {
  const pictures = [...world.pictures.values()].filter(({ ownerId }) => ownerId === person.id);
  const playlists = world.playlists.filter(({ ownerId }) => ownerId === person.id);
  const frames = world.frames.filter(({ ownerId }) => ownerId === person.id).length;
  const videos = pictures.filter(({ duration }) => duration > 0).length;
  return {
    user_profile_id: person.id,
    username: person.username,
    first_name: person.firstName,
    last_name: person.lastName,
    old_email: person.email,
    old_username: person.username,
    country: person.country,
    locale: person.locale,
    email_shield_on: person.emailShieldOn,
    user_accepted_tnc: person.acceptedTerms,
    signup_date: person.signupDate,
    stats: {
      paired_frames: frames,
      frames,
      storage: pictures.reduce((sum, { bytes }) => sum + bytes, 0) / GIGABYTE,
      photos: pictures.length - videos,
      videos,
      friends: friendsOf(world, person).length,
      standard_playlists: playlists.filter(({ type }) => type === 'normal').length,
      shared_by_me_playlists: playlists.filter(({ members }) => members.length > 0).length,
    },
    permissions: { max_storage: MAX_STORAGE_BYTES / GIGABYTE, max_frames: MAX_FRAMES },
  };
}
