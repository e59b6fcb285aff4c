import type { EventChannel, SagaIterator } from 'redux-saga';
import { call, fork, put, take } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { pairableFrame } from '@/i18n/forms/validators';
import { config } from '@/platform/appConfig';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';
import { zeroconf } from './zeroconf';

function* forward(events: EventChannel<Action>) {
  try {
    while (true) yield* put(yield* take(events));
  } finally {
    events.close();
  }
}

const discoveryFailed = (error: unknown) =>
  ({ type: types.FRAME_DISCOVER_ERROR, payload: { error } }) as const;

/** Stays to pass the network's reports on until the next search begins or the user signs out. */
export function* startDiscoverFrame(): SagaIterator {
  yield* fork(forward, zeroconf.events());
  try {
    zeroconf.start();
    const specs = yield* call(Lumora.frames.getSpecs);
    yield* put({ type: types.FRAME_DISCOVER_STARTED, payload: { specs } });
  } catch (error) {
    yield* put(discoveryFailed(error));
  }
}

export function* stopDiscoverFrame(): SagaIterator {
  try {
    zeroconf.stop();
    yield* put({ type: types.FRAME_DISCOVER_STOPPED });
  } catch (error) {
    yield* put(discoveryFailed(error));
  }
}

export function* discoverFrameResolved({
  payload: { service },
}: ActionOf<'FRAME_DISCOVER_RESOLVED'>): SagaIterator {
  if (pairableFrame(service))
    yield* put({ type: types.FRAME_DISCOVER_RESOLVED_SUCCESS, payload: { service } });
}

export const getDiscoveredFrame = requestHandler('GET_DISCOVERED_FRAMES', {
  send: () => Lumora.frames.getSpecs(),
  succeeded: (specs, { payload }) => ({
    type: types.FRAME_DISCOVER_SUCCESS,
    payload: { services: payload.services.filter(pairableFrame), specs },
  }),
  failed: discoveryFailed,
});

/** The URL carries the session token, so it goes to the caller alone. */
export const getPairingWebAppURL = requestHandler('GET_PAIRING_WEBAPP_URL', {
  send: async (token, { serial }) =>
    `${config.urls.pairingWebappUrl}/app/v2/#/input/${token}/${encodeURIComponent(serial)}`,
  succeeded: () => ({ type: types.GET_PAIRING_WEBAPP_URL_SUCCESS }),
  resolve: url => url,
  logged: 'pair_frame',
  failed: discoveryFailed,
});

export const sendFramePairingEvent = requestHandler('SEND_FRAME_PAIRING_EVENT', {
  send: async (token, { serial }) => {
    if (!serial) throw new Error('No serial number');
    return Lumora.frames.sendFramePairingEvent(token, serial);
  },
  succeeded: () => ({ type: types.SEND_FRAME_PAIRING_EVENT_SUCCESS }),
  resolve: () => ({}),
  failed: error => ({ type: types.SEND_FRAME_PAIRING_EVENT_ERROR, payload: { error } }),
  reject: error => ({ error }),
});

const getWiFiSSID = requestHandler('GET_WIFISSID', {
  send: () => Lumora.network.getWiFiSSID(),
  succeeded: ssid => ({ type: types.GET_WIFISSID_SUCCESS, payload: { ssid } }),
  failed: error => ({ type: types.GET_WIFISSID_ERROR, payload: { error } }),
});

export const framePairingBindings = [
  latest('FRAME_DISCOVER_START', startDiscoverFrame),
  latest('FRAME_DISCOVER_STOP', stopDiscoverFrame),
  latest('FRAME_DISCOVER_RESOLVED', discoverFrameResolved),
  latest('GET_DISCOVERED_FRAMES', getDiscoveredFrame),
  latest('GET_PAIRING_WEBAPP_URL', getPairingWebAppURL),
  latest('SEND_FRAME_PAIRING_EVENT', sendFramePairingEvent),
  latest('GET_WIFISSID', getWiFiSSID),
];
