/*
 * Renders the settings for what a frame plays and how it moves from one photo to the next. Account
 * and app state decide which photo fits are offered, and the stored photo fit decides which
 * transitions exist. Both rules are handed to the pickers as functions.
 */
import { useSelector } from 'react-redux';
import { selectUserProfileId } from '@/state/account/accountSelectors';
import { selectHasUpgradedTiles, selectIsSmartFaceFocusEnabled } from '@/state/account/appSelectors';
import type { RootState } from '@/state/rootState';
import { FrameSettingsPicker } from '../controls/FrameSettingsPicker';
import { FrameSettingsSwitch } from '../controls/FrameSettingsSwitch';
import { useSetting } from '../form/FrameSettingsContext';
import { transitionsOf } from '../shared/frameSettingsOptions';
import { SectionLabelBar } from './SectionLabelBar';

/**
 * A profile without an entry gives undefined, which isFitOffered treats as having no tiles.
 */
const selectHasTiles = (state: RootState) =>
  selectHasUpgradedTiles(state)[selectUserProfileId(state) ?? '']?.hasTileTransition;

export function PlaybackSections() {
  const hasFaceFraming = useSelector(selectIsSmartFaceFocusEnabled);
  const hasTiles = useSelector(selectHasTiles);
  // Follows the stored fit, not the one shown, so the list of transitions changes only when the
  // store does.
  const transitions = transitionsOf(useSetting('photoFit').stored);
  // A fit that is not offered leaves the list but can still show in the bar: a frame stored with
  // 'tile' keeps that label without tiles. The transition picker uses `exists` instead, so a
  // transition outside the list gives way to the first option.
  const isFitOffered = (fit: string) =>
    (fit !== 'smartFaceFraming' || !!hasFaceFraming) && (fit !== 'tile' || !!hasTiles);
  return (
    <>
      <SectionLabelBar tl="common.playbackMode" />
      <FrameSettingsPicker name="alwaysShowRecent" spokenTl="common.playbackMode" />
      <FrameSettingsSwitch name="shuffle" titleTl="common.shuffle" />
      <SectionLabelBar tl="common.transition" />
      <FrameSettingsPicker name="photoFit" spokenTl="common.photoFit" isOffered={isFitOffered} />
      <FrameSettingsPicker
        name="transitionType"
        spokenTl="common.transitionType"
        exists={value => transitions.includes(value)}
      />
      <FrameSettingsPicker name="displayDuration" spokenTl="common.displayDuration" />
    </>
  );
}
