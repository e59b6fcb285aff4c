/*
 * Carries out the four avatar requests of the signed-in user. For every request a handler names
 * the service call and the actions that report its success or failure, and the bindings at the end
 * tie it to the action of the same name. The upload policy and the avatar are also handed back to
 * whoever asked.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

const getUploadPolicy = requestHandler('GET_AVATAR_UPLOADPOLICY', {
  send: token => Lumora.avatar.getUploadPolicy(token),
  succeeded: () => ({ type: types.GET_AVATAR_UPLOADPOLICY_SUCCESS }),
  // The success action has no payload, so the policy reaches the caller through this value alone
  // and is not put into the state from here.
  resolve: policy => policy,
  failed: error => ({ type: types.GET_AVATAR_UPLOADPOLICY_ERROR, payload: { error } }),
});

const getAvatar = requestHandler('GET_AVATAR', {
  send: token => Lumora.avatar.getAvatar(token),
  succeeded: ({ url }) => ({ type: types.GET_AVATAR_SUCCESS, payload: { url } }),
  resolve: response => response,
  failed: error => ({ type: types.GET_AVATAR_ERROR, payload: { error } }),
});

export const activateAvatar = requestHandler('ACTIVATE_AVATAR', {
  send: (token, { uploadId }) => Lumora.avatar.activateAvatar(token, uploadId),
  succeeded: response => ({ type: types.ACTIVATE_AVATAR_SUCCESS, payload: { response } }),
  failed: error => ({ type: types.ACTIVATE_AVATAR_ERROR, payload: { error } }),
});

const deleteAvatar = requestHandler('DELETE_AVATAR', {
  send: token => Lumora.avatar.deleteAvatar(token),
  succeeded: () => ({ type: types.DELETE_AVATAR_SUCCESS }),
  failed: error => ({ type: types.DELETE_AVATAR_ERROR, payload: { error } }),
});

export const avatarBindings = [
  latest('GET_AVATAR_UPLOADPOLICY', getUploadPolicy),
  latest('GET_AVATAR', getAvatar),
  latest('ACTIVATE_AVATAR', activateAvatar),
  latest('DELETE_AVATAR', deleteAvatar),
];
