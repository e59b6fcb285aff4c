import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RequestMeta } from '@/core/records/requestMeta';
import type { AbTestingConfig } from '@/core/records/settingsRecords';

export interface AbtestingState {
  /** By user profile id: variants that earlier versions drew. */
  dictionary: Record<string, { categoryOrder?: number; printsTabName?: number }>;
  /** All documents so far, later ones over earlier ones. */
  override: AbTestingConfig;
  meta: RequestMeta;
}

const initialState: AbtestingState = {
  dictionary: {},
  override: {},
  meta: { loading: false, error: '' },
};

export function abtesting(state: AbtestingState = initialState, action: Action): AbtestingState {
  switch (action.type) {
    case types.GET_ABTESTING_CONFIG:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_ABTESTING_CONFIG_SUCCESS:
      return {
        ...state,
        override: { ...state.override, ...action.payload },
        meta: { loading: false, error: '' },
      };
    case types.GET_ABTESTING_CONFIG_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    default:
      return state;
  }
}
