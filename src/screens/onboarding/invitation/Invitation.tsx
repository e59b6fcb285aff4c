import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';
import { InvitationCarousel } from './InvitationCarousel';
import { invitationKey, selectInvitationItems } from './invitationItems';
import { useInvitationEnd } from './useInvitationEnd';

/** Every pending invitation, one card each. It is a route of its own, and what an invited new user is welcomed with. */
export function Invitation() {
  const { source = false, playlistInviteId, giftInviteId } = useRouteParams<'Invitation'>();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const items = useSelector(selectInvitationItems);
  const acceptances = useInvitationEnd(items.length > 0, source);

  useEffect(() => {
    if (!source) return;
    dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key: 'WelcomeLoading' });
    dispatch({ type: types.GET_FRAME_INVITES, key: 'WelcomeLoading' });
  }, [source, dispatch]);

  const giftKey = giftInviteId && invitationKey('gift', giftInviteId);
  const initialKey = playlistInviteId ? invitationKey('playlist', playlistInviteId) : giftKey;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView
        bounces={false}
        testID="invitations"
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        {items.length > 0 && <InvitationCarousel key={initialKey} {...{ items, initialKey, acceptances }} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { minHeight: '92%', alignItems: 'center', justifyContent: 'space-evenly' },
});
