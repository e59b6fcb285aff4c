import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrazeCard, cardKey } from '@/screens/notifications/shared/BrazeCard';
import { WIDE_WIDTH } from '@/screens/notifications/shared/cardMeasures';
import { BannerAds } from './BannerAds';
import { snapStyles } from './snapStyles';
import { TipsBannerItem } from './TipsBannerItem';
import { type CardFilter, useContentCards } from './useContentCards';

/** The banners and promotions above the albums of a page. */
export const ListHeaderComponent = memo(function ListHeaderComponent({ filter }: { filter: CardFilter }) {
  const { banners, tipsBannerId, promos } = useContentCards(filter);
  const row = useMemo(() => {
    const style = banners.length + (tipsBannerId ? 1 : 0) === 1 ? styles.lone : snapStyles.card;
    const cards = banners.map((card, index) => (
      <BrazeCard key={cardKey(card, index)} data={card} defaultTemplate={1} style={style} />
    ));
    return tipsBannerId ? [...cards, <TipsBannerItem key="tips" id={tipsBannerId} style={style} />] : cards;
  }, [banners, tipsBannerId]);
  return (
    <View>
      <BannerAds banners={row} />
      {promos.map((card, index) => (
        <BrazeCard key={cardKey(card, index)} data={card} defaultTemplate={4} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ lone: { width: WIDE_WIDTH } });
