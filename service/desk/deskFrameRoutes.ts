/*
 * Shows frames to the desk and plays what happens at a frame itself. A view joins the stored
 * record of a frame with the state and settings of its device. A change either goes through that
 * device or leaves unaltered as a frameChange event of the world.
 */
import { changeSettings, changeState, deviceOf } from '../frames/frameDevice';
import { requiredText, textOf } from '../http/fields';
import { type Call, open, type Route } from '../http/routes';
import { framesOf } from '../world/findRecords';
import type { Frame } from '../world/records';
import type { World } from '../world/world';
import { namedPerson } from './namedPerson';

export type FrameView = ReturnType<typeof frameView>;

function frameView(world: World, frame: Frame) {
  const { id, frameId, name, ownerId, model, timezone } = frame;
  const { online, state, settings, lastKey } = deviceOf(world, frame);
  return {
    id,
    frameId,
    name,
    ownerId,
    model,
    online,
    lastKey,
    power: state.power.value,
    orientation: state.orientation.value,
    playing: world.playlists.find(playlist => playlist.id === state.slideshow.value)?.name,
    settings: { timezone, ...settings.frame, ...settings.slideshow },
  };
}

/**
 * Somebody handles the frame itself. A report with a time of its own, or with ready-made text, only goes out as it
 * is: that plays late and garbled ones.
 */
function changeFrame({ world, body }: Call) {
  const { changeDetails = {}, changedAt } = body;
  const report = {
    frameId: requiredText(body, 'frameId'),
    changeType: textOf(body.changeType) || 'state',
    changeDetails: typeof changeDetails === 'string' ? changeDetails : JSON.stringify(changeDetails),
    changedAt: Number(changedAt) || Date.now(),
  };
  const frame = world.frames.find(({ frameId }) => frameId === report.frameId);
  // For a known frame, { power: 'off' } passes on to the device below. The same details with a
  // changedAt, as a string, or for an unknown frameId are emitted as they stand and skip the
  // device.
  if (!frame || changedAt !== undefined || typeof changeDetails === 'string') {
    world.events.emit('frameChange', report);
    return report;
  }
  // Object() turns null into an empty object, which would otherwise make the destructuring throw.
  // Volume and shuffle are split off because they are settings and not state.
  const { volume, shuffle, ...state } = Object(changeDetails);
  for (const name of ['power', 'orientation', 'slideshow'] as const) {
    // Tests for the name and not the value, so a false or null that was sent still reaches the
    // device.
    if (name in state) changeState(world, frame, name, state[name]);
  }
  if (volume !== undefined) changeSettings(world, frame, 'frame', { volume });
  if (shuffle !== undefined) changeSettings(world, frame, 'slideshow', { shuffle });
  return report;
}

export const deskFrameRoutes: Route[] = [
  open('GET /desk/frames', call => {
    // Without a username the frames of all people are listed.
    const frames = call.query.has('username') ? framesOf(call.world, namedPerson(call)) : call.world.frames;
    return frames.map(frame => frameView(call.world, frame));
  }),
  open('POST /desk/frame-change', changeFrame),
];
