/*
 * Links a playlist to a TV and lets both sides follow the cast. A TV registers and receives a
 * token, a signed-in person sends that token back with a playlist and options, and the TV finds
 * the cast by asking for its programme. Both sides share one map of TVs by token. A cast ends when
 * its time is over or its owner quits, and the token is then dropped at the next lookup through
 * `knownTvs`.
 */
import { randomUUID } from 'node:crypto';
import { isTrue, requiredText, textOf } from '../http/fields';
import { type Call, open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notFound } from '../http/serviceError';
import { pageResponse } from '../playlists/playlistResponses';
import { visiblePlaylist } from '../world/findRecords';
import type { World } from '../world/world';
import { musicFileUrl } from './musicFiles';
import { tvPage } from './tvPage';

/** What a TV plays for somebody; times in seconds. */
interface Cast {
  personId: number;
  playlistId: number;
  /**
   * Also tells casts apart: the TV page starts over when this value changes.
   */
  linkedAt: number;
  endAt: number;
  duration: number;
  transitionType: string;
  transitionInterval: number;
  /**
   * The name of a piece, which `musicFileUrl` turns into an address.
   */
  music: string;
  volume: number;
  shuffle: boolean;
}

interface Tv {
  name: string;
  cast?: Cast | undefined;
}

/** TVs by the token in the code that they show. */
const tvs = (_world: World) => new Map<string, Tv>();

const now = () => Math.floor(Date.now() / 1000);

function castOn({ cast }: Tv) {
  // The end is exclusive: a cast whose `endAt` equals the present second is already over.
  return cast && cast.endAt > now() ? cast : undefined;
}

/** A code serves one cast; after it the TV shows a new one. */
function knownTvs(world: World) {
  const known = world.store(tvs);
  // A TV that was never linked is kept; only one whose cast has ended goes. Deleting the current
  // entry while looping over a Map is allowed.
  for (const [token, tv] of known) if (tv.cast && !castOn(tv)) known.delete(token);
  return known;
}

function link({ world, person, body }: SignedInCall) {
  const tv = knownTvs(world).get(requiredText(body, 'tvLoginToken'));
  if (!tv) throw invalid('Invalid token');
  // A missing, unreadable or zero duration becomes 300 seconds.
  const duration = Number(body.duration) || 300;
  // The object is complete before it is assigned, so an error from `visiblePlaylist` leaves the
  // previous cast in place. Volume falls back with `??`, so that 0 stays 0 and the TV can mute its
  // videos.
  tv.cast = {
    personId: person.id,
    playlistId: visiblePlaylist(world, person, Number(body.playlistId)).id,
    linkedAt: now(),
    endAt: now() + duration,
    duration,
    transitionType: textOf(body.transitionType),
    transitionInterval: Number(body.transitionInterval) || 10,
    music: textOf(body.musicUrl),
    volume: Number(body.volume ?? 100),
    shuffle: isTrue(body.shuffle),
  };
  return { linkedDevice: tv.name };
}

function settingsOf(origin: string, { music, ...cast }: Cast) {
  const { duration, transitionType, transitionInterval, volume, shuffle } = cast;
  const musicUrl = musicFileUrl(origin, music);
  return { duration, transitionType, transitionInterval, volume, shuffle, musicUrl };
}

/** The options of a running cast come from the TV itself. */
function sessions({ world, person }: SignedInCall) {
  return [...world.store(tvs)].flatMap(([token, tv]) => {
    const cast = castOn(tv);
    // A TV without a running cast gives undefined here, which differs from any id and is left out
    // as well.
    if (cast?.personId !== person.id) return [];
    const { playlistId, linkedAt, endAt } = cast;
    return [{ token, playlistId, linkedAt, endAt, name: tv.name }];
  });
}

function quit({ world, person, params }: SignedInCall) {
  const tv = world.store(tvs).get(params.token ?? '');
  if (tv?.cast?.personId !== person.id) throw notFound('Session');
  // Because the end is exclusive, the cast counts as over at once; the TV's next request then
  // removes the token and gets a 404.
  tv.cast.endAt = now();
  return { success: true };
}

const askingTv = ({ world, query }: Call) => knownTvs(world).get(query.get('token') ?? '');

/** What the TV itself shows: nothing until somebody links a playlist, then its pictures. */
function programme(call: Call) {
  const { world, origin } = call;
  const tv = askingTv(call);
  if (!tv) throw notFound('TV');
  const cast = castOn(tv);
  const playlist = world.playlists.find(({ id }) => id === cast?.playlistId);
  // A playlist that is no longer found counts as not linked, even while the cast still has time
  // left.
  if (!cast || !playlist) return { linked: false };
  const { slides } = pageResponse(world, origin, playlist);
  const shown = slides.filter(({ category }) => category !== 'google');
  return { linked: true, linkedAt: cast.linkedAt, ...settingsOf(origin, cast), slides: shown };
}

const HOST = '/smart-tv-host/v1';

export const castRoutes: Route[] = [
  signedIn('POST /api/v3/users/link-smart-tv', link),
  signedIn('GET /api/v3/users/smart-tv-sessions', sessions),
  signedIn('DELETE /api/v3/users/smart-tv-sessions/{token}', quit),
  open(`GET ${HOST}/wait`, call => {
    const tv = askingTv(call);
    const cast = tv && castOn(tv);
    if (!cast) throw notFound('Session');
    return settingsOf(call.origin, cast);
  }),
  open(`POST ${HOST}/televisions`, ({ world, body }) => {
    // The open routes ask for nothing but this token, so it has to be hard to guess.
    const token = randomUUID();
    world.store(tvs).set(token, { name: textOf(body.name) || 'Living Room TV' });
    return { token };
  }),
  open(`GET ${HOST}/programme`, programme),
  open('GET /smart-tv', tvPage),
  open('GET /desk/televisions', ({ world, origin }) =>
    [...knownTvs(world)].map(([token, tv]) => ({
      name: tv.name,
      link: `${origin}/link?token=${token}`,
      isCasting: castOn(tv) !== undefined,
    })),
  ),
];
