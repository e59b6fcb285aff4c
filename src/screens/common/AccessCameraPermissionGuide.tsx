/*
 * Picks the wording and the button action of a PermissionGuide from the current permission
 * statuses. useGuidedPermissions supplies the statuses and the two ways forward, asking again or
 * opening the settings. The route's cameraOnly flag decides which permissions are requested and
 * how the title reads.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kit/icons/AppIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import {
  getCameraPermissionStatus,
  getRequiredCameraPermissions,
  getStoragePermissionStatus,
  isPermissionsBlocked,
} from '@/navigation/permissionHelpers';
import { isIOS } from '@/platform/os';
import { PermissionGuide } from './PermissionGuide';
import { useGuidedPermissions } from './useGuidedPermissions';

/** Explains why the application needs the camera and, unless only the camera is wanted, the photos. */
export function AccessCameraPermissionGuide() {
  const params = useRouteParams<'AccessCameraPermissionGuide'>();
  const { returnTo } = useAppNavigation();
  const { statuses, askAgain, openSettings } = useGuidedPermissions({
    ...params,
    // Stands after the spread, so it wins over a moveOn in the route params: this guide goes on by
    // returning to Photos.
    moveOn: () => returnTo('Photos'),
  });
  const { cameraOnly } = params;
  const { permissionCodes, blockedGuideTl } = getRequiredCameraPermissions(cameraOnly);
  const camera = getCameraPermissionStatus(statuses);
  const isBlocked = isPermissionsBlocked(statuses);
  // Decides whether the title speaks of the camera alone. With cameraOnly unset, a refused camera
  // and storage 'limited', it is false and the title names the photos as well; with storage
  // 'granted' it is true.
  const lacksOnlyCamera =
    camera !== 'granted' && (cameraOnly || getStoragePermissionStatus(statuses) === 'granted');
  // A blocked permission sends the press to the settings, otherwise the codes are requested again.
  // The void drops the result of askAgain, as onPress has no use for it.
  return (
    <PermissionGuide
      titleTl={lacksOnlyCamera ? 'permission.turnOnCamera' : 'permission.ios.allowAccessAllPhotos&Camera'}
      picture={
        <View style={styles.picture}>
          <AppIcon name="camera" size={68} color={color.teal700} />
        </View>
      }
      instructionTl={!isIOS || camera === 'blocked' ? blockedGuideTl : 'permission.ios.instructionCamera'}
      noteTl={isIOS ? 'permission.ios.qos' : 'permission.qosCamera'}
      buttonTl={isBlocked ? 'permission.openSettings' : 'permission.chooseAccess'}
      onPress={() => (isBlocked ? openSettings() : void askAgain(permissionCodes))}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 270, alignSelf: 'center' } });
