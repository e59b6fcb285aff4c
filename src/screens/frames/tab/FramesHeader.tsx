/*
 * Draws the bar above the current entry of the Frames tab: its title, plus a remote and a settings
 * button for those who may control it. Everything shown is read from the store through selectors,
 * so the buttons come and go as role, entry kind, online status or power change. Both buttons need
 * an owner or admin of an entry of kind frame; the remote button further needs the frame to be
 * awake.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { FRAME_POWER } from '@/core/frames/frameConstants';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  FrameEntryKind,
  selectCurrentFrame,
  selectCurrentFrameKind,
  selectCurrentFramePower,
  selectCurrentFrameStatus,
  selectUserCurrentFrameRole,
} from '@/state/selectors';
import { FrameTitle } from './FrameTitle';

/**
 * A missing status counts as offline. The result is a plain boolean, so a subscriber renders again
 * when the answer flips, not on each new status record.
 */
const selectIsAwake = (state: RootState) =>
  !!selectCurrentFrameStatus(state)?.online && selectCurrentFramePower(state) === FRAME_POWER.ON;

/**
 * The role alone is not enough: an entry of another kind gives false even for its owner.
 */
function selectMayControl(state: RootState) {
  const role = selectUserCurrentFrameRole(state);
  return selectCurrentFrameKind(state) === FrameEntryKind.frame && (role === 'owner' || role === 'admin');
}

function HeaderIcon({ icon, labelTl, onPress }: { icon: GlyphName; labelTl: TextKey; onPress: () => void }) {
  const t = useTranslate();
  return (
    <GuardedButton accessibilityLabel={t(labelTl)} throttleTime={500} onPress={onPress} style={styles.icon}>
      <LumoraIcon name={icon} size={25} color="grey900" />
    </GuardedButton>
  );
}

/** Only a frame that is awake listens to its remote control. */
function RemoteIcon() {
  const { returnTo } = useAppNavigation();
  // Subscribed here and not in the header, so this selector by itself makes just the button render
  // again.
  if (!useSelector(selectIsAwake)) return null;
  return <HeaderIcon icon="remote" labelTl="common.remote" onPress={() => returnTo('FrameRemote')} />;
}

export const FramesHeader = memo(function FramesHeader() {
  const { navigate } = useAppNavigation();
  const entry = useSelector(selectCurrentFrame);
  const mayControl = useSelector(selectMayControl);
  // The two keys are not interchangeable: the route's frameId takes the record's id, while the
  // record's own frameId travels as frameStrId.
  const openSettings = () => navigate('FrameSettings', { frameId: entry?.id, frameStrId: entry?.frameId });
  return (
    <View testID="framesHeader" style={styles.header}>
      <FrameTitle />
      {mayControl && <RemoteIcon />}
      {mayControl && <HeaderIcon icon="gear" labelTl="frames.frameSettings" onPress={openSettings} />}
    </View>
  );
});

const styles = StyleSheet.create({
  // The title stands on one line with that of the Photos tab.
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: 5,
    paddingHorizontal: 8,
  },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
