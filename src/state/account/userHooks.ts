/*
 * Gives components hooks for reading account state and for dispatching account requests. The
 * reading hooks pass a selector to useSelector; the others return a function that dispatches when
 * it is called, so rendering alone sends nothing. Answers about upload reminders are stored as
 * lists of profile ids, which are checked against the current user.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import {
  getEmailShieldFlag,
  getEmailShieldSettingsFlag,
  getUploadRemindersFlag,
} from '@/core/account/accountFeatures';
import * as types from '@/core/actionTypes';
import { localeToLanguageCode } from '@/i18n/languageList';
import type { RootState } from '../rootState';
import { selectIsLocaleSpanishEnabled } from '../settings/abTestingSelectors';
import { useAppDispatch } from '../useAppDispatch';
import { selectUserProfileId } from './accountSelectors';
import {
  selectLocation,
  selectSettings,
  selectUploadReminder,
  selectUser,
  selectUserConfig,
} from './appSelectors';

export const useSelectUserProfileId = () => useSelector(selectUserProfileId);
export const useSelectLocation = () => useSelector(selectLocation);
export const useSelectUser = () => useSelector(selectUser);
export const useSettings = () => useSelector(selectSettings);
/** The account's configuration with its list of features. */
export const useSelectAllUserFeatures = () => useSelector(selectUserConfig);
export const useSelectLanguage = () =>
  useSelector((state: RootState) =>
    localeToLanguageCode(state.settings.languageCode, selectIsLocaleSpanishEnabled(state)),
  );

/**
 * An unknown profile id becomes NaN, which matches no real id, so the answer is false until the id
 * is known, as it is for a missing list.
 */
const isListed = (ids: number[] | undefined, state: RootState) =>
  ids?.includes(selectUserProfileId(state) ?? Number.NaN) ?? false;

export const selectUploadReminderHidden = (state: RootState) => state.uploadReminder.isHidden;
export const selectUploadReminderClicked = (state: RootState) =>
  state.uploadReminder.hasClickedUploadReminderInfoModal;

/** The user turned the offer of upload reminders down. */
export const useSelectUploadReminderHidden = () =>
  useSelector((state: RootState) => isListed(selectUploadReminderHidden(state), state));
export const useSelectUploadReminderClicked = () =>
  useSelector((state: RootState) => isListed(selectUploadReminderClicked(state), state));
export function useSelectUploadReminderSettings() {
  const { enabled, frequency } = useSelector(selectUploadReminder);
  // Keeps one object until enabled or frequency changes, so it can stand in a dependency list even
  // when other reminder fields change.
  return useMemo(() => ({ enabled, frequency }), [enabled, frequency]);
}

export const useEmailShieldFlag = () => getEmailShieldFlag(useSelector(selectUserConfig));
export const useEmailShieldSettingsFlag = () => getEmailShieldSettingsFlag(useSelector(selectUserConfig));
export const useUploadRemindersFlag = () => getUploadRemindersFlag(useSelector(selectUserConfig));

/**
 * The returned function is new on each render, so an effect that lists it as a dependency would
 * run again every time.
 */
export function useGetSettings() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_SETTINGS });
}

export function useGetProfile() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_USER_PROFILE });
}

export function useGetAllUserFeatures() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_ALL_USER_FEATURES });
}

export function useLogout() {
  const dispatch = useAppDispatch();
  // Both resolve and reject call done, so the caller goes on whether the request succeeds or
  // fails.
  return (token: string | undefined, deviceId: string, done: () => void) =>
    dispatch({
      type: types.LOGOUT,
      payload: { token, deviceId, resolve: () => done(), reject: () => done() },
    });
}

/** Signs out on this device only. */
export function useClearStore() {
  const dispatch = useAppDispatch();
  // Dispatches the success action directly, without LOGOUT before it, so the reducers reset at
  // once.
  return () => dispatch({ type: types.LOGOUT_SUCCESS });
}
