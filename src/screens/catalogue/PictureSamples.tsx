/*
 * Puts the exported pictures of several asset modules into one wrapping grid. The modules are
 * imported as namespaces and flattened with Object.values, so a component newly exported from one
 * of them turns up here without an edit. Pictures that carry their own size are drawn bare, those
 * that fill a screen get a fixed box, and two are given explicit dimensions.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import * as backgrounds from '@/assets/pictures/backgrounds';
import * as empty from '@/assets/pictures/emptyIllustrations';
import * as family from '@/assets/pictures/familyPictures';
import * as logo from '@/assets/pictures/LumoraLogo';
import * as occasions from '@/assets/pictures/occasionPictures';
import * as onboarding from '@/assets/pictures/onboardingPictures';
import * as permission from '@/assets/pictures/permissionPictures';
import * as small from '@/assets/pictures/smallPictures';
import * as story from '@/assets/pictures/storyPictures';
import { TipsIllustration } from '@/assets/pictures/TipsIllustration';
import * as welcome from '@/assets/pictures/welcomePictures';
import { color } from '@/kit/theme/colorPalette';

const { GiftBox, ...emptyPages } = empty;
/**
 * These two are taken out of the spread because they are drawn separately at 160 by 160; left in,
 * they would appear a second time without a size.
 */
const { SharedFrameIllustration, SharedPlaylistIllustration, ...welcomeIcons } = welcome;

/**
 * Every runtime export of the spread modules is rendered as a component without props. A constant
 * or helper exported from one of them would land here too and fail to render.
 */
const inTheirSize: ComponentType[] = [
  ...Object.values(logo),
  ...Object.values(small),
  ...Object.values(permission),
  TipsIllustration,
  ...Object.values(emptyPages),
  ...Object.values(story),
  ...Object.values(welcomeIcons),
  ...Object.values(family),
  ...Object.values(occasions),
];

const wholeScreens: ComponentType[] = [...Object.values(backgrounds), ...Object.values(onboarding)];

/**
 * The function name serves as React key, so names must differ within each of the two lists.
 */
export function PictureSamples() {
  return (
    <View style={styles.grid}>
      {inTheirSize.map(PictureComponent => (
        <PictureComponent key={PictureComponent.name} />
      ))}
      <SharedPlaylistIllustration width={160} height={160} />
      <SharedFrameIllustration width={160} height={160} />
      {wholeScreens.map(PictureComponent => (
        <View key={PictureComponent.name} style={styles.screen}>
          <PictureComponent />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  screen: { width: 165, height: 357, borderWidth: 1, borderColor: color.mistBlue03 },
});
