/*
 * Holds a list that starts empty; logout restores the initial state and other actions change
 * nothing.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';

export interface PromptsState {
  maxVideoAlertPicker: unknown[];
}

const initialState: PromptsState = { maxVideoAlertPicker: [] };

export const prompts = (state: PromptsState = initialState, action: Action): PromptsState =>
  action.type === types.LOGOUT_SUCCESS ? initialState : state;
