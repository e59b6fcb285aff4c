import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { failureText } from '@/i18n/failureText';
import { latest, latestByKey, latestPer } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';
import { unlessDone } from '../unlessDone';

const nothing = () => undefined;

/** The event screens show this text as it is. */
const shownText = (error: unknown) => failureText(error);

const listHostedEvents = requestHandler('LIST_HOSTED_EVENTS', {
  send: token => Lumora.events.listHostedEvents(token),
  succeeded: () => ({ type: types.LIST_HOSTED_EVENTS_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.LIST_HOSTED_EVENTS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const showEventById = requestHandler('SHOW_EVENT_ID', {
  send: (token, { eventId }) => Lumora.events.showEventById(token, eventId),
  succeeded: (event, { payload: { eventId } }) => ({
    type: types.SHOW_EVENT_ID_SUCCESS,
    payload: { eventId, event },
  }),
  resolve: response => response,
  failed: error => ({ type: types.SHOW_EVENT_ID_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const listCensoredContents = requestHandler('LIST_CENSORED_CONTENTS', {
  send: async (token, { eventId }) => ({
    list: await Lumora.events.listCensoredContents(token, eventId),
    eventId,
  }),
  succeeded: payload => ({ type: types.LIST_CENSORED_CONTENTS_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.LIST_CENSORED_CONTENTS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const listEventIdMembers = requestHandler('LIST_EVENT_MEMBERS', {
  send: async (token, { eventId }) => ({
    eventId,
    members: await Lumora.events.listEventIdMembers(token, eventId),
  }),
  succeeded: payload => ({ type: types.LIST_EVENT_MEMBERS_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.LIST_EVENT_MEMBERS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

/** Events carry the album's password, so the responses to changes go to the caller alone. */
export const createEvent = requestHandler('CREATE_EVENT', {
  send: (token, payload) => Lumora.events.createEvent(token, withoutCallbacks(payload)),
  succeeded: () => ({ type: types.CREATE_EVENT_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.CREATE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const updateEventById = requestHandler('UPDATE_EVENT', {
  send: (token, { eventId, event }) => Lumora.events.updateEventById(token, eventId, event),
  succeeded: () => ({ type: types.UPDATE_EVENT_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.UPDATE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

export const deleteEventId = requestHandler('DELETE_EVENT', {
  send: (token, { eventId }) =>
    unlessDone(Lumora.events.deleteEventId(token, eventId), async () =>
      (await Lumora.events.listHostedEvents(token)).every(({ eventHostId }) => eventHostId !== eventId),
    ),
  succeeded: (_answer, { payload: { eventId } }) => ({
    type: types.DELETE_EVENT_SUCCESS,
    payload: { eventId },
  }),
  resolve: (_answer, { payload: { eventId } }) => ({ eventId }),
  failed: error => ({ type: types.DELETE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const openEventId = requestHandler('OPEN_EVENT', {
  send: (token, { eventId }) => Lumora.events.openEventId(token, eventId),
  succeeded: () => ({ type: types.OPEN_EVENT_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.OPEN_EVENT_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const closeEventId = requestHandler('CLOSE_EVENT', {
  send: (token, { eventId }) => Lumora.events.closeEventId(token, eventId),
  succeeded: () => ({ type: types.CLOSE_EVENT_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.CLOSE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const archiveEventId = requestHandler('ARCHIVE_EVENT', {
  send: (token, { eventId }) => Lumora.events.archiveEventId(token, eventId),
  succeeded: () => ({ type: types.ARCHIVE_EVENT_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.ARCHIVE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const inviteByEventId = requestHandler('INVITE_EVENT', {
  send: (token, { eventId, emails }) => Lumora.events.inviteByEventId(token, eventId, { emails }),
  succeeded: response => ({ type: types.INVITE_EVENT_SUCCESS, response }),
  resolve: response => response,
  failed: error => ({ type: types.INVITE_EVENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

export const banMemberEventId = requestHandler('BAN_EVENT_MEMBER', {
  send: (token, { eventId, ban }) =>
    Lumora.events.banOrUnBanMemberEventId(token, eventId, { ban, unban: [] }),
  succeeded: payload => ({ type: types.BAN_EVENT_MEMBER_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.BAN_EVENT_MEMBER_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const unBanMemberEventId = requestHandler('UNBAN_EVENT_MEMBER', {
  send: (token, { eventId, unban }) =>
    Lumora.events.banOrUnBanMemberEventId(token, eventId, { unban, ban: [] }),
  succeeded: payload => ({ type: types.UNBAN_EVENT_MEMBER_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.UNBAN_EVENT_MEMBER_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const removeMembersEventId = requestHandler('REMOVE_EVENT_MEMBER', {
  send: (token, { eventId, eventGuestIds }) =>
    Lumora.events.removeMembersEventId(token, eventId, { eventGuestIds }),
  succeeded: (_answer, { payload: { eventId, eventGuestIds } }) => ({
    type: types.REMOVE_EVENT_MEMBER_SUCCESS,
    payload: { eventId, eventGuestIds },
  }),
  resolve: response => response,
  failed: error => ({ type: types.REMOVE_EVENT_MEMBER_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const acceptContents = requestHandler('ACCEPT_EVENT_CONTENT', {
  send: (token, { eventId, accept }) =>
    Lumora.events.acceptOrRejectContents(token, eventId, { accept, reject: [] }),
  succeeded: payload => ({ type: types.ACCEPT_EVENT_CONTENT_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.ACCEPT_EVENT_CONTENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const rejectContents = requestHandler('REJECT_EVENT_CONTENT', {
  send: (token, { eventId, rejectContent }) =>
    Lumora.events.acceptOrRejectContents(token, eventId, { reject: rejectContent, accept: [] }),
  succeeded: payload => ({ type: types.REJECT_EVENT_CONTENT_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.REJECT_EVENT_CONTENT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const coverUrl = requestHandler('EVENT_COVER_URL', {
  send: async (token, { eventId }) => ({ ...(await Lumora.events.coverUrl(token, eventId)), eventId }),
  succeeded: payload => ({ type: types.EVENT_COVER_URL_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.EVENT_COVER_URL_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

/** The permission to post the picture goes to the caller alone. */
const coverUrlPolicy = requestHandler('EVENT_COVER_URL_POLICY', {
  send: async (token, { eventId }) => ({ ...(await Lumora.events.coverUrlPolicy(token, eventId)), eventId }),
  succeeded: ({ eventId }) => ({ type: types.EVENT_COVER_URL_POLICY_SUCCESS, payload: { eventId } }),
  resolve: response => response,
  failed: error => ({ type: types.EVENT_COVER_URL_POLICY_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

const activateCoverUrl = requestHandler('EVENT_ACTIVATE_COVER', {
  send: async (token, { eventId, uploadId }) => ({
    ...(await Lumora.events.activateCoverUrl(token, eventId, { uploadId })),
    eventId,
  }),
  succeeded: payload => ({ type: types.EVENT_ACTIVATE_COVER_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.EVENT_ACTIVATE_COVER_ERROR, payload: errorRecord(error) }),
  reject: shownText,
});

export const eventBindings = [
  latestByKey('LIST_HOSTED_EVENTS', listHostedEvents),
  latestByKey('SHOW_EVENT_ID', showEventById),
  latestByKey('LIST_CENSORED_CONTENTS', listCensoredContents),
  latestByKey('LIST_EVENT_MEMBERS', listEventIdMembers),
  latest('CREATE_EVENT', createEvent),
  latestPer(['eventId'], 'UPDATE_EVENT', updateEventById),
  latestPer(['eventId'], 'DELETE_EVENT', deleteEventId),
  latestPer(['eventId'], 'OPEN_EVENT', openEventId),
  latestPer(['eventId'], 'CLOSE_EVENT', closeEventId),
  latestPer(['eventId'], 'ARCHIVE_EVENT', archiveEventId),
  latestPer(['eventId', 'emails'], 'INVITE_EVENT', inviteByEventId),
  latestPer(['eventId', 'ban'], 'BAN_EVENT_MEMBER', banMemberEventId),
  latestPer(['eventId', 'unban'], 'UNBAN_EVENT_MEMBER', unBanMemberEventId),
  latestPer(['eventId', 'eventGuestIds'], 'REMOVE_EVENT_MEMBER', removeMembersEventId),
  latestPer(['eventId', 'accept'], 'ACCEPT_EVENT_CONTENT', acceptContents),
  latestPer(['eventId', 'rejectContent'], 'REJECT_EVENT_CONTENT', rejectContents),
  latestPer(['eventId'], 'EVENT_COVER_URL', coverUrl),
  latestPer(['eventId'], 'EVENT_COVER_URL_POLICY', coverUrlPolicy),
  latestPer(['eventId'], 'EVENT_ACTIVATE_COVER', activateCoverUrl),
];
