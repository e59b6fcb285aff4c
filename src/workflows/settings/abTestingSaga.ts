/*
 * Requests the A/B testing configuration without using a token and passes the response on
 * unchanged as the success payload; a failure travels under `error` instead.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

const getAbTestingConfig = requestHandler('GET_ABTESTING_CONFIG', {
  send: () => Lumora.abTesting.getAbTestingConfig(),
  succeeded: document => ({ type: types.GET_ABTESTING_CONFIG_SUCCESS, payload: document }),
  failed: error => ({ type: types.GET_ABTESTING_CONFIG_ERROR, payload: { error } }),
});

export const abTestingBindings = [latest('GET_ABTESTING_CONFIG', getAbTestingConfig)];
