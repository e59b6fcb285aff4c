import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { TipsIllustration } from '@/assets/pictures/TipsIllustration';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { CLOSE_AD_BANNER } from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { BannerCloseButton } from '@/screens/notifications/shared/BannerCloseButton';
import { BANNER_HEIGHT, cardEntrance, cardStyles } from '@/screens/notifications/shared/cardMeasures';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The last banner of the row leads to the tips. */
export function TipsBannerItem({ id, style }: { id: number; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  return (
    <Animated.View
      testID="tipsBanner"
      entering={cardEntrance}
      layout={LinearTransition}
      style={[cardStyles.card, cardStyles.banner, styles.ground, style]}
    >
      <GuardedButton throttleTime={800} onPress={() => navigate('DailyTips')} style={styles.content}>
        <View style={styles.picture}>
          <TipsIllustration width={180} height={BANNER_HEIGHT} preserveAspectRatio="xMaxYMax meet" />
        </View>
        <View style={styles.texts}>
          <NText tl="common.TIPS" typeScale="heading6" color="teal600" />
          <NText tl="subscription.freeTrialFeature.dailyTipsToGetMore" typeScale="heading5" mt={2} />
        </View>
      </GuardedButton>
      <BannerCloseButton onPress={() => dispatch({ type: CLOSE_AD_BANNER, payload: { banner: id } })} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: color.teal100 },
  content: { flex: 1, justifyContent: 'center' },
  picture: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  texts: { width: '60%', paddingLeft: 16 },
});
