/*
 * Lays out a scrolling explanation of casting with a button that stays below it. The parent
 * supplies the button's text and decides where it leads, while the LearnMore link inside the
 * scroll area does its own navigation.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { TvBroadcastPicture } from '@/assets/pictures/castPictures';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { LearnMore } from './LearnMore';

/**
 * Held outside the component, so that linkTextParams gets the same object on every render.
 */
const storeName = { style: { fontFamily: FONT_FAMILY_BODY_BOLD } };

/** How casting works, over the button that leads on. */
export function CastIntroduction({ buttonTl, onPress }: { buttonTl: TextKey; onPress: () => void }) {
  // The fragment adds no container of its own, so the parent has to be a column of limited height,
  // in which the scroll area gives way and the button keeps its place.
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <TvBroadcastPicture />
        <NText tl="common.howItWorks" typeScale="heading2" align="center" accessibilityRole="header" />
        <NText tl="playlists.tv.downloadZyrcastAppTip" linkTextParams={storeName} align="center" />
        <LearnMore />
      </ScrollView>
      <ButtonCTA
        type="filled-rounded"
        tl={buttonTl}
        numberOfLines={1}
        adjustsFontSizeToFit
        onPress={onPress}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingTop: 12 },
  button: { margin: 16, paddingHorizontal: 12 },
});
