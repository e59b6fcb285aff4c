/*
 * Builds the table of requests and expected results for shared frames, gifts from creation to
 * redemption, and hosted events. A row is a function paired with a value or matcher, and the small
 * functions above the table look up frames, gifts and guests when a row's function runs, not when
 * the module loads. Three async helpers carry out the steps a later request depends on:
 * `removedFrame` ends a membership, `redeem` attaches a gift to a frame, and `postedCover` uploads
 * a picture. Rows choose who is asking through the name given to `token`, so one frame or gift is
 * seen from several sides.
 */
import { Lumora } from '../lumora';
import {
  anything,
  event,
  found,
  frame,
  gift,
  having,
  listOf,
  memberId,
  number,
  playlist,
  postFile,
  type Rows,
  text,
  token,
  uploadPolicy,
  url,
} from './serviceUnderTest';

/**
 * Names the frame used by the membership rows, where the sharing itself is tested. Rows about
 * playlists, settings and commands use the default `frame()` instead. It is a function so that the
 * lookup waits until a row runs.
 */
const bedroom = () => frame("Ruth's Bedroom");
/**
 * Builds the payload for appointing, demoting and removing a member, and for leaving the frame.
 * The first three send it with the default token, while `leaveSharedFrame` sends the same member
 * id with Ruth's own. The invitation rows call `memberId` directly with `false` as second
 * argument.
 */
const selected = () => ({ selectedMemberId: memberId(bedroom()) });
/**
 * Can be a constant, unlike the helpers around it, since it holds only literals and needs no
 * lookup in the service's data.
 */
const audience = { existingFriend: true, allSelected: [{ username: 'priya@frames.lumora.example' }] };
/**
 * Fits the `slideshow` and `orientation` parts of a frame's state, where only the timestamp is
 * checked. The `power` part has its own matcher in the row, because its value has to be 'on' as
 * well.
 */
const statePart = having({ timestamp: number });
/**
 * Shared by `getFrameSettings` and `getSharedFrameSettings`, so both routes must give the same
 * shape for the default frame. The name is pinned to 'Living Room'; volume, sleep interval and
 * display duration are matched with `text`, not `number`, so a numeric answer there is not what
 * the rows describe.
 */
const frameSettings = having({
  frame: having({ name: 'Living Room', location: text, timezone: text, volume: text, sleepInterval: text }),
  slideshow: having({ shuffle: text, photoFit: text, transitionType: text, displayDuration: text }),
});

/**
 * Puts a frame on Ruth's list of unshared frames and returns its entry. `getUnsharedFrames` uses
 * it only for that effect and then asks for the list again, while `removeUnsharedFrame` needs the
 * `id` of the returned entry.
 */
async function removedFrame() {
  // The default user removes the member here, and the list below is read with Ruth's token. The
  // removal must be awaited: read too early, the list might not yet contain the frame.
  await Lumora.frames.removeFrameMember(token(), selected(), bedroom().id);
  // Takes the first entry of the list without comparing it with `bedroom()`. That holds as long as
  // Ruth has no other unshared frame listed ahead of it.
  return found((await Lumora.frames.getUnsharedFrames(token('ruth')))[0]);
}

/**
 * Identifies one greeting by its gift and its own id. The two delete rows send it as it is;
 * `getUploadURL` spreads it and adds `type: 'video'`, and `updateGreetings` spreads it and adds a
 * new message. Both ids come from the same gift, so they belong together.
 */
const greetingKey = () => ({ giftId: gift().id, greetingId: found(gift().greetings[0]).id });
/**
 * Supplies the first contributor of the default gift. `removeGiftContributor` uses its `id` with
 * the default token, whereas the invitation rows use its `code` with Daniel's token, so the order
 * of the gift's helpers matters to them.
 */
const helper = () => found(gift().helpers[0]);
/**
 * Used twice in the `getUploadURL` row: although the request says `type: 'video'`, the expected
 * answer has a target for the image as well as one for the video.
 */
const uploadTarget = having({ s3UploadUrl: url, batchUploadId: text });
/**
 * Left as a plain object, and each of the two invitation rows wraps it in `having`:
 * `getGiftInvites` expects it inside a one-entry array, `getGiftInvite` on its own. Both dates are
 * null, so an invitation already accepted or declined does not match.
 */
const giftInvitation = {
  contributorCode: text,
  giftId: number,
  senderFirstName: 'Hannah',
  recipientFirstName: 'Margaret',
  acceptedDate: null,
  declinedDate: null,
};

