/*
 * Keeps the casts to TVs in three views: `sessions` is the last list from the service,
 * `sessionIds` has the tokens by playlist, and `session` has times and options by token.
 * startSession enters a cast in the last two before a list knows it. foldTvSessions then rebuilds
 * the first two from each list and merges it into the third, where casts that are over lose their
 * times but keep their options. endSession takes a cast out of the first two and leaves it to the
 * next fold to clear the rest.
 */
import type { ActionOf } from '@/core/action';
import type { ListedTvSession, TvSession, TvSettings } from '@/core/records/castRecords';
import { music } from './castMusic';
import type { CastSessions, PlaylistsState } from './playlistsState';

type Payload<Name extends 'SET_TV_SETTINGS' | 'LINK_PLAYLIST_TO_TV_SUCCESS' | 'QUIT_TV_SESSION_SUCCESS'> =
  ActionOf<Name>['payload'];

/**
 * Used when no `tvSession` is held. The functions below copy it before they write, so one shared
 * object is enough.
 */
const noSessions: CastSessions = { sessions: [], sessionIds: {}, session: {} };

/**
 * Adds the fields to what is held for the TV, or begins an entry. `key` and `token` come last, so
 * the fields cannot make them differ from the token under which the entry is filed.
 */
function withSession(held: CastSessions | undefined, token: string, fields: Partial<TvSession>) {
  const { session, ...rest } = held ?? noSessions;
  return {
    ...rest,
    session: { ...session, [token]: { ...session[token], ...fields, key: token, token } },
  };
}

/** A list that was asked for before a cast began does not have it yet. */
const JUST_STARTED_SECONDS = 30;

/** The options of a TV stay for its next cast; that it is casting is the service's word. */
function withoutEnded(held: CastSessions, listed: ListedTvSession[]): CastSessions['session'] {
  const isIn = (list: ListedTvSession[], token: string) => list.some(running => running.token === token);
  // Covers a cast that no list has had yet: begun 20 seconds ago it stays, after 31 it is over.
  // Without `linkedAt` the start counts as 0, which is long past.
  const mayBeMissing = ({ token, linkedAt = 0 }: TvSession) =>
    Date.now() / 1000 - linkedAt <= JUST_STARTED_SECONDS && !isIn(held.sessions, token);
  return Object.fromEntries(
    Object.entries(held.session).map(([token, session]) => {
      // An entry without `endAt` is not casting and has nothing to lose.
      if (session.endAt === undefined || isIn(listed, token) || mayBeMissing(session))
        return [token, session];
      // Both times have to go: a start left behind would be taken by byPhoneClock as the start of
      // the TV's next cast.
      const { endAt: _end, linkedAt: _start, ...options } = session;
      return [token, options];
    }),
  );
}

/** A phone that has begun a cast noted the start by its own clock, which may differ from the service's. */
function byPhoneClock(times: Partial<ListedTvSession>, noted = times.linkedAt): Partial<ListedTvSession> {
  const { linkedAt, endAt } = times;
  if (linkedAt === undefined || endAt === undefined || noted === undefined) return times;
  // Keeps the length and moves it to the noted start: listed as 1000 to 1300 and noted at 1200,
  // the cast runs from 1200 to 1500. A cast with no noted start keeps the listed times.
  return { ...times, linkedAt: noted, endAt: endAt - linkedAt + noted };
}

export function foldTvSessions(state: PlaylistsState, listed: ListedTvSession[] = []): PlaylistsState {
  // Sorts a copy, as `sort` changes its array. The newest come first, those without a start last,
  // and the tokens in `sessionIds` follow the same order.
  const sessions = [...listed].sort((a, b) => (b.linkedAt ?? 0) - (a.linkedAt ?? 0));
  // This is a new object, so the loop below can write into it without changing the held state.
  const session = withoutEnded(state.tvSession ?? noSessions, listed);
  const sessionIds: Record<number, string[]> = {};
  for (const { playlistId, token, duration: _, ...fields } of sessions) {
    // An entry without a playlist stays in `sessions` but is filed nowhere else.
    if (!playlistId) continue;
    const held = session[token];
    sessionIds[playlistId] = [...(sessionIds[playlistId] ?? []), token];
    // Listed fields win over held ones, and options that the list does not name stay.
    session[token] = {
      ...held,
      ...byPhoneClock(fields, held?.linkedAt),
      key: token,
      token,
      playlistId,
      // The length that was asked for counts more than what the two times give.
      duration: held?.duration || (fields.endAt ?? 0) - (fields.linkedAt ?? 0) || undefined,
    };
  }
  return { ...state, tvSession: { sessions, sessionIds, session } };
}

/** The TV names its music by URL, the application by key. */
export function foldTvSettings(state: PlaylistsState, token: string, settings?: TvSettings): PlaylistsState {
  // Despite its name the stored `musicUrl` is a track key such as 'jazz-happy'. A URL that is not
  // in `music`, or missing settings, clears the one that was held.
  const musicUrl = settings && music.find(({ url }) => url === settings.musicUrl)?.key;
  return { ...state, tvSession: withSession(state.tvSession, token, { ...settings, musicUrl }) };
}

export function changeCastOption(state: PlaylistsState, option: Payload<'SET_TV_SETTINGS'>): PlaylistsState {
  if (!option.token) return state;
  return { ...state, tvSession: withSession(state.tvSession, option.token, option) };
}

export function startSession(
  state: PlaylistsState,
  {
    tvLoginToken,
    playlistId,
    linkedDevice,
    phoneName: _,
    ...options
  }: Payload<'LINK_PLAYLIST_TO_TV_SUCCESS'>,
): PlaylistsState {
  if (!playlistId || !tvLoginToken) return state;
  const { sessions, sessionIds, session } = state.tvSession ?? noSessions;
  const linkedAt = Date.now() / 1000;
  // Replaces what was held for the TV instead of merging. Without a duration `endAt` equals the
  // start, but it is defined, so the cast still counts as running.
  const started: TvSession = {
    ...options,
    linkedAt,
    endAt: linkedAt + (options.duration ?? 0),
    playlistId,
    name: linkedDevice,
    key: tvLoginToken,
    token: tvLoginToken,
  };
  // `sessions` stays as it is: that the token is not in it lets withoutEnded spare the cast when
  // an older list comes in.
  return {
    ...state,
    tvSession: {
      sessions,
      sessionIds: { ...sessionIds, [playlistId]: [...(sessionIds[playlistId] ?? []), tvLoginToken] },
      session: { ...session, [tvLoginToken]: started },
    },
  };
}

export function endSession(
  state: PlaylistsState,
  { tvLoginToken, playlistId }: Payload<'QUIT_TV_SESSION_SUCCESS'>,
): PlaylistsState {
  if (!playlistId || !tvLoginToken) return state;
  const { sessions, sessionIds, session } = state.tvSession ?? noSessions;
  // A playlist whose last cast ends keeps an empty array.
  const left = (sessionIds[playlistId] ?? []).filter(token => token !== tvLoginToken);
  // Without its beginning it is over as soon as a list lacks it.
  const { linkedAt: _start, ...ended } = session[tvLoginToken] ?? { key: tvLoginToken, token: tvLoginToken };
  // Being gone from `sessions` would by itself earn a recent cast the 30 seconds of a new one; the
  // dropped `linkedAt` rules that out.
  return {
    ...state,
    tvSession: {
      sessions: sessions.filter(({ token }) => token !== tvLoginToken),
      sessionIds: { ...sessionIds, [playlistId]: left },
      session: { ...session, [tvLoginToken]: ended },
    },
  };
}
