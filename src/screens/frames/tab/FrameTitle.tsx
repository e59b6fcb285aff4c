/*
 * Heads the Frames tab with the title of the current entry, which leads to FramesList when
 * pressed. Pending invitations add a red dot and change the accessibility hint, whichever entry is
 * current. Below the title stands the owner's name, if the user has another role in the frame.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RedDot } from '@/components/avatar/RedDot';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  getUserFrameRole,
  selectCurrentFrame,
  selectFrameInviteIds,
  selectUserProfile,
} from '@/state/selectors';
import { ownerOf } from '../entryNames';
import { entryTitle } from './entryTitle';

/** The name of the current entry, which opens the list of all, and whose frame it is. */
export function FrameTitle() {
  const t = useTranslate();
  const { returnTo } = useAppNavigation();
  const entry = useSelector(selectCurrentFrame);
  // The profile may be absent, and then entryTitle gets undefined for the first name.
  const firstName = useSelector((state: RootState) => selectUserProfile(state)?.first_name);
  const isInvited = useSelector(selectFrameInviteIds).length > 0;
  // Without an entry there is a plain heading that cannot be pressed. The return comes after all
  // hooks, since their number must not change between renders.
  if (!entry) {
    return (
      <View style={styles.line}>
        <NText tl="common.frames" typeScale="heading2NotoSans" accessibilityRole="header" />
      </View>
    );
  }
  const role = getUserFrameRole(entry);
  // Falsy for the owner, for an entry without a role and when ownerOf finds no name. The double
  // negation below keeps such a value, an empty string for one, from being rendered as bare text
  // outside a text component.
  const owner = role && role !== 'owner' && ownerOf(entry);
  return (
    <View style={styles.title}>
      <GuardedButton
        testID="frameTitle"
        accessibilityHint={t(isInvited ? 'frames.newInvitation' : 'frames.myFrames')}
        onPress={() => returnTo('FramesList')}
        style={[styles.line, isInvited && styles.dotted]}
      >
        {isInvited && <RedDot scale={0.7} position="left" style={styles.dot} />}
        <NText
          text={entryTitle(t, entry, firstName)}
          typeScale="heading2NotoSans"
          numberOfLines={1}
          style={styles.name}
        />
        <LumoraIcon name="video-play-solid" size={9} color="grey900" style={styles.arrow} />
      </GuardedButton>
      {!!owner && (
        <LegacyTText
          tl="sharedFrame.ownedBy"
          tp={{ owner }}
          textStyle="subhead"
          color="mistBlue05"
          numberOfLines={1}
          style={[styles.owner, isInvited && styles.dotted]}
        />
      )}
    </View>
  );
}

/**
 * In dotted, paddingLeft wins over the paddingHorizontal of line, and over the paddingLeft of
 * owner because it comes later in the array. So title and owner both move from 8 to 28 and stay
 * aligned, with the dot in the space gained. The negative margin pulls the owner's name 6 up into
 * the button's area, where pointerEvents none leaves the touches to the button.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'flex-start' },
  line: { maxWidth: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  dotted: { paddingLeft: 28 },
  dot: { left: 10, top: 18 },
  // With that of the type scale, letters that reach below the line are cut.
  name: { flexShrink: 1, lineHeight: 36 },
  arrow: { marginLeft: 8, marginTop: 4, transform: [{ rotate: '90deg' }] },
  owner: { maxWidth: '100%', marginTop: -6, paddingLeft: 8, pointerEvents: 'none' },
});