/**
 * Redeems the default gift on Katrin's behalf and returns the frame it went to. `getFrameGift` and
 * `getFrameGreetings` await it before asking, because they look the gift up through that frame. In
 * the `redeemGiftCode` row the `text` matcher therefore meets the frame id, not the service's
 * answer; a rejected request still fails the row, since the rejection passes through.
 */
async function redeem() {
  // Renames the gift's fields while unpacking them, so that the payload below can use shorthand:
  // `recipientEmail` becomes `giftEmail` and `code` becomes `giftCode`.
  const { recipientEmail: giftEmail, code: giftCode } = gift();
  // Takes `frameId`, not the `id` that the other frame calls pass. The two differ in kind: the
  // `getFrames` row expects `id` to be a number and `frameId` to be text.
  const { frameId } = frame('Wohnzimmer');
  // The token is Katrin's, and the two rows that read the result use hers too. The answer is not
  // kept; what matters is that it has arrived before the function returns.
  await Lumora.gifting.redeemGiftCode(token('katrin'), { frameId, giftEmail, giftCode });
  // Returning the id spares the callers a second lookup and ties their request to the very frame
  // that was redeemed.
  return frameId;
}

/**
 * Expected after creating, showing and opening an event, and it demands the status 'open' each
 * time. `closeEventId` cannot share it, as its row expects 'closed'.
 */
const hostedEvent = having({ eventHostId: number, playlistId: number, status: 'open', qrCodeUrl: url });
/**
 * Gives the first guest of the default event. The ban row and the removal row each wrap it in an
 * array, since their payloads take lists of guest ids.
 */
const guestId = () => found(event().guests[0]).id;

/**
 * Goes through the first two of three steps for a new cover: obtain a policy, then post the file
 * under it. The third, `activateCoverUrl`, is the request its row tests, and it takes the object
 * returned here as its payload.
 */
async function postedCover() {
  // Supplies both the policy for posting and the upload id. They have to come from one answer,
  // because the id returned at the end stands for the file posted in between.
  const policy = await Lumora.events.coverUrlPolicy(token(), event().id);
  // This `uploadPolicy` is a property of the answer, not the imported matcher of the same name
  // that the `coverUrlPolicy` row uses. The post is awaited so that activation is not requested
  // before the file has been sent.
  await postFile(policy.uploadPolicy);
  // `uploadId` is optional by its type, so it passes through `found` before going into the
  // payload.
  return { uploadId: found(policy.uploadId) };
}

