import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { marketing } from '@/platform/marketing';
import { EmptyPage } from '../tab/EmptyPage';
import { BrazeFooterCards } from './BrazeFooterCards';
import { ListHeaderComponent } from './ListHeaderComponent';
import { hasCards, useContentCards } from './useContentCards';

/** Nothing tells when a refresh is over: cards come only if there are any. */
const REFRESH_MS = 2000;

/** The screen behind the discount icon: cards without albums. */
export function OfferTagList() {
  const isEmpty = !hasCards(useContentCards('offer'));
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => void marketing.requestContentCardsRefresh(), []);
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), REFRESH_MS);
    return () => clearTimeout(timer);
  }, [refreshing]);

  function refresh() {
    setRefreshing(true);
    marketing.requestContentCardsRefresh();
  }
  return (
    <View testID="OfferTagList" style={styles.page}>
      {!isEmpty && (
        <NText tl="playlists.tagTitle.offer" typeScale="heading1" accessibilityRole="header" ml={18} mb={8} />
      )}
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={color.blue} />}
      >
        <ListHeaderComponent filter="offer" />
        <BrazeFooterCards filter="offer" />
      </ScrollView>
      {isEmpty && (
        <View style={styles.empty}>
          <EmptyPage tag="offer" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { paddingBottom: 40 },
  empty: { ...StyleSheet.absoluteFill, bottom: 90, pointerEvents: 'none' },
});
