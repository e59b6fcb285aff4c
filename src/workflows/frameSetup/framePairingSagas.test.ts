import { takeEvery } from 'redux-saga/effects';
import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { config } from '@/platform/appConfig';
import { mdnsBrowser } from '@/platform/mdnsBrowser';
import type { DiscoveredService, MdnsEvents } from '@/platform/mdnsBrowser/types';
import { runHandler } from '../testing/runHandler';
import {
  discoverFrameResolved,
  getDiscoveredFrame,
  getPairingWebAppURL,
  sendFramePairingEvent,
  startDiscoverFrame,
  stopDiscoverFrame,
} from './framePairingSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
jest.mock('@/platform/mdnsBrowser', () => ({ mdnsBrowser: {} }));

const service = (name: string, isPaired: string): DiscoveredService => ({
  name,
  txt: { isPaired, model: 'K09C-01', serialNumber: name.slice(-1) },
});

/** A network on which the given services answer as soon as a scan starts. */
function network(services: DiscoveredService[]) {
  const listeners: Partial<MdnsEvents> = {};
  Object.assign(mdnsBrowser, {
    on: (event: keyof MdnsEvents, listener: never) => {
      listeners[event] = listener;
      return () => delete listeners[event];
    },
    scan: () => {
      listeners.start?.();
      for (const found of services) listeners.resolved?.(found);
    },
    stop: () => listeners.stop?.(),
    getServices: () => services,
  });
  return listeners;
}

function* search() {
  yield takeEvery(types.FRAME_DISCOVER_RESOLVED, discoverFrameResolved);
  yield takeEvery(types.GET_DISCOVERED_FRAMES, getDiscoveredFrame);
  yield takeEvery(types.FRAME_DISCOVER_STOP, stopDiscoverFrame);
  yield* startDiscoverFrame();
}

const settled = () => new Promise(done => setTimeout(done));

test('lists the unpaired frames of the network when the scan has ended', async () => {
  jest.mocked(callApi).mockResolvedValue({ 'K09C-01': { name: 'Classic' } });
  const listeners = network([
    service('LumoraNSDServer1', 'false'),
    service('LumoraNSDServer2', 'true'),
    service('Printer 3', 'false'),
  ]);
  const { dispatch, getState, task } = runHandler(search, undefined);
  await settled();
  expect(getState().framePairing).toMatchObject({ frames: [], meta: { loading: true } });
  dispatch({ type: types.FRAME_DISCOVER_STOP });
  await settled();
  expect(getState().framePairing).toMatchObject({
    frames: [{ serial: '1', modelName: 'Classic' }],
    meta: { loading: false },
  });
  task.cancel();
  expect(listeners).toEqual({});
});

test('the address for pairing carries the token, so no action does', async () => {
  const resolve = jest.fn();
  const action = { type: types.GET_PAIRING_WEBAPP_URL, payload: { serial: 'A/1', resolve } } as const;
  const { sent, task } = runHandler(getPairingWebAppURL, action, { user: { token: 'T' } });
  await task.toPromise();
  expect(resolve).toHaveBeenCalledWith(`${config.urls.pairingWebappUrl}/app/v2/#/input/T/A%2F1`);
  expect(sent).toEqual([{ type: types.GET_PAIRING_WEBAPP_URL_SUCCESS }]);
});

test('without a serial number no frame is asked to show itself', async () => {
  const reject = jest.fn();
  const action = { type: types.SEND_FRAME_PAIRING_EVENT, payload: { serial: '', reject } } as const;
  await runHandler(sendFramePairingEvent, action).task.toPromise();
  expect(callApi).not.toHaveBeenCalled();
  expect(reject).toHaveBeenCalledWith({ error: new Error('No serial number') });
});
