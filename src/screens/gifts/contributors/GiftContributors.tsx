/*
 * Joins the invite bar, the contributor list and the Next button on one page and switches between
 * viewing and inviting. The mode is kept in the route parameters, from where it steers the header
 * title, the back action, the bar and the hiding of the list. The contributors come from the
 * store, and their count decides how many may still be invited and whether Next is enabled.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NoInternetBar } from '@/components/NoInternetBar';
import { SET_GIFT_FLAGS } from '@/core/actionTypes';
import { GIFT_MAX_MEMBER_LIMIT } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { HeaderTitle } from '@/screens/members/shared/HeaderTitle';
import { useSteeredBack } from '@/screens/members/shared/useSteeredBack';
import { useCreateSelectGiftContributorsById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { ContributorList } from './ContributorList';
import { InviteContributors } from './InviteContributors';

/**
 * Both modes share the header's place; the number of members is shown only outside invite mode.
 */
function GiftContributorTitle({ member, isInviteMode }: { member: number; isInviteMode: boolean }) {
  const t = useTranslate();
  if (isInviteMode) return <HeaderTitle align="flex-start" title={t('gifting.inviteContributor')} />;
  const subtitle = t('gifting.giftContrSubtitle', { member, limit: GIFT_MAX_MEMBER_LIMIT });
  return <HeaderTitle align="flex-start" title={t('gifting.giftContributors')} subtitle={subtitle} />;
}

/** The people who help with a gift; its sender invites and removes them here. */
export function GiftContributors() {
  const { giftId, isInviteMode = false } = useRouteParams<'GiftContributors'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const scroll = useSharedValue(0);
  const contributors = useSelector(useCreateSelectGiftContributorsById(giftId));
  const count = contributors?.length;
  // The sender takes a place too: 3 contributors make 4 members.
  const member = (count ?? 0) + 1;

  const setIsInvite = (flag: boolean) => navigation.setParams({ isInviteMode: flag });
  // With at least one contributor the checklist is told that this step was just done; with 0 or an
  // unloaded list no row animates.
  const leave = () =>
    navigation.navigate('GiftSetupSteps', { giftId, doneKey: count ? 'addContributor' : undefined });
  // Back first ends invite mode. Outside it, back does the same as Next, so the checklist hears of
  // the step either way.
  useSteeredBack(isInviteMode ? () => setIsInvite(false) : leave);

  // A layout effect changes the header before the screen is painted, so the old title or count
  // doesn't flash up.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitleAlign: 'left',
      headerTitle: () => <GiftContributorTitle member={member} isInviteMode={isInviteMode} />,
    });
  }, [navigation, member, isInviteMode]);

  useEffect(() => {
    // Contributors and a skipped step exclude each other. Only a known count of 0 leaves the flag
    // alone.
    if (count !== 0)
      dispatch({ type: SET_GIFT_FLAGS, payload: { giftId, data: { isSkippedContributors: false } } });
  }, [dispatch, giftId, count]);

  // Until the list is loaded the room is infinite, so the limit isn't reported too early.
  // Afterwards it is the limit less all members: with a limit of 10 and 3 contributors, 10 - 4 =
  // 6.
  return (
    <View style={styles.page}>
      <InviteContributors
        giftId={giftId}
        room={contributors ? GIFT_MAX_MEMBER_LIMIT - member : Number.POSITIVE_INFINITY}
        scroll={scroll}
        isInviteMode={isInviteMode}
        setIsInvite={setIsInvite}
      />
      <ContributorList giftId={giftId} members={contributors ?? []} scroll={scroll} hide={isInviteMode} />
      <NoInternetBar hasTwoButtons />
      <PrimaryButton
        tl="common.next"
        disabled={!count}
        onPress={leave}
        style={[styles.next, { bottom: bottom + 20 }]}
      />
    </View>
  );
}

/**
 * The button floats 20 above the bottom inset. Of the 76 that ContributorList keeps free, 56
 * remain for its height, so the two values must change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  next: { position: 'absolute', left: 12, right: 12 },
});
