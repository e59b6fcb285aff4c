/*
 * Shows the add button of an album and, on a press, a bottom sheet with the gallery and the camera
 * as sources. Choosing one returns to the album first, then asks for access and launches the
 * picker, whose result leads to the upload preview for the same album. Storage is checked before
 * the sheet opens and again before the gallery, and the gallery also needs a connection at that
 * moment.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import type { Action } from '@/core/action';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/os';
import { SourceRow } from '@/screens/playlists/shared/SourceRow';
import { AddPhotosButton } from '@/screens/upload/shared/AddPhotosButton';
import { useLaunchCamera, useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectIsUploading } from '@/state/selectors';

const ORIGIN = 'album_content';
const OFFLINE_TOAST_MS = 500;

/** Leads to the phone's gallery or camera, and from there into the album. */
export function AlbumAddButton({ albumId }: { albumId: number }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The sheet's content is created when it opens and keeps the closures of that render. Its
  // handlers therefore ask the store for the connection, because `isConnected` would be as old as
  // the sheet.
  const { getState } = useStore<RootState, Action>();
  const toast = useToast();
  const hasStorage = useHasStorage();
  const isConnected = useSelector(selectIsConnected);
  const isUploading = useSelector(selectIsUploading);
  const labelStyle = useLargeText() ? 'headline' : 'callout';
  const resolve = () => navigation.navigate('UploadPreview', { albumId });
  const pick = useLaunchImagePicker({ resolve });
  const shoot = useLaunchCamera({ resolve });
  const offlineToast = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen drops a toast that is still waiting.
  useEffect(() => () => clearTimeout(offlineToast.current), []);

  // Each call restarts the wait, so quick taps share one toast: taps at 0 and 300 ms show it once,
  // at 800 ms.
  function sayOffline() {
    clearTimeout(offlineToast.current);
    offlineToast.current = setTimeout(toast.offline, OFFLINE_TOAST_MS);
  }
  // The sheet has to go before the task starts, since the task may itself navigate. The timer runs
  // it only after the current handler has returned.
  function afterSheet(task: () => void) {
    navigation.returnTo('AlbumContent');
    setTimeout(task);
  }
  function openGallery() {
    // Offline, the sheet stays open and only the toast follows, so the row can be tapped again
    // once the connection is back.
    if (!selectIsConnected(getState())) return sayOffline();
    if (hasStorage()) afterSheet(() => withPhotoAccess(pick, navigation, ORIGIN));
  }
  function openCamera() {
    analytics.logAction('use_camera');
    afterSheet(() => withCameraAccess(shoot, navigation, ORIGIN));
  }

  const openSheet = () =>
    navigation.navigate('BottomSheet', {
      titleTl: 'contents.addPhotosAndVideos',
      contentComponent: (
        <View key="sources">
          <KitText
            accessibilityRole="header"
            textStyle={isIOS ? 'headline' : 'headlineBold'}
            color="black"
            textAlign="center"
            style={styles.heading}
          >
            {t('contents.addPhotosAndVideos')}
          </KitText>
          <SourceRow
            tl={isIOS ? 'contents.cameraRoll' : 'contents.photoGallery'}
            icon="photos"
            testID="Photos"
            textStyle={labelStyle}
            onPress={openGallery}
          />
          <SourceRow
            tl="common.takeAPhoto"
            icon="camera"
            testID="TakeAPhoto"
            textStyle={labelStyle}
            onPress={openCamera}
          />
          <View style={styles.end} />
        </View>
      ),
    });
  // The button is disabled offline and during an upload. When `hasStorage` answers no, the press
  // ends there and no sheet opens.
  return (
    <AddPhotosButton
      testID="btnAddPhotos"
      disabled={!isConnected || isUploading}
      onPress={() => hasStorage() && openSheet()}
    />
  );
}

const styles = StyleSheet.create({ heading: { marginVertical: 24 }, end: { height: 24 } });
