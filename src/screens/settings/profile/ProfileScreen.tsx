import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CopySVG } from '@/assets/pictures/smallPictures';
import { LineDivider } from '@/components/settings/LineDivider';
import { Separator } from '@/components/settings/Separator';
import { SettingLink } from '@/components/settings/SettingLink';
import { NText } from '@/components/text/NText';
import { fullNameOf } from '@/core/fullNameOf';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { selectUsername, selectUserProfile } from '@/state/selectors';
import { EditableAvatar } from '../avatar/EditableAvatar';
import { AccountSettingsContext, useManageAccountInfo } from '../preferences/useManageAccountInfo';
import { settingsPage } from '../settingsPage';
import { useOfflineToast } from '../useOfflineToast';
import { CopyAddressButton } from './CopyAddressButton';
import { LocationPicker } from './LocationPicker';
import { NameFormComponent } from './NameFormComponent';

function FrameAddress({ address }: { address: string }) {
  return (
    <View style={styles.box}>
      <NText tl="users.myLumoraEmail" typeScale="bodyLg" />
      <CopyAddressButton address={address} style={styles.addressBar}>
        <NText text={address} numberOfLines={1} adjustsFontSizeToFit style={styles.address} />
        <CopySVG color={color.teal700} />
      </CopyAddressButton>
      <NText tl="users.emailTip" typeScale="bodyxs" color="grey700" align="center" />
    </View>
  );
}

/** Who the user is and how they sign in. */
export function ProfileScreen() {
  const t = useTranslate();
  const { navigate, returnTo } = useAppNavigation();
  const profile = useSelector(selectUserProfile);
  const username = useSelector(selectUsername)?.replace(`@${config.frameMailDomain}`, '');
  const sayOffline = useOfflineToast();
  const firstName = profile?.first_name ?? '';
  const lastName = profile?.last_name ?? '';
  return (
    <AccountSettingsContext value={useManageAccountInfo()}>
      <ScrollView
        bounces={false}
        // Or the first press on a found location would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        style={settingsPage.page}
        contentContainerStyle={settingsPage.column}
      >
        <NText tl="common.yourProfile" typeScale="heading2NotoSans" accessibilityRole="header" mb={20} />
        <View style={styles.avatar}>
          <EditableAvatar
            badgeStyle={styles.badge}
            host="ProfileScreen"
            onOffline={sayOffline}
            size="Xlarge"
            firstName={firstName}
            lastName={lastName}
          />
        </View>
        <SettingLink
          testID="profileName"
          tl="common.name"
          value={fullNameOf({ firstName, lastName })}
          onPress={() =>
            navigate('BottomSheetForm', { labelTl: 'users.editProfile', form: <NameFormComponent /> })
          }
        />
        <LocationPicker />
        <LineDivider />
        <Separator name={t('users.loginDetails')} />
        <SettingLink
          tl="users.contactEmail"
          value={profile?.old_email}
          onPress={() => returnTo('ChangeEmail')}
        />
        <SettingLink tl="users.password" onPress={() => returnTo('ChangePassword')} />
        <SettingLink tl="users.username" value={username} />
        <FrameAddress address={profile?.old_username ?? ''} />
        <LineDivider />
        <SettingLink
          testID="profileDelete"
          tl="users.deleteYourAccount"
          onPress={() => returnTo('DeleteAccount')}
        />
      </ScrollView>
    </AccountSettingsContext>
  );
}

const styles = StyleSheet.create({
  avatar: { marginBottom: 12 },
  badge: { right: -6 },
  box: { gap: 12, marginVertical: 12, padding: 16, borderRadius: 12, backgroundColor: color.grey100 },
  addressBar: { paddingHorizontal: 14, borderRadius: 8, backgroundColor: color.white },
  address: { flex: 1 },
});
