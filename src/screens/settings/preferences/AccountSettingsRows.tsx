/*
 * Holds the settings rows that need more than a key and a label: options built from state, a
 * sentence that depends on a setting, or a condition for being shown. The rows with a switch or
 * picker pass a key to the shared components, which read and write the form, while the conditions
 * here come from the store's hooks. A row that does not apply renders null.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SettingLink } from '@/components/settings/SettingLink';
import { NText } from '@/components/text/NText';
import { getLanguages } from '@/i18n/languageList';
import { useAppNavigation } from '@/navigation/navigation';
import { isIOS } from '@/platform/os';
import {
  useEmailShieldFlag,
  useEmailShieldSettingsFlag,
  useSelectAssignablePlaylists,
  useSelectUploadReminderClicked,
  useSelectUploadReminderHidden,
  useSelectUploadReminderSettings,
  useSettings,
  useUploadRemindersFlag,
} from '@/state/hooks';
import { selectIsLocaleSpanishEnabled } from '@/state/selectors';
import { AccountSettingsPicker } from './AccountSettingsPicker';
import { AccountSettingsSwitch } from './AccountSettingsSwitch';

/**
 * The Spanish locale flag decides which list getLanguages returns; the code is what gets stored
 * and the name is what is shown.
 */
export function LanguagePicker() {
  const languages = getLanguages(useSelector(selectIsLocaleSpanishEnabled));
  const options = languages.map(({ code, name }) => ({ value: code, label: name }));
  return <AccountSettingsPicker keyState="language" tl="common.language" options={options} />;
}

/** The sentence under the title tells what the service does, so it waits for the service. */
export function EmailShieldSwitch() {
  const { emailShield } = useSettings();
  const hasEmailAlbum = useEmailShieldFlag();
  const hasShield = useEmailShieldSettingsFlag();
  // Both flags are needed; either one missing hides the switch and its sentence.
  if (!hasEmailAlbum || !hasShield) return null;
  const effect = emailShield ? 'emailShield.approveAll' : 'emailShield.receiveWithoutApproval';
  return (
    <AccountSettingsSwitch
      keyState="emailShield"
      tl="emailShield.emailShield"
      subTextComp={<NText tl={effect} typeScale="bodySmall" color="neutralLight" />}
    />
  );
}

/**
 * Sets which playlist goes with friends accepted automatically, so it is shown just while that
 * setting is on.
 */
function DefaultPlaylistPicker() {
  // The hook returns a function, which is called at once to get the playlists.
  const options = useSelectAssignablePlaylists()().map(({ id, name }) => ({ value: id, label: name }));
  return (
    <View style={{ marginBottom: 16 }}>
      <AccountSettingsPicker keyState="defaultPlaylistId" tl="playlists.defaultPlaylist" options={options} />
    </View>
  );
}

export function AcceptFriendSwitch() {
  // Read from the settings and not from the form that the switch writes to, so the picker follows
  // the setting's own value.
  const { autoAcceptFriend } = useSettings();
  return (
    <>
      <AccountSettingsSwitch keyState="autoAcceptFriend" tl="friends.autoAcceptFriend" />
      {autoAcceptFriend && <DefaultPlaylistPicker />}
    </>
  );
}

export function UploadReminder() {
  const { navigate } = useAppNavigation();
  const hasFeature = useUploadRemindersFlag();
  const { enabled, frequency } = useSelectUploadReminderSettings();
  const hasAnswered = useSelectUploadReminderClicked();
  const hasDeclined = useSelectUploadReminderHidden();
  // A value of false still counts as known, so reminders that were turned off keep their row and
  // can be turned on again.
  const isKnown = enabled !== undefined || frequency !== undefined;
  // iOS and the feature flag are required. With no known settings, the row needs an answer that
  // was not a refusal: answered and not declined shows it, answered and declined hides it.
  if (!isIOS || !hasFeature || !(isKnown || (hasAnswered && !hasDeclined))) return null;
  return <SettingLink tl="uploadReminder.uploadReminder" onPress={() => navigate('UploadReminders')} />;
}
