import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Carousel } from '@/components/carousel/Carousel';
import { LabelHeader } from '@/components/headers/LabelHeader';
import { LegacyTText } from '@/components/text/LegacyTText';
import { TitleText } from '@/components/wizard/TitleText';
import type { Greeting } from '@/core/records/giftRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { selectUser, useCreateSelectGreetingsByFrameId } from '@/state/selectors';
import { occasionPicture } from '../giftTiles';
import { GREETING_CARD_HEIGHT, GreetingCard } from '../greeting/GreetingCard';
import { storedMedia } from '../greeting/greetingMedia';
import { senderLine } from './senderLine';

/** The greetings that came to a frame with its gift, one card each. */
export function GiftViewMessages() {
  const t = useTranslate();
  const { frameId = '' } = useRouteParams<'GiftViewMessages'>();
  const navigation = useAppNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { firstName = '' } = useSelector(selectUser);
  const greetings = useSelector(useCreateSelectGreetingsByFrameId(frameId));
  const cards = useMemo(
    () =>
      greetings?.map((greeting, index) => ({ ...greeting, key: String(greeting.greetingId ?? index) })) ?? [],
    [greetings],
  );

  const renderCard = (asset: Greeting) => (
    <View style={styles.slide}>
      <GreetingCard
        message={asset.message || 'Hello'}
        media={asset.isVideo ? { uri: asset.image ?? '', isVideo: true } : storedMedia(asset)}
        OccasionPicture={occasionPicture(value => value === asset.occasion)}
        onPressMedia={asset.isVideo ? () => navigation.navigate('RemoteAssetViewer', { asset }) : undefined}
      />
    </View>
  );
  return (
    <ScrollView
      bounces={false}
      style={[styles.page, { marginTop: top }]}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      <LabelHeader
        left={<LumoraIcon name="close-thick-small" size={36} color="black" />}
        leftAccessibilityLabel={t('common.close')}
        onPressLeft={() => navigation.returnTo('Frames')}
      />
      <Animated.View entering={FadeInDown.delay(1000)} style={styles.heading}>
        <TitleText tl="gifting.greetingHiRecipient" tp={{ recipient: firstName }} />
        {cards.length > 0 && <LegacyTText {...senderLine(cards)} textStyle="subhead" textAlign="center" />}
      </Animated.View>
      <Animated.View entering={FadeInUp.delay(1300)} style={styles.carousel}>
        <Carousel data={cards} renderItem={renderCard} hasTapEvent={false} />
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  heading: { gap: 8, paddingHorizontal: 24 },
  carousel: { height: GREETING_CARD_HEIGHT + 72 },
  slide: { paddingTop: 16 },
});
