/*
 * Tables of cases for the decisions on album, gift and frame links. Each row gives the loaded
 * records and the link's parameters, followed by the outcome, so a new rule is best added as a
 * row.
 */
import type { FrameRecord } from '@/core/records/frameRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import { giftInviteDestination, linkedFrame, playlistDestination } from './linkDecisions';

const playlist = (id: number, fields: Partial<Playlist> = {}): Playlist => ({
  id,
  name: `Album ${id}`,
  type: 'normal',
  ...fields,
});
const google = playlist(1, { type: 'google' as never });
const gift = playlist(2, { giftId: 9 });
const event = playlist(3, { eventHostId: 9 });
const joined = playlist(4, { sharing: { is_owner: false } as never });
const shared = playlist(5, { sharing: { is_owner: true } as never });
const plain = playlist(6);
/**
 * The order counts, because the fallbacks take the first album that fits: an upload link lands on
 * 5, which comes before 6, and a share link on 6, since 5 is shared already.
 */
const all = [google, gift, event, joined, shared, plain];

test.each([
  [all, 6, undefined, 'PlaylistContent', { playlistId: 6, isAdd: false, uploadPrompt: false }],
  [all, 6, 'add', 'PlaylistContent', { playlistId: 6, isAdd: true }],
  [all, 4, 'shareprompt', 'PlaylistContent', { playlistId: 4, sharePrompt: true }],
  [all, 99, 'nfouploadprompt', 'PlaylistContent', { playlistId: 5, uploadPrompt: true }],
  [all, 99, 'shareprompt', 'PlaylistContent', { playlistId: 6, sharePrompt: true }],
  [[gift, joined], 99, 'fouploadprompt', 'Photos', { uploadPrompt: true }],
  [[gift, shared], 99, 'shareprompt', 'AlertDialog', { titleTl: 'playlists.playlistNoLongerExists' }],
  [all, 1, undefined, undefined, undefined],
  [all, Number.NaN, 'add', undefined, undefined],
])('Case %#: a link to an album', (playlists, playlistId, param, name, params) => {
  const destination = playlistDestination(playlists, { playlistId, ...(param && { param }) });
  // toMatchObject compares just the fields named in the row, so the changing redirectFilter of the
  // Photos case can be left out.
  if (name) expect(destination).toMatchObject({ name, params });
  else expect(destination).toBeUndefined();
});

const invitation = { contributorCode: 'ABC' };
// The last column is the route name, or for a dialog its description key. The user is number 7, so
// an invitation bound to 7 opens and one bound to 8 is refused.
test.each([
  ['in the own list', [invitation], undefined, 'Invitation'],
  ['for anybody', [], invitation, 'Invitation'],
  ['for this user', [], { ...invitation, userProfileId: 7 }, 'Invitation'],
  ['for somebody else', [], { ...invitation, userProfileId: 8 }, 'common.inviteNotOwned'],
  ['gone', [], undefined, 'common.inviteExpiredOrRedeemed'],
  ['without the feature', [invitation], invitation, undefined],
])('A gift invitation %s', (what, own, linked, outcome) => {
  // The title of the row doubles as the switch. With gifting off the dialog has no description,
  // hence the expected undefined, even though both sources know the code.
  const isGiftingEnabled = what !== 'without the feature';
  const { name, params } = giftInviteDestination('ABC', own, linked, { userProfileId: 7, isGiftingEnabled });
  expect(name === 'AlertDialog' ? (params as { descriptionTl?: string }).descriptionTl : name).toBe(outcome);
});

/**
 * Without a role the frame has no sharing field at all, which is how an unshared frame looks.
 */
const frame = (id: number, role?: string) => ({ id, ...(role && { sharing: { role } }) }) as FrameRecord;
// In the third row frame 7 is gone and frames 2 and 3 remain as candidates; 3 wins because it is
// not shared. In the last row the user is a mere member, so nothing replaces it.
test.each([
  [[frame(1), frame(2, 'member')], 2, undefined, 2],
  [[frame(1)], 7, undefined, undefined],
  [[frame(1, 'member'), frame(2, 'owner'), frame(3)], 7, 'shareprompt', 3],
  [[frame(1, 'member'), frame(2, 'owner')], 7, 'shareprompt', 2],
  [[frame(1, 'member')], 7, 'shareprompt', undefined],
])('Case %#: a link to a frame', (frames, frameId, param, id) => {
  expect(linkedFrame(frames, { frameId, ...(param && { param }) })?.id).toBe(id);
});
