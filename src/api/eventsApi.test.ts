import { createEventsMember } from './eventsApi';
import { recordingCallApi } from './testing/recordingCallApi';

type Events = ReturnType<typeof createEventsMember>;

// A row holds its name, the call, and the expected request: method with the path after the common
// prefix, token, and a body where one is sent.
test.each<[string, (events: Events) => Promise<unknown>, unknown[]]>([
  ['a new event', e => e.createEvent('T', { name: 'Party' }), ['POST ', 'T', { name: 'Party' }]],
  ['all events', e => e.listHostedEvents('T'), ['GET ', 'T']],
  ['a change', e => e.updateEventById('T', 4, { name: 'Ball' }), ['PUT /4', 'T', { name: 'Ball' }]],
  ['a deletion', e => e.deleteEventId('T', 4), ['DELETE /4', 'T']],
  ['closing', e => e.closeEventId('T', 4), ['PUT /4/close', 'T']],
  [
    'invitations',
    e => e.inviteByEventId('T', 4, { emails: ['a@b.c'] }),
    ['PUT /4/invites', 'T', { emails: ['a@b.c'] }],
  ],
  [
    'a ban',
    e => e.banOrUnBanMemberEventId('T', 4, { ban: [1], unban: [] }),
    ['PUT /4/ban-unban-members', 'T', { ban: [1], unban: [] }],
  ],
  [
    'removing guests',
    e => e.removeMembersEventId('T', 4, { eventGuestIds: [1] }),
    ['PUT /4/remove-members', 'T', { eventGuestIds: [1] }],
  ],
  [
    'a decision on uploads',
    e => e.acceptOrRejectContents('T', 4, { accept: [1], reject: [] }),
    ['PUT /4/censored-contents', 'T', { accept: [1], reject: [] }],
  ],
  ['the cover', e => e.coverUrl('T', 4), ['GET /4/cover', 'T']],
  ['the place for a cover', e => e.coverUrlPolicy('T', 4), ['GET /4/cover-upload-policy', 'T']],
  [
    'a new cover',
    e => e.activateCoverUrl('T', 4, { uploadId: 'u' }),
    ['POST /4/cover', 'T', { uploadId: 'u' }],
  ],
])('asks for %s', async (_name, ask, [request, ...rest]) => {
  // One answer serves every row: a list is an object as well, so it passes `requireRecord` just as
  // it passes the check for lists.
  const response = [{ eventHostId: 4 }];
  const { callApi, requests } = recordingCallApi(response);
  expect(await ask(createEventsMember(callApi))).toEqual(response);
  // Puts the prefix in at the first space: `PUT /4/close` becomes `PUT /v3/host/events/4/close`,
  // and `POST ` with nothing after it becomes the bare collection.
  expect(requests).toEqual([[String(request).replace(' ', ' /v3/host/events'), ...rest]]);
});
