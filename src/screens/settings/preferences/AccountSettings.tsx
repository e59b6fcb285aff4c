/*
 * Lays out the preferences and the photo service cards on one page, and asks for fresh data when
 * it mounts. A single form from useManageAccountInfo is put into context here, and the switches
 * and pickers read and update it from there, so they share one state and must be rendered inside
 * this provider. There is no save button.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { LineDivider } from '@/components/settings/LineDivider';
import { Separator } from '@/components/settings/Separator';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { offeredSources } from '@/platform/photoSources';
import {
  useCheckGoogleToken,
  useGetAllUserFeatures,
  useGetPlaylists,
  useGetProfile,
  useGetSettings,
} from '@/state/hooks';
import { selectIsSocialMediaIntegrationEnabled } from '@/state/selectors';
import { FacebookAccount, InstagramAccount } from '../photoAccounts/FacebookAccount';
import { GoogleAccount } from '../photoAccounts/GoogleAccount';
import { settingsPage } from '../settingsPage';
import { AcceptFriendSwitch, EmailShieldSwitch, LanguagePicker, UploadReminder } from './AccountSettingsRows';
import { AccountSettingsSwitch } from './AccountSettingsSwitch';
import { AccountSettingsContext, useManageAccountInfo } from './useManageAccountInfo';

/**
 * Requests the data once for each mount, not on each focus.
 */
function useFreshSettings() {
  // These are hook calls, so the list must keep the same entries in the same order on each render;
  // a conditional entry would break that.
  const loads = [
    useGetSettings(),
    useGetPlaylists(),
    useGetProfile(),
    useCheckGoogleToken(),
    useGetAllUserFeatures(),
  ];
  // The functions in the list may change from render to render. An effect event sees the latest
  // ones without being a dependency, so the effect can keep its empty list and still not use stale
  // functions. The loads start one after another, and none waits for the one before.
  const loadAll = useEffectEvent(() => {
    for (const load of loads) load();
  });
  useEffect(() => loadAll(), []);
}

/** The preferences of the account; each change takes effect by itself. */
export function AccountSettings() {
  const t = useTranslate();
  useFreshSettings();
  // Facebook and Instagram need this selector as well as their entry in offeredSources, while
  // Google needs its entry alone. The Instagram card also hides itself when there is no client ID.
  const hasSocialMedia = useSelector(selectIsSocialMediaIntegrationEnabled);
  return (
    <AccountSettingsContext value={useManageAccountInfo()}>
      <View style={settingsPage.page}>
        <ScrollView contentContainerStyle={settingsPage.column}>
          <NText tl="common.settings" typeScale="heading2NotoSans" accessibilityRole="header" mb={16} />
          <Separator name={t('common.preferences')} />
          <LanguagePicker />
          <AccountSettingsSwitch keyState="disableMobileEligibility" tl="common.largeText" />
          <EmailShieldSwitch />
          <AcceptFriendSwitch />
          <LineDivider />
          <Separator name={t('contents.photoSettings')} />
          <UploadReminder />
          <AccountSettingsSwitch keyState="optimizeUpload" tl="contents.optimizePhoto" />
          {offeredSources.google && <GoogleAccount />}
          {hasSocialMedia && offeredSources.facebook && <FacebookAccount />}
          {hasSocialMedia && offeredSources.instagram && <InstagramAccount />}
        </ScrollView>
        <NoInternetBar />
      </View>
    </AccountSettingsContext>
  );
}
