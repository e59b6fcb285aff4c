import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Carousel } from '@/components/carousel/Carousel';
import { Image } from '@/components/image/Image';
import { ViewPager, type ViewPagerHandle } from '@/components/paging/ViewPager';
import { NText } from '@/components/text/NText';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { TabBar } from '@/kit/templates/TabBar';
import { TopTabBar } from '@/kit/templates/TopTabBar';
import { screenWidth } from '@/platform/screenSize';
import { samplePhoto } from './samplePhoto';

const width = screenWidth - 40;

const tabs: Record<string, GlyphName> = {
  Photos: 'photos',
  Upload: 'plus',
  Friends: 'friends',
  Shop: 'cart',
};
const routes = Object.keys(tabs).map(routeName => ({ routeName }));

function PagerSample() {
  const pager = useRef<ViewPagerHandle>(null);
  const [index, setIndex] = useState(2);
  const navigation = {
    state: { routes, index },
    navigate: (name: string) =>
      pager.current?.scrollToIndex(routes.findIndex(route => route.routeName === name)),
  };
  const shared = {
    navigation,
    renderIcon: ({ route }: { route: { routeName: string } }) => tabs[route.routeName] ?? 'photos',
    getLabelText: ({ route }: { route: { routeName: string } }) => route.routeName,
  };
  return (
    <View style={styles.wholeWidth}>
      <TopTabBar {...shared} renderIcon={() => ''} />
      <ViewPager
        ref={pager}
        data={routes}
        initialRenderIndex={2}
        pageSize={{ width: screenWidth, height: 160 }}
        onPageSelected={setIndex}
        renderPage={(_, place) => (
          <Image source={{ uri: samplePhoto(place + 10) }} width={screenWidth} height={160} />
        )}
      />
      <TabBar
        {...shared}
        isConnected
        display={Object.keys(tabs)}
        rounded={['Upload']}
        badges={['Friends']}
        enabled
        elapsed={3}
        total={12}
        progressMessage="3 of 12 photos "
        linkMessage="Show"
      />
    </View>
  );
}

export function PagingSamples() {
  const [numbers, setNumbers] = useState([1, 2, 3, 4, 5]);
  const [page, setPage] = useState(0);
  return (
    <>
      <NText typeScale="bodySmall" text={`Page ${page + 1} of ${numbers.length}`} />
      <View style={styles.wholeWidth}>
        <Carousel
          data={numbers}
          renderItem={number => (
            <Image source={{ uri: samplePhoto(number) }} width={width} height={200} style={styles.photo} />
          )}
          onPageChange={setPage}
        />
      </View>
      <View style={styles.row}>
        <ButtonCTA
          type="tonal"
          size="small"
          text="Add before"
          onPress={() => setNumbers([Math.max(0, ...numbers) + 1, ...numbers])}
        />
        <ButtonCTA
          type="tonal"
          size="small"
          text="Remove shown"
          onPress={() => setNumbers(numbers.filter((_, index) => index !== page))}
        />
      </View>
      <PagerSample />
    </>
  );
}

const styles = StyleSheet.create({
  wholeWidth: { marginHorizontal: -20 },
  photo: { borderRadius: 12 },
  row: { flexDirection: 'row', gap: 8 },
});
