/*
 * Builds an account from defaults and the given fields and adds it to the world. The caller gets
 * the same object that the world holds, so later changes to it count everywhere.
 */
import type { Person } from './records';
import type { World } from './world';

export const FEATURES = [
  'gifting',
  'shared_frame',
  'extended_video',
  'upload_reminder',
  'email_playlist',
  'email_shield',
  'mobile_social_media_integration',
  'mobile_smart_face_focus',
  'shared_playlist_members_100',
  'mobile_printed_gift_store_banner',
  'order_history_on_mobile',
];

type Given = Pick<Person, 'username' | 'password' | 'email' | 'firstName' | 'lastName'> & Partial<Person>;

export function makePerson(world: World, given: Given): Person {
  // The given fields are spread last and win over each default, such as signupDate or maxSlides.
  // The feature list is copied so that accounts do not share one array.
  const person: Person = {
    id: world.nextId(),
    country: 'United States',
    locale: 'en_US',
    signupDate: new Date().toISOString(),
    acceptedTerms: true,
    archive: 'active',
    features: [...FEATURES],
    details: {},
    emailShieldOn: true,
    acceptsFriendsByHand: true,
    defaultPlaylistId: 0,
    maxSlides: 2000,
    ...given,
  };
  world.people.push(person);
  return person;
}
