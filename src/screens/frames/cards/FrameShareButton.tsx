/*
 * Shows a pill with the number of people on the current frame, which opens the member list, and an
 * info button beside it. The count is derived from the members in the store, and FrameMemberCount,
 * inside the pill, is what requests them: on mounting, when the frame changes and when the
 * notification counter moves. While the frame is unknown or the photo tutorial is showing, nothing
 * is drawn, and so nothing is requested from here either.
 */
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  selectCurrentFrameId,
  selectCurrentFrameMember,
  selectIsCurrentFrameKnown,
  selectIsShowAddPhotoTutorialOverlay,
  selectUserCurrentFrameRole,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { logForRole } from '../roleActions';
import { FrameShareButtonOnboardingTooltip } from './FrameShareButtonOnboardingTooltip';
import { FrameShareInfoButton } from './FrameShareInfoButton';

/**
 * Event names for a press on the pill, by the user's role on the frame.
 */
const pressedBy = {
  owner: 'sf_owner_frm_pg_frm_add_btn',
  admin: 'sf_admin_frm_pg_frm_add_btn',
  member: 'sf_mmbr_frm_pg_frm_add_btn',
};

/** The owner, those who have joined and those who are invited; absent until they have loaded. */
function selectPeopleCount(state: RootState) {
  // The 1 is the owner; a missing list counts as 0. Two contributors and one invite give 1 + 2 + 1
  // = 4. Once loaded the count is at least 1, so FrameMemberCount can take a falsy count to mean
  // that it is still waiting.
  const members = selectCurrentFrameMember(state);
  return members && 1 + (members.contributors?.length ?? 0) + (members.invites?.length ?? 0);
}

function FrameMemberCount({ frameId, count }: { frameId: number; count: number | undefined }) {
  const dispatch = useAppDispatch();
  // Serves only as a trigger: its value is not used, but a change in it runs the effect below
  // again.
  const notifications = useSelector((state: RootState) => state.app.recvNotificationCtr);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a notification may tell of who has joined or left
  useEffect(() => {
    dispatch({ type: types.GET_FRAME_MEMBERS, payload: { frameId } });
  }, [dispatch, frameId, notifications]);
  // During a later reload the old count stays in view unless the store drops the members
  // meanwhile.
  return (
    <View style={styles.count}>
      {count ? (
        <KitText color="mistBlue04">{count}</KitText>
      ) : (
        <Spinner size="small" color={color.mistBlue04} />
      )}
    </View>
  );
}

/** Says how many people the frame has, and leads to them. */
export const FrameShareButton = memo(function FrameShareButton() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  // The member request and the route parameter both take the id as a number.
  const frameId = Number(useSelector(selectCurrentFrameId));
  const role = useSelector(selectUserCurrentFrameRole);
  const count = useSelector(selectPeopleCount);
  const isKnown = useSelector(selectIsCurrentFrameKnown);
  const isTutorial = useSelector(selectIsShowAddPhotoTutorialOverlay);
  // Stays below the hooks, since returning before any of them would change their order between
  // renders.
  if (!isKnown || isTutorial) return null;

  function openMembers() {
    logForRole(pressedBy, role);
    navigate('PlaylistMembers', { isSharedFrame: true, frameId });
  }
  // Until the count is there, the spoken label is the word for people alone; filter drops the
  // missing part, and with it the colon. The plus icon is for owners and admins, but a press leads
  // to the same screen for each role.
  return (
    <View style={styles.row}>
      <GuardedButton
        testID="frameMembers"
        accessibilityLabel={[t('frames.people'), count].filter(Boolean).join(': ')}
        hitSlop={4}
        onPress={openMembers}
        style={styles.pill}
      >
        {(role === 'owner' || role === 'admin') && (
          <LumoraIcon name="plus-thick" testID="Invite" size={20} color="blue" />
        )}
        <LumoraIcon name="user" size={22} color="mistBlue04" />
        <FrameMemberCount frameId={frameId} count={count} />
        <FrameShareButtonOnboardingTooltip />
      </GuardedButton>
      <FrameShareInfoButton style={styles.info} />
    </View>
  );
});

/**
 * Used as the row's left padding and as the info button's width. The two must stay equal for the
 * pill to be centred.
 */
const INFO_WIDTH = 36;

const styles = StyleSheet.create({
  // As much room on the left as the info button takes on the right keeps the pill over the middle of the frame.
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: INFO_WIDTH, marginBottom: 28 },
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: color.mistBlue03,
  },
  count: { minWidth: 20, alignItems: 'center' },
  info: { width: INFO_WIDTH, height: 36, alignItems: 'center', justifyContent: 'center' },
});
