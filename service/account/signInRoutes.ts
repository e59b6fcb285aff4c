import { createAlbum, defaultAlbum } from '../albums/createAlbum';
import { isTrue, requiredText, textOf } from '../http/fields';
import { type Call, open, type Route, signedIn } from '../http/routes';
import { invalid, ServiceError } from '../http/serviceError';
import { createPlaylist } from '../playlists/createPlaylist';
import { FRAME_MAIL_DOMAIN, findPerson } from '../world/findRecords';
import { makePerson } from '../world/makePerson';
import type { Person } from '../world/records';
import type { World } from '../world/world';

const ATTEMPTS = 20;
const ATTEMPT_WINDOW = 5 * 60_000;
const TOO_MANY = 'You are allowed a maximum 20reqs/5min request rate, please try again later';

const failedSignIns = (_world: World) => new Map<string, number[]>();

/** Push addresses by user name; a push for someone reaches only the devices they signed in on. */
export const pushKeys = (_world: World) => new Map<string, Set<string>>();

/** The push address of the device on which a session runs, by the identifier of its token. */
export const sessionDevices = (_world: World) => new Map<string, string>();

function startSession(world: World, person: Person, notificationKey: string | undefined) {
  const token = world.tokens.issue(person);
  const identifier = world.tokens.read(token)?.identifier;
  if (identifier && notificationKey) world.store(sessionDevices).set(identifier, notificationKey);
  return { token };
}

function signIn({ world, body, headers }: Call) {
  const username = requiredText(body, 'username').toLowerCase();
  const failures = (world.store(failedSignIns).get(username) ?? []).filter(
    at => at > Date.now() - ATTEMPT_WINDOW,
  );
  if (failures.length >= ATTEMPTS) throw new ServiceError(429, TOO_MANY, { name: 'AccountIsLockedError' });
  const person = findPerson(world, username);
  if (!person || person.password !== body.password) {
    world.store(failedSignIns).set(username, [...failures, Date.now()]);
    throw new ServiceError(400, 'Invalid username or password', { name: 'SigninError' });
  }
  world.store(failedSignIns).delete(username);
  const key = textOf(body.notificationKey);
  if (key) {
    const keys = world.store(pushKeys);
    for (const others of keys.values()) others.delete(key);
    keys.set(person.username, new Set([...(keys.get(person.username) ?? []), key]));
  }
  world.lastVisitors.set(headers['user-agent'] ?? '', person.id);
  return startSession(world, person, key);
}

function register({ world, body }: Call) {
  const name = requiredText(body, 'username').toLowerCase();
  const username = name.includes('@') ? name : `${name}@${FRAME_MAIL_DOMAIN}`;
  const email = requiredText(body, 'email');
  if (findPerson(world, username)) throw invalid('Username is already in use');
  if (findPerson(world, email)) throw invalid('Email address is already in use');
  const person = makePerson(world, {
    username,
    email,
    password: requiredText(body, 'password'),
    firstName: requiredText(body, 'firstName'),
    lastName: textOf(body.lastName),
    country: textOf(body.country) || 'United States',
    locale: textOf(body.locale) || 'en_US',
  });
  defaultAlbum(world, person);
  createAlbum(world, person, 'My Photos');
  if (isTrue(body.createDefaultPlaylist)) {
    person.defaultPlaylistId = createPlaylist(world, person, `${person.firstName}'s Playlist`).id;
  }
  return { success: true, userProfileId: person.id, username };
}

const isTaken = ({ world, query }: Call) => ({
  response: findPerson(world, query.get('value') ?? '') !== undefined,
});

export const signInRoutes: Route[] = [
  open('POST /api/v1/auth/signin', signIn),
  open('POST /api/v1/auth/register-user', register),
  open('GET /api/v1/auth/email-taken', isTaken),
  open('GET /api/v1/auth/username-taken', isTaken),
  // The same response for every address, so that nobody learns who has an account.
  open('POST /api/v1/auth/forgot-password', ({ body }) => ({
    success: true,
    email: requiredText(body, 'email'),
  })),
  signedIn('POST /api/v1/auth/signout', ({ world, person, claims, body }) => {
    world.tokens.revoke(person.id, textOf(body.tokenIdentifier) || claims.identifier);
    return { success: true };
  }),
  signedIn('GET /api/v1/auth/status', ({ person }) => ({ status: 'ok', username: person.username })),
  signedIn('GET /api/v1/auth/renew-token', ({ world, person, claims }) =>
    startSession(world, person, world.store(sessionDevices).get(claims.identifier)),
  ),
];
