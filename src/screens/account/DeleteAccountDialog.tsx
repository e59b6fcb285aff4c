import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionTitle } from '@/components/dialogs/ActionTitle';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ToasterService } from '@/core/toasterService';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { useOpenWindow } from '@/kit/modals/useOpenWindow';
import { color } from '@/kit/theme/colorPalette';
import { Toaster } from '@/kit/toaster/Toaster';
import { isRealIPhone } from '@/platform/os';
import { selectUsername } from '@/state/account/appSelectors';
import { useToast } from '@/state/notifications/toastHooks';
import { selectUserProfile } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const userName = { style: { color: color.blue } };

function Busy() {
  return (
    <View style={styles.busy}>
      <Spinner />
      <NText tl="common.deleting" />
    </View>
  );
}

/** Asks for the password and deletes the account; a success ends with the signed-out application. */
export function DeleteAccountDialog({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const largeText = useLargeText();
  const profile = useSelector(selectUserProfile);
  const username = useSelector(selectUsername);
  const [password, setPassword] = useState('');
  const [isDeleting, setIsDeleting] = useState(false);
  useOpenWindow(isRealIPhone, isDeleting ? undefined : onClose);

  function refuse(reason: unknown) {
    setIsDeleting(false);
    setPassword('');
    const text = t(
      /invalid password/i.test(String(reason)) ? 'common.InvalidPassword' : 'common.errorOccured',
    );
    toast.fail(text);
  }
  function deleteAccount() {
    const { user_profile_id: userProfileId, old_email: email } = profile ?? {};
    if (!userProfileId || !email || !password || isDeleting) return;
    setIsDeleting(true);
    dispatch({
      type: types.DELETE_USER_ACCOUNT,
      payload: { userProfileId, email, password, resolve: onClose, reject: refuse },
    });
  }

  const question = (
    <View style={styles.question}>
      <ActionTitle tl="users.deleteAccount.title" />
      <NText
        tl="users.deleteAccount.alertBody"
        tp={{ email: username }}
        linkTextParams={userName}
        typeScale="bodySmall"
        align="center"
      />
      <KitTextInput
        testID="Password"
        placeholder={t('users.password')}
        secureTextEntry
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        textContentType="password"
        mobileLegibilityDisabled={!largeText}
        onChangeText={setPassword}
        onSubmitEditing={deleteAccount}
        style={styles.field}
      />
    </View>
  );
  const buttons = [
    { tl: 'common.cancel', throttleTime: 800, onPress: onClose },
    {
      tl: 'common.delete',
      throttleTime: 800,
      disabled: !password,
      textColor: password ? 'red' : 'grey04',
      onPress: deleteAccount,
    },
  ] as const;
  return (
    <Modal
      accessibilityLabel={t('users.deleteAccount.title')}
      transparent
      statusBarTranslucent
      animationType="none"
      onRequestClose={() => {}}
    >
      <ActionDialog
        titleTl="users.deleteAccount.title"
        dismissable={false}
        containerKey={isDeleting ? 'busy' : 'question'}
        contentComponent={isDeleting ? <Busy /> : question}
        buttons={isDeleting ? [] : buttons}
      />
      <Toaster ref={ToasterService.setModalToaster} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  // A little more room than usual: an address should not break.
  question: { paddingVertical: 24, paddingHorizontal: 16 },
  field: { marginTop: 20 },
  busy: { alignItems: 'center', gap: 12, padding: 32 },
});
