/*
 * Shows a spinner with a caption while the network is searched, above a strip of hints that names
 * the current Wi-Fi network. It keeps no state of its own: the network name comes in as a prop,
 * and the caption on the screen is the same text that goes to the announcement hook.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { SetupText } from '../SetupText';

/**
 * A minimum, so large text can still stretch the strip. The bottom inset is added to both this
 * height and the lower padding, which leaves 104 - 16 - 16 = 72 for the content whatever the inset
 * is.
 */
const WIFI_HINTS_HEIGHT = 104;

/**
 * An empty `ssid` leaves out the caption with the network name, while the advice below it stays.
 */
export function Searching({ ssid }: { ssid: string }) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  useFrontAnnouncement(t('frames.searchingforFrame'));
  return (
    <>
      <View style={styles.middle}>
        <Spinner />
        <SetupText size="body" tl="frames.searchingforFrame" />
      </View>
      <View style={[styles.hints, { minHeight: WIFI_HINTS_HEIGHT + bottom, paddingBottom: 16 + bottom }]}>
        <LumoraIcon name="bulb" testID="bulb" size={28} color="mistBlue05" />
        <View style={styles.texts}>
          {!!ssid && (
            <SetupText
              size="caption1"
              textAlign="left"
              color="black"
              text={`${t('frames.currentWiFiSSIDCaption')}: ${ssid}`}
            />
          )}
          <SetupText size="caption1" textAlign="left" tl="frames.pleaseConnectToSameWiFi2" />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  hints: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 24,
    backgroundColor: color.mistBlue02,
  },
  texts: { flex: 1, gap: 4 },
});
