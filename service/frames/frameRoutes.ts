/*
 * Answers requests about picture frames: listing them, reading state and settings, passing on
 * commands, renaming, unpairing and assigning playlists. Signed-in handlers that take a frame from
 * the path reach it through `shown`, or through `controlled` where seeing it is not enough, and
 * then change that record in place. Name, location and playlists live on the frame record, while
 * connection, state and the other settings come from its device through `deviceOf`. Because the
 * two are separate, a playlist change has to end with a look at what the device is playing.
 */
import { isTrue, pathNumber, textOf } from '../http/fields';
import { type Call, open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound } from '../http/serviceError';
import { membershipOf } from '../members/frameMemberRoutes';
import { ownerResponse } from '../members/memberships';
import { framesOf, visibleFrame, visiblePlaylist } from '../world/findRecords';
import type { Frame } from '../world/records';
import { announcePlaylistOnFrame } from './announcePlaylistOnFrame';
import { passOnCommand } from './frameCommands';
import { ALL_PLAYLISTS, changeState, connectFrame, deviceOf } from './frameDevice';

/**
 * Reported for a frame whose record holds no software version of its own.
 */
const SOFTWARE_VERSION = '4.12.3';
/**
 * Decimal, so the total of 16 is sent as 16,000,000,000 bytes.
 */
const GIGABYTE = 1e9;
/**
 * Ten minutes: the status list puts `lastConnected` this far before `lastSeen`.
 */
const CONNECTED_FOR_MS = 600_000;

/**
 * Reads the numeric id from `params.frameId`, so a call built by hand, as in `updateFrames`, has
 * to fill that parameter.
 */
const shown = (call: SignedInCall) => visibleFrame(call.world, call.person, pathNumber(call, 'frameId'));

/** A frame that the person may control: their own, or one they help to look after. */
function controlled(call: SignedInCall): Frame {
  const frame = shown(call);
  // Ownership is compared first because an owner need not be among the members. A person without a
  // membership has the role undefined, which is not 'admin' and so is refused as well.
  if (frame.ownerId !== call.person.id && membershipOf(frame, call.person)?.role !== 'admin')
    throw notAllowed('Only the owner and admins can control this frame');
  return frame;
}

function frameResponse(call: SignedInCall, frame: Frame) {
  const { id, frameId, name, location, timezone, model, color, serial, ownerId, members } = frame;
  const isOwner = ownerId === call.person.id;
  // For the owner a frame counts as shared once one member has accepted; open invitations alone do
  // not add the `sharing` field. For anybody else it is shared by definition.
  const isShared = !isOwner || members.some(({ accepted }) => accepted);
  const role = isOwner ? 'owner' : membershipOf(frame, call.person)?.role;
  return {
    id,
    frameId,
    name,
    location,
    timezone,
    model,
    color,
    serial,
    softwareVersion: frame.softwareVersion ?? SOFTWARE_VERSION,
    spaceFree: 11.2 * GIGABYTE,
    spaceTotal: 16 * GIGABYTE,
    userProfileId: ownerId,
    ...(isShared && { sharing: { role, owner: ownerResponse(call, ownerId) } }),
    scheduledPlaylists: [],
    campaigns: [],
  };
}

/**
 * The record's name, location and timezone are spread after the device's settings and so win over
 * values of the same name there.
 */
const settingsResponse = (call: SignedInCall, frame: Frame) => {
  const { settings } = deviceOf(call.world, frame);
  const { name, location, timezone } = frame;
  return { frame: { ...settings.frame, name, location, timezone }, slideshow: settings.slideshow };
};

function setFrameInfo(call: SignedInCall) {
  const frame = controlled(call);
  const { name, location } = call.body;
  // A missing name keeps the old one, but a name that trims to nothing is refused before either
  // field is written. The location has no such check and may be emptied.
  if (name !== undefined && !textOf(name).trim()) throw invalid('name is required');
  if (name !== undefined) frame.name = textOf(name).trim();
  if (location !== undefined) frame.location = textOf(location);
  return { success: true };
}

function unpair(call: SignedInCall) {
  const { world, person, body } = call;
  const frame = shown(call);
  // Comes before the password check, so an admin or member is told that the frame is not theirs,
  // whatever password they send.
  if (frame.ownerId !== person.id) throw notAllowed('Only the owner can unpair this frame');
  if (body.password !== person.password) throw invalid('Invalid Password');
  // `indexOf` compares by identity, so `frame` must be the very record held in `world.frames` and
  // not a copy.
  world.frames.splice(world.frames.indexOf(frame), 1);
  return { success: true };
}

/** One playlist or a list of them: `{ playlistId }` or `[{ playlistId }]`. */
const playlistIds = (value: unknown) =>
  [value ?? []].flat().map(entry => Number((Object(entry) as { playlistId?: unknown }).playlistId));

