import { eventChannel } from 'redux-saga';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { mdnsBrowser } from '@/platform/mdnsBrowser';

const FRAME_SERVICE = 'LumoraNSDServer';

/** Searches that were ordered and have not begun. Each ends the one before, which is reported like any other end. */
let awaited = 0;

/** The search for frames on the local network. */
export const zeroconf = {
  start() {
    awaited += 1;
    mdnsBrowser.scan('http', 'tcp', 'local.');
  },
  stop() {
    awaited = 0;
    mdnsBrowser.stop();
  },
  getServices: () => mdnsBrowser.getServices().filter(({ name }) => name?.startsWith(FRAME_SERVICE)),

  /** What the network reports, as actions; the list that the user sees comes with the end of the scan. */
  events: () =>
    eventChannel<Action>(emit => {
      const subscriptions = [
        mdnsBrowser.on('start', () => {
          awaited = Math.max(0, awaited - 1);
          emit({ type: types.FRAME_DISCOVER_STARTED_SUCCESS });
        }),
        mdnsBrowser.on('resolved', service =>
          emit({ type: types.FRAME_DISCOVER_RESOLVED, payload: { service } }),
        ),
        mdnsBrowser.on('remove', name =>
          emit({ type: types.FRAME_DISCOVER_REMOVED, payload: { service: { name } } }),
        ),
        mdnsBrowser.on('stop', () => {
          if (awaited > 0) return;
          emit({ type: types.GET_DISCOVERED_FRAMES, payload: { services: zeroconf.getServices() } });
        }),
        mdnsBrowser.on('error', error => emit({ type: types.FRAME_DISCOVER_ERROR, payload: { error } })),
      ];
      return () => {
        for (const unsubscribe of subscriptions) unsubscribe();
      };
    }),
};
