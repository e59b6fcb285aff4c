/*
 * Draws one small button per entry of a table, and a press navigates to a dialog, sheet or
 * permission guide with ready-made parameters. The table holds all the behaviour: its keys are the
 * captions, its values the functions to run. The question and the list of actions are defined once
 * and shared by their variants, which add only what differs.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { frontNavigation as front } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { GrowingForm } from './GrowingForm';

const cancel: DialogButton = { key: 'cancel', tl: 'common.cancel' };
/**
 * Unlike the cancel button it carries a press handler, which receives a close function and only
 * calls it, so no playlist is deleted.
 */
const remove: DialogButton = {
  key: 'delete',
  tl: 'common.delete',
  textColor: 'red',
  onPress: close => close(),
};

/**
 * The cancel index is a position in the buttons list: 0 is the cancel button here, so reordering
 * the list means changing the index too.
 */
const question = {
  titleTl: 'playlists.deletePlaylist',
  descriptionTl: 'playlists.deleteConfirmText',
  descriptionParam: { playlistName: 'Summer by the lake' },
  buttons: [cancel, remove],
  cancelButtonIndex: 0,
} as const;

/**
 * Both action sheets get this same array. The entries have no press handler, so they show looks
 * only.
 */
const actions: DialogButton[] = [
  { tl: 'common.edit', iconName: 'edit', iconPosition: 'left' },
  { tl: 'contents.download', iconName: 'download', iconPosition: 'left', checkConnection: true },
  { tl: 'common.delete', iconName: 'trash', iconPosition: 'left', textColor: 'red' },
];

/**
 * Buttons appear in the order written here, because Object.entries keeps insertion order for names
 * that are not whole numbers. A name is also the React key, and object keys cannot repeat.
 */
const samples: Record<string, () => void> = {
  Question: () => front.navigate('Dialog', question),
  'Question, stacked': () => front.navigate('Dialog', { ...question, isVertical: true }),
  Actions: () => front.navigate('BottomSheet', { buttons: actions }),
  'Actions with a title': () =>
    front.navigate('BottomSheet', { titleTl: 'contents.details', buttons: actions, cancelButtonIndex: -1 }),
  Message: () => front.navigate('AlertDialog', { descriptionTl: 'playlists.playlistNoLongerExists' }),
  'Plain message': () => front.navigate('OnClickDialog', { tl: 'playlists.playlistViewerDialog' }),
  // The form travels as a React element inside the route parameters, so it keeps its own state
  // wherever the sheet mounts it.
  Form: () => front.navigate('BottomSheetForm', { labelTl: 'common.dialog', form: <GrowingForm /> }),
  'Photo guide': () => front.navigate('AccessItemPermissionGuide', { origin: 'catalogue' }),
  'Photo guide, blocked': () =>
    front.navigate('AccessItemPermissionGuide', {
      permissionStatus: { 'ios.permission.PHOTO_LIBRARY': 'blocked' },
    }),
  'Camera guide': () => front.navigate('AccessCameraPermissionGuide', { cameraOnly: true }),
  'Library refused': () => front.navigate('CameraRollPermissionDialog'),
  'Camera refused': () => front.navigate('CameraPermissionDialog'),
  'Notifications refused': () => front.navigate('BlockedNotificationDialog'),
  'Limited photos': () => front.navigate('LimitedPermissionDialog'),
  'Download access': () => front.navigate('DownloadPermissionDialog', { isBlocked: true }),
  'Unable to join': () => front.navigate('UnableToJoinDialog'),
  'Decline invitation': () => front.navigate('FrameInvitationDeclineDialog'),
  Resync: () => front.navigate('ResyncDialog'),
  'Resync done': () => front.navigate('ResyncSuccessDialog'),
  'Storage full': () => front.navigate('StorageFullDialog'),
  'Video storage full': () => front.navigate('VideoStorageFullDialog'),
  'Photo without details': () => front.navigate('ExifDetailsDialog', {}),
};

/** They open where the application's routes are around the catalogue. */
export function DialogSamples() {
  return (
    <View style={styles.samples}>
      {Object.entries(samples).map(([name, open]) => (
        <ButtonCTA key={name} text={name} size="small" onPress={open} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  samples: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
