/*
 * Chooses the buttons under the current frame. A store flag picks between a single default button
 * and a column of onboarding buttons; both take their choice from the rules in controlRules, fed
 * with facts read from the store. The rules return names, and the components here turn each name
 * into a button.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectIsFrameOwnerOnboardingEnabled } from '@/state/selectors';
import { defaultControlOf, onboardingControlsOf } from './controlRules';
import { FrameNewPlaylistButton } from './FrameNewPlaylistButton';
import { FrameOffButton } from './FrameOffButton';
import { FramePlaylistAssignButton } from './FramePlaylistAssignButton';
import { FramePlaylistButton } from './FramePlaylistButton';
import { frameFactsOf } from './frameFacts';
import { pillStyles } from './pillStyles';

/**
 * Returns a string or undefined, so the default comparison of useSelector is enough to skip
 * needless renders.
 */
const selectDefaultControl = (state: RootState) => defaultControlOf(frameFactsOf(state));
const selectOnboardingControls = (state: RootState) => onboardingControlsOf(frameFactsOf(state));

function DefaultFrameControl() {
  const control = useSelector(selectDefaultControl);
  if (!control) return null;
  return (
    <View testID="frameControls" style={styles.single}>
      {control === 'assign' && <FramePlaylistAssignButton />}
      {control === 'playing' && <FramePlaylistButton />}
      {control === 'turnOn' && <FrameOffButton />}
      {control === 'cannotTurnOn' && <FrameOffButton disabled />}
    </View>
  );
}

function OnboardingFrameControl() {
  // The rules build a new array on each call; shallowEqual compares the entries, so an unchanged
  // ['assign', 'playing'] does not render again.
  const controls = useSelector(selectOnboardingControls, shallowEqual);
  if (controls.length === 0) return null;
  // The list holds "assign" whenever it isn't empty, which is why the assign button below needs no
  // check of its own.
  const isFirstAlbumDue = controls.includes('newPlaylist');
  return (
    <View testID="frameControls" style={styles.column}>
      {/* There is one tooltip for both buttons, and nothing to assign before the first album. */}
      <FramePlaylistAssignButton hasTooltip={!isFirstAlbumDue} />
      {isFirstAlbumDue && <FrameNewPlaylistButton />}
      {controls.includes('playing') && <FramePlaylistButton />}
      {controls.includes('turnOn') && <FrameOffButton style={widePower} />}
    </View>
  );
}

/** The buttons under the frame. */
export const FrameControl = memo(function FrameControl() {
  return useSelector(selectIsFrameOwnerOnboardingEnabled) ? (
    <OnboardingFrameControl />
  ) : (
    <DefaultFrameControl />
  );
});

const styles = StyleSheet.create({
  single: { alignItems: 'center', marginTop: 50 },
  column: { marginTop: 20, gap: 20 },
  borderless: { borderWidth: 0 },
});
/**
 * Kept outside the component so that the memoised power button gets the same style reference on
 * each render.
 */
const widePower = [pillStyles.wide, styles.borderless];
