/*
 * Lists the tips from the store as cards under a teal band that holds a picture, the title and the
 * close button. The band scrolls away with the cards, and the scroll position it shares with
 * `StatusBarShade` lets the shade follow that movement.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { TipsHeaderPicture } from '@/assets/pictures/TipsHeaderPicture';
import { CloseButton } from '@/components/buttons/CloseButton';
import { StatusBarShade } from '@/components/StatusBarShade';
import { NText } from '@/components/text/NText';
import { useScrollPosition } from '@/components/useScrollPosition';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { screenWidth } from '@/platform/screenSize';
import { selectBrazeTips } from '@/state/selectors';
import { BrazeCard, cardKey } from './shared/BrazeCard';

/** All tips, the closed ones among them. */
export function DailyTips() {
  const tips = useSelector(selectBrazeTips);
  const close = useCloseScreen();
  const { top } = useSafeAreaInsets();
  const [scroll, following] = useScrollPosition();
  // The title row is laid over the picture and moved down by the inset: with an inset of 47 and
  // the margin of 16 it starts 63 below the top of the band. The shade comes after the scroll view
  // so that it is drawn above it, in the same teal as the band. Cards cannot be closed here.
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        testID="DailyTips"
        bounces={false}
        {...following}
        contentContainerStyle={styles.content}
      >
        <View style={styles.band}>
          <TipsHeaderPicture width={screenWidth} height={170} />
          <View style={[styles.titleRow, { top }]}>
            <NText tl="common.tips" typeScale="heading1" accessibilityRole="header" />
            <CloseButton onPress={close} />
          </View>
        </View>
        {tips.map((tip, index) => (
          <BrazeCard
            key={cardKey(tip, index)}
            data={tip}
            defaultTemplate={5}
            closeEnabled={false}
            style={styles.tip}
          />
        ))}
      </Animated.ScrollView>
      <StatusBarShade color={color.teal200} scroll={scroll} />
    </View>
  );
}

/**
 * A tip is 28 narrower than the screen and starts 14 from the left, which leaves 14 on the right
 * as well: 362 wide on a screen of 390. Change both numbers together to keep it centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { paddingBottom: 80 },
  band: { paddingTop: 20, marginBottom: 8, backgroundColor: color.teal200 },
  titleRow: {
    position: 'absolute',
    left: 30,
    right: 20,
    marginTop: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tip: { width: screenWidth - 28, marginLeft: 14 },
});
