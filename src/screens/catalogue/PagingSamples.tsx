/*
 * Shows two ways of paging: a carousel whose list can grow and shrink, and a pager tied to a top
 * and a bottom tab bar. In the second, pressing a tab scrolls the pager, the pager reports the
 * page it selected, and that index goes back to both bars. The carousel reports its page too,
 * which feeds the caption and decides which photo is removed.
 */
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

/**
 * Leaves 20 on each side of a photo: a screen 390 wide gives 350.
 */
const width = screenWidth - 40;

const tabs: Record<string, GlyphName> = {
  Photos: 'photos',
  Upload: 'plus',
  Friends: 'friends',
  Shop: 'cart',
};
/**
 * The tabs' written order becomes the page order, so Photos is page 0 and Shop is page 3.
 */
const routes = Object.keys(tabs).map(routeName => ({ routeName }));

const question = {
  title: 'Add photos',
  description: 'Where are they?',
  actions: [{ title: 'On this phone' }, { title: 'In the cloud' }],
};

function PagerSample() {
  const pager = useRef<ViewPagerHandle>(null);
  // Has to equal the pager's initialRenderIndex, so that the bars start on the page shown, which
  // is Friends.
  const [index, setIndex] = useState(2);
  // Undefined disables the bar's message; the look then falls back to normal.
  const [theme, setTheme] = useState<'normal' | 'alert'>();
  // Holds just the parts of a navigation object that this sample supplies to the bars: the state
  // they read and a navigate function.
  const navigation = {
    state: { routes, index },
    // Turns a name into its page, so Shop scrolls to 3. It does not set the index, which changes
    // only when the pager reports a page. A name outside the routes would give -1.
    navigate: (name: string) =>
      pager.current?.scrollToIndex(routes.findIndex(route => route.routeName === name)),
  };
  const shared = {
    navigation,
    renderIcon: ({ route }: { route: { routeName: string } }) => tabs[route.routeName] ?? 'photos',
    getLabelText: ({ route }: { route: { routeName: string } }) => route.routeName,
  };
  // The top bar's renderIcon comes after the spread and so replaces the shared one with an empty
  // name. Upload has a custom action that opens the dialogue. The page index doubles as upload
  // progress: the third page reads 2 of 4.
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
        friendBadge
        customAction={{ Upload: dialogue => dialogue?.open() }}
        dialogue={question}
        enabled={!!theme}
        theme={theme ?? 'normal'}
        elapsed={index}
        total={routes.length}
        progressMessage={theme === 'alert' ? 'No internet connection' : `${index} of 4 photos `}
        linkMessage={theme === 'alert' ? '' : 'Show'}
      />
      <View style={styles.switches}>
        <ButtonCTA type="tonal" size="small" text="Progress" onPress={() => setTheme('normal')} />
        <ButtonCTA type="tonal" size="small" text="Warning" onPress={() => setTheme('alert')} />
        <ButtonCTA type="tonal" size="small" text="Neither" onPress={() => setTheme(undefined)} />
      </View>
    </View>
  );
}

export function PagingSamples() {
  // The numbers choose the photos. Adding puts the highest number plus one in front, so 1 to 5
  // becomes 6, 1, 2, 3, 4, 5, and no number repeats. The 0 given to Math.max makes an emptied list
  // start again at 1.
  const [numbers, setNumbers] = useState([1, 2, 3, 4, 5]);
  // Counts from 0, so the caption adds one. Removal compares it with positions in the list, not
  // with the photo numbers.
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
  switches: { flexDirection: 'row', gap: 8, padding: 20 },
});
