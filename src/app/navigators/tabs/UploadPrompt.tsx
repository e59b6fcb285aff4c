/*
 * Turns an upload reminder in the push state into a dialog with two answers. An effect takes the
 * event, waits for a free moment through whenFree and then opens the modal. Add Now closes it,
 * goes through the access to the photos and dispatches the request for assets, whose resolve leads
 * on to the preview; Dismiss just closes. A ref holds the way to end a wait that is still running.
 */
import { BlurView } from 'expo-blur';
import { useEffect, useRef, useState } from 'react';
import { Modal, PixelRatio, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { DialogBox } from '@/components/dialogs/DialogBox';
import { leaveWork } from '@/components/dialogs/openWork';
import * as types from '@/core/actionTypes';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useOpenWindow } from '@/kit/modals/useOpenWindow';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { isIOS } from '@/platform/os';
import type { PermissionStatus } from '@/platform/permissions/types';
import { screenWidth } from '@/platform/screenSize';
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
  // Starts as an empty function, so that it can be called before there has been a wait.
  const stopWaiting = useRef(() => {});
  useEffect(() => {
    if (event !== 'zyrUploadPrompt') return;
    // Dispatched before the checks, so it happens even where no prompt follows. As isOpen is a
    // dependency, an event left standing would start this again when the prompt closes.
    dispatch({ type: types.CLEAR_SHOW_ACTIVITY });
    if (!isIOS || !hasReminders || isOpen) return;
    // A second reminder ends the wait of the first, so that one wait at most is running. The
    // effect returns no cleanup, as that would end the wait as soon as a dependency changed; the
    // effect below does it on unmount alone.
    stopWaiting.current();
    stopWaiting.current = whenFree(() => setIsOpen(true), navigation.isFocused);
  }, [event, hasReminders, isOpen, dispatch, navigation]);
  useEffect(() => () => stopWaiting.current(), []);
  useOpenWindow(isOpen, () => setIsOpen(false));

  // The permission status is laid over the default options, so it wins over one that they may
  // hold.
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
    // The timer lets the current press finish and the closed state render before anything else
    // opens.
    setTimeout(() => leaveWork(() => withPhotoAccess(pick, navigation, 'upload_prompt')));
  }

  const answer = (text: string, color: 'blue' | 'grey04', onPress: () => void) => (
    <>
      <ButtonDivider />
      <GuardedButton onPress={onPress} style={styles.answer}>
        <KitText color={color} textAlign="center" style={styles.label}>
          {text}
        </KitText>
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
        <DialogBox style={styles.card}>
          <View style={styles.words}>
            <KitText accessibilityRole="header" color="black" textAlign="center" style={styles.title}>
              Upload Reminders
            </KitText>
            <KitText color="black" textAlign="center" style={styles.body}>
              Add photos and share it to frame now
            </KitText>
          </View>
          {answer('Add Now', 'blue', addPhotos)}
          {answer('Dismiss', 'grey04', () => setIsOpen(false))}
        </DialogBox>
      </View>
    </Modal>
  );
}

/** The type grows with the screen; the sizes are those of one that is 420 points wide. */
const scaled = (fontSize: number) =>
  Math.round(PixelRatio.roundToNearestPixel((fontSize * screenWidth) / 420));

/**
 * Worked out once, when the module loads. On a screen 375 points wide, 14 becomes 12.5 and is
 * rounded to 13, while the line height of the body is cut from 14.25 to 14.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000060' },
  card: { borderRadius: 15, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' },
  title: { fontFamily: FONT_FAMILY_BODY_BOLD, fontSize: scaled(14) },
  body: { fontSize: scaled(13), lineHeight: Math.floor(screenWidth * 0.038) },
  label: { fontSize: scaled(14) },
  words: { padding: 20, gap: 8 },
  answer: { minHeight: 48, justifyContent: 'center' },
});
