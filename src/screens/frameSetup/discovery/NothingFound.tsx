import { ScrollView, StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { analytics } from '@/platform/analytics';
import { FONT_FAMILY_BODY_BOLD, FONT_FAMILY_TITLE } from '@/platform/appConfig';
import { SetupButton } from '../SetupButton';
import { SetupText } from '../SetupText';

interface NothingFoundProps {
  ssid: string;
  onSearch: () => void;
  onEnterSerial: () => void;
}

const firstOfBurst = { wait: 850, restarts: true };

export function NothingFound({ ssid, onSearch, onEnterSerial }: NothingFoundProps) {
  const t = useTranslate();
  const isLarge = useLargeText();
  useFrontAnnouncement(t('frames.noFramesFound'));
  const tryToSearchAgain = useGuardedPress(() => {
    onSearch();
    analytics.logEvent('no_frame_search_again');
    analytics.logEvent('frame_pairing_search_again');
  }, firstOfBurst);
  const enterSerialNumber = useGuardedPress(() => {
    onEnterSerial();
    analytics.logEvent('no_frame_serial_number');
    analytics.logEvent('frame_pairing_enter_serial');
  }, firstOfBurst);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <LumoraIcon name="frame" size={68} color="mistBlue04" />
      <SetupText
        size="headline"
        color="black"
        tl="frames.noFramesFound"
        accessibilityRole="header"
        style={[styles.title, { fontSize: isLarge ? 28 : 23 }]}
      />
      <SetupText
        size="subhead"
        tl="frames.noFrameFoundDescription2"
        style={{ fontSize: isLarge ? 17 : 14 }}
      />
      {!!ssid && (
        <View>
          <SetupText size="footnote" tl="frames.currentWiFiSSIDCaption" />
          <SetupText size="subhead" color="blue" text={ssid} style={styles.network} />
        </View>
      )}
      <View style={styles.buttons}>
        <SetupButton testID="Search" icon="search" tl="frames.searchAgain" onPress={tryToSearchAgain} />
        <SetupButton
          testID="EnterSerialNumber"
          type="secondary"
          tl="frames.enterSerialNumber"
          onPress={enterSerialNumber}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 40,
    paddingBottom: 80,
  },
  title: { fontFamily: FONT_FAMILY_TITLE, lineHeight: 36 },
  network: { fontFamily: FONT_FAMILY_BODY_BOLD },
  buttons: { alignSelf: 'stretch', gap: 14, marginTop: 24 },
});
