import { isTrue, requiredText, textOf } from '../http/fields';
import { open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed } from '../http/serviceError';
import { erasePlaylist } from '../playlists/createPlaylist';
import { erasePicture } from '../playlists/playlistItems';
import { findPerson } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';
import { changeLocale } from './changeLocale';
import { profileResponse } from './profileResponse';
import { sessionDevices } from './signInRoutes';

const TERMS_VERSION = '3';
const UNARCHIVE_TIME = 5000;

const minimumVersions = {
  minimum_os_version_android: '8.0',
  minimum_os_version_ios: '14.0',
  minimum_mobile_app_version_android: '3.40.0',
  minimum_mobile_app_version_ios: '3.40.0',
};

function takeLocale({ world, person, body, claims }: SignedInCall) {
  if (body.locale === undefined) return;
  changeLocale(
    world,
    person,
    requiredText(body, 'locale'),
    world.store(sessionDevices).get(claims.identifier),
  );
}

function changeSettings(call: SignedInCall) {
  const { world, person, body } = call;
  if (body.password !== undefined) {
    const password = requiredText(body, 'password');
    if (password === person.password)
      throw invalid('Your new password cannot be the same as your old password');
    person.password = password;
  }
  if (body.email !== undefined) {
    const email = requiredText(body, 'email');
    const holder = findPerson(world, email);
    if (holder && holder !== person) throw invalid('Email address is already in use');
    person.email = email;
  }
  for (const field of ['firstName', 'country'] as const) {
    if (body[field] !== undefined) person[field] = requiredText(body, field);
  }
  if (body.lastName !== undefined) person.lastName = textOf(body.lastName);
  if (body.emailShieldOn !== undefined) person.emailShieldOn = isTrue(body.emailShieldOn);
  takeLocale(call);
  return { success: true };
}

function setProfile(call: SignedInCall) {
  const { person, body } = call;
  const fields = {
    first_name: 'firstName',
    last_name: 'lastName',
    country: 'country',
  } as const;
  for (const [name, field] of Object.entries(fields)) {
    if (body[name] !== undefined) person[field] = textOf(body[name]);
  }
  if (body.locale) takeLocale(call);
  return { success: true };
}

function removeWhere<T>(list: T[], matches: (entry: T) => boolean) {
  for (let index = list.length - 1; index >= 0; index -= 1) {
    if (matches(list[index] as T)) list.splice(index, 1);
  }
}

/** Removes the person with everything that is theirs, also from what others share with them. */
function erasePerson(world: World, person: Person) {
  const isOwn = ({ ownerId }: { ownerId: number }) => ownerId === person.id;
  for (const playlist of world.playlists.filter(isOwn)) erasePlaylist(world, playlist);
  for (const picture of [...world.pictures.values()].filter(isOwn)) erasePicture(world, picture);
  for (const shared of [...world.playlists, ...world.frames]) {
    shared.members = shared.members.filter(({ personId }) => personId !== person.id);
  }
  removeWhere(world.albums, isOwn);
  removeWhere(world.frames, isOwn);
  removeWhere(world.friendships, ({ requesterId, receiverId }) =>
    [requesterId, receiverId].includes(person.id),
  );
  removeWhere(world.people, ({ id }) => id === person.id);
}

function deleteAccount({ world, person, body }: SignedInCall) {
  if (Number(body.userProfileId) !== person.id) throw notAllowed();
  if (body.password !== person.password) throw invalid('Invalid Password');
  erasePerson(world, person);
  return { message: 'Account is deleted' };
}

function unarchive({ world, person, body }: SignedInCall) {
  if (body.action !== 'unarchive') throw invalid('Unknown action');
  if (person.archive === 'archived') {
    person.archive = 'unarchiving';
    world.later(UNARCHIVE_TIME, () => {
      person.archive = 'active';
    });
  }
  return { status: person.archive };
}

export const accountRoutes: Route[] = [
  open('GET /api/flags', () => minimumVersions),
  open('GET /api/v1/system-features', () => ({
    features: ['gifting', 'shared_frame', 'digital_succession'],
  })),
  signedIn('GET /api/v3/archive', ({ person }) => ({ status: person.archive })),
  signedIn('POST /api/v3/archive', unarchive),
  signedIn('POST /api/d/v2/app/config', ({ person }) => ({
    user_accepted_tnc: person.acceptedTerms,
    latest_tnc_version: TERMS_VERSION,
    max_slides_on_slideshow: person.maxSlides,
  })),
  signedIn('POST /api/d/tnc/accept', ({ person, body }) => {
    person.acceptedTerms = requiredText(body, 'version') === TERMS_VERSION;
    return { success: person.acceptedTerms };
  }),
  signedIn('GET /api/d/google-photos/account', ({ person }) => ({
    valid: person.googleAccount !== undefined,
    googleId: person.googleAccount ?? '',
  })),
  signedIn('POST /api/d/google-photos/account', ({ person, body }) => {
    person.googleAccount = requiredText(body, 'account');
    return { valid: true, googleId: person.googleAccount };
  }),
  signedIn('POST /api/d/google-photos/account/revoke', ({ person }) => {
    delete person.googleAccount;
    return { success: true };
  }),
  signedIn('PUT /api/v1/auth/settings', changeSettings),
  signedIn('GET /api/d/user/profile/edit', ({ world, person }) => profileResponse(world, person)),
  signedIn('POST /api/d/user/profile/edit', setProfile),
  signedIn('POST /api/v3/users/deletion-request', deleteAccount),
];
