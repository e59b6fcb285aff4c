/*
 * Collects the album password and the moderation switch on the last page of the event wizard, then
 * saves the event. Password and switch are local state; the password is edited in a separate
 * dialog, which gets the state setter as a route parameter and calls it on success. Both values go
 * with the collected route parameters into one record for the saving hook, and the button stays
 * disabled while the password is empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { PasswordBox, useCopyPassword } from '../PasswordBox';
import { eventRecord } from './eventRecord';
import { SwitchRow } from './SwitchRow';
import { useSaveEvent } from './useSaveEvent';

export function EventSetupAlbumSecurity() {
  const t = useTranslate();
  const params = useRouteParams<'EventSetupAlbumSecurity'>();
  const { navigate } = useAppNavigation();
  // The route parameter is read for the first render; after that the value changes when the
  // password dialog calls setPassword.
  const [password, setPassword] = useState(params.passwordHash ?? '');
  // A missing flag starts as moderated. Because of ?? instead of ||, a stored false stays false.
  const [isModerated, setIsModerated] = useState(params.isModerated ?? true);
  const copy = useCopyPassword(password);
  // The record is built again on each render, so the hook is handed the current password and
  // switch position, not those the page opened with.
  const [loading, save] = useSaveEvent(params, eventRecord(params, password, isModerated));
  // This picks the label alone. Whether the event is created or updated is decided inside
  // useSaveEvent, which updates for any mode that is set.
  const tl = params.mode === 'edit' ? 'common.updateNow' : 'common.next';
  return (
    <WizardPage titleTl="events.qAlbumSecurity" button={{ tl, loading, disabled: !password, onPress: save }}>
      <NText tl="events.passProtect" typeScale="bodyLg" color="neutralBase" />
      <NText tl="events.passProtectBody" typeScale="bodySmall" color="grey500" mt={4} />
      <View style={styles.label}>
        <NText tl="events.albumPass" typeScale="bodyLg" color="neutralBase" />
        <GuardedButton
          testID="btnCopyPassword"
          accessibilityLabel={t('events.copyPassword')}
          onPress={copy}
          style={styles.copy}
        >
          <LumoraIcon name="copy" size={24} color={password ? 'neutralDark' : 'grey300'} />
        </GuardedButton>
      </View>
      <PasswordBox
        password={password}
        onPress={() => navigate('EventPlaylistPasswordDialog', { password, setter: setPassword })}
      />
      <View style={styles.moderation}>
        <SwitchRow
          title={t('events.moderateContent')}
          subText={t('events.moderateContentBody')}
          value={isModerated}
          handleChange={setIsModerated}
        />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 20 },
  copy: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  moderation: { marginTop: 32 },
});
