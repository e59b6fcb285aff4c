/*
 * Keeps the stored connection state in step with the device and the service. Two loops run side by
 * side: one takes the device's reports one at a time, the other asks the service again at
 * intervals while the state is offline. Both write through `report`, which dispatches only when
 * the state changes.
 */
import { buffers, eventChannel } from 'redux-saga';
import { all, call, delay, put, select, take } from 'typed-redux-saga';
import * as types from '@/core/actionTypes';
import { config } from '@/platform/appConfig';
import { connectivity } from '@/platform/connectivity';
import { network } from '@/state/account/userSelectors';

const { pingServerUrl, pingTimeout, pingInterval } = config.network;

const isReachable = () => connectivity.ping(pingServerUrl, pingTimeout);

function* report(isConnected: boolean) {
  const known = yield* select(network);
  if (known.isConnected !== isConnected) {
    yield* put({ type: types.UPDATE_NETWORK_STATUS, payload: isConnected });
  }
}

/** A connection that the device reports counts only when the service answers, too. */
function* followDevice() {
  const changes = eventChannel<{ isConnected: boolean }>(
    emit => connectivity.subscribe(isConnected => emit({ isConnected })),
    // What changes while a ping is under way would else be lost.
    buffers.sliding(1),
  );
  try {
    while (true) {
      const { isConnected } = yield* take(changes);
      // A lost connection is reported at once, without a ping.
      yield* report(isConnected && (yield* call(isReachable)));
    }
  } finally {
    // Reached when the monitor is cancelled; closing the channel also ends the subscription.
    changes.close();
  }
}

function* pingWhileOffline() {
  while (true) {
    yield* delay(pingInterval);
    // Read after the wait, so a connection found meanwhile saves the ping.
    const { isConnected } = yield* select(network);
    if (!isConnected) yield* report(yield* call(isReachable));
  }
}

export function* connectivityMonitor() {
  yield* all([call(followDevice), call(pingWhileOffline)]);
}
