/*
 * Covers the events a user hosts: the events themselves, their guests, the uploads awaiting a
 * decision and the cover. Every member goes through `request`, which adds the common prefix and
 * turns a failure into a wrapped one. Answers that are read as records or lists are then checked;
 * those of most changes are handed on as they came.
 */
import type {
  CensoredContent,
  EventCoverPolicy,
  EventMember,
  HostedEvent,
} from '@/core/records/eventRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { type Path, path } from './path';
import { requireRecords } from './recordLists';

/**
 * Kept as a `Path`, so that its slashes survive when it is placed inside another one.
 */
const EVENTS = path`/v3/host/events`;

/**
 * The token comes with each call and nothing is remembered between calls, so one member can serve
 * several accounts.
 */
export function createEventsMember(callApi: CallApi) {
  // Without data the options carry no `data` field at all, rather than one that is undefined. The
  // failure is wrapped here, before the checks that members add with `then`; what those throw is
  // already a `Failure` and is not wrapped again.
  const request = <Result = unknown>(method: string, rest: Path, token: string, data?: unknown) =>
    callApi<Result>(method, path`${EVENTS}${rest}`, data === undefined ? { token } : { token, data }).catch(
      wrapped,
    );
  // `setState('close')` called with event 4 sends `PUT /v3/host/events/4/close`, without a body.
  const setState = (state: 'open' | 'close' | 'archive') => (token: string, eventId: number) =>
    request('PUT', path`/${eventId}/${state}`, token);

  return {
    createEvent: (token: string, event: HostedEvent) =>
      request<HostedEvent>('POST', path``, token, event).then(requireRecord),
    listHostedEvents: (token: string) =>
      request<HostedEvent[]>('GET', path``, token).then(list => requireRecords(list)),
    showEventById: (token: string, eventId: number) =>
      request<HostedEvent>('GET', path`/${eventId}`, token).then(requireRecord),
    updateEventById: (token: string, eventId: number, event: HostedEvent) =>
      request('PUT', path`/${eventId}`, token, event),
    deleteEventId: (token: string, eventId: number) => request('DELETE', path`/${eventId}`, token),
    openEventId: setState('open'),
    closeEventId: setState('close'),
    archiveEventId: setState('archive'),

    inviteByEventId: (token: string, eventId: number, { emails }: { emails: string[] }) =>
      request('PUT', path`/${eventId}/invites`, token, { emails }),
    listEventIdMembers: (token: string, eventId: number) =>
      request<EventMember[]>('GET', path`/${eventId}/members`, token).then(list =>
        requireRecords(list, 'eventGuestId', { email: '' }),
      ),
    banOrUnBanMemberEventId: (token: string, eventId: number, lists: { ban: number[]; unban: number[] }) =>
      request('PUT', path`/${eventId}/ban-unban-members`, token, lists),
    // Takes the ids out of the argument and builds a new body, so other fields of the caller's
    // record are not sent along.
    removeMembersEventId: (token: string, eventId: number, { eventGuestIds }: { eventGuestIds: number[] }) =>
      request('PUT', path`/${eventId}/remove-members`, token, { eventGuestIds }),

    listCensoredContents: (token: string, eventId: number) =>
      request<CensoredContent[]>('GET', path`/${eventId}/censored-contents`, token).then(list =>
        requireRecords(list, 'eventCensoredContentId', { senderEmail: '' }),
      ),
    acceptOrRejectContents: (token: string, eventId: number, lists: { accept: number[]; reject: number[] }) =>
      request('PUT', path`/${eventId}/censored-contents`, token, lists),

    coverUrl: (token: string, eventId: number) =>
      request<{ url?: string }>('GET', path`/${eventId}/cover`, token).then(requireRecord),
    coverUrlPolicy: (token: string, eventId: number) =>
      request<EventCoverPolicy>('GET', path`/${eventId}/cover-upload-policy`, token).then(requireRecord),
    // Refers to an upload by its id; the image itself does not pass through here.
    activateCoverUrl: (token: string, eventId: number, { uploadId }: { uploadId?: string }) =>
      request<{ url?: string }>('POST', path`/${eventId}/cover`, token, { uploadId }),
  };
}
