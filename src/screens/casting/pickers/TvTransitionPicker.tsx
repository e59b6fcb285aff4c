/*
 * Shows the transitions as a grid of previews, where a tap reports the type and closes the screen.
 * The mark on the current one comes from the route parameter and does not move on a tap, as the
 * screen is about to go.
 */
import { StyleSheet, View } from 'react-native';
import { previewSize, TransitionPreview } from '@/assets/pictures/TransitionPreview';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { screenWidth } from '@/platform/screenSize';
import { PickerPage } from './PickerPage';

/**
 * Stands in the order of the grid: three to a row, so the eleven types fill three rows and leave
 * two in a fourth. Each type needs a preview and a text under frameSettings.transitionType, and
 * 'crossFade' is what a cast has when nobody has chosen.
 */
const transitions = [
  'crossFade',
  'random',
  'jumpCut',
  'circle',
  'wipe',
  'directionWipe',
  'slice',
  'moveIn',
  'reveal',
  'push',
  'fold',
] as const;

export function TvTransitionPicker() {
  const { transitionType, onChange } = useRouteParams<'TvTransitionPicker'>();
  const close = useCloseScreen();
  // Reports before closing, and does so for the current type as well.
  function choose(type: string) {
    onChange?.(type);
    close();
  }
  return (
    <PickerPage tl="playlists.tv.transition" contentStyle={styles.grid}>
      {transitions.map(type => (
        <GuardedButton
          key={type}
          accessibilityRole="radio"
          aria-checked={type === transitionType}
          onPress={() => choose(type)}
          style={styles.tile}
        >
          <View>
            <TransitionPreview type={type} />
            {type === transitionType && <CurrentMark />}
          </View>
          <NText
            tl={`frameSettings.transitionType.${type}`}
            color="neutralLight"
            align="center"
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1}
            mt={4}
            mb={20}
            style={styles.name}
          />
        </GuardedButton>
      ))}
    </PickerPage>
  );
}

/**
 * Lies over the preview, inside the View that wraps it. Both parts are positioned absolutely, so
 * the mark takes up no room and the grid keeps its shape; the badge reaches 10 beyond the top
 * right corner.
 */
function CurrentMark() {
  return (
    <>
      <View style={styles.frame} />
      <View style={styles.badge}>
        <LumoraIcon name="checkbox-circle-on" size={24} color="blue" />
      </View>
    </>
  );
}

/**
 * The margin makes the space at the sides equal to that between previews. With previews 100 wide
 * on a screen of 390, it is (390 - 300) / 8 = 11.25; the tiles are then about 122.5 wide and leave
 * 11.25 on each side of a preview, which gives 22.5 everywhere.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: 12,
    marginHorizontal: (screenWidth - 3 * previewSize[0]) / 8,
  },
  tile: { width: '33.33%', alignItems: 'center' },
  name: { maxWidth: '100%' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 4, borderColor: color.teal700 },
  badge: { position: 'absolute', top: -10, right: -10, borderRadius: 12, backgroundColor: color.white },
});
