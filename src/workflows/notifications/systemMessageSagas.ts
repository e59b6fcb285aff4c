/*
 * Fetches the system message and the cutoff message from the service and turns each response into
 * a success or error action. Whoever sent the action can wait for the same data or error. The
 * bindings at the end tie the two handlers to their action types.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { languageCode } from '@/state/account/userSelectors';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

const getSystemMessage = requestHandler('GET_SYSTEM_MESSAGE', {
  send: () => Lumora.systemMessage.getSystemMessage(),
  succeeded: data => ({ type: types.GET_SYSTEM_MESSAGE_SUCCESS, payload: { data } }),
  resolve: data => ({ data }),
  failed: error => ({ type: types.GET_SYSTEM_MESSAGE_ERROR, payload: { error } }),
  // The caller gets its own payload fields back with the error, which comes last and so wins over
  // a field of the same name.
  reject: (error, { payload }) => ({ ...payload, error }),
});

const getSystemCutoffMessage = requestHandler('GET_SYSTEM_CUTOFF', {
  // The state is taken for the language alone; token and payload go unused.
  send: (_token, _payload, state) => Lumora.systemMessage.getSystemCutoffMessage(languageCode(state)),
  succeeded: cutoffData => ({ type: types.GET_SYSTEM_CUTOFF_SUCCESS, payload: { cutoffData } }),
  resolve: cutoffData => ({ cutoffData }),
  failed: error => ({ type: types.GET_SYSTEM_CUTOFF_ERROR, payload: { error } }),
  reject: (error, { payload }) => ({ ...payload, error }),
});

export const systemMessageBindings = [
  latest('GET_SYSTEM_MESSAGE', getSystemMessage),
  latest('GET_SYSTEM_CUTOFF', getSystemCutoffMessage),
];
