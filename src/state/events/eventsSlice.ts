import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { EventMember, HostedEvent, PendingEventSteps } from '@/core/records/eventRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import {
  type ContributorContents,
  moderationKey,
  onlyDecided,
  withDecided,
  withoutContentsOf,
  withoutDecided,
  withWaiting,
} from './eventModeration';

type ById<Value> = Record<string, Value | undefined>;

export interface EventGuests {
  list: EventMember[];
  emails: string[];
}

/** Whom a host has invited, and what they have decided, outlives a sign-out: it is kept nowhere else. */
export interface EventsState {
  /** The event albums among the playlists of one user, by profile id. */
  eventPlaylistIds: ById<number[]>;
  eventPlaylists: ById<Playlist[]>;
  /** The rest is by event id, which is the album's `eventHostId`. */
  pendingEvent: ById<PendingEventSteps>;
  contributors: ById<EventGuests>;
  contributorContents: ContributorContents;
  eventDetails: ById<HostedEvent>;
  eventCover: ById<string>;
}

export const initialState: EventsState = {
  eventPlaylistIds: {},
  eventPlaylists: {},
  pendingEvent: {},
  contributors: {},
  contributorContents: {},
  eventDetails: {},
  eventCover: {},
};

function withAlbums(
  state: EventsState,
  { playlists = [], userProfileId }: ActionOf<'GET_PLAYLISTS_SUCCESS'>['payload'],
): EventsState {
  const profileId = Number(userProfileId);
  if (!(profileId > 0)) return state;
  const albums = playlists.filter(({ eventHostId }) => Number(eventHostId ?? 0) !== 0);
  const ids = albums.map(({ id }) => id);
  return withChange(state, {
    eventPlaylistIds: keepUnchanged(state.eventPlaylistIds, { [profileId]: ids }),
    eventPlaylists: keepUnchanged(state.eventPlaylists, { [profileId]: albums }),
  });
}

function withoutEvent<Value>(map: ById<Value>, eventId: number) {
  const { [eventId]: _deleted, ...rest } = map;
  return rest;
}

const forgetEvent = (state: EventsState, eventId: number): EventsState => ({
  ...state,
  eventDetails: withoutEvent(state.eventDetails, eventId),
  eventCover: withoutEvent(state.eventCover, eventId),
  pendingEvent: withoutEvent(state.pendingEvent, eventId),
  contributors: withoutEvent(state.contributors, eventId),
  contributorContents: withoutContentsOf(state.contributorContents, eventId),
});

/** Somebody else who uses this phone keeps theirs. */
const forgetOwnEvents = (state: EventsState) =>
  Object.values(state.eventPlaylists)
    .flatMap(albums => albums ?? [])
    .reduce((held, { eventHostId }) => forgetEvent(held, Number(eventHostId)), state);

function withStep(
  state: EventsState,
  { eventHostId, key, value }: ActionOf<'UPDATE_PENDING_EVENT'>['payload'],
): EventsState {
  // A new event: what is held under its number is of another one, perhaps of somebody else's.
  const held = key === 'addDetail' ? forgetEvent(state, eventHostId) : state;
  const steps = { ...held.pendingEvent[eventHostId], [key]: value };
  return { ...held, pendingEvent: { ...held.pendingEvent, [eventHostId]: steps } };
}

/** An event without guests gets no entry of its own, as the entry alone counts as "guests invited". */
function withGuests(state: EventsState, eventId: number, members: EventMember[] = []): EventsState {
  if (members.length === 0 && !state.contributors[eventId]) return state;
  const guests = { list: members, emails: members.map(({ email }) => email) };
  const contributors = { [eventId]: keepUnchanged(state.contributors[eventId], guests) };
  return withChange(state, { contributors: withChange(state.contributors, contributors) });
}

/** Whoever was removed is no longer somebody whom an invitation was sent to. */
function withoutInvitations(
  state: EventsState,
  { eventId, eventGuestIds }: ActionOf<'REMOVE_EVENT_MEMBER_SUCCESS'>['payload'],
): EventsState {
  const invited = state.pendingEvent[eventId]?.addContributor;
  const guests = state.contributors[eventId]?.list ?? [];
  const removed = guests
    .filter(guest => eventGuestIds.includes(guest.eventGuestId))
    .map(({ email }) => email);
  if (!invited || removed.length === 0) return state;
  const value = { ...invited, list: invited.list.filter(email => !removed.includes(email)) };
  return withStep(state, { eventHostId: eventId, key: 'addContributor', value });
}

/**
 * What nobody else can tell the host: whom they invited, and which steps they skipped. The details, with the password,
 * and the photos come from the service.
 */
function ownKnowledge({
  addAlbumCover,
  addContent,
  addContributor,
}: PendingEventSteps = {}): PendingEventSteps {
  return {
    ...(addAlbumCover && { addAlbumCover: {} }),
    ...(addContent?.skip && { addContent }),
    ...(addContributor && { addContributor }),
  };
}

export function events(state: EventsState = initialState, action: Action): EventsState {
  const withContents = (contributorContents: ContributorContents) => ({ ...state, contributorContents });

  switch (action.type) {
    case types.GET_PLAYLISTS_SUCCESS:
      return withAlbums(state, action.payload);
    case types.UPDATE_PENDING_EVENT:
      return withStep(state, action.payload);
    case types.LIST_EVENT_MEMBERS_SUCCESS:
      return withGuests(state, action.payload.eventId, action.payload.members);
    case types.LIST_CENSORED_CONTENTS_SUCCESS: {
      const { eventId, list = [] } = action.payload;
      return withContents(withWaiting(state.contributorContents, eventId, list));
    }
    case types.UPDATE_CENSORED_CONTENTS:
    case types.REMOVE_APPROVED_ITEM: {
      const { eventId, eventGuestId, item, action: decision } = action.payload;
      const change = action.type === types.UPDATE_CENSORED_CONTENTS ? withDecided : withoutDecided;
      return withContents(
        change(state.contributorContents, moderationKey(eventId, eventGuestId, decision), item),
      );
    }
    case types.UPDATE_APPROVED_SEEN_STATUS: {
      const { eventId, eventGuestId, status = true, action: mark } = action.payload;
      return withContents({
        ...state.contributorContents,
        [moderationKey(eventId, eventGuestId, mark)]: status,
      });
    }
    case types.SHOW_EVENT_ID_SUCCESS: {
      const { eventId, event } = action.payload;
      const details = keepUnchanged(state.eventDetails[eventId], event);
      return withChange(state, { eventDetails: withChange(state.eventDetails, { [eventId]: details }) });
    }
    case types.DELETE_EVENT_SUCCESS:
      return forgetEvent(state, action.payload.eventId);
    case types.DELETE_USER_ACCOUNT_SUCCESS:
      return forgetOwnEvents(state);
    case types.REMOVE_EVENT_MEMBER_SUCCESS:
      return withoutInvitations(state, action.payload);
    case types.EVENT_COVER_URL_SUCCESS: {
      const { eventId, url } = action.payload;
      return { ...state, eventCover: { ...state.eventCover, [eventId]: url } };
    }
    case types.LOGOUT_SUCCESS: {
      const steps = Object.entries(state.pendingEvent).map(([id, held]) => [id, ownKnowledge(held)]);
      return {
        ...initialState,
        pendingEvent: Object.fromEntries(steps),
        contributorContents: onlyDecided(state.contributorContents),
      };
    }
    default:
      return state;
  }
}
