/*
 * Builds the object of requests that deal with frames: lists, states, settings, playlists, model
 * data and pairing. The factory closes over one callApi, and the requests defined here keep
 * nothing between calls, so none of them has to run before another. A request usually goes through
 * a typed call, then a step that checks or reshapes the answer, with failures handed to wrapped.
 * getFrameState is the exception, as it turns a failure into an assumed state.
 */
import { FRAME_ORIENTATION, FRAME_PAIRING_EVENT_TYPE, FRAME_POWER } from '@/core/frames/frameConstants';
import type { UnpairResponse } from '@/core/payloads/frameSettingsPayloads';
import type { LastAccessedFrameResponse } from '@/core/payloads/framesPayloads';
import type {
  FrameCommand,
  FramePowerValue,
  FrameRecord,
  FrameState,
  FramesStatusResponse,
} from '@/core/records/frameRecords';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import type { FrameBezelDimensions, FrameColorNames, FrameSpecs } from '@/core/records/frameSpecRecords';
import type { AssignmentOperation, Playlist } from '@/core/records/playlistRecords';
import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { createFrameSharingRequests } from './frameSharingRequests';
import { type Path, path } from './path';
import { records, requirePlaylists } from './recordLists';

/**
 * Lets callers pass one id or several: 5 becomes [5] and joins to '5', while [5, 6] is returned as
 * it is and joins to '5,6'.
 */
const asList = <Value>(value: Value | Value[]) => (Array.isArray(value) ? value : [value]);

/** What counts while the service does not tell; stamped 0, so that it never takes the place of a known value. */
const assumedState = (power: FramePowerValue): FrameState => ({
  slideshow: { value: -1, timestamp: 0 },
  orientation: { value: FRAME_ORIENTATION.PORTRAIT, timestamp: 0 },
  power: { value: power, timestamp: 0 },
});

/** The frame models have a service of their own, which asks for no token. */
const readSpecs = <Specs>(callApi: CallApi, path: Path) =>
  callApi<Specs>('GET', path, { baseUrl: config.urls.specsApi }).then(requireRecord).catch(wrapped);

/**
 * Stops ids that are 0, NaN or absent before they become part of a path; a negative number passes.
 * The throw is synchronous, so callers are declared async to turn it into a rejected promise.
 */
function requireFrameId(frameId: number) {
  if (!frameId) throw new Error(`Invalid Frame Id: ${frameId}`);
}

/**
 * The sharing requests are spread first, so a member below with the same name as one of them would
 * replace it.
 */
