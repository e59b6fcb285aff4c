import { createContext, useContext, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { type SettingsForm, useSaveInPlace } from '@/components/settings/useSaveInPlace';
import { optimizeUpload } from '@/state/account/userSelectors';
import {
  type AccountValues,
  useSelectLanguage,
  useSelectLocation,
  useSetAccountSettings,
  useSettings,
} from '@/state/hooks';

export type AccountSettingsForm = SettingsForm<AccountValues>;

export const AccountSettingsContext = createContext<AccountSettingsForm | null>(null);

export function useAccountSettingsForm() {
  const form = useContext(AccountSettingsContext);
  if (!form) throw new Error('A row of the account settings needs their context around it');
  return form;
}

/** The settings that the store holds, with the user's changes that are still being saved. */
export function useManageAccountInfo(): AccountSettingsForm {
  const {
    autoAcceptFriend = false,
    defaultPlaylistId = -1,
    emailShield = true,
    disableMobileEligibility,
  } = useSettings();
  const form = useSaveInPlace<AccountValues>(
    {
      location: useSelectLocation() ?? '',
      language: useSelectLanguage(),
      autoAcceptFriend,
      defaultPlaylistId,
      emailShield,
      disableMobileEligibility,
      optimizeUpload: useSelector(optimizeUpload),
    },
    useSetAccountSettings(),
  );
  // The store has these three on the service's word; a switch must not contradict the rows that it governs.
  const { updateRejected: show } = form;
  useEffect(() => show('autoAcceptFriend', autoAcceptFriend), [show, autoAcceptFriend]);
  useEffect(() => show('defaultPlaylistId', defaultPlaylistId), [show, defaultPlaylistId]);
  useEffect(() => show('emailShield', emailShield), [show, emailShield]);
  return form;
}
