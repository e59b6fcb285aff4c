import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { DialogBox } from '@/components/dialogs/DialogBox';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { isIOS } from '@/platform/os';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useUploadRemindersFlag } from '@/state/hooks';
import { selectPushView } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Invites to add photos when the reminder comes while the application is in use. Android shows the reminder itself. */
export function UploadPrompt() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hasReminders = useUploadRemindersFlag();
  const { event } = useSelector(selectPushView);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (event !== 'zyrUploadPrompt') return;
    setIsOpen(isIOS && hasReminders);
    dispatch({ type: types.CLEAR_SHOW_ACTIVITY });
  }, [event, hasReminders, dispatch]);

  const pick = (permissionStatus: PermissionStatus) =>
    dispatch({
      type: types.GET_ASSETS,
      payload: {
        options: { ...defaultPickerOptions(), permissionStatus },
        resolve: () => navigation.navigate('UploadPreview', { source: 'remote_push' }),
      },
    });
  function addPhotos() {
    // First, or the guide to the permission would open beneath.
    setIsOpen(false);
    withPhotoAccess(pick, navigation, 'upload_prompt');
  }

  const answer = (text: string, color: 'blue' | 'grey04', onPress: () => void) => (
    <>
      <ButtonDivider />
      <GuardedButton onPress={onPress} style={styles.answer}>
        <NText text={text} typeScale="bodyLarge" color={color} align="center" />
      </GuardedButton>
    </>
  );
  return (
    <Modal
      visible={isOpen}
      accessibilityLabel="Upload Reminders"
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => setIsOpen(false)}
    >
      <View style={styles.ground}>
        <BlurView intensity={7} style={StyleSheet.absoluteFill} />
        <DialogBox>
          <View style={styles.words}>
            <NText text="Upload Reminders" typeScale="heading4" align="center" />
            <NText text="Add photos and share it to frame now" typeScale="bodySmall" align="center" />
          </View>
          {answer('Add Now', 'blue', addPhotos)}
          {answer('Dismiss', 'grey04', () => setIsOpen(false))}
        </DialogBox>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000060' },
  words: { padding: 20, gap: 8 },
  answer: { minHeight: 48, justifyContent: 'center' },
});
