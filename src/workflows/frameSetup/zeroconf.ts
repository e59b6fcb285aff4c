import { eventChannel } from 'redux-saga';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { mdnsBrowser } from '@/platform/mdnsBrowser';

const FRAME_SERVICE = 'LumoraNSDServer';

/** The search for frames on the local network. */
export const zeroconf = {
  start: () => mdnsBrowser.scan('http', 'tcp', 'local.'),
  stop: () => mdnsBrowser.stop(),
  getServices: () => mdnsBrowser.getServices().filter(({ name }) => name?.startsWith(FRAME_SERVICE)),

  /** What the network reports, as actions; the list that the user sees comes with the end of the scan. */
  events: () =>
    eventChannel<Action>(emit => {
      const subscriptions = [
        mdnsBrowser.on('start', () => emit({ type: types.FRAME_DISCOVER_STARTED_SUCCESS })),
        mdnsBrowser.on('resolved', service =>
          emit({ type: types.FRAME_DISCOVER_RESOLVED, payload: { service } }),
        ),
        mdnsBrowser.on('remove', name =>
          emit({ type: types.FRAME_DISCOVER_REMOVED, payload: { service: { name } } }),
        ),
        mdnsBrowser.on('stop', () =>
          emit({ type: types.GET_DISCOVERED_FRAMES, payload: { services: zeroconf.getServices() } }),
        ),
        mdnsBrowser.on('error', error => emit({ type: types.FRAME_DISCOVER_ERROR, payload: { error } })),
      ];
      return () => {
        for (const unsubscribe of subscriptions) unsubscribe();
      };
    }),
};