export const createFramesMember = (callApi: CallApi) => ({
  ...createFrameSharingRequests(callApi),

  // An answer without frames gives undefined rather than an empty list, so callers have to tell
  // the two apart. As wrapped is the second argument of then, it sees failures of the call but not
  // an error thrown while the records are built.
  getFrames: (token: string) =>
    callApi<{ frames?: FrameRecord[] }>('GET', path`/v2/frames/`, { token }).then(
      ({ frames }) => frames && records(frames, 'id', { frameId: '', name: '', model: '' }),
      wrapped,
    ),
  // The catch stands after requireRecord, so an error from that check is wrapped just like a
  // refused call.
  getFramesStatus: (token: string) =>
    callApi<FramesStatusResponse>('GET', path`/v2/frames/status`, { token })
      .then(requireRecord)
      .catch(wrapped),
  getSharedFramePlaylists: (token: string, frameId: number) =>
    callApi<Playlist[]>('GET', path`/v3/shared-frames/${frameId}/playlists/`, { token })
      .then(requirePlaylists)
      .catch(wrapped),

  getSpecs: () => readSpecs<FrameSpecs>(callApi, path`/v1/frame-models/`),
  getFrameBezelDimensions: () => readSpecs<FrameBezelDimensions>(callApi, path`/v1/frame-bezel-dimensions/`),
  getSpecColors: () => readSpecs<FrameColorNames>(callApi, path`/v1/frame-colors`),

  /** The older way to assign playlists. */
  update: (
    token: string,
    frameIds: number | number[],
    playlistIds: number | number[],
    operation = 'update',
  ) =>
    callApi('POST', path`/d/frame/update/`, {
      token,
      data: {
        frame_pk: asList(frameIds).join(','),
        slideshow_list: asList(playlistIds).join(','),
        operation,
      },
    }).then(() => true, wrapped),
  /** One request a frame; those that were accepted stay when another one fails. */
  updateShared: (
    token: string,
    frameIds: number | number[],
    playlistIds: number | number[],
    operation: AssignmentOperation | 'update' = 'update',
  ) => {
    // The operation becomes the key of the body. With 'update', the list [3, 4] gives { update: [{
    // playlistId: 3 }, { playlistId: 4 }] }, whereas the single id 3 gives { update: { playlistId:
    // 3 } } without an array. An empty list is sent as an empty array.
    const data = {
      [operation]: Array.isArray(playlistIds)
        ? playlistIds.map(playlistId => ({ playlistId }))
        : { playlistId: playlistIds },
    };
    // All requests start at once and share the same data object. allSettled waits for the last of
    // them and swallows refusals, so the second pass with Promise.all is what brings a refusal
    // back to the caller. With no frame ids nothing is sent and the result is still true.
    const requests = asList(frameIds).map(frameId =>
      callApi('POST', path`/v3/shared-frames/${frameId}/playlists`, { token, data }),
    );
    // Whoever reads the lists after a refusal wants what the other frames have taken by then.
    return Promise.allSettled(requests)
      .then(() => Promise.all(requests))
      .then(() => true, wrapped);
  },

  /** Never fails: a frame that cannot be read counts as switched off. */
  getFrameState: (token: string, frameId: number): Promise<FrameState & { frameId?: number }> =>
    callApi<FrameState>('GET', path`/v3/shared-frames/${frameId}/state`, { token }).then(
      response => ({ ...assumedState(FRAME_POWER.ON), ...response }),
      () => ({ frameId, ...assumedState(FRAME_POWER.OFF) }),
    ),
  sendFrameCommand: (token: string, frameId: number, command: FrameCommand) =>
    callApi('POST', path`/v3/shared-frames/${frameId}/command`, { token, data: command }).then(
      () => true,
      wrapped,
    ),

  // Being async matters here: a bad id reaches the caller as a rejection, not as an exception at
  // the call. That error bypasses wrapped. The settings are unpacked from their envelope and may
  // be undefined.
  getFrameSettings: async (token: string, frameId: number) => {
    requireFrameId(frameId);
    return callApi<{ settings?: FrameSettingsData }>('GET', path`/v1/frames/${frameId}/settings`, {
      token,
    }).then(response => response.settings, wrapped);
  },
  // Here the answer itself is the settings object, with no envelope around it, so the whole answer
  // goes through requireRecord.
  getSharedFrameSettings: async (token: string, frameId: number) => {
    requireFrameId(frameId);
    return callApi<FrameSettingsData>('GET', path`/v3/shared-frames/${frameId}/settings`, { token })
      .then(requireRecord)
      .catch(wrapped);
  },
  // Name and location travel together in each call, next to an empty data object, so a caller that
  // changes one of them passes the other too.
  setFrameInfo: (token: string, frameId: number, name: string, location: string) =>
    callApi('POST', path`/v3/shared-frames/${frameId}/settings`, {
      token,
      data: { name, location, data: {} },
    }).then(() => true, wrapped),
  unpair: (token: string, frameId: number, password: string) =>
    callApi<UnpairResponse>('POST', path`/v1/frames/${frameId}/unpair`, { token, data: { password } })
      .then(requireRecord)
      .catch(wrapped),

  getLastAccessedFrame: (token: string) =>
    callApi<LastAccessedFrameResponse>('GET', path`/v1/users/details?name=last_accessed_frame`, { token })
      .then(requireRecord)
      .catch(wrapped),
  // The caller chooses the name; getLastAccessedFrame asks for last_accessed_frame, so a value
  // meant for it has to use that name. Resolves with the answer of the call, not with true.
  updateLastAccessedFrame: (token: string, name: string, value: number | string) =>
    callApi('POST', path`/v1/users/details`, { token, data: { name, value } }).catch(wrapped),

  /** Makes the frame show its pairing page; the serial number comes from the local network. */
  sendFramePairingEvent: (token: string, serial: string) =>
    callApi('POST', path`/v1/frames/serial/${serial}/event`, {
      token,
      data: { type: FRAME_PAIRING_EVENT_TYPE },
    }).catch(wrapped),
});