/** Frames, gifts and hosted events. */
export const frameAndGiftRequests: Rows = {
  frames: {
    getUnsharedFrames: [
      async () => (await removedFrame()) && Lumora.frames.getUnsharedFrames(token('ruth')),
      listOf({ id: number, model: text, color: text, ownerFirstName: 'Hannah' }),
    ],
    removeUnsharedFrame: [
      async () => Lumora.frames.removeUnsharedFrame(token('ruth'), (await removedFrame()).id),
      undefined,
    ],
    getFrameInvites: [
      () => Lumora.frames.getFrameInvites(token('daniel')),
      listOf({
        framePk: number,
        memberId: number,
        role: 'member',
        frameName: text,
        model: text,
        color: text,
      }),
    ],
    acceptFrameInvite: [
      () => Lumora.frames.acceptFrameInvite(token('daniel'), memberId(bedroom(), false)),
      anything,
    ],
    rejectFrameInvite: [
      () => Lumora.frames.rejectFrameInvite(token('daniel'), memberId(bedroom(), false)),
      anything,
    ],
    getFrameMembers: [
      () => Lumora.frames.getFrameMembers(token(), bedroom().id),
      having({ owner: anything, contributors: [anything], invites: [anything], contributorsLimit: number }),
    ],
    getSharableFrameFriends: [
      () => Lumora.frames.getSharableFrameFriends(token(), bedroom().id),
      having({ friends: listOf({ fullName: text }) }),
    ],
    inviteFrameAudience: [() => Lumora.frames.inviteFrameAudience(token(), audience, bedroom().id), anything],
    appointFrameAdmin: [() => Lumora.frames.appointFrameAdmin(token(), selected(), bedroom().id), anything],
    demoteFrameAdmin: [() => Lumora.frames.demoteFrameAdmin(token(), selected(), bedroom().id), anything],
    removeFrameMember: [() => Lumora.frames.removeFrameMember(token(), selected(), bedroom().id), anything],
    leaveSharedFrame: [
      () => Lumora.frames.leaveSharedFrame(token('ruth'), selected(), bedroom().id),
      anything,
    ],
    getFrames: [
      () => Lumora.frames.getFrames(token('ruth')),
      [
        having({
          id: number,
          frameId: text,
          name: "Ruth's Bedroom",
          model: text,
          serial: text,
          softwareVersion: text,
          sharing: having({ role: 'member', owner: having({ firstName: 'Hannah' }) }),
        }),
      ],
    ],
    getFramesStatus: [
      () => Lumora.frames.getFramesStatus(token()),
      having({ frames: listOf({ framePk: number, connected: false, lastSeen: number }) }),
    ],
    getSharedFramePlaylists: [
      () => Lumora.frames.getSharedFramePlaylists(token(), frame().id),
      listOf({ id: number, name: 'Living Room', type: 'normal', picture_count: 50 }),
    ],
    getSpecs: [
      () => Lumora.frames.getSpecs(),
      having({
        'K09C-01': anything,
        'K15T-01': having({
          name: text,
          locales: having({ en: text, de: text }),
          photo: having({ walnut: url }),
          bezel: having({ walnut: { portrait: url, landscape: url } }),
          features: expect.arrayContaining(['touch']),
          minVersionSupported: text,
        }),
      }),
    ],
    getFrameBezelDimensions: [
      () => Lumora.frames.getFrameBezelDimensions(),
      having({
        'k15t-01-walnut-portrait': having({ width: number, height: number, top: number, left: number }),
      }),
    ],
    getSpecColors: [() => Lumora.frames.getSpecColors(), having({ walnut: having({ en: 'Walnut' }) })],
    update: [() => Lumora.frames.update(token(), frame().id, [playlist().id], 'update'), true],
    updateShared: [() => Lumora.frames.updateShared(token(), frame().id, [playlist().id], 'remove'), true],
    getFrameState: [
      () => Lumora.frames.getFrameState(token(), frame().id),
      { slideshow: statePart, orientation: statePart, power: having({ value: 'on', timestamp: number }) },
    ],
    sendFrameCommand: [
      () =>
        Lumora.frames.sendFrameCommand(token(), frame().id, {
          category: 'remoteControl',
          data: '{"button":"screenOff"}',
        }),
      true,
    ],
    getFrameSettings: [() => Lumora.frames.getFrameSettings(token(), frame().id), frameSettings],
    getSharedFrameSettings: [() => Lumora.frames.getSharedFrameSettings(token(), frame().id), frameSettings],
    setFrameInfo: [() => Lumora.frames.setFrameInfo(token(), frame().id, 'Hall', 'Madison'), true],
    unpair: [() => Lumora.frames.unpair(token(), frame().id, 'lumora123'), having({ success: true })],
    getLastAccessedFrame: [
      () => Lumora.frames.getLastAccessedFrame(token()),
      having({ last_accessed_frame: text }),
    ],
    updateLastAccessedFrame: [
      () => Lumora.frames.updateLastAccessedFrame(token(), 'last_accessed_frame', frame().id),
      anything,
    ],
    sendFramePairingEvent: [() => Lumora.frames.sendFramePairingEvent(token(), 'LM15N4V7X2'), anything],
  },
  gifting: {
    getGifts: [
      () => Lumora.gifting.getGifts(token()),
      listOf({
        id: number,
        playlistId: number,
        giftCode: text,
        recipient: having({ fullName: text, email: text }),
        sender: { userProfileId: number },
        occasion: { name: 'Birthday', timezone: text, date: '' },
        isCompleted: true,
      }),
    ],
    createGift: [
      () => Lumora.gifting.createGift(token(), { recipientName: 'Ann', recipientEmail: 'ann@mail.example' }),
      { giftId: number, playlistId: number, giftCode: expect.stringMatching(/^[0-9A-Z]{8}$/) },
    ],
    updateGift: [() => Lumora.gifting.updateGift(token(), gift().id, { occasionDate: '' }), true],
    deleteGift: [() => Lumora.gifting.deleteGift(token(), gift().id), true],
    createGreetings: [
      () => Lumora.gifting.createGreetings(token(), { giftId: gift().id, message: 'Hi' }),
      having({ greetingId: number }),
    ],
    getGreetings: [
      () => Lumora.gifting.getGreetings(token(), gift().id),
      [having({ greetingId: number, message: text, isVideo: 0 })],
    ],
    getUploadURL: [
      () => Lumora.gifting.getUploadURL(token(), { ...greetingKey(), type: 'video' }),
      { image: uploadTarget, video: uploadTarget },
    ],
    updateGreetings: [
      () => Lumora.gifting.updateGreetings(token(), { ...greetingKey(), message: 'Hello' }),
      having({ message: 'Hello' }),
    ],
    deleteGreetings: [() => Lumora.gifting.deleteGreetings(token(), greetingKey()), anything],
    deleteGreetingMedia: [() => Lumora.gifting.deleteGreetingMedia(token(), greetingKey()), anything],
    getGiftContributors: [
      () => Lumora.gifting.getGiftContributors(token(), gift().id),
      [having({ contributorId: number, contributorUsername: text, fullName: text, acceptedDate: null })],
    ],
    addGiftContributor: [
      () => Lumora.gifting.addGiftContributor(token(), gift().id, { usernames: ['ruth', 'nobody'] }),
      [having({ success: true }), { success: false, reason: text }],
    ],
    removeGiftContributor: [
      () => Lumora.gifting.removeGiftContributor(token(), gift().id, helper().id),
      true,
    ],
    getGiftInvites: [() => Lumora.gifting.getGiftInvites(token('daniel')), [having(giftInvitation)]],
    getGiftInvite: [
      () => Lumora.gifting.getGiftInvite(token('daniel'), helper().code),
      having(giftInvitation),
    ],
    acceptGiftInvite: [() => Lumora.gifting.acceptGiftInvite(token('daniel'), helper().code), anything],
    declineGiftInvite: [() => Lumora.gifting.declineGiftInvite(token('daniel'), helper().code), anything],
    redeemGiftCode: [redeem, text],
    getFrameGift: [
      async () => Lumora.gifting.getFrameGift(token('katrin'), await redeem()),
      having({ id: number, owner: { firstName: 'Hannah', lastName: 'Brooks' } }),
    ],
    getFrameGreetings: [
      async () => Lumora.gifting.getFrameGreetings(token('katrin'), await redeem()),
      [having({ message: text, firstName: 'Hannah', occasion: 'Birthday' })],
    ],
    getGiftFlags: [
      () => Lumora.gifting.getGiftFlags(token(), gift().id),
      { isCompleted: true, isSkippedContributors: false },
    ],
    setGiftFlags: [
      () => Lumora.gifting.setGiftFlags(token(), gift().id, { isSkippedContributors: true }),
      { isCompleted: true, isSkippedContributors: true },
    ],
    getFramesNoGiftingSupport: [
      () => Lumora.gifting.getFramesNoGiftingSupport(token()),
      expect.arrayContaining([text]),
    ],
  },
  events: {
    createEvent: [() => Lumora.events.createEvent(token(), { name: 'Picnic', password: 'a' }), hostedEvent],
    listHostedEvents: [
      () => Lumora.events.listHostedEvents(token()),
      listOf({ eventHostId: number, playlistId: number, passwordHash: 'crescent' }),
    ],
    showEventById: [() => Lumora.events.showEventById(token(), event().id), hostedEvent],
    updateEventById: [
      () => Lumora.events.updateEventById(token(), event().id, { coverMessage: 'Hi' }),
      having({ coverMessage: 'Hi', playlistId: number }),
    ],
    deleteEventId: [() => Lumora.events.deleteEventId(token(), event().id), { eventId: number }],
    openEventId: [() => Lumora.events.openEventId(token(), event().id), hostedEvent],
    closeEventId: [() => Lumora.events.closeEventId(token(), event().id), having({ status: 'closed' })],
    archiveEventId: [() => Lumora.events.archiveEventId(token(), event().id), anything],
    inviteByEventId: [
      () => Lumora.events.inviteByEventId(token(), event().id, { emails: ['a@mail.example'] }),
      anything,
    ],
    listEventIdMembers: [
      () => Lumora.events.listEventIdMembers(token(), event().id),
      listOf({ eventGuestId: number, contributorId: number, email: text, status: 'active' }),
    ],
    banOrUnBanMemberEventId: [
      () => Lumora.events.banOrUnBanMemberEventId(token(), event().id, { ban: [guestId()], unban: [] }),
      listOf({ status: 'banned' }),
    ],
    removeMembersEventId: [
      () => Lumora.events.removeMembersEventId(token(), event().id, { eventGuestIds: [guestId()] }),
      [anything],
    ],
    listCensoredContents: [
      () => Lumora.events.listCensoredContents(token(), event().id),
      listOf({ eventCensoredContentId: number, senderEmail: text, thumbnailUrl: url, orientation: anything }),
    ],
    acceptOrRejectContents: [
      () =>
        Lumora.events.acceptOrRejectContents(token(), event().id, {
          accept: [found(event().waiting[0]).id],
          reject: [],
        }),
      anything,
    ],
    coverUrl: [() => Lumora.events.coverUrl(token(), event().id), { url }],
    coverUrlPolicy: [() => Lumora.events.coverUrlPolicy(token(), event().id), uploadPolicy],
    activateCoverUrl: [
      async () => Lumora.events.activateCoverUrl(token(), event().id, await postedCover()),
      { url },
    ],
  },
};
