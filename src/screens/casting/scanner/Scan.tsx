/*
 * Shows either the first-time guide or the live scanner in the same camera-sized area, between a
 * title and a help text. Acknowledging the guide flips guide.isShown, which unmounts the dialog
 * and mounts QrScanner. An accepted token goes straight up through setTvLoginToken.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { NText } from '@/components/text/NText';
import { ZYRCAST_SCAN_GUIDE } from '@/core/featureConstants';
import { selectIsDoneZyrcastScanGuide } from '@/state/selectors';
import { LearnMore } from '../guide/LearnMore';
import { useFirstTimeHelp } from '../guide/useFirstTimeHelp';
import { cameraArea } from './cameraArea';
import { QrScanner } from './QrScanner';
import { ScanGuideDialog } from './ScanGuideDialog';

/**
 * Built once and shared by the title and the help text, so both appear together and are fully
 * visible after 100 + 500 = 600 ms.
 */
const fadeIn = FadeIn.delay(100).duration(500);

/** The scanning step; the camera starts only after the guide. */
export function Scan({ setTvLoginToken }: { setTvLoginToken: (token: string) => void }) {
  // While the guide is shown QrScanner is not mounted at all, so its camera hook cannot ask for
  // permission before the user has pressed OK.
  const guide = useFirstTimeHelp(ZYRCAST_SCAN_GUIDE, selectIsDoneZyrcastScanGuide);
  return (
    <>
      <Animated.View entering={fadeIn}>
        <NText
          tl="playlists.tv.scanQrCode"
          typeScale="heading3"
          align="center"
          mb={16}
          accessibilityRole="header"
        />
      </Animated.View>
      <View style={styles.camera}>
        {guide.isShown ? (
          <ScanGuideDialog onOk={guide.acknowledge} />
        ) : (
          <QrScanner onScan={setTvLoginToken} />
        )}
      </View>
      <Animated.View entering={fadeIn} style={styles.help}>
        <NText tl="playlists.tv.qrScanTip" align="center" />
        <LearnMore />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  camera: { ...cameraArea, flexShrink: 1, alignSelf: 'center' },
  help: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 8 },
});
