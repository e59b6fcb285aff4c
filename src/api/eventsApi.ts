import type {
  CensoredContent,
  EventCoverPolicy,
  EventMember,
  HostedEvent,
} from '@/core/records/eventRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { requireRecords } from './recordLists';

const EVENTS = '/v3/host/events';

export function createEventsMember(callApi: CallApi) {
  const request = <Result = unknown>(method: string, path: string, token: string, data?: unknown) =>
    callApi<Result>(method, EVENTS + path, data === undefined ? { token } : { token, data }).catch(wrapped);
  const readEvent = (method: string, path: string, token: string, event?: HostedEvent) =>
    request<HostedEvent>(method, path, token, event).then(requireRecord);
  const setState = (state: 'open' | 'close' | 'archive') => (token: string, eventId: number) =>
    readEvent('PUT', `/${eventId}/${state}`, token);

  return {
    createEvent: (token: string, event: HostedEvent) => readEvent('POST', '', token, event),
    listHostedEvents: (token: string) =>
      request<HostedEvent[]>('GET', '', token).then(list => requireRecords(list)),
    showEventById: (token: string, eventId: number) => readEvent('GET', `/${eventId}`, token),
    updateEventById: (token: string, eventId: number, event: HostedEvent) =>
      readEvent('PUT', `/${eventId}`, token, event),
    deleteEventId: (token: string, eventId: number) => request('DELETE', `/${eventId}`, token),
    openEventId: setState('open'),
    closeEventId: setState('close'),
    archiveEventId: setState('archive'),

    inviteByEventId: (token: string, eventId: number, { emails }: { emails: string[] }) =>
      request('PUT', `/${eventId}/invites`, token, { emails }),
    listEventIdMembers: (token: string, eventId: number) =>
      request<EventMember[]>('GET', `/${eventId}/members`, token).then(list =>
        requireRecords(list, 'eventGuestId', { email: '' }),
      ),
    banOrUnBanMemberEventId: (token: string, eventId: number, lists: { ban: number[]; unban: number[] }) =>
      request('PUT', `/${eventId}/ban-unban-members`, token, lists),
    removeMembersEventId: (token: string, eventId: number, { eventGuestIds }: { eventGuestIds: number[] }) =>
      request('PUT', `/${eventId}/remove-members`, token, { eventGuestIds }),

    listCensoredContents: (token: string, eventId: number) =>
      request<CensoredContent[]>('GET', `/${eventId}/censored-contents`, token).then(list =>
        requireRecords(list, 'eventCensoredContentId', { senderEmail: '' }),
      ),
    acceptOrRejectContents: (token: string, eventId: number, lists: { accept: number[]; reject: number[] }) =>
      request('PUT', `/${eventId}/censored-contents`, token, lists),

    coverUrl: (token: string, eventId: number) =>
      request<{ url?: string }>('GET', `/${eventId}/cover`, token).then(requireRecord),
    coverUrlPolicy: (token: string, eventId: number) =>
      request<EventCoverPolicy>('GET', `/${eventId}/cover-upload-policy`, token).then(requireRecord),
    activateCoverUrl: (token: string, eventId: number, { uploadId }: { uploadId?: string }) =>
      request<{ url?: string }>('POST', `/${eventId}/cover`, token, { uploadId }),
  };
}
