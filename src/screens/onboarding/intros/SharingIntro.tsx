import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SvgProps } from 'react-native-svg';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { useFocusFadeUp } from '@/components/useFocusFadeUp';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

interface SharingIntroProps {
  Illustration: ComponentType<SvgProps>;
  titleTl: TextKey;
  bodyTl: TextKey;
  /** How many people can be invited. */
  limit: number;
  onTry: () => void;
}

/** Says what sharing means before the user does it for the first time. */
export function SharingIntro({ Illustration, titleTl, bodyTl, limit, onTry }: SharingIntroProps) {
  const fadeUp = useFocusFadeUp();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + 32 }]}>
      <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.content}>
        <Illustration width={160} height={160} />
        <Animated.View style={[styles.texts, fadeUp]}>
          <NText role="heading" typeScale="heading3" align="center" tl={titleTl} />
          <NText align="center" tl={bodyTl} tp={{ count: limit }} />
        </Animated.View>
      </ScrollView>
      <ButtonCTA
        type="filled-rounded"
        size="large"
        tl="subscription.tryItNow"
        onPress={onTry}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    paddingBottom: 32,
  },
  texts: { marginTop: 24, gap: 12 },
  button: { marginTop: 12, marginHorizontal: 24 },
});
