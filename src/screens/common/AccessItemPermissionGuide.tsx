/*
 * Fills a PermissionGuide for photo access from the current storage permission. On iOS it draws a
 * likeness of the system's own choices, which differs between the permission question and the
 * settings page; on other systems it shows an illustration. The same blocked state picks the
 * drawing, the instruction and the iOS button text, so these change together when the statuses do.
 */
import { StyleSheet, View } from 'react-native';
import { PermissionPhotoIllustration } from '@/assets/pictures/permissionPictures';
import { NText } from '@/components/text/NText';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import {
  getRequiredStoragePermissions,
  getStoragePermissionStatus,
  isPermissionsBlocked,
} from '@/navigation/permissionHelpers';
import { isIOS, platformName } from '@/platform/os';
import { PermissionGuide } from './PermissionGuide';
import { useGuidedPermissions } from './useGuidedPermissions';

/** The three choices as the system shows them, with the right one marked: in its question or on its settings page. */
function SystemChoices({ inSettings }: { inSettings: boolean }) {
  // The settings page lists its choices from the left, the question centres them.
  const align = inSettings ? 'left' : 'center';
  // The rows are a drawing and cannot be pressed, so aria-hidden keeps screen readers from reading
  // them out as choices. The wanted row stands in the middle in both forms, marked by a pointer in
  // front in the question and by a check mark behind in the settings.
  return (
    <View aria-hidden style={styles.choices}>
      <NText
        tl={inSettings ? 'permission.ios.optionSelectedPhotos' : 'permission.ios.optionSelectPhotos'}
        color="grey600"
        align={align}
        style={styles.choice}
      />
      <View style={[styles.choice, styles.wanted]}>
        {!inSettings && (
          <View style={styles.pointer}>
            <NIcon name="back" size={16} color={color.teal700} />
          </View>
        )}
        <NText
          tl={inSettings ? 'permission.ios.optionAllPhotos' : 'permission.ios.optionAllowAccessAll'}
          typeScale="heading4"
          color="grey900"
          align={align}
          style={styles.wantedText}
        />
        {inSettings && <NIcon name="check" size={16} color={color.teal700} />}
      </View>
      <NText
        tl={inSettings ? 'permission.ios.optionNone' : 'permission.ios.optionDontAllow'}
        color="grey600"
        align={align}
        style={styles.choice}
      />
    </View>
  );
}

/** Explains why the application needs the photos of the phone. */
export function AccessItemPermissionGuide() {
  const params = useRouteParams<'AccessItemPermissionGuide'>();
  const { statuses, askAgain, openSettings } = useGuidedPermissions(params);
  const { permissionCodes, blockedGuideTl } = getRequiredStoragePermissions();
  const isBlocked = isPermissionsBlocked(statuses);
  // Decides what a press does. On iOS the app asks again unless access is blocked, and a 'limited'
  // status allows asking even then. On other systems this is false, so the press opens the
  // settings.
  const mayAsk = isIOS && (!isBlocked || getStoragePermissionStatus(statuses) === 'limited');
  // Used on iOS alone; elsewhere the button has one fixed text.
  const iosButton = isBlocked ? 'permission.openSettings' : 'permission.chooseAccess';
  // The title key is put together from platformName, so the translations need an
  // allowAccessAllPhotos entry under each platform name.
  return (
    <PermissionGuide
      titleTl={`permission.${platformName}.allowAccessAllPhotos`}
      picture={
        isIOS ? (
          <SystemChoices inSettings={isBlocked} />
        ) : (
          <PermissionPhotoIllustration width={90} height={90} style={styles.illustration} />
        )
      }
      instructionTl={isIOS && !isBlocked ? 'permission.ios.instruction' : blockedGuideTl}
      noteTl="permission.qos"
      buttonTl={isIOS ? iosButton : 'permission.gotoAppInfo'}
      onPress={() => (mayAsk ? void askAgain(permissionCodes) : openSettings())}
    />
  );
}

/**
 * The wanted row merges choice and wanted, where the later padding wins: 14 plus the border of 2
 * makes 16, the same inset as the plain rows, so left-aligned texts line up. The flex on
 * wantedText pushes the check mark to the far edge, and scaleX -1 mirrors the back icon so that it
 * points at the text.
 */
const styles = StyleSheet.create({
  illustration: { alignSelf: 'center' },
  choices: {
    minHeight: 132,
    borderRadius: 12,
    padding: 4,
    justifyContent: 'space-between',
    backgroundColor: color.promptSelection,
  },
  choice: { paddingHorizontal: 16, paddingVertical: 8 },
  wanted: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 2,
    borderColor: color.teal700,
    borderRadius: 8,
  },
  wantedText: { flex: 1 },
  pointer: { transform: [{ scaleX: -1 }] },
});
