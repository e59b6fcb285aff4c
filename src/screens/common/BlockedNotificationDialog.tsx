/*
 * Shows a card that offers to turn notifications on or to leave it for later. Both answers run
 * through the same leave function, so the opener's onDismiss is called whichever is chosen;
 * turning on then opens the system settings as well. The texts and buttons are drawn as custom
 * content instead of through the dialog's own button list.
 */
import { StyleSheet, View } from 'react-native';
import { NotificationIllustration } from '@/assets/pictures/permissionPictures';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useSheetWidth } from '@/components/dialogs/dialogWidths';
import { NText } from '@/components/text/NText';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { permissions } from '@/platform/permissions';

/** Push notifications are refused; only an answer closes the dialog. */
export function BlockedNotificationDialog() {
  const { onDismiss } = useRouteParams<'BlockedNotificationDialog'>();
  // Keeps 32 free of the sheet width, 16 on either side when centred. The result is set as width
  // and maxWidth, so a narrower maximum in the dialog's style cannot shrink the card.
  const width = useSheetWidth() - 32;
  const closeScreen = useCloseScreen();
  // Closes the screen before telling the opener, so that an onDismiss which navigates does not
  // have its new screen closed instead.
  const leave = () => {
    closeScreen();
    onDismiss?.();
  };
  // Leaves first, so the dialog is already dismissed when the user comes back from the settings.
  // The catch swallows a failure to open them, which would otherwise be an unhandled rejection.
  const turnOn = () => {
    leave();
    permissions.openSettings().catch(() => undefined);
  };
  return (
    <ActionDialog
      titleTl="permission.notificationBlockedTitle"
      isVertical
      dismissable={false}
      onDismiss={leave}
      style={{ width, maxWidth: width }}
      contentComponent={
        <View style={styles.content}>
          <NotificationIllustration />
          <View style={styles.texts}>
            <NText tl="permission.notificationBlockedTitle" typeScale="heading3" align="center" />
            <NText tl="permission.notificationBlockedDescription" color="grey600" align="center" />
          </View>
          <View style={styles.buttons}>
            <ButtonCTA type="filled-rounded" tl="permission.turnOnNow" onPress={turnOn} style={styles.pill} />
            <ButtonCTA type="text" tl="permission.doItLater" onPress={leave} style={styles.pill} />
          </View>
        </View>
      }
    />
  );
}

/**
 * The pill radius of 22 is half the minimum height of 44, which gives fully round ends.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, padding: 24 },
  texts: { gap: 8 },
  buttons: { gap: 4 },
  pill: { minWidth: 200, minHeight: 44, borderRadius: 22 },
});
