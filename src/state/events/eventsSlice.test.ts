import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { CensoredContent } from '@/core/records/eventRecords';
import { waitingOf } from './eventModeration';
import { type EventsState, events, initialState } from './eventsSlice';

const play = (...actions: Action[]) =>
  actions.reduce<EventsState>((held, action) => events(held, action), initialState);
const guest = (eventGuestId: number, email: string) => ({ eventGuestId, email });
const members = (eventId: number, ...list: { eventGuestId: number; email: string }[]): Action => ({
  type: types.LIST_EVENT_MEMBERS_SUCCESS,
  payload: { eventId, members: list },
});
const upload = (pictureId: number, senderEmail: string): CensoredContent => ({
  eventCensoredContentId: pictureId,
  pictureId,
  senderEmail,
});

const invite = (eventHostId: number, ...list: string[]): Action => ({
  type: types.UPDATE_PENDING_EVENT,
  payload: { eventHostId, key: 'addContributor', value: { list, skip: false } },
});
const approve = (eventId: number): Action => ({
  type: types.UPDATE_CENSORED_CONTENTS,
  payload: { eventId, eventGuestId: 1, item: upload(3, 'ann'), action: 'approved' },
});
const signOut: Action = { type: types.LOGOUT_SUCCESS };

test('the last removed guest disappears, and an event without guests gets no entry', () => {
  const state = play(members(4, guest(1, 'a@b.c')), members(4), members(5));
  expect(state.contributors).toEqual({ 4: { list: [], emails: [] } });
});

test('waiting uploads stand by event and sender, the last one first, and go when none waits', () => {
  const contents = (eventId: number, ...list: CensoredContent[]): Action => ({
    type: types.LIST_CENSORED_CONTENTS_SUCCESS,
    payload: { eventId, list },
  });
  const waiting = (state: EventsState, eventId: number) => waitingOf(state.contributorContents, eventId);
  const first = play(
    contents(4, upload(1, 'ann'), upload(2, 'bob'), upload(3, 'ann')),
    contents(5, upload(9, 'ann')),
  );
  expect(waiting(first, 4)).toEqual({ ann: [upload(3, 'ann'), upload(1, 'ann')], bob: [upload(2, 'bob')] });
  expect(waiting(events(first, contents(4, upload(2, 'bob'))), 4)).toEqual({ bob: [upload(2, 'bob')] });
  expect(waiting(first, 5)).toEqual({ ann: [upload(9, 'ann')] });
});

test('a removed guest no longer counts as invited', () => {
  const state = play(
    members(4, guest(1, 'ann'), guest(2, 'bob')),
    {
      type: types.UPDATE_PENDING_EVENT,
      payload: { eventHostId: 4, key: 'addContributor', value: { list: ['ann', 'bob'], skip: false } },
    },
    { type: types.REMOVE_EVENT_MEMBER_SUCCESS, payload: { eventId: 4, eventGuestIds: [1] } },
  );
  expect(state.pendingEvent[4]?.addContributor?.list).toEqual(['bob']);
});

test('an approved picture stands once and can be taken out', () => {
  const decide = (
    type: typeof types.UPDATE_CENSORED_CONTENTS | typeof types.REMOVE_APPROVED_ITEM,
  ): Action => ({
    type,
    payload: { eventId: 4, eventGuestId: 1, item: upload(3, 'ann'), action: 'approved' },
  });
  const approved = play(decide(types.UPDATE_CENSORED_CONTENTS), decide(types.UPDATE_CENSORED_CONTENTS));
  expect(approved.contributorContents['4_1_approved']).toHaveLength(1);
  expect(events(approved, decide(types.REMOVE_APPROVED_ITEM)).contributorContents['4_1_approved']).toEqual(
    [],
  );
});

test('a deleted event leaves nothing of itself and takes nothing of others', () => {
  const detail = (eventId: number): Action => ({
    type: types.SHOW_EVENT_ID_SUCCESS,
    payload: { eventId, event: { name: `Event ${eventId}` } },
  });
  const state = play(detail(4), detail(5), members(4, guest(1, 'ann')), invite(4, 'ann'), approve(4), {
    type: types.DELETE_EVENT_SUCCESS,
    payload: { eventId: 4 },
  });
  expect(state).toEqual(play(detail(5)));
});

test('a new event starts without what another one had left under its number', () => {
  const state = play(invite(4, 'ann'), approve(4), signOut, {
    type: types.UPDATE_PENDING_EVENT,
    payload: { eventHostId: 4, key: 'addDetail', value: { name: 'New' } },
  });
  expect(state).toEqual({ ...initialState, pendingEvent: { 4: { addDetail: { name: 'New' } } } });
});

test('a deleted account takes its events along, and leaves those of others', () => {
  const others = [invite(4, 'bob'), approve(4), signOut];
  const own: Action[] = [
    {
      type: types.GET_PLAYLISTS_SUCCESS,
      payload: { userProfileId: 9, playlists: [{ id: 1, name: 'A', eventHostId: 7 }] },
    },
    invite(7, 'ann'),
    approve(7),
    { type: types.DELETE_USER_ACCOUNT_SUCCESS, payload: { response: true } },
    signOut,
  ];
  expect(play(...others, ...own)).toEqual(play(...others));
});

test('the event albums are those of the user whose playlists were read last', () => {
  const playlists = (userProfileId: number | undefined): Action => ({
    type: types.GET_PLAYLISTS_SUCCESS,
    payload: {
      userProfileId,
      playlists: [
        { id: 1, name: 'A', eventHostId: 7 },
        { id: 2, name: 'B', eventHostId: 0 },
      ],
    },
  });
  expect(play(playlists(9), playlists(3), playlists(undefined)).eventPlaylistIds).toEqual({ 3: [1] });
});
