import { useSelector } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '../rootState';
import { useAppDispatch } from '../useAppDispatch';

export const selectGoogleAuth = (state: RootState) => state.google.auth;
export const selectFacebookAuth = (state: RootState) => state.facebook.auth.userInfo;
export const selectInstagramAuth = (state: RootState) => state.instagram.auth.userInfo;

export const useSelectGoogleAuth = () => useSelector(selectGoogleAuth);
export const useSelectFacebookAuth = () => useSelector(selectFacebookAuth);
export const useSelectInstagramAuth = () => useSelector(selectInstagramAuth);

const sender = (action: Action) => () => {
  const dispatch = useAppDispatch();
  return () => dispatch(action);
};

export const useLoginToGoogle = sender({ type: types.LOGIN_TO_GOOGLE });
export const useLogoutFromGoogle = sender({ type: types.LOGOUT_FROM_GOOGLE });
export const useCheckGoogleToken = sender({ type: types.GET_GOOGLE_TOKEN });
export const useLoginToFacebook = sender({ type: types.LOGIN_TO_FACEBOOK });
export const useLogoutFromFacebook = sender({ type: types.LOGOUT_FROM_FACEBOOK });
export const useLogoutFromInstagram = sender({ type: types.LOGOUT_FROM_INSTAGRAM });
