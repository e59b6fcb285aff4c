import type { Action } from '@/core/action';

export type UploadState = {};

export const initialState: UploadState = {};

export function upload(state: UploadState = initialState, _action: Action): UploadState {
  return state;
}
