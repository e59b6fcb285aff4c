/*
 * Holds the state of a search for frames that can be paired. While the search runs, services are
 * collected one by one; its success brings a list of its own, and `frames` is built from that by
 * joining each service with the spec of its model. Start, success, error and logout all begin from
 * the initial values, so nothing of an earlier search is left over.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { frameSpecOf } from '@/core/frames/frameModels';
import type { DiscoveredFrame, FrameSpecs, PairingService } from '@/core/records/frameSpecRecords';
import type { RequestMeta } from '@/core/records/requestMeta';

export interface FramePairingState {
  /** What the last completed search found. */
  frames: DiscoveredFrame[];
  specs: FrameSpecs;
  /** What the running search has found so far. */
  services: PairingService[];
  meta: RequestMeta;
}

const initialState: FramePairingState = {
  frames: [],
  specs: {},
  services: [],
  meta: { loading: false, error: '' },
};

const searching: FramePairingState = { ...initialState, meta: { loading: true, error: '' } };

function processService({ name, txt = {} }: PairingService, specs: FrameSpecs): DiscoveredFrame {
  const spec = frameSpecOf(specs, txt.model) ?? {};
  // `||` rather than `??`, because a service can report an empty color. A model with no colors
  // ends at black: the color picks the key in `photo`, so Classic shows its `black` picture.
  const color = txt.color || spec.colors?.[0] || 'black';
  const serial = txt.serialNumber ?? '';
  // The spec is spread first so that the fields below win over its own. It also carries `series`
  // along, by which `processServices` drops signage.
  return {
    ...spec,
    modelName: spec.name ?? '',
    photo: spec.photo?.[color] ?? '',
    id: serial,
    serial,
    serviceName: name,
  };
}

/** Signage is set up elsewhere and not offered. */
const processServices = (services: PairingService[], specs: FrameSpecs) =>
  services.map(service => processService(service, specs)).filter(({ series }) => series !== 'signage');

export function framePairing(state: FramePairingState = initialState, action: Action): FramePairingState {
  switch (action.type) {
    case types.FRAME_DISCOVER_START:
    case types.FRAME_DISCOVER_STARTED_SUCCESS:
      return searching;
    case types.FRAME_DISCOVER_STARTED:
      // The response may come after the search has ended.
      return state.meta.loading ? { ...state, specs: action.payload.specs ?? {} } : state;
    case types.FRAME_DISCOVER_RESOLVED_SUCCESS:
      return { ...state, services: [...state.services, action.payload.service] };
    case types.FRAME_DISCOVER_REMOVED: {
      const { name } = action.payload.service;
      // A removal is matched by service name, which is why each frame keeps it beside its serial.
      return { ...state, frames: state.frames.filter(({ serviceName }) => serviceName !== name) };
    }
    case types.FRAME_DISCOVER_SUCCESS: {
      const { services, specs } = action.payload;
      return { ...initialState, specs, frames: processServices(services, specs) };
    }
    case types.FRAME_DISCOVER_ERROR:
      return { ...initialState, meta: { loading: false, error: action.payload.error } };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