/** Puts playlists on a frame or takes them off; members do so with what they can see themselves. */
function assignPlaylists(call: SignedInCall) {
  const { world, person, body } = call;
  const frame = shown(call);
  const added = playlistIds(body.add ?? body.update);
  const removed = playlistIds(body.remove);
  // Looks up each added id, even one already on the frame, before anything is changed, so an id
  // that fails the lookup leaves the list as it was. It must also run before the new list is
  // stored, since it picks out the playlists that were not there yet and need announcing.
  const fresh = [...new Set(added)]
    .map(id => visiblePlaylist(world, person, id))
    .filter(({ id }) => !frame.playlistIds.includes(id));
  // `update` replaces the list, `add` and `remove` edit it. With [1, 2] on the frame, adding 3 and
  // removing 1 gives [2, 3], while updating with 3 gives [3]. An id both removed and added stays,
  // because added ids are appended afterwards.
  const kept = body.update ? [] : frame.playlistIds.filter(id => !removed.includes(id));
  frame.playlistIds = [...new Set([...kept, ...added])];
  for (const playlist of fresh) announcePlaylistOnFrame(world, person, frame, playlist);
  // A positive slideshow value is the id of a single playlist. If that playlist has just left the
  // frame, the slideshow switches to `ALL_PLAYLISTS` instead of going on with it.
  const playing = Number(deviceOf(world, frame).state.slideshow.value);
  if (playing > 0 && !frame.playlistIds.includes(playing))
    changeState(world, frame, 'slideshow', ALL_PLAYLISTS);
  return { success: true };
}

/** The older form of the same request, for several frames at once. */
function updateFrames(call: SignedInCall) {
  // Translates comma-separated texts: `frame_pk` '1,2' with `slideshow_list` '4,7' and operation
  // 'add' adds playlists 4 and 7 to frames 1 and 2. Without an operation it is an update, so an
  // empty list then clears the frames.
  const { body } = call;
  const lists = textOf(body.slideshow_list).split(',').filter(Boolean);
  for (const frameId of textOf(body.frame_pk).split(',').filter(Boolean)) {
    const changes = { [textOf(body.operation) || 'update']: lists.map(playlistId => ({ playlistId })) };
    // Keeps the caller's world and person, so the lookups of `assignPlaylists` apply to each frame
    // here too.
    assignPlaylists({ ...call, params: { frameId }, body: changes });
  }
  return { success: true };
}

function switchConnection({ world, body }: Call) {
  // Searches all frames, as this call has no person to limit them by, and matches the text
  // `frameId` such as 'frame-12', not the numeric id.
  const frame = world.frames.find(({ frameId }) => frameId === body.frameId);
  if (!frame) throw notFound('Frame');
  connectFrame(world, frame, isTrue(body.online));
  return { frameId: frame.frameId, online: isTrue(body.online) };
}

/**
 * Despite its name, the `{frameId}` in the path is filled with the frame's numeric `id`.
 */
const SHARED = '/api/v3/shared-frames/{frameId}';

export const frameRoutes: Route[] = [
  signedIn('GET /api/v2/frames', call => ({
    frames: framesOf(call.world, call.person).map(frame => frameResponse(call, frame)),
  })),
  signedIn('GET /api/v2/frames/status', ({ world, person }) => ({
    frames: framesOf(world, person).map(frame => {
      // A connected frame counts as seen right now; for a disconnected one the stored time stands.
      const { online, lastSeen } = deviceOf(world, frame);
      const seen = online ? Date.now() : lastSeen;
      // A frame that was last seen as it connected would count as still connected.
      return { framePk: frame.id, connected: online, lastConnected: seen - CONNECTED_FOR_MS, lastSeen: seen };
    }),
  })),
  signedIn(`GET ${SHARED}/state`, call => deviceOf(call.world, shown(call)).state),
  signedIn(`POST ${SHARED}/command`, call => {
    // `controlled` is evaluated as an argument, so a refused person's command never reaches
    // `passOnCommand`.
    passOnCommand(call.world, controlled(call), call.body);
    return { success: true };
  }),
  signedIn('GET /api/v1/frames/{frameId}/settings', call => ({
    settings: settingsResponse(call, shown(call)),
  })),
  signedIn(`GET ${SHARED}/settings`, call => settingsResponse(call, shown(call))),
  signedIn(`POST ${SHARED}/settings`, setFrameInfo),
  signedIn('POST /api/v1/frames/{frameId}/unpair', unpair),
  signedIn(`POST ${SHARED}/playlists`, assignPlaylists),
  signedIn('POST /api/d/frame/update', updateFrames),
  signedIn('POST /api/v1/frames/serial/{serial}/event', ({ params }) => ({
    success: true,
    serial: params.serial,
  })),
  open('POST /desk/frame-connection', switchConnection),
];
