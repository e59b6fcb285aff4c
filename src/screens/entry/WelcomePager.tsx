/*
 * Draws the welcome pages side by side in a paging scroll view and keeps it in step with a page
 * number owned by the parent. Swipes report a page through onChange, and a page chosen by the
 * parent scrolls the view. Both directions compare with the ref settled, the last page the two
 * sides agreed on, which stops a change from echoing back.
 */
import { type ComponentType, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { SvgProps } from 'react-native-svg';
import { FamilyPicture, HomePicture, SharingPicture } from '@/assets/pictures/onboardingPictures';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { textScale } from '@/kit/text/textScale';

/**
 * The title doubles as React key here and in the dots of Onboarding, so each page needs its own.
 */
interface WelcomePage {
  Picture: ComponentType<SvgProps>;
  glyph: GlyphName;
  title: TextKey;
  subtitle: TextKey;
}

/**
 * The order is the page number: the dots in Onboarding map over this same array, so an added page
 * gets its dot by itself.
 */
export const welcomePages: readonly WelcomePage[] = [
  {
    Picture: SharingPicture,
    glyph: 'photo-send',
    title: 'common.shareMemories',
    subtitle: 'common.anywhereInTheWorld',
  },
  {
    Picture: FamilyPicture,
    glyph: 'friends',
    title: 'common.bringFamiliesCloser',
    subtitle: 'common.neverMissMemory',
  },
  {
    Picture: HomePicture,
    glyph: 'frame',
    title: 'common.bestInFamilyConnection',
    subtitle: 'common.worksWith',
  },
];

/**
 * Compared with the height divided by the text scale. A height of 844 passes at scale 1, but at
 * 1.3 it counts as about 649 and falls short; the words then stay at normal size and ignore the
 * system's scaling.
 */
const SMALL_PHONE = 700;

interface WelcomePagerProps {
  page: number;
  onChange: (page: number) => void;
}

/** Full-screen pages to swipe through; it follows when another page is chosen from outside. */
export function WelcomePager({ page, onChange }: WelcomePagerProps) {
  const t = useTranslate();
  const { width, height } = useSafeAreaFrame();
  // On a small phone large words would cover the picture.
  const hasRoom = height / textScale >= SMALL_PHONE;
  const largeText = useLargeText() && hasRoom;
  const list = useRef<ScrollView>(null);
  const settled = useRef(page);
  useEffect(() => {
    // After a swipe, follow has already stored this page, so the new prop must not start another
    // scroll.
    if (settled.current === page) return;
    settled.current = page;
    // Page 2 on a width of 390 scrolls to 780.
    list.current?.scrollTo({ x: page * width, animated: true });
  }, [page, width]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / width;
    const next = Math.round(position);
    // Reports a page once the view is within 2 % of it. On a width of 390, offset 386 is 0.99 and
    // counts as page 1, while 234 is 0.6 and is ignored. The second test drops the repeated events
    // of a page already reported.
    if (Math.abs(position - next) > 0.02 || next === settled.current) return;
    // Must come before onChange, or the effect would take the parent's new page for a choice from
    // outside.
    settled.current = next;
    onChange(next);
  }

  return (
    <ScrollView
      ref={list}
      tabIndex={0}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      style={styles.list}
      testID="welcomePager"
    >
      {welcomePages.map(({ Picture, glyph, title, subtitle }) => (
        <View key={title} style={{ width, height }}>
          <View style={StyleSheet.absoluteFill}>
            <Picture preserveAspectRatio="xMidYMid slice" />
          </View>
          <View style={[styles.words, { top: height * 0.18 }]}>
            <LumoraIcon name={glyph} size={48} color="white" />
            <KitText
              textStyle={largeText ? 'largeTitle' : 'title1'}
              color="white"
              textAlign="center"
              allowFontScaling={hasRoom}
              style={[styles.shadow, styles.title]}
            >
              {t(title)}
            </KitText>
            <KitText
              textStyle={largeText ? 'headline' : 'body'}
              color="white"
              textAlign="center"
              allowFontScaling={hasRoom}
              style={styles.shadow}
            >
              {t(subtitle)}
            </KitText>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The shadow keeps the white words legible where a picture is bright.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  words: { position: 'absolute', left: 36, right: 36, alignItems: 'center' },
  title: { marginTop: 21, marginBottom: 16 },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.75)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 10,
  },
});
