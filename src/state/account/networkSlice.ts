/*
 * Records whether the device is connected and whether the reconnect loop runs. The connection
 * counts as present until an action says otherwise.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';

export interface NetworkState {
  isConnected: boolean;
  /** True while the loop that waits for the connection to come back is running. */
  isActiveHeartBeat: boolean;
}

export const initialState: NetworkState = { isConnected: true, isActiveHeartBeat: false };

export function network(state: NetworkState = initialState, action: Action): NetworkState {
  switch (action.type) {
    case types.UPDATE_NETWORK_STATUS:
      // A repeated status returns the same object, so subscribers are not notified of a change.
      return state.isConnected === action.payload ? state : { ...state, isConnected: action.payload };
    case types.UPDATE_HEARTBEAT_DISCONNECT:
      return { isConnected: action.payload.connected, isActiveHeartBeat: action.payload.heartbeat };
    default:
      return state;
  }
}
